using System.Reflection;
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Content.Building;

/// <summary>
/// An event handler declared in a template. Listeners are not copied, but this record is, and it subscribes again in
/// each copy.
/// </summary>
internal sealed class Wire : Component
{
    private static readonly MethodInfo Carrier =
        typeof(Wire).GetMethod(nameof(FireWith), BindingFlags.Instance | BindingFlags.NonPublic)!;

    /// <summary>The component or record that raises the event.</summary>
    public object Sender = null!;

    public MemberInfo Event = null!;

    public object Target = null!;

    public MethodInfo Method = null!;

    /// <summary>Null if the method receives the event's argument.</summary>
    public object?[]? Arguments;

    protected internal override void OnCreate()
    {
        var type = Members.TypeOf(Event);
        var listener = type == typeof(Action)
            ? Fire
            : Carrier.MakeGenericMethod(type.GenericTypeArguments).CreateDelegate(type, this);
        if (Event is EventInfo raised)
            raised.AddEventHandler(Sender, listener);
        else
            Members.Set(Sender, Event, Delegate.Combine((Delegate?)Members.Get(Sender, Event), listener));
    }

    private void Fire() => Call(Arguments);

    private void FireWith<T>(T value) => Call(Arguments ?? [value]);

    private void Call(object?[]? arguments) =>
        Method.Invoke(Target, BindingFlags.DoNotWrapExceptions, null, arguments, null);
}
