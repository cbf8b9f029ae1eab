/*
 * Lists the fights stored in the League data, each from the player's side, and marks them as seen
 * when the window closes. Fill works out who began a fight and picks the rival, the story, the
 * colour and the marker from that. A press on a row's button opens the same story as text with the
 * rival's name and the score change.
 */
using Kelvory.Game.BattleModes.Arena.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.BattleModes.Arena.Windows;

/// <summary>The list of the player's latest arena fights.</summary>
public sealed class ArenaChallegeRecordContent : ArenaWindow
{
    public ArenaRivalRow itemPrefab = null!;
    public SceneObject emptyT = null!;

    private CopyList<ArenaRivalRow> itemUIs => field ??= new(itemPrefab);

    public override void OnClose() => Arena.MarkRecordsSeen();

    public override void ShowSample()
    {
        base.ShowSample();
        // One fight begun by the player and one by a rival, both won by the side that began, give
        // the sample a green and a red row. The base call has to come before, as it opens a league
        // if there is none.
        Arena.ChallegeResulet(Arena.GetMyData(), Arena.GetEnemyData(1), isWin: true);
        Arena.ChallegeResulet(Arena.GetEnemyData(2), Arena.GetMyData(), isWin: true);
        Draw();
    }

    protected override void Draw()
    {
        itemUIs.Show(League.records, Fill);
        emptyT.Active = League.records.Count == 0;
    }

    private static void Fill(ArenaRivalRow row, ArenaSystem.RecordData fight)
    {
        // id1 is the side that began the fight, and isWin is the result for that side.
        bool isMine = Arena.GetEnemyData(fight.id1).is_self;
        var rival = Arena.GetEnemyData(isMine ? fight.id2 : fight.id1);
        string story = (isMine, fight.isWin) switch
        {
            (true, true) => "挑战成功描述P2",
            (true, false) => "挑战失败描述P2",
            (false, true) => "被挑战成功描述P2",
            (false, false) => "被挑战失败描述P2",
        };
        row.entry.Show(rival);
        (row.myShow!.Active, row.otherShow!.Active) = (isMine, !isMine);
        row.btnFunc.SetMainText($"{fight.scoreChange:+0;-0}");
        // Green means that the player won: either he began and won, or the rival began and lost.
        row.btnFunc.SetBg(isMine == fight.isWin ? SpriteHelper.btn_green : SpriteHelper.btn_red);
        row.btnFunc.AddListener(() => UIManager.It.OpenPublishPanel(LL("提示"))
            .AddMultiLineDesc(LanguageConfig.Format(story, Rivals.NameOf(rival), fight.scoreChange)));
    }
}
