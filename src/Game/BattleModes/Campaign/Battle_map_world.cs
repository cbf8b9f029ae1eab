using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BattleModes.Campaign;

/// <summary>The world map, with a continent for each chapter.</summary>
public sealed class Battle_map_world : HandOverWindow, IGuideTargets, ISample
{
    public SceneObject current_fight_arrow = null!;
    public List<Battle_map_world_point> continents = [];

    /// <summary>The first continent, at which the tutorial points.</summary>
    public Button GuideBtn => continents[0].clickBtn;

    public IEnumerable<GuideTarget> GuideTargets => [new(E_click_action.按钮_战斗大地图选1, GuideBtn)];

    public override E_status_dynamic Status_show() => E_status_dynamic.hideHomeStar;

    public override void OnInit()
    {
        foreach (var continent in continents)
            continent.clickBtn.Clicked += () => EnterChapter(continent.mapId);
    }

    public override void OnOpen()
    {
        Draw();
        continents[Stages.Chapter - 1].Pulse(WhileOpen);
        EventManager.instance.AddListener<Event_closeByEnterChapter>(
            _ => HandOverTo(UIManager.It.Find<Battle_map_select>()), WhileOpen);
    }

    public override void RefreshView() => ShowCounters();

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
        else if (CanLeave && Battle_map_select.Enter(chapter) != null)
            EventManager.instance.Raise(new Event_closeByEnterChapter());
    }

    /// <summary>A chapter's map is opening, and takes the place of the world map.</summary>
    public sealed class Event_closeByEnterChapter : BaseEvent;
}
