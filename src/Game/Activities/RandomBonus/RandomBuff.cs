/*
 * Moves one home screen button through phases that OnUpdate checks each frame. It stays Locked
 * until startup is done and the feature opens, then alternates between Resting for a drawn pause
 * and Offering for the entry duration. The running bonus is read from the save through
 * RandomOffers, and a button for anything but coins turns to Running while seconds are left. A tap
 * on an offer opens RandomBuffPanel, whose event brings the button of the same kind back to rest.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Activities.RandomBonus;

/// <summary>
/// A button that slides in at the edge of the home screen now and then, and offers one kind of bonus for an advert.
/// While a timed bonus runs, it stays in view with the time left.
/// </summary>
public sealed class RandomBuff : UIBase
{
    private const float SlideInSeconds = .3f;
    private const float SlideOutSeconds = .1f;

    /// <summary>The kind that this button offers.</summary>
    public E_randombuff BUFF_SET;

    public Button RandomBuff_btn = null!;
    public Image buff_bg = null!;
    public Image circle_light = null!;
    public Image Image_buff = null!;
    public Label buff_name_txt = null!;
    public Slider show_time_bar = null!;

    private readonly Shown<long> shownSeconds = new();
    private Phase phase;

    /// <summary>Seconds left of the pause, or of the offer.</summary>
    private float countdown;

    /// <summary>The coins of the present offer.</summary>
    private double addMoneyNum;

    /// <summary>
    /// The debug console casts its number straight to this type, so these values must agree with
    /// the list in its description.
    /// </summary>
    public enum E_randombuff
    {
        none = 0,
        add_speed = 1,
        money = 2,
        add_income_percent = 3,
        carnival = 4,
    }

    private enum Phase
    {
        Locked,
        Resting,
        Offering,
        Running,
    }

    private Box Slide => RandomBuff_btn.Object.Box!;

    /// <summary>Ends the pause and makes an offer.</summary>
    public void Offer()
    {
        (phase, countdown) = (Phase.Offering, RandomOffers.Rule.EntryDuration);
        // Drawn once per offer and kept, so the label and the panel show the same sum.
        addMoneyNum = BUFF_SET == E_randombuff.money ? RandomOffers.DrawCoins() : 0;
        if (BUFF_SET == E_randombuff.money)
            buff_name_txt.Text = NumberSuffix.GetDoubleString(addMoneyNum);
        else
            buff_name_txt.Binding(BUFF_SET == E_randombuff.add_speed ? "训练加速"
                : BUFF_SET == E_randombuff.add_income_percent ? "随机奖励_双倍" : "收入狂欢标题");
        SlideIn(SlideInSeconds);
    }

    protected override void OnStart()
    {
        RandomBuff_btn.Clicked += OnClick;
        EventManager.instance.AddListener<RandomBuffPanel.Event_randomBuff_seeAd_end>(OnAdvertWatched, Life);
        RestOnceOpen().Forget();
    }

    protected override void OnUpdate()
    {
        if (phase == Phase.Locked)
            return;
        // The coin button takes no notice of a running bonus and goes on with its own countdown.
        if (BUFF_SET != E_randombuff.money && RandomOffers.SecondsLeft > 0)
        {
            ShowRunning();
            return;
        }

        countdown -= Clocks.FrameTime;
        // The bar shows the share of time left: with an entry of 30 s and 12 s to go it stands at
        // 0.4.
        if (phase == Phase.Offering)
            show_time_bar.Value = countdown / RandomOffers.Rule.EntryDuration;
        if (countdown > 0)
            return;
        // A finished pause leads to an offer. An offer that ran out, or a bonus that ended, leads
        // to a pause; so does a coin button with no offers left today, which looks again after
        // each new pause.
        if (phase == Phase.Resting && (BUFF_SET != E_randombuff.money || RandomOffers.OffersCoins))
            Offer();
        else
            Rest();
    }

    private async Task RestOnceOpen()
    {
        await Wait.Until(static () => Startup.Inited, Life);
        GameApp.GetUtility<UnlockUtility>().Registor(E_unlock.右侧随机广告奖励, () =>
        {
            // The callback is not bound to Life, so it checks for itself that the button still
            // exists before Rest moves the slide.
            if (!IsDestroyed)
                Rest();
        });
    }

    private void OnClick()
    {
        if (phase == Phase.Offering)
            UIManager.It.Open<RandomBuffPanel>(UILayer.front)?.SetData(BUFF_SET, addMoneyNum);
        else if (phase == Phase.Running && BUFF_SET == E_randombuff.add_speed)
            UIManager.It.ShowTips(LanguageConfig.Fill(LL("随机奖励_20"), [RandomBuffPanel.SpeedPercent]));
    }

    private void OnAdvertWatched(RandomBuffPanel.Event_randomBuff_seeAd_end e)
    {
        if (e.buff == BUFF_SET)
            Rest();
    }

    private void ShowRunning()
    {
        // Done only on entry, so the slide does not restart each frame. The countdown of 0 makes
        // OnUpdate go on to Rest in the first frame after the bonus ends.
        if (phase != Phase.Running)
        {
            (phase, countdown) = (Phase.Running, 0);
            SlideIn(0);
        }

        if (shownSeconds.Changes(RandomOffers.SecondsLeft))
            buff_name_txt.Text = Time.TimeStringWithIcon(RandomOffers.SecondsLeft);
    }

    private void Rest()
    {
        (phase, countdown) = (Phase.Resting, RandomOffers.DrawPause());
        Slide.KillTweens();
        Slide.SlideXTo(0, SlideOutSeconds).OnComplete(() => Slide.Object.Active = false);
    }

    private void SlideIn(float seconds)
    {
        var (icon, plate, light) = BUFF_SET switch
        {
            E_randombuff.add_speed => ("aii_icn_timeup", "iaa_plateblue", "iaa_pic_lightblue"),
            E_randombuff.money => ("aii_icn_goldup", "iaa_platered", "iaa_pic_lightyellow_"),
            _ => ("iaa_pic_doubleincome", "iaa_plateyellow", "iaa_pic_lightyellow_"),
        };
        Image_buff.Sprite = SpriteHelper.GetSprite(icon);
        buff_bg.Sprite = SpriteHelper.GetSprite(plate);
        circle_light.Sprite = SpriteHelper.GetSprite(light);
        // Reads the phase, so callers must set it before they call SlideIn.
        show_time_bar.Object.Active = phase == Phase.Offering;
        Slide.Object.Active = true;
        // Stops a slide-out still under way, whose completion would hide the button again.
        Slide.KillTweens();
        Slide.SlideXTo(-RT.Size.X, seconds);
    }
}
