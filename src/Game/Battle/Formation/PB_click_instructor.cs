using Kelvory.Game.Battle.Commands;
using Kelvory.Game.Battle.Tower;
using Kelvory.Game.Managers.Widgets;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.Battle.Formation;

/// <summary>A hero's card in the formation editor. A tap puts him on the field or takes him off it.</summary>
public sealed class PB_click_instructor : Component
{
    public Button click_btn = null!;

    /// <summary>Shown while the hero is in the formation.</summary>
    public SceneObject select_img = null!;

    public InstructorHeadItemUI head = null!;

    /// <summary>The life that he has left in the tower.</summary>
    public Slider lifeSlider = null!;

    private Fight_instructor? _data;

    public void Init()
    {
        click_btn.Clicked += Tap;
        UIButtonHelper.AddClickAnim(click_btn);
        Object.Active = false;
    }

    public bool HaveData() => _data != null;

    /// <summary>Shows a hero; without one the card is hidden.</summary>
    public void FlushInfo(Fight_instructor? data)
    {
        _data = data;
        _flushShow();
    }

    /// <summary>The share of his life with which a hero enters this battle.</summary>
    internal static float LifeOf(int id) =>
        GameApp.SendCommand(new Command_tower_getInstructorLifeProgress { instructorId = id });

    private void _flushShow()
    {
        Object.Active = HaveData();
        if (_data == null)
            return;
        select_img.Active = GameApp.GetSystem<FightSystem>().GetBuzhenList().Contains(_data.ID);
        head.SetData(_data.ID, _data.power);
        bool inTower = GameApp.GetModel<BattleModel>().IsTower;
        lifeSlider.Object.Active = inTower;
        lifeSlider.Value = inTower ? LifeOf(_data.ID) : 1;
        UIManager.It.SetIsGray(this, lifeSlider.Value <= 0);
    }

    private void Tap()
    {
        if (_data == null)
        {
            Log.Error("不应该走到这里432534");
            return;
        }

        Log.Info($"点击的{_data.ID}");
        if (LifeOf(_data.ID) > 0)
            GameApp.SendCommand(new Command_battle_instructor_click { id = _data.ID });
        else
            Log.Info($"死亡的人物无法出战{_data.ID}");
    }
}
