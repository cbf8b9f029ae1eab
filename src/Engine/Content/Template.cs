using System.Reflection;
using Kelvory.Engine.Content.Markup;
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Content;

/// <summary>A loaded template: its objects, and what tools need to know about where they came from.</summary>
public sealed class Template
{
    internal Template(string address)
    {
        Address = address;
        Root = new SceneObject(Path.GetFileName(address));
    }

    public string Address { get; }

    /// <summary>The root object. It is outside the scene and is only copied.</summary>
    public SceneObject Root { get; }

    /// <summary>What is wrong with it. All else is built as written.</summary>
    public List<Fault> Faults { get; } = [];

    /// <summary>Where each object is written.</summary>
    public Dictionary<SceneObject, Source> Sources { get; } = [];

    /// <summary>Every value that it gives to a component or record.</summary>
    public List<Setting> Settings { get; } = [];

    public sealed record Fault(Source Source, string Text)
    {
        public override string ToString() => $"{Source}: {Text}";
    }

    public sealed record Setting(object Owner, MemberInfo Member, object? Value, Source Source);
}
