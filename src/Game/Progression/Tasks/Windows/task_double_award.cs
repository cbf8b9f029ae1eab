using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Progression.Tasks.Claims;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Progression.Tasks.Windows;

/// <summary>Offers the reward of a main task once, or twice after an advert. Closing it claims nothing.</summary>
public sealed class task_double_award : UIPanelModule, ISample
{
    private const float IconScale = 1.5f;

    public RewardAdsButton double_award_ad_getBtn = null!;
    public FuncButton double_award_getBtn = null!;
    public UI_award_icon _award = null!;

    private TaskMainData? _task;

    public override void OnInit()
    {
        double_award_ad_getBtn.Init(
            RewardAdsButton.E_ad.task_double, LL("双倍领取"), () => Claim(2, double_award_ad_getBtn));
        double_award_getBtn.AddListener(() => Claim(1, double_award_getBtn));
    }

    public void SetTask(TaskMainData task)
    {
        _task = task;
        _award.SetData(MainTaskClaim.RewardOf(task), IconScale);
    }

    void ISample.ShowSample() => SetTask(TableManager.It.table.TaskMainData[^1]);

    private void Claim(int times, IPlaced button)
    {
        if (_task != null)
            MainTaskClaim.PayInFlight(_task, times, button);
        Panel.Close();
    }
}
