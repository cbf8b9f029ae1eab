using Kelvory.Game.Config;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.BattleModes.Campaign.Idle;

/// <summary>
/// The panel on the chapter map that shows the idle income, collects it and leads to the quick claim.
/// </summary>
public sealed class IdlePanel : IdleDisplay, ISample
{
    private const float IconScale = 1.4f;

    public Button idle_panel_clickMask = null!;
    public Button idle_closeBtn = null!;
    public Slider idle_panel_timeBar = null!;
    public Label idle_panel_time_txt = null!;
    public Label idle_panel_income_txt = null!;
    public Label idle_panel_permin_txt = null!;
    public Label idle_panel_have_txt = null!;
    public UI_award_icon _award_icon = null!;
    public FuncButton idle_panel_getBtn = null!;

    /// <summary>Opens the quick claim.</summary>
    public FuncButton idle_panel_getBtn_advance = null!;

    public Label quick_get_times_txt = null!;
    public idle_get2Hours Idle_2hour = null!;

    public void Open()
    {
        Object.Active = true;
        RefreshView();
    }

    public void Close() => Object.Active = Idle_2hour.Object.Active = false;

    /// <summary>Closes the quick claim, or else the panel. False if neither was open.</summary>
    public bool CloseTop()
    {
        var top = Idle_2hour.Object.Active ? Idle_2hour.Object : Object;
        bool wasOpen = top.Active;
        top.Active = false;
        return wasOpen;
    }

    public override void RefreshView()
    {
        var stage = IdleIncome.Stage(GameApp.GetModel<SaveModel>())!;
        idle_panel_income_txt.Text = LanguageConfig.Format("关卡收益", Stages.NameOf(stage.ID));
        idle_panel_permin_txt.Text = $"<color=#36872D><sprite name=tech>{stage.IdleInstructorCoin}/min</color>";
        idle_panel_timeBar.Value = IdleClaims.Share;
        idle_panel_time_txt.Text = Time.TimeStringWithIcon(IdleClaims.Seconds);

        bool hasIncome = IdleClaims.Waiting > 0;
        _award_icon.Object.Active = hasIncome;
        _award_icon.SetData(new(Const.ManagerCoinID, int.CreateSaturating(IdleClaims.Waiting)), IconScale);
        idle_panel_have_txt.Text = hasIncome ? "" : LL("暂无收益");
        idle_panel_getBtn.SetGray(!hasIncome);

        idle_panel_getBtn_advance.Object.Active = IdleClaims.QuickClaimsLeft > 0;
        quick_get_times_txt.Text = $"{IdleClaims.QuickClaimsLeft}/{IdleClaims.QuickPrices.Length}";
    }

    void ISample.ShowSample()
    {
        var save = GameApp.GetModel<SaveModel>();
        (save.battle_idle_income, save.battle_idle_startTime) = (2460, Time.Ticks - 12345);
        RefreshView();
    }

    protected override void OnCreate()
    {
        idle_closeBtn.Clicked += Close;
        idle_panel_clickMask.Clicked += Close;
        idle_panel_getBtn.AddListener(Collect);
        idle_panel_getBtn_advance.AddListener(Idle_2hour.OnOpen);
        EventManager.instance.AddListener<Battle_map_select.Event_idle_2hour_get>(_ =>
        {
            Idle_2hour.Object.Active = false;
            RefreshView();
        }, Life);
    }

    private void Collect()
    {
        if (IdleClaims.Collect() is { } reward)
            GameApp.GetSystem<RewardSystem>().RewardFlyUIFunc(idle_panel_getBtn, reward);
        RefreshView();
    }
}
