using Kelvory.Game.Areas.EraViews;
using Kelvory.Game.Areas.Figures;
using Kelvory.Game.BaseMap.Places;

namespace Kelvory.Game.BaseMap;

// His appearance.
public sealed partial class MapPersonControl
{
    private const string OrdinaryKey = "pt";

    /// <summary>Three kinds of people for each era and dress, under keys such as "2-zs".</summary>
    private static readonly Dictionary<string, string[]> _skinDic = (
        from era in new[] { (Number: 2, Skin: "Lv_01"), (Number: 3, Skin: "Lv_02"), (Number: 4, Skin: "Lv_03") }
        from dress in SoldierLine.All.Select(line => line.Key).Append(OrdinaryKey)
        select ($"{era.Number}-{dress}", new[] { era.Skin, era.Skin + "_2", era.Skin + "_3" })).ToDictionary();

    private int _lastSortingOrder;

    /// <summary>Only soldiers on their way to the ship carry weapons.</summary>
    private bool _taskWeapon;

    /// <summary>The loop that was requested last. Tasks request theirs in every frame.</summary>
    private string? looping;

    /// <summary>Plays an animation if he has it. A loop that plays already goes on.</summary>
    public void Play(string key, bool loop)
    {
        if (loop && key == looping)
            return;
        looping = loop ? key : null;
        string name = key switch
        {
            "Idle" => skeleton.Unarmed(key, "Idle_noArmed"),
            "Walk" => skeleton.Unarmed(key, "Walk_noArmed"),
            _ => key,
        };
        if (skeleton.HasAnimation(name))
            skeleton.Play(name, loop);
    }

    /// <summary>1 looks right, -1 left.</summary>
    public void SetFace(float face) => skeleton.Mirrored = face < 0;

    public void SetPlaySpeed(float speed) => skeleton.Speed = speed;

    /// <summary>Gives him a random skin of the era. In an era without any he keeps his skin.</summary>
    /// <param name="type">Era and dress, such as "2-zs".</param>
    public void SetSkin(string type)
    {
        if (_skinDic.TryGetValue(type, out string[]? skins))
            skeleton.Skin = skins[Chance.Range(0, skins.Length)];
        SetWeapon(_taskWeapon);
    }

    public void SetWeapon(bool shown) => skeleton.ShowWeapons(_taskWeapon = shown);

    public void SetOrder(int order) => (skeleton.Order, skeleton.Enabled) = (order, order != MapOrder.UnderGround);

    /// <summary>Hides him while a station's own figure trains for him.</summary>
    public void SetPersonLayerLowest()
    {
        if (skeleton.Order != MapOrder.UnderGround)
            _lastSortingOrder = skeleton.Order;
        SetOrder(MapOrder.UnderGround);
    }

    public void ResetPersonLayer() => SetOrder(_lastSortingOrder);

    private void ResetLook()
    {
        _lastSortingOrder = MapOrder.Standing;
        ResetPersonLayer();
        SetFace(1);
        Play("Idle", loop: true);
    }
}
