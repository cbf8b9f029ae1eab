/*
 * Takes a typed gift code and sends it down one of two ways. Redeem checks the length, then gives
 * local codes to LocalGiftCodes and others to a server command, with a waiting window on top until
 * its callback runs. Separately, a reward text can be parsed and then drawn as icons in this
 * window.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Requests;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Loading;
using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.Shop.GiftCodes;

/// <summary>Redeems a gift code. One with the letters VIP is looked up here; all others go to the backend.</summary>
public sealed class GiftBagContent : UIPanelModule
{
    private const int LeastLength = 5;
    private const int MostLength = 22;

    public InputField giftInput = null!;
    public FuncButton btnFunc = null!;

    /// <summary>
    /// Empty until HandleGiftBagRewardDataPrase has run, so HandleGiftBagReward draws nothing
    /// before that.
    /// </summary>
    private List<RewardSystem.RewardData> resultDict = [];
    private bool isWaiting;

    public override void OnInit()
    {
        giftInput.CharacterLimit = MostLength;
        giftInput.Submitted += _ => Redeem();
        btnFunc.AddListener(Redeem);
    }

    public override void OnOpen() => giftInput.Text = "";

    public override void RefreshView() => giftInput.Focus();

    /// <summary>Reads a reward text for <see cref="HandleGiftBagReward"/>, merged by item.</summary>
    public void HandleGiftBagRewardDataPrase(string reward) =>
        resultDict = RewardSystem.Combine([], RewardSystem.ParseArray(reward));

    /// <summary>Puts icons of the rewards that were read last into the window.</summary>
    public void HandleGiftBagReward()
    {
        if (resultDict.Count > 0)
            GameApp.GetUtility<AwardUtility>().ParseAwardsForUI(string.Join('|', resultDict), Object);
    }

    private void Redeem()
    {
        string code = giftInput.Text;
        // Submitting the field and pressing the button both lead here; while a request runs, the
        // second is ignored so that a code is not sent twice.
        if (isWaiting)
            return;
        // Four characters are refused and five pass. The upper limit is kept by the input field
        // itself.
        if (code.Length < LeastLength)
            UIManager.It.ShowTips(LanguageConfig.Format("兑换码_太短", LeastLength));
        else if (LocalGiftCodes.IsLocal(code))
            LocalGiftCodes.Redeem(code);
        else
            RequestServer(code);
    }

    private void RequestServer(string code)
    {
        isWaiting = true;
        UIManager.It.Open<WaitingContent>(UILayer.top);
        GameApp.SendCommand(new Command_GiftBag_Net_get_one_key
        {
            giftBagCodeId = code,
            requestCallback = OnRequestGetGiftBagCallBack,
        });
    }

    private void OnRequestGetGiftBagCallBack(int result)
    {
        // Done for every result, as otherwise the window would stay blocked and accept no further
        // code.
        isWaiting = false;
        UIManager.It.Close<WaitingContent>();
    }
}
