using Kelvory.Game.Config.Conditions;
using Kelvory.Game.Config.Functions;

namespace Kelvory.Game.Config.Unlocks;

/// <summary>Like <see cref="UnlockSystem"/>, but a condition is first evaluated in the next frame.</summary>
public sealed class ConditionSystem : GameSystem
{
    private readonly List<Unlock> checks = [];

    public void Registor(ConditionBase condition, Action finishAct) =>
        checks.Add(new Unlock(condition, FunctionConfigFactory.CreateByAction(finishAct)));

    protected override void OnInit() => Updater.Add(_ => Unlock.Watch(checks));
}
