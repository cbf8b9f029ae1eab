namespace Kelvory.Engine.Content;

/// <summary>Says what a text member names, so that the content check can tell whether that exists.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NamesAttribute(NamesAttribute.Kind what) : Attribute
{
    public enum Kind
    {
        Sprite,
        Sound,
        TextKey,
        Template,
    }

    public Kind What { get; } = what;
}
