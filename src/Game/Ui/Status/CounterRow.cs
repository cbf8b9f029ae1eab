namespace Kelvory.Game.Ui.Status;

/// <summary>
/// One of the two rows of the status bar. While rewards fly to its counters, these are shown even if no window wants
/// them, and the last of the others make room.
/// </summary>
public sealed class CounterRow : Component
{
    /// <summary>
    /// How many counters fit. With more, their numbers would be too small, or the last would lie off the screen.
    /// </summary>
    public int places = 4;

    /// <summary>Where rewards are flying to; a counter is in it once for each flight.</summary>
    private readonly List<SceneObject> targets = [];

    public bool HasRoomFor(SceneObject counter) =>
        targets.Contains(counter) || targets.Distinct().Count() < places;

    /// <summary>Shows the counter until the flight ends.</summary>
    public void KeepShown(SceneObject counter, Life flight)
    {
        targets.Add(counter);
        flight.OnEnd(() =>
        {
            targets.Remove(counter);
            UIManager.ShowChosenCounters();
        });
        Arrange();
    }

    /// <summary>In every frame: a window that opens or is refreshed meanwhile shows its own choice.</summary>
    protected override void OnLateUpdate()
    {
        if (targets.Count > 0)
            Arrange();
    }

    private void Arrange()
    {
        foreach (var target in targets)
            target.Active = true;
        int surplus = Object.Children.Count(counter => counter.Active) - places;
        for (int i = Object.Children.Count - 1; surplus > 0 && i >= 0; i--)
        {
            var counter = Object.Children[i];
            if (!counter.Active || targets.Contains(counter))
                continue;
            counter.Active = false;
            surplus--;
        }
    }
}
