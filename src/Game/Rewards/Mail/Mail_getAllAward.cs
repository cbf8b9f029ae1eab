/*
 * Merges the rewards of the mails whose getAward is still false into one list and shows it in a
 * single item list. Show itself grants nothing and marks no mail, and it builds the list anew on
 * each call.
 */
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Rewards.Mail;

/// <summary>A preview of what "collect all" would grant. Only the debug console shows it.</summary>
public sealed class Mail_getAllAward : UIBase
{
    public ItemListView getAllAwardAwardContainer = null!;
    public FuncButton getAllAward_getBtn = null!;

    public void Show()
    {
        List<RewardSystem.RewardData> waiting = [];
        // A mail whose rewards read as null adds nothing.
        foreach (var mail in GameApp.GetModel<SaveModel>().mails.Where(mail => !mail.getAward))
            RewardSystem.Combine(waiting, mail.ReadRewards() ?? []);
        Object.Active = true;
        getAllAwardAwardContainer.ShowWithDetails(waiting);
    }

    public void Hide() => Object.Active = false;
}
