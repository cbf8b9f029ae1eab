/*
 * Binds a copied label to the barracks. Init must run before RefreshView, because it creates go
 * and finds content on it; RefreshView then gives the tap target its area and redraws the stock.
 */
using Kelvory.Game.Areas.Kinds;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Home.Labels;

/// <summary>The label of the barracks. It keeps its size on the screen.</summary>
public sealed class AreaBarrackHeadUI : HeadUIBase<AreaBarrack>
{
    public AreaBarrackHeadUIContent content { get; private set; } = null!;

    public override void Init(SceneObject template, SceneObject? parent = null)
    {
        base.Init(template);
        content = go!.Get<AreaBarrackHeadUIContent>()!;
        GameControl.It.RegistorFixedWorldUI(go);
    }

    public override void RefreshView(AreaBarrack target)
    {
        go!.Get<AreaTap>()!.Area = target;
        content.RefreshView();
    }
}
