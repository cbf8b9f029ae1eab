using Kelvory.Game.Areas.EraViews;
using Kelvory.Game.Areas.Figures;

namespace Kelvory.Game.BaseMap;

// What is seen of him.
public sealed partial class MapPersonControl
{
    private const int FirstEraWithSkins = 2;

    /// <summary>Three kinds of people for each era.</summary>
    private static readonly string[][] _skinDic =
    [
        ["Lv_01", "Lv_01_2", "Lv_01_3"],
        ["Lv_02", "Lv_02_2", "Lv_02_3"],
        ["Lv_03", "Lv_03_2", "Lv_03_3"],
    ];

    private int _lastSortingOrder;

    /// <summary>The loop that was asked for last. Tasks ask for theirs in every frame.</summary>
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

    /// <summary>Makes him one of the era's people, by chance. In an era without any he stays as he is.</summary>
    public void SetSkin(int era)
    {
        if (_skinDic.ElementAtOrDefault(era - FirstEraWithSkins) is { } skins)
            skeleton.Skin = skins[Chance.Range(0, skins.Length)];
    }

    public void SetWeapon(bool shown) => skeleton.ShowWeapons(shown);

    public void SetOrder(int order) => (skeleton.Order, skeleton.Enabled) = (order, order != MapOrder.UnderGround);

    /// <summary>Takes him out of sight, while a station's own figure trains for him.</summary>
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
