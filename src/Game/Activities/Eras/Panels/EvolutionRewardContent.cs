using Kelvory.Engine.Audio;
using Kelvory.Game.Config;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Geometry;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Activities.Eras.Panels;

/// <summary>Welcomes the player to a new era and shows its gifts, which are granted already.</summary>
public sealed class EvolutionRewardContent : UIPanelModule, IGuideTargets, IBackHandler, ISample
{
    private const int SampleEra = 3;
    private const float BackSeconds = .1f;

    private static readonly Vector2 NameOffset = new(0, -84);

    public Button btnBack = null!;
    public ItemListView rewardContent = null!;
    public SceneObject nameTag = null!;
    public Image evoIcon = null!;
    public Label nameT = null!;
    public Label incomeT = null!;

    private bool inClosing;

    public List<RewardSystem.RewardData> rewards { get; set; } = [];

    public IEnumerable<GuideTarget> GuideTargets => [new(E_click_action.按钮_关闭时代变迁奖励, btnBack)];

    public override void OnInit() => btnBack.Clicked += () => GoBack().Forget();

    public override void OnOpen() => Sounds.Play("ui_evolution_complete");

    public override void RefreshView() => Draw(EraProgress.Era);

    public override void OnClose() => GameApp.GetSystem<RewardSystem>().FlyGranted(rewards, rewardContent.itemUIs);

    public bool OnBack()
    {
        GoBack().Forget();
        return true;
    }

    void ISample.ShowSample()
    {
        rewards = RewardSystem.ParseArray(TableManager.It.table.EvolutionDataByID[SampleEra].Reward);
        Draw(SampleEra);
    }

    private void Draw(int era)
    {
        var row = TableManager.It.table.EvolutionDataByID[era];
        evoIcon.Sprite = EraCard.PictureOf(era);
        nameT.Text = LL(row.AgeNameKey);
        incomeT.Text = $"<sprite name=Coin> x{row.IncomeIncrease}";
        rewardContent.ShowWithDetails(rewards);
        foreach (var (reward, slot) in rewards.Zip(rewardContent.itemUIs))
        {
            slot.SetTag(nameTag, RectTransformUtil.Archor.Bottom, NameOffset).Get<Label>()!.Text =
                LL(ItemRows.Of(reward.ID).NameKey);
        }
    }

    /// <summary>The home screen brings back its counters first, so that the gifts have somewhere to fly to.</summary>
    private async Task GoBack()
    {
        if (inClosing)
            return;
        inClosing = true;
        UIManager.It.lobbyContent.Panel.RefreshView();
        await Wait.Seconds(BackSeconds, Clock.Real, Life);
        Panel.Close();
        inClosing = false;
    }
}
