namespace Kelvory.Game.Core;

/// <summary>Base of a plain class that exists once in a game, from its first use on.</summary>
public abstract class SingleTon<T>
    where T : SingleTon<T>, new()
{
    private static T? instance;

    static SingleTon() => Loop.Restarted += static () => instance = null;

    public static T It
    {
        get
        {
            if (instance == null)
            {
                instance = new T();
                instance.Init();
            }

            return instance;
        }
    }

    /// <summary>Runs once. <see cref="It"/> is already set, so the code that this calls may use it.</summary>
    protected virtual void Init()
    {
    }
}
