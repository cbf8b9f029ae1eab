using Kelvory.Game.Areas.Figures;
using Kelvory.Game.Areas.Pipeline;
using Kelvory.Game.Areas.Scenery;
using Kelvory.Game.Areas.Views;
using R3;
using Pose = Kelvory.Game.Areas.Pipeline.Product.State;

namespace Kelvory.Game.Areas.Stations;

/// <summary>
/// A station: one person's place of work. Its area opens it with its slot, and keeps its time and pay up to date.
/// </summary>
public class MachineBase : Component
{
    /// <summary>The station does not touch its product's figure.</summary>
    public bool pmonoHide;

    /// <summary>The figure faces left while it works.</summary>
    public bool pmonoFlip;

    public enum State
    {
        None = 0,

        /// <summary>A product is on its way here.</summary>
        Propare = 1,

        Working = 2,
        Lazying = 3,

        /// <summary>Done, and waiting for the area to release it.</summary>
        Finish = 4,

        AreaControl = 5,
    }

    public Area area => field ??= Object.GetAbove<Area>()!;

    public SceneObject? standPoint { get; set; }

    /// <summary>The product that is served; 0 for none.</summary>
    public int productId { get; set; }

    /// <summary>Seconds of work done.</summary>
    public float CurWorkProressTimer { get; set; }

    /// <summary>The seconds that one job takes.</summary>
    public float CurWorkTime { get; private set; } = 9;

    /// <summary>Coins for one finished job, boosts included.</summary>
    public double income { get; set; }

    public ReactiveProperty<State> state { get; } = new(State.None);

    public Product? pmono { get; protected set; }

    public SkeletonProductView? pmono_anim { get; private set; }

    protected Factory Home => Object.GetAbove<Factory>()!;

    public void SetIncome(double new_income) => income = new_income;

    /// <summary>A job in progress keeps its completed fraction.</summary>
    public virtual void SetWorkTime(float new_work_time)
    {
        CurWorkProressTimer = CurWorkTime > 0 ? CurWorkProressTimer / CurWorkTime * new_work_time : 0;
        CurWorkTime = new_work_time;
    }

    /// <summary>Takes a product in.</summary>
    /// <param name="is_reload">It was here when the game was saved, and need not walk here.</param>
    public void Product(int productId, bool is_reload, float progress)
    {
        CurWorkProressTimer = progress;
        this.productId = productId;
        pmono = Home.GetProduct(productId);
        Propare(is_reload, WorkStart);
    }

    public virtual void Propare(bool is_reload, Action finishCallback)
    {
        state.Value = State.Propare;
        if (is_reload || pmono == null)
        {
            finishCallback();
            return;
        }

        Home.GetTransmit(productId).Init(
            productId, pmono.Object.Position, (standPoint ?? Object).Position, finishCallback, Transmit.WalkingSpeed);
    }

    public virtual void WorkStart()
    {
        state.Value = State.Working;
        if (CurWorkProressTimer >= CurWorkTime)
            WorkEnd();
    }

    public virtual void WorkEnd()
    {
        state.Value = State.Finish;
        CurWorkProressTimer = 0;
    }

    /// <summary>The area has let the product out: the station is free.</summary>
    public virtual void ProductFinish()
    {
        (productId, pmono, pmono_anim) = (0, null, null);
        state.Value = State.None;
    }

    /// <summary>Puts the figure that it serves back on the stand point.</summary>
    public void ReturnFigure() => pmono?.Object.Position = (standPoint ?? Object).Position;

    public virtual void SetView(FactoryView.StationConfig view)
    {
        standPoint = view.standPoint ?? standPoint;
        if (view.model is not { } model)
            return;
        Object.Position = model.Position;
        BindingLifeCycle.BindLifeCycle(Object, model);
        if (model.GetBelow<MachineView>() is not { } look)
            return;
        Life.Add(state.Subscribe(now =>
        {
            if (look.Exists() && look.Enabled)
                look.SetState(now, force: true);
        }));
    }

    protected override void OnUpdate()
    {
        if (state.Value != State.Working)
            return;
        TurnFigure();
        CurWorkProressTimer += Clocks.FrameTime;
        if (CurWorkProressTimer >= CurWorkTime)
            WorkEnd();
    }

    private void TurnFigure()
    {
        if (pmonoHide || !pmono.Exists())
            return;
        pmono_anim ??= pmono.Object.GetBelow<SkeletonProductView>();
        if (pmono.state.Value is Pose.Idle or Pose.Cheer or Pose.Drink or Pose.ReadBook)
            pmono_anim?.skeleton?.Mirrored = pmonoFlip;
    }
}
