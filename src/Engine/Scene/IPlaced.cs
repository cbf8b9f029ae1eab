namespace Kelvory.Engine.Scene;

/// <summary>An object, or a component that stands for its object: whatever has a position in the scene.</summary>
public interface IPlaced
{
    SceneObject Object { get; }
}
