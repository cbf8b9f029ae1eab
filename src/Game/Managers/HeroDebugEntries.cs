/*
 * Grants items through RewardSystem, for the hero in HeroId or for all heroes, and turns on the
 * labels over the figures on the home map.
 */
using System.ComponentModel;
using Kelvory.Game.Areas;
using Kelvory.Game.Config;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Debugging;

namespace Kelvory.Game.Managers;

/// <summary>Gives heroes, and what it takes to raise them.</summary>
public sealed class HeroDebugEntries : IDebugEntries
{
    private const int Plenty = 1000;

    [Description("Hero id")]
    public int HeroId { get; set; } = 1;

    [Description("Give that hero's card")]
    public void GiveCard() => Give(InstructorItems.CardOf(HeroId), 1);

    [Description("Give every hero's card")]
    public void GiveAllCards() => InstructorUtil.All().ForEach(id => Give(InstructorItems.CardOf(id), 1));

    [Description("Give that hero's chips, hero coins, rank coins and stones")]
    public void GiveMaterials()
    {
        // ChipOf reads the hero's table row, so an unknown HeroId throws here before anything is
        // given. Hero coins come to 1000 * 1000 = 1,000,000, the other items to 1000 each.
        Give(InstructorItems.ChipOf(HeroId), Plenty);
        Give(Const.ManagerCoinID, Plenty * Plenty);
        foreach (int item in (int[])[Const.ManagerRankCoinID, Const.BlessID1, Const.BlessID2])
            Give(item, Plenty);
    }

    [Description("Mark over each hero in sight whether the camp trains by itself")]
    public void ShowHeadLabels()
    {
        // Needs a running factory. Figures without a place to stand are inactive and get no label;
        // calling again refreshes labels that exist.
        foreach (var figure in Factory.It!.managers.managers.Values.Where(figure => figure.Object.Active))
            figure.ShowHeadUI();
    }

    private static void Give(int itemId, int count) => GameApp.GetSystem<RewardSystem>().AddReward(itemId, count);
}
