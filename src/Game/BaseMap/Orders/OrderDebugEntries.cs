using System.ComponentModel;
using Kelvory.Game.Activities.OrderEvent;
using Kelvory.Game.Activities.OrderEvent.Windows;
using Kelvory.Game.Activities.RandomBonus;
using Kelvory.Game.Rewards.Mail;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Debugging;

namespace Kelvory.Game.BaseMap.Orders;

/// <summary>The debug console's entries for orders, their event, mail and bonuses.</summary>
public sealed class OrderDebugEntries : IDebugEntries
{
    [Description("Random bonus (1 speed, 2 coins, 3 income, 4 carnival)")]
    public int Bonus { get; set; } = 1;

    [Description("Offer that bonus")]
    public void OfferBonus() => UIManager.It.Open<RandomBuffPanel>(UILayer.front)
        ?.SetData((RandomBuff.E_randombuff)Bonus, RandomOffers.DrawCoins());

    [Description("Draw new offers of orders")]
    public void DrawOffers() => IndentCore.Reset();

    [Description("End the order's expedition")]
    public void EndExpedition() => IndentCore.BattleFinish();

    [Description("Add 100 points in the order event")]
    public void AddScore() => GameApp.GetSystem<IndentActiveSystem>().AddMyScore(100);

    [Description("Announce the order event")]
    public void AnnounceEvent() => UIManager.It.Open<IndentActiveBeginContent>();

    [Description("Send a mail with a gift")]
    public void SendMail() => GameApp.SendCommand(new Command_mail_send { mailId = 102, awardStr = "(2,100)|(10,1)" });
}
