using Kelvory.Game.Areas.Figures;
using Kelvory.Game.Areas.Pipeline;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Areas.Scenery;
using Kelvory.Game.Areas.Views;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Talk;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Areas;

/// <summary>
/// One building of the base. Its state is in the saved records of its id, its visuals in the era's view. The object is
/// active once the area is built or on offer, and the view's objects follow it.
/// </summary>
public abstract class Area : Component
{
    /// <summary>The name of the view's effect for a new rank.</summary>
    public const string RankEffect = "特效_建筑升级_Rank";

    /// <summary>The name of the view's effect for a new level.</summary>
    public const string LevelEffect = "特效_建筑升级";

    private const float EffectSeconds = 2;

    public int AreaID;

    // The default for a missing record, cached because labels read it repeatedly.
    private readonly FactoryData.RankData unbuilt = FactoryData.RankData.Default;

    /// <summary>Relays the taps on the view.</summary>
    public SendClickAction? sendClickAction { get; private set; }

    /// <summary>Null for an area that the era's map does not show.</summary>
    public FactoryView.AreaConfig? View { get; private set; }

    /// <summary>0 while the area is not built.</summary>
    public int Rank => Data.RankOf(AreaID);

    public FactoryData.RankData rankData => Data.RankDatas.Value.GetValueOrDefault(AreaID, unbuilt);

    /// <summary>A copy, but its slots are shared with the record.</summary>
    public FactoryData.MachineData levelData => Data.MachineDatas[AreaID];

    /// <summary>What labels, the camera and effects aim at.</summary>
    public SceneObject center => View?.center ?? Object;

    /// <summary>The base that it belongs to.</summary>
    protected Factory Home => field ??= Object.GetAbove<Factory>()!;

    protected FactoryData Data => Home.Data;

    /// <summary>Runs before the view is bound, whether the area is built or not.</summary>
    public virtual void Init(Factory factory)
    {
    }

    public virtual void SetView(FactoryView.AreaConfig View)
    {
        this.View = View;
        if (View.root is { } root)
        {
            Object.Position = root.Position;
            BindingLifeCycle.BindLifeCycle(Object, root);
        }

        sendClickAction = View.click?.Object.GetOrAdd<SendClickAction>();
        ResetClickFunc();
        Refresh();
        GameApp.SendCommand(new Command_create_manager_stand { areaId = AreaID });
    }

    /// <summary>Called when the area has reached its first rank.</summary>
    public virtual void Unlock() => Refresh();

    /// <summary>Updates its visuals and values from the records and the boosts.</summary>
    public virtual void Refresh()
    {
        View?.model?.Active = Rank > 0;
        (View as FactoryView.TrainingAreaConfigBase)?.canUnlockShow?.Active = Rank == 0;
    }

    public abstract void OnClick();

    /// <summary>Called when the base is entered with this area already built.</summary>
    public virtual void OnLoad() => Refresh();

    /// <summary>Writes its work in progress into the records.</summary>
    public virtual void OnSave()
    {
    }

    /// <summary>Frees the product's slot.</summary>
    /// <returns>The slot; -1 when the product had none, or has nowhere to go.</returns>
    public virtual int ProductExit(int productId)
    {
        int index = SlotOf(productId);
        if (index < 0)
            return -1;
        levelData.slots[index] = default;
        OnSave();
        return ToNextArea(productId) ? index : -1;
    }

    /// <summary>Gives the product the slot that it has, or else the first free one.</summary>
    /// <returns>The slot; -1 when all are taken.</returns>
    public virtual int ProductEnter(int productId, float progress)
    {
        int index = SlotOf(productId) is >= 0 and var own ? own : SlotOf(0);
        if (index < 0)
            return -1;
        levelData.slots[index] = new(productId, progress);
        OnSave();
        return index;
    }

    /// <summary>Called when a product is sent here.</summary>
    public virtual void Coming(int productId) => Carry(productId, center, () => ProductEnter(productId, 0));

    public virtual bool ToNextArea(int productId) => Home.HasNextUnlockedArea(AreaID);

    /// <summary>Called once a frame while the area is built.</summary>
    public virtual void UpdateFunc()
    {
    }

    public void ResetClickFunc() => OverrideClickFunc(OnClick);

    /// <summary>Replaces the tap action until <see cref="ResetClickFunc"/>.</summary>
    public void OverrideClickFunc(Action newAct) => sendClickAction?.OnClick = newAct;

    /// <summary>
    /// The first saved slot that holds the product, or with 0 the first free one; -1 when there is none.
    /// </summary>
    protected int SlotOf(int productId)
    {
        var slots = levelData.slots;
        for (int i = 0; i < slots.Count; i++)
        {
            if (slots[i].productId == productId)
                return i;
        }

        return -1;
    }

    /// <summary>Asks the product's mover to take it to a position.</summary>
    protected void Carry(int productId, SceneObject to, Action onArrival) => Home.GetTransmit(productId).Init(
        productId, Home.GetProduct(productId).Object.Position, to.Position, onArrival, Transmit.WalkingSpeed);

    /// <summary>
    /// Subscribes to the updates of this area only. They arrive after the base has shown and refreshed it.
    /// </summary>
    protected void ListenToOwnUpdates(Action<EventAreaUpdate> listener) => EventManager.instance.AddListener(
        (EventAreaUpdate e) =>
        {
            if (e.id == AreaID)
                listener(e);
        },
        Life);

    /// <summary>Shows a new rank on the map and announces it on the home screen.</summary>
    protected void CelebrateRank(string afterName = "")
    {
        PlayEffect(RankEffect);
        UIPanelStack.It.Top()?.Object.Get<HomeContent>()?.ShowUpgradeMassage(
            SpriteHelper.GetSprite(AreaIcons.areaID_With_IconName.GetValueOrDefault(AreaID)),
            LanguageConfig.Get(AreaRows.Base(AreaID)?.NameKey ?? "") + afterName,
            LanguageConfig.Get("Rank升级完成"));
    }

    /// <summary>
    /// Plays a copy of one of the view's effects, at its own position or the given one. A view may lack it.
    /// </summary>
    protected void PlayEffect(string name, Vector2? place = null)
    {
        if (View?.root?.Find(name) is { } effect)
            FactoryEffectManager.PlayEffect(effect, place ?? effect.Position, EffectSeconds);
    }
}
