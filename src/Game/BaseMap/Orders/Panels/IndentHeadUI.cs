/*
 * Hangs the small order view over the order centre: the base creates the label, Init finds the
 * view in it, and each refresh moves the label before updating the view.
 */
using Kelvory.Game.Home.Labels;

namespace Kelvory.Game.BaseMap.Orders.Panels;

/// <summary>The label over the order centre.</summary>
public sealed class IndentHeadUI : HeadUIBase<IndentCenter>
{
    public IndentMiniContent content { get; private set; } = null!;

    public override void Init(SceneObject template, SceneObject? parent = null)
    {
        base.Init(template);
        content = go!.GetBelow<IndentMiniContent>()!;
    }

    public override void RefreshView(IndentCenter target)
    {
        Follow(target.headUIPoint);
        content.RefreshView();
    }
}
