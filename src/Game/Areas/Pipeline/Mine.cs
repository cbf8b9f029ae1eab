using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Areas.States;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Areas.Pipeline;

/// <summary>The point at which people appear. It times their arrival, but makes no products by itself.</summary>
public sealed class Mine : Area
{
    private const float SecondsPerPerson = .6f;

    /// <summary>Seconds of rest between two groups.</summary>
    public float duration { get; private set; }

    /// <summary>People in a group.</summary>
    public int count { get; private set; }

    /// <summary>People of the present group so far.</summary>
    public int countr { get; private set; }

    public override void Init(Factory factory)
    {
        Refresh();
        var fsm = Life.Add(new StateMachine(autoExecute: true));
        State work = null!;
        State idle = fsm.CreateState(seconds =>
        {
            if (seconds > duration)
                fsm.ChangeState(work);
        });
        State creating = fsm.CreateState(() => countr = 0, seconds =>
        {
            if (GameApp.GetSystem<GuideSystem>().CheckNeedStopRecruit())
            {
                countr = 0;
                fsm.ChangeState(work);
            }
            else if (seconds >= countr * SecondsPerPerson && (!Home.HasNextUnlockedArea(AreaID) || ++countr >= count))
            {
                fsm.ChangeState(idle);
            }
        });
        work = fsm.CreateState(_ => fsm.ChangeState(Home.HasNextUnlockedArea(AreaID) ? creating : idle));
        fsm.ChangeState(work);
        Object.Active = true;
    }

    public override void Refresh()
    {
        base.Refresh();
        var row = AreaRows.Recruit(Data.FactoryLevel.Value);
        (duration, count) = (row.SpawnSpeed, row.SpawnCount);
    }

    public override void OnClick()
    {
    }

    /// <summary>Sends thirty products on their way, one after the other.</summary>
    public async Task Debug_add30Person()
    {
        for (int i = 0; i < 30; i++)
        {
            int productId = ProductDataCtrl.NewInitProduct().uid;
            Home.GetProduct(productId).Object.Position = Object.Position;
            Home.GetNextUnlockedArea(AreaID).FirstOrDefault()?.Coming(productId);
            await Wait.Seconds(SecondsPerPerson, life: Life);
        }
    }
}
