using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Home.Labels;

/// <summary>The stock of soldiers, shown over the barracks: a bar for each line that is being trained.</summary>
public sealed class AreaBarrackHeadUIContent : UIBase
{
    public Slider warriorSli = null!;
    public Label warriorT = null!;
    public Slider shooterSli = null!;
    public Label shooterT = null!;
    public Slider knightSli = null!;
    public Label knightT = null!;

    private int _maxZsNum, _maxSsNum, _maxDsNum;

    public override void RefreshView() => _flushMaxValue();

    protected override void OnCreate()
    {
        GameApp.RegisterEvent<Event_flushMaxValue>(_ => _flushMaxValue(), Life);
        GameApp.RegisterEvent<Event_flushNewValue>(_ => ShowStock(), Life);
    }

    protected override void OnEnable() => RefreshView();

    private static bool IsTrained(SoldierType line) =>
        SaveMgr.It.mainFactory.RankOf(TrainingUtil.GetTraining(line, tier: 1)) > 0;

    private static void ShowLine(Slider bar, Label countT, int stock, int capacity, bool isTrained)
    {
        countT.Object.Parent!.Active = isTrained;
        countT.Text = $"{stock}/{capacity}";
        bool isFull = stock >= capacity;
        bar.Value = isFull ? 1 : (float)stock / capacity;
        bar.Fill!.Object.Get<Image>()!.Sprite =
            isFull ? Sprites.Get("ty_slider_office3") : Sprites.Get("ty_slider_office2");
    }

    private void _flushMaxValue()
    {
        BarrackNewUtil.Max(out _maxZsNum, out _maxSsNum, out _maxDsNum);
        ShowStock();
    }

    /// <summary>Does nothing while it is off-screen, and catches up when it is visible again.</summary>
    private void ShowStock()
    {
        if (!IsRunning)
            return;
        BarrackNewUtil.Total(out int warriors, out int shooters, out int knights);
        ShowLine(warriorSli, warriorT, warriors, _maxZsNum, isTrained: true);
        ShowLine(shooterSli, shooterT, shooters, _maxSsNum, IsTrained(SoldierType.Shooter));
        ShowLine(knightSli, knightT, knights, _maxDsNum, IsTrained(SoldierType.Knight));
    }

    /// <summary>Sent through the root when the barracks' capacity has changed.</summary>
    public sealed class Event_flushMaxValue;

    /// <summary>Sent through the root when a soldier has entered or left the barracks.</summary>
    public sealed class Event_flushNewValue;
}
