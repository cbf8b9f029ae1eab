using Kelvory.Engine.Animation;
using Kelvory.Engine.Audio;
using Kelvory.Engine.Input;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.Areas.Panels.Sections.Levels;

/// <summary>A row that sells one kind of level, and answers each purchase with a sound, a pop and sparks.</summary>
public abstract class UpgradeContent(UpdateAreaType kind) : AreaSection
{
    private const float LockSeconds = .05f;

    public Image icon = null!;
    public FuncButton btnFuncUpgrade = null!;
    public Particles sparks = null!;

    private readonly Shown<(int Area, int Level, int Cap)> shown = new();

    // Null at the cap.
    private double? price;

    protected abstract int Level { get; }
    protected abstract int Cap { get; }

    /// <summary>The message for a click at the cap.</summary>
    protected virtual string Refusal =>
        LL(TrainingUtil.HasNextRank(Data, AreaID) ? "当前等级已升满" : "已达到最大等级");

    public override void Init(RankedAreaContent context)
    {
        base.Init(context);
        btnFuncUpgrade.AddListener(OnClick);
    }

    public override void Refresh()
    {
        if (context.View != AreaPanelView.Levels)
            return;
        if (shown.Changes((AreaID, Level, Cap)))
        {
            DrawLevel();
            DrawButton();
        }

        if (price is { } coins)
            btnFuncUpgrade.spendItem.countT.Color = ColourOf(coins);
    }

    protected abstract bool CanUpgrade(out double cost);

    protected abstract void Upgrade();

    /// <summary>Writes what changes with the level.</summary>
    protected abstract void DrawLevel();

    private void DrawButton()
    {
        price = CanUpgrade(out double cost) ? cost : null;
        if (price == null)
            btnFuncUpgrade.HideSubContent();
        else
            btnFuncUpgrade.SetSubText(NumberSuffix.GetDoubleString(cost));
        btnFuncUpgrade.SetMainText(price == null ? LL("Max") : LL("升级"));
        btnFuncUpgrade.SetBg(price == null ? SpriteHelper.btn_green : SpriteHelper.btn_green_2l);
        btnFuncUpgrade.bgImg.Look = price == null ? Look.Grey : Look.Normal;
    }

    private void OnClick()
    {
        int before = Level;
        if (CanUpgrade(out _))
            Upgrade();
        else
            UIManager.It.ShowTips(Refusal);
        context.RefreshView();
        if (Level == before)
        {
            Sounds.Play("ui_popup_common_click_failed");
            EndHolding().Forget();
            return;
        }

        Sounds.Play("ui_card_upgrade");
        FuncButton.DoClickAnim(icon);
        sparks.Play();
        context.OnBought(kind);
    }

    /// <summary>A held button stops repeating when it is disabled for a moment. Letting it go is no click then.</summary>
    private async Task EndHolding()
    {
        Pointer.CancelDrag();
        btnFuncUpgrade.button.Interactable = false;
        await Wait.Seconds(LockSeconds, Clock.Real, Life);
        btnFuncUpgrade.button.Interactable = true;
    }
}
