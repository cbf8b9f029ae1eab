using System.Numerics;
using System.Runtime.InteropServices;
using Kelvory.Engine.Time;

namespace Kelvory.Engine.Physics;

/// <summary>The physics steps: of equal length, on scaled time, none or several in a frame.</summary>
public static class Simulation
{
    public const float StepSeconds = .02f;

    /// <summary>
    /// The fraction of an overlap that one step resolves; resolving all at once would make a crowd jump.
    /// </summary>
    private const float Firmness = .5f;

    private static readonly List<Member> Members = [];
    private static HashSet<(Collider, Collider)> contacts = [];
    private static HashSet<(Collider, Collider)> earlier = [];
    private static double owed;

    static Simulation() => Loop.Restarted += Clear;

    /// <summary>At the beginning of each step, before bodies are separated.</summary>
    public static event Action? Stepped;

    /// <summary>How many times faster than scaled time the steps follow each other.</summary>
    public static float Speed { get; set; } = 1;

    /// <summary>How many bodies run. Without any, a step looks at nothing.</summary>
    internal static int Bodies { get; set; }

    internal static void RunDue()
    {
        for (owed += Clocks.FrameTime * Speed; owed >= StepSeconds - 1e-6; owed -= StepSeconds)
        {
            if (Stepped != null)
                Failures.Raise(Stepped);
            if (Bodies > 0 || contacts.Count > 0)
                Step();
        }
    }

    private static void Step()
    {
        (earlier, contacts) = (contacts, earlier);
        foreach (var collider in Overlaps.Colliders)
        {
            var body = collider.Object.GetAbove<Body>() is { IsRunning: true } found ? found : null;
            Members.Add(new Member(collider, body, collider.Shape));
        }

        // A few dozen bodies at the most: trying all pairs is cheaper than keeping them sorted.
        var members = CollectionsMarshal.AsSpan(Members);
        for (int i = 0; i < members.Length; i++)
        {
            for (int k = i + 1; k < members.Length; k++)
            {
                if (members[i].Body != members[k].Body && members[i].Shape.Overlaps(members[k].Shape, out var push))
                    Meet(members[i], members[k], push);
            }
        }

        Members.Clear();
        ReportContacts();
    }

    private static void Meet(in Member one, in Member other, Vector2 push)
    {
        if (one.Collider.IsTrigger || other.Collider.IsTrigger)
        {
            // A collider that was switched off and on has changed its place in the list.
            var turned = (other.Collider, one.Collider);
            contacts.Add(earlier.Contains(turned) ? turned : (one.Collider, other.Collider));
        }
        else if (one.Body is { } first && other.Body is { } second && !(first.IsStatic && second.IsStatic))
        {
            push *= Firmness / (first.Lightness + second.Lightness);
            if (!first.IsStatic)
                first.Object.Position += push * first.Lightness;
            if (!second.IsStatic)
                second.Object.Position -= push * second.Lightness;
        }
    }

    private static void ReportContacts()
    {
        foreach (var (one, other) in contacts)
        {
            bool isNew = !earlier.Remove((one, other));
            one.ReportTouch(other, isNew);
            other.ReportTouch(one, isNew);
        }

        foreach (var (one, other) in earlier)
        {
            one.ReportParting(other);
            other.ReportParting(one);
        }

        earlier.Clear();
    }

    private static void Clear()
    {
        Stepped = null;
        contacts.Clear();
        (owed, Speed) = (0, 1);
    }

    private readonly record struct Member(Collider Collider, Body? Body, Shape Shape);
}
