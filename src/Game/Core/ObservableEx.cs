using R3;

namespace Kelvory.Game.Core;

/// <summary>Ties a subscription to an observable value to a life.</summary>
public static class ObservableEx
{
    public static void Subscribe<T>(this Observable<T> source, Action<T> onNext, Life life) =>
        life.Add(source.Subscribe(onNext));
}
