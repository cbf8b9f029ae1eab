using Kelvory.Game.Config.Conditions;
using Kelvory.Game.Config.Functions;

namespace Kelvory.Game.Config.Unlocks;

/// <summary>
/// Evaluates pending conditions in every frame, and applies each one's function once, as soon as it holds. Nothing is
/// saved: callers register again at the next start.
/// </summary>
public sealed class UnlockSystem : GameSystem
{
    private readonly List<Unlock> unlocks = [];

    /// <summary>A condition that already holds has its function applied before this returns.</summary>
    public Unlock Registor(Unlock unlock)
    {
        if (!unlock.TryFinish())
            unlocks.Add(unlock);
        return unlock;
    }

    /// <inheritdoc cref="Registor(Unlock)"/>
    public Unlock Registor(ConditionBase condition, FunctionBase function) => Registor(new Unlock(condition, function));

    /// <inheritdoc cref="Registor(Unlock)"/>
    public Unlock Registor(Func<bool> condition, Action function) =>
        Registor(ConditionConfigFactory.CreateByFunc(condition), FunctionConfigFactory.CreateByAction(function));

    protected override void OnInit() => Updater.Add(_ => Unlock.Watch(unlocks));
}
