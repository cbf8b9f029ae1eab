/*
 * Shows the floor that the save's tower_today_level points to and starts its battle. The floor is
 * looked up again at each use, so after a win the event only has to trigger RefreshView. The hero
 * panel is opened from here and hidden with the window.
 */
using Kelvory.Game.Battle.Tower;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BattleModes.Tower;

/// <summary>The tower's window: the next floor with its enemies' power and its rewards.</summary>
public sealed class TowerView : BattleModeWindow, ISample
{
    private const float IconScale = 1.2f;

    public Button Button_fight = null!;
    public Button Button_heros = null!;
    public TowerView_heros herosPanel = null!;
    public Label monster_power_txt = null!;
    public Label currentLevel_txt = null!;
    public SceneObject awards_container = null!;

    /// <summary>The floor to fight; null above the top.</summary>
    private static TowerData? Floor =>
        TableManager.It.table.TowerDataByLv.GetValueOrDefault(GameApp.GetModel<SaveModel>().tower_today_level);

    public override void OnInit()
    {
        // Floor is read at the click, not at registration, and cannot be null then because
        // RefreshView hides the button when there is no floor.
        Button_fight.Clicked += static () => GameApp.SendCommand(new Command_tower_enterBattle { map = Floor! });
        Button_heros.Clicked += herosPanel.Open;
        GameApp.RegisterEvent<Event_flushAfterBattle>(_ => RefreshView(), Life);
    }

    public override void RefreshView()
    {
        var awards = GameApp.GetUtility<AwardUtility>();
        var floor = Floor;
        currentLevel_txt.Text = floor == null ? "Max" : $"{floor.Lv}";
        monster_power_txt.Text = NumberSuffix.GetDoubleString(floor?.Power ?? 0);
        Button_fight.Object.Active = floor != null;
        // The old icons go first, or each refresh would add the new rewards beside them.
        awards.Despawner(awards_container);
        awards.ParseAwardsForUI(floor?.Rewards ?? "", awards_container, IconScale);
    }

    /// <summary>
    /// Without this the panel would still be active when the window opens again.
    /// </summary>
    public override void OnClose() => herosPanel.Object.Active = false;

    void ISample.ShowSample() => RefreshView();

    /// <summary>A floor was won.</summary>
    public sealed class Event_flushAfterBattle;
}
