using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Commands;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Rewards.Effects;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.BattleModes.Campaign.Strongholds;

/// <summary>
/// The strongholds on the chapter map, and the bubble of the tapped one. Only a debug entry shows them.
/// </summary>
public sealed class StrongholdLayer : Component
{
    private const float BubbleHeight = 90;

    public Battle_map_case_point casePrefab = null!;
    public Button btn_click_empty = null!;
    public SceneObject infoPanel_case = null!;
    public Label caseT = null!;
    public Button btn_occypy = null!;

    private CopyList<Battle_map_case_point> points => field ??= new(casePrefab);

    public void Show(IEnumerable<Map_WorldBuffData> strongholds)
    {
        HideBubble();
        points.Show(strongholds, (point, row) =>
        {
            point.Show(row);
            point.clickBtn.SetListener(() => ShowBubble(point, row));
        });
    }

    protected override void OnCreate() => btn_click_empty.Clicked += HideBubble;

    private void HideBubble() => infoPanel_case.Active = btn_click_empty.Object.Active = false;

    private void ShowBubble(Battle_map_case_point point, Map_WorldBuffData row)
    {
        bool isStrongEnough = GameApp.GetSystem<FightSystem>().GetAllOnlinePower() >= row.Power;
        var colour = ColorHelper.CurrencyIsEnough(isStrongEnough, ColorHelper.text_green);
        var buff = GameApp.GetSystem<EffectSystem>().Get_buff_des(row.BuffType, row.BuffValue);
        caseT.Text = string.Join('\n',
            LanguageConfig.Get(row.NameKey),
            $"{LanguageConfig.Get("需要战力")} {ColorHelper.SetColor(NumberSuffix.GetDoubleString(row.Power), colour)}",
            $"{buff.Description} {buff.Value}",
            LanguageConfig.Get(point.IsOwned ? "据点状态已占领" : "据点状态未占领"));
        btn_occypy.Object.Active = point.IsOpen && !point.IsOwned;
        btn_occypy.SetListener(() => GameApp.SendCommand(new Command_battle_enterCaseBattle { map = row }));
        infoPanel_case.Active = btn_click_empty.Object.Active = true;
        infoPanel_case.Position = new Vector2(Screen.Size.X / 2, point.Object.Position.Y + BubbleHeight);
    }
}
