using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Content;

/// <summary>For a gallery page that starts hidden: shows the samples below it when it is first seen.</summary>
public sealed class LateSamples : Component, ISample
{
    /// <summary>It is visible from the start, so the preview has already shown the samples.</summary>
    public void ShowSample() => Enabled = false;

    protected internal override void OnStart()
    {
        foreach (var sample in Object.AllBelow<ISample>(hidden: false))
            Failures.Catch(sample.ShowSample, sample);
    }
}
