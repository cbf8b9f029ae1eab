namespace Kelvory.Engine.Content;

/// <summary>Logic that can fill its template with made-up data, for a picture or a check without a game.</summary>
public interface ISample
{
    /// <summary>Called once on a fresh copy that stands in the scene.</summary>
    void ShowSample();
}
