/*
 * Shows one fighter on a card that FlushInfo binds and RefreshView redraws. The selected id lives
 * in BattleModel, not in the card: a tap writes it there and sends an event on which every created
 * card redraws, so the card selected before loses its mark without being told.
 */
using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Tower;
using Kelvory.Game.Managers.Widgets;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BattleModes.Tower;

/// <summary>A hero's card in the tower, with the life that is left. A tap selects it.</summary>
public sealed class PB_tower_hero : UIBase
{
    [Node(".")] public Button click_btn = null!;
    public SceneObject select_img = null!;
    public InstructorHeadItemUI head = null!;
    public Slider lifeBar = null!;

    private Fight_instructor? _data;

    public void FlushInfo(Fight_instructor data)
    {
        _data = data;
        RefreshView();
    }

    public override void RefreshView()
    {
        // The event is registered at creation, so it can arrive before FlushInfo has bound a hero.
        if (_data == null)
            return;
        head.SetData(_data.ID, _data.power);
        lifeBar.Value = GameApp.SendCommand(new Command_tower_getInstructorLifeProgress { instructorId = _data.ID });
        select_img.Active = GameApp.GetModel<BattleModel>().tower_select_heroId == _data.ID;
        // At 0 life the head turns grey, though Select does not check life.
        UIManager.It.SetIsGray(head, lifeBar.Value <= 0);
    }

    protected override void OnCreate()
    {
        click_btn.Clicked += Select;
        GameApp.RegisterEvent<Event_flushSelectHero>(_ => RefreshView(), Life);
    }

    private void Select()
    {
        Log.Info($"点击的{_data!.ID}");
        GameApp.GetModel<BattleModel>().tower_select_heroId = _data.ID;
        GameApp.SendEvent<Event_flushSelectHero>();
    }

    /// <summary>Another hero is selected, or one was healed.</summary>
    public sealed class Event_flushSelectHero;
}
