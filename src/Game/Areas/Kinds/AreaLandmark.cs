/*
 * Shows the landmark's preview picture once the area has a rank, and opens its window on a tap.
 */
using Kelvory.Game.Activities.Landmarks;
using Kelvory.Game.Activities.Landmarks.Panels;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Areas.Kinds;

/// <summary>The landmark on the map. Its levels and steps are those of <see cref="LandmarkSystem"/>.</summary>
public sealed class AreaLandmark : Area
{
    public override void Init(Factory factory) => ListenToOwnUpdates(OnEventMachineUpdate);

    public override void Refresh()
    {
        base.Refresh();
        if (Rank > 0 && View is FactoryView.AreaLandmarkConfig { modelRender: { } picture })
            picture.Sprite = GameApp.GetSystem<LandmarkSystem>().GetPreviewSprite();
    }

    public override void OnClick() => LandmarkContent.OpenOrFound();

    private void OnEventMachineUpdate(EventAreaUpdate e)
    {
        // Each update redraws the picture, but only a new rank is celebrated, after the redraw.
        // Step 3 adds " Lv.3" to the celebration, step 0 adds nothing.
        Refresh();
        int step = GameApp.GetSystem<LandmarkSystem>().GetCurrentStep();
        if (e.IsNewRank)
            CelebrateRank(step > 0 ? $" Lv.{step}" : "");
    }
}
