/*
 * Shows four rows, two challenge dungeons, exploration and the arena, and leaves their contents to
 * the row classes. OnInit wires them: the challenge rows are told their type, while the
 * exploration and arena systems are handed the buttons of theirs. RefreshView then settles whether
 * the second challenge row is visible and refreshes the rows that are.
 */
using Kelvory.Game.BattleModes.Arena;
using Kelvory.Game.BattleModes.Challenges;
using Kelvory.Game.Home;
using Kelvory.Game.Managers.Exploration;
using Kelvory.Game.Managers.Exploration.Windows;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Activities.Lists;

/// <summary>The list of the challenge dungeons, exploration and the arena. The rows belong to their modes.</summary>
public sealed class ActiveListContent : UIPanelModule, StatusBar_dynamic.IStatusBarShow, IGuideTargets
{
    public ActiveListItem_Challege challegeItem1 = null!;
    public ActiveListItem_Challege challegeItem2 = null!;
    public ActiveListItem_Exploration explorationItem = null!;
    public ActiveListItem_Arena arenaItem = null!;

    public IEnumerable<GuideTarget> GuideTargets =>
    [
        new(E_click_action.按钮_选择副本1, challegeItem1.btnFunc),
        new(E_click_action.按钮_关闭副本, Panel.ExitBtns[0]),
        new(E_click_action.按钮_选择探险, explorationItem.btnFunc),
        new(E_click_action.按钮_副本_选择竞技场, arenaItem.btnFunc),
    ];

    public E_status_dynamic Status_show() => E_status_dynamic.none;

    public override void OnInit()
    {
        GameApp.GetSystem<ExplorationSystem>().SetEnterButton(explorationItem.btnFunc);
        challegeItem1.Init(ChallegeSystem.ChallegeType.Type1);
        challegeItem2.Init(ChallegeSystem.ChallegeType.Type2);
        GameApp.GetSystem<ArenaSystem>().SetEnterButton(arenaItem.btnFunc);
        // Jumping out of a lost challenge closes this list as well; the listener is bound to Life.
        EventManager.instance.AddListener<ChallegeResultContent_Fail.Event_challegeFail_jumpout>(
            _ => Panel.Close(), Life);
    }

    public override void RefreshView()
    {
        // A padlock that nothing will ever open would only tease.
        challegeItem2.Object.Active = !UnlockUtility.LockForce.Contains(E_unlock.挑战2);
        // The second challenge row must have its Active state by now, because hidden rows are
        // skipped.
        foreach (var row in (UIBase[])[challegeItem1, challegeItem2, explorationItem, arenaItem])
        {
            if (row.Object.Active)
                row.RefreshView();
        }

        ShowCounters();
    }
}
