/*
 * Shows a walker's remaining work time as a ring above him. BindPersonCD stores the walker, the
 * object to follow and the total time; late updates then read the time left from MapSystem, until
 * GoBack clears the binding and hands the ring to its pool.
 */
using Kelvory.Game.Home.Pools;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BaseMap;

/// <summary>The ring that fills over a walker while he works, and goes back to its pool when he is done.</summary>
public sealed class PB_work_circle : Component
{
    private const float MapScale = .02f;

    private static readonly Vector2 OverHead = new(0, 1.6f);

    public Image fill = null!;

    private MapSystem map = null!;
    private SceneObject? _bindTransform;
    private MapPersonControl? _mapPerson;
    private float _totalTime;

    /// <param name="bindTransform">The object that it is shown over.</param>
    public void BindPersonCD(SceneObject bindTransform, MapPersonControl mapPersonControl, float studyTotalTime)
    {
        (_bindTransform, _mapPerson, _totalTime) = (bindTransform, mapPersonControl, studyTotalTime);
        (Object.LocalScale, Object.Position) = (new Vector2(MapScale), bindTransform.Position + OverHead);
        fill.FillAmount = 0;
    }

    protected override void OnCreate()
    {
        map = GameApp.GetSystem<MapSystem>();
        GameApp.RegisterEvent<Event_EvolutionLevel_change_start>(_ => GoBack(), Life);
    }

    protected override void OnLateUpdate()
    {
        // GoBack leaves this null, so an unbound ring does nothing until the next BindPersonCD.
        if (_mapPerson == null)
            return;
        float left = map.GetTimeByPersonControl(_mapPerson);
        // The followed object can vanish before the time runs out, and its position is read below.
        if (left <= 0 || !_bindTransform.Exists())
        {
            GoBack();
            return;
        }

        Object.Position = _bindTransform.Position + OverHead;
        // With 3 of 12 seconds left, the fill is 1 - 3 / 12 = .75.
        fill.FillAmount = 1 - left / _totalTime;
    }

    private void GoBack()
    {
        (_bindTransform, _mapPerson) = (null, null);
        GameApp.GetUtility<PoolUtility>().Despawner(this);
    }
}
