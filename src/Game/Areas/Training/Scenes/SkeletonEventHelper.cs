/*
 * Keeps one chain of handlers for each string key and runs it when the figure on the same object
 * raises a cue of that name. The begin and end of animations use the same table under two reserved
 * keys. OnStart connects the figure to Call, which looks up the key and invokes what it finds.
 */
using Kelvory.Engine.Animation;

namespace Kelvory.Game.Areas.Training.Scenes;

/// <summary>Hands the cues of its object's figure, and the start and end of each animation, to handlers.</summary>
public sealed class SkeletonEventHelper : Component
{
    public const string START_EVENT = "START_EVENT";
    public const string END_EVENT = "END_EVENT";

    public List<SkeletonFrameKey> handlers = [];

    private readonly Dictionary<string, Action?> keyFrameEventDict = [];

    /// <summary>
    /// Handlers of one key run in the order they were added, and one added twice runs twice. An
    /// unknown key starts from null.
    /// </summary>
    public void AddCustomEventHandler(string key, Action handler) =>
        keyFrameEventDict[key] = keyFrameEventDict.GetValueOrDefault(key) + handler;

    /// <summary>Without a handler, all of the key's handlers are removed.</summary>
    public void RemoveCustomEventHandler(string key, Action? handler = null) =>
        keyFrameEventDict[key] = handler == null ? null : keyFrameEventDict.GetValueOrDefault(key) - handler;

    public void AddStartEventHandler(Action handler) => AddCustomEventHandler(START_EVENT, handler);

    public void AddEndEventHandler(Action handler) => AddCustomEventHandler(END_EVENT, handler);

    public void RemoveStartEventHandler(Action handler) => RemoveCustomEventHandler(START_EVENT, handler);

    public void RemoveEndEventHandler(Action handler) => RemoveCustomEventHandler(END_EVENT, handler);

    public void Clear() => keyFrameEventDict.Clear();

    protected override void OnStart()
    {
        if (Object.Get<Figure>() is not { } figure)
            return;
        figure.Cued += Call;
        // The cue's name is the key: a cue "Atk" runs what was added under "Atk".
        figure.Began += _ => Call(START_EVENT);
        figure.Ended += _ => Call(END_EVENT);
        foreach (var entry in handlers)
            keyFrameEventDict[entry.key] = entry.handler;
    }

    /// <summary>
    /// Events that still come from the figure find an empty table and do nothing.
    /// </summary>
    protected override void OnDestroy() => Clear();

    private void Call(string key) => keyFrameEventDict.GetValueOrDefault(key)?.Invoke();

    [Record]
    public sealed class SkeletonFrameKey
    {
        public string key = "";
        public Action? handler;
    }
}
