using Kelvory.Game.Areas.Panels;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Areas.Scenery;
using Kelvory.Game.Managers;

namespace Kelvory.Game.Areas.Kinds;

/// <summary>
/// A camp: it opens a station for each slot, keeps their time and pay current, and plays its upgrade effects.
/// </summary>
public class AreaTraining : AreaOneQueue
{
    /// <summary>The name of the view's effect for a new station.</summary>
    public const string SlotEffect = "特效_训练位升级";

    /// <summary>The name of the view's effect that is shown while a bonus speeds the training up.</summary>
    public const string SpeedEffect = "训练加速特效";

    private const float PopSeconds = 1;
    private const float FaintAlpha = .3f;
    private const float FlashSeconds = 2;

    /// <summary>The camps whose stations have no look of their own: a new slot makes the whole building pop.</summary>
    private static readonly int[] OnePieceCamps = [31, 33, 41, 42, 43];

    private readonly Dictionary<Drawable, Color> ownColors = [];
    private readonly Dictionary<SceneObject, IDisposable> handles = [];
    private SceneObject? speedDoubleEffect;

    /// <summary>Seconds for which stations are not released.</summary>
    public float ban_update_timer { get; private set; }

    public override void Init(Factory factory)
    {
        base.Init(factory);
        ListenToOwnUpdates(OnEventMachineUpdate);
        EventManager.instance.AddListener<EventInstructorUpdate>(OnEventUpgradeManager, Life);
        Refresh();
    }

    public override void SetView(FactoryView.AreaConfig View)
    {
        speedDoubleEffect = View.root?.Find(SpeedEffect);
        base.SetView(View);
    }

    public override void Refresh()
    {
        base.Refresh();
        var boost = FactoryBoost.It;
        speedDoubleEffect?.Active = Rank > 0 && boost.AD_randomReward_TrainTimeRate.Value > 0;
        var levels = levelData;
        float workTime = (AreaRows.Level(AreaID, levels.speedLevel)?.Speed ?? 0) * boost.GetSpeedRate(AreaID);
        double income = TrainingUtil.GetIncomeOnce(Data, AreaID, calc_boost: true);
        OpenStations(Rank > 0 ? levels.slots.Count : 0, workTime, income);
    }

    public override void OnClick() =>
        UIManager.It.OpenWhenFree<MachineAreaContent>(fill: (panel, _) => panel.SetData(AreaID));

    public override void UpdateFunc()
    {
        if (ban_update_timer <= 0)
            base.UpdateFunc();
        else
            ban_update_timer -= Clocks.FrameTime;
    }

    /// <summary>Makes everything below the target translucent, or opaque again.</summary>
    public void SetAlpha(SceneObject target, bool alpha)
    {
        foreach (var part in target.AllBelow<Drawable>())
        {
            if (alpha && ownColors.TryAdd(part, part.Color))
                part.Color = part.Color with { A = FaintAlpha };
            else if (!alpha && ownColors.Remove(part, out var own))
                part.Color = own;
        }
    }

    /// <summary>Makes the target blink slowly, or stops it.</summary>
    public void SetFlash(SceneObject target, bool alpha)
    {
        if (handles.Remove(target, out var running))
            running.Dispose();
        if (!alpha)
            return;
        bool shown = true;
        handles[target] = Life.Add(Updater.It.ExcuteLoop_Ticks(_ => target.Active = shown = !shown, FlashSeconds));
    }

    private void OnEventUpgradeManager(EventInstructorUpdate e)
    {
        if (e.Id == AreaRows.Base(AreaID)?.InstructorID)
            Refresh();
    }

    private void OnEventMachineUpdate(EventAreaUpdate e)
    {
        if (e.IsNewRank)
            CelebrateRank();
        else if (e.type is UpdateAreaType.upgrade or UpdateAreaType.powerUp)
            PlayEffect(LevelEffect);
        else if (e.type == UpdateAreaType.addSlot)
            PresentStation(levelData.slots.Count - 1);
    }

    private void PresentStation(int index)
    {
        if (Stations.ElementAtOrDefault(index)?.Object is { } station)
            PlayEffect(SlotEffect, station.Get<Anchor>()?.center_pos ?? station.Position);
        var model = OnePieceCamps.Contains(AreaID)
            ? View?.model
            : (View as FactoryView.SingleQueueTrainingConfig)?.stations.ElementAtOrDefault(index)?.model;
        if (!model.Exists())
            return;

        // A pop that is still running ends first, so that the new one returns to the right scale.
        model.KillTweens(complete: true);
        var size = model.LocalScale;
        model.LocalScale = Vector2.Zero;
        model.Sequence()
            .Append(model.ScaleTo(size * 1.3f, .4f).Ease(Ease.OutSine))
            .Append(model.ScaleTo(size * .75f, .25f).Ease(Ease.OutSine))
            .Append(model.ScaleTo(size * 1.1f, .25f).Ease(Ease.OutSine))
            .Append(model.ScaleTo(size, .1f).Ease(Ease.OutSine));
        ban_update_timer = PopSeconds;
    }
}
