using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BattleModes.Campaign;

/// <summary>The world map, with a continent for each chapter.</summary>
public sealed class Battle_map_world : BattleModeWindow, IGuideTargets, IBackHandler, ISample
{
    public Button exitBtn = null!;
    public SceneObject current_fight_arrow = null!;
    public List<Battle_map_world_point> continents = [];

    /// <summary>The first continent, at which the tutorial points.</summary>
    public Button GuideBtn => continents[0].clickBtn;

    public IEnumerable<GuideTarget> GuideTargets => [new(E_click_action.按钮_战斗大地图选1, GuideBtn)];

    public override E_status_dynamic Status_show() => E_status_dynamic.hideHomeStar;

    public override void OnInit()
    {
        exitBtn.Clicked += Exit;
        foreach (var continent in continents)
            continent.clickBtn.Clicked += () => EnterChapter(continent.mapId);
    }

    public override void OnOpen()
    {
        Draw();
        continents[Stages.Chapter - 1].Pulse(WhileOpen);
    }

    public override void RefreshView() => ShowCounters();

    public bool OnBack()
    {
        Exit();
        return true;
    }

    void ISample.ShowSample()
    {
        GameApp.GetModel<SaveModel>().battle_map_index = Stages.Of(3)[0].ID;
        Draw();
    }

    private void Draw()
    {
        foreach (var continent in continents)
        {
            var position = ScenePoints.At("campaign_world", $"continent_{continent.mapId}");
            continent.RT.AnchoredPosition = position with { Y = -position.Y };
            continent.Init();
        }

        current_fight_arrow.Position = continents[Stages.Chapter - 1].Object.Position;
    }

    private void EnterChapter(int chapter)
    {
        if (chapter > Stages.Chapter)
            UIManager.It.ShowTips(LL("地图未解锁"));
        else if (TryLeave())
            CloseBehind(Battle_map_select.Enter(chapter));
    }

    private void Exit()
    {
        if (!TryLeave())
            return;
        Panel.Close();
        GameControl.It.ExitBattle_enterFactory();
    }
}
