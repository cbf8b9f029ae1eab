using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Content;

/// <summary>Marks a field that is bound if the template has its node, and stays as it is otherwise.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class OptionalAttribute : KeptAttribute;
