using System.Runtime.CompilerServices;
using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Config;
using Kelvory.Game.Ui.Behaviours;

namespace Kelvory.Game.Ui;

/// <summary>Base of every window and widget: texts, showing and hiding, and a layout on request.</summary>
public class UIBase : Component
{
    private const double LeastSecondsBetweenLayouts = 1;

    private static Canvas? defaultCanvas;

    // Weak, since a window that is kept sees many rows come and go.
    private ConditionalWeakTable<SceneObject, StrongBox<double>>? useDirtyTime;
    private HashSet<SceneObject>? flushedOnce;

    static UIBase() => Loop.Restarted += static () => (LocalizeFunc, defaultCanvas) = (null, null);

    /// <summary>Turns a key into the player's language. The start-up installs it.</summary>
    public static Func<string, string>? LocalizeFunc { get; set; }

    public Box RT => Object.Box!;

    /// <summary>The group on this object, added when there is none.</summary>
    public CanvasGroup CG => Object.CG();

    /// <summary>The text for a key; the key itself while there is no translation.</summary>
    public static string LL([LanguageKey] string key) => LocalizeFunc?.Invoke(key) ?? key;

    /// <summary>Copies a template under the parent, or under the scene's canvas if there is none.</summary>
    public static T CreateInstance<T>(T template, SceneObject? parent)
        where T : Component => template.Copy(parent ?? DefaultParent());

    /// <inheritdoc cref="CreateInstance{T}"/>
    public static SceneObject CreateInstance(SceneObject template, SceneObject? parent) =>
        template.Copy(parent ?? DefaultParent());

    /// <summary>As <see cref="CreateInstance{T}"/>, from the pool's queue that bears the template's name.</summary>
    public static T CreateInstanceFromPool<T>(T template, SceneObject? parent)
        where T : Component => Pool.Fetch(template.Object.Name, template, parent ?? DefaultParent());

    /// <summary>Redraws it from the current state of the game.</summary>
    public virtual void RefreshView()
    {
    }

    /// <summary>Shows or hides through the canvas group: the object stays active and keeps its room.</summary>
    public void Show(bool value)
    {
        if (value)
            CG.Show();
        else
            CG.Hide();
    }

    /// <summary>
    /// Schedules a layout in the next frame. Changes in a window that is shown need no such call. Requests for one
    /// object that follow each other within a second are refused.
    /// </summary>
    /// <param name="layout">A group, a fitter, or a child of a group.</param>
    /// <param name="forOnce">Only the first such request for this object is ever accepted.</param>
    /// <param name="ignoreTimeCheck">Clears the times of earlier requests.</param>
    public void SetDirty(IPlaced layout, bool forOnce = false, bool ignoreTimeCheck = false)
    {
        if (ignoreTimeCheck)
            useDirtyTime?.Clear();
        if (forOnce ? (flushedOnce ??= []).Add(layout.Object) : IsDue(layout.Object))
            DelayedSetDirty(layout).Forget();
    }

    /// <summary>Lays out at once what the object takes part in, and once more before drawing.</summary>
    public static void MarkLayoutForRebuildFunc(IPlaced? layout)
    {
        if (layout == null)
            return;
        Layouts.RebuildNow(layout.Object);
        Layouts.MarkStale(layout.Object);
    }

    /// <summary>The same, a frame later.</summary>
    public static async Task DelayedSetDirty(IPlaced layout)
    {
        await Wait.Frame(layout.Object.Life);
        MarkLayoutForRebuildFunc(layout);
    }

    private static SceneObject? DefaultParent() =>
        (defaultCanvas.Exists() ? defaultCanvas : defaultCanvas = Stage.Find<Canvas>())?.Object;

    private bool IsDue(SceneObject layout)
    {
        var last = (useDirtyTime ??= []).GetOrCreateValue(layout);
        bool isDue = Clocks.Now - last.Value >= LeastSecondsBetweenLayouts;
        last.Value = Clocks.Now;
        if (!isDue)
            Log.Info("【禁止频繁刷新Dirty!!!】");
        return isDue;
    }
}
