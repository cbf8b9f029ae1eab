using System.Text.Json;
using Kelvory.Game.Config;
using Kelvory.Game.Home.Options;
using Kelvory.Game.Persistence.Requests;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Loading;
using Kelvory.Game.Shop;
using Kelvory.Game.Shop.GiftCodes;
using Kelvory.Game.Tests.Persistence;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Tests.Shop;

public class GiftCodeTests : ShopTest
{
    [Fact]
    public void A_local_code_is_redeemed_once_in_any_letter_case()
    {
        Redeem("vipHarbour");
        GameApp.SendCommand(new Command_GiftBag_get_one_key());
        Assert.Equal(2, Held(Const.GoldenKey));
        ComeBack(hours: 1);
        Redeem("VIPHARBOUR");
        Assert.Equal((2, UIBase.LL("该兑换码已领取过。")), (Held(Const.GoldenKey), Toast));
    }

    [Fact]
    public void A_gift_from_the_debug_console_does_not_use_up_its_code()
    {
        new ShopDebugEntries().GrantFirstGift();
        Rest();
        Assert.NotNull(OnTop<RewardResultContent>());
        Assert.Empty(Save.giftbag_get_award_dic);
    }

    [Fact]
    public void The_window_can_show_a_reward_text_merged_by_item()
    {
        var window = UI.Open<GiftBagContent>()!;
        window.HandleGiftBagRewardDataPrase("(2,5)|(10,1)|(2,7)");
        window.HandleGiftBagReward();
        Assert.Equal(2, window.Object.AllBelow<UI_award_icon>().Count);
    }

    [Theory]
    [InlineData("", "兑换码_太短")]
    [InlineData("ABCD", "兑换码_太短")]
    [InlineData("VIPNOTHING", "兑换码_无效")]
    [InlineData("NOTHING", "兑换码_无效")]
    public void A_bad_code_gets_an_answer(string code, string answer)
    {
        Redeem(code);
        Assert.Equal(LanguageConfig.Format(answer, 5), Toast);
        Assert.NotNull(OnTop<GiftBagContent>());
    }

    [Fact]
    public void A_long_and_hostile_code_is_sent_as_a_value_and_a_silent_backend_ends_the_waiting()
    {
        const string code = "\"},\"cdk\":\"<b>\\0123456789";
        var backend = new HeldBackend();
        HttpHelper.Backend = backend;
        Redeem(code);
        Assert.NotNull(OnTop<WaitingContent>());
        var request = Assert.Single(backend.Requests);
        Assert.Equal(code[..22], JsonElement.Parse(request.Body!).GetProperty("cdk").GetString());

        backend.Answer($$"""{"code":{{HttpHelper.TransportFailure}},"msg":"timeout"}""");
        Rest();
        Assert.Equal(UIBase.LL("兑换码_无网络"), Toast);
        Assert.NotNull(OnTop<GiftBagContent>());
    }

    private void Redeem(string code)
    {
        var window = Enter<GiftBagContent>(Enter<SettingContent>(Lobby.btnSetting).btnGiftCode);
        Type(code);
        Tap(window.btnFunc);
        Rest();
    }
}
