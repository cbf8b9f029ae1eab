using Kelvory.ContentTool.Show;
using Kelvory.Engine.Content;
using Kelvory.Engine.Content.Markup;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Text;
using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Config;

namespace Kelvory.ContentTool.Check.Screens;

/// <summary>No text of a template, hidden ones and samples included, overflows its box in any language.</summary>
public sealed class TextsFitTheirBoxes : TemplateRule
{
    protected override void Check(Template template, ContentSources content, Report report)
    {
        if (template.Root.Box == null)
            return;
        var screen = Studio.Open(Studio.Languages[0]);
        foreach (string language in Studio.Languages)
        {
            LanguageConfig.UserSetLanguage(LanguageConfig.OfLocale(language));
            var copy = template.Root.Copy();
            var sources = new Dictionary<SceneObject, Source>();
            NoteSources(template, template.Root, copy, sources);
            Templates.ShowWithSamples(copy, screen);
            Layouts.RebuildNow(copy);
            foreach (var label in Overflowing(copy))
            {
                var (text, room) = (label.TextSize, label.Box.Size);
                report(SourceOf(label.Object, sources), $"\"{label.Text.ReplaceLineEndings(" ")}\" ({language}) takes "
                    + $"{text.X:0} x {text.Y:0}, its box {label.Object.Name} has {room.X:0} x {room.Y:0}");
            }

            copy.DestroyNow();
        }
    }

    /// <summary>Hidden parts are shown one at a time, since they often replace each other.</summary>
    private static IEnumerable<Label> Overflowing(SceneObject node)
    {
        bool hidden = !node.Active;
        if (hidden)
        {
            node.Active = true;
            Layouts.RebuildNow(node);
        }

        if (node.Get<Label>() is { Text.Length: > 0, Fits: false } label)
            yield return label;
        foreach (var found in node.Children.ToArray().OrderBy(child => !child.Active).SelectMany(Overflowing))
            yield return found;
        if (hidden)
        {
            node.Active = false;
            Layouts.RebuildNow(node);
        }
    }

    /// <summary>
    /// A label's source location is where its text is written, which is seldom the style that created it.
    /// </summary>
    private static void NoteSources(Template template, SceneObject model, SceneObject copy,
        Dictionary<SceneObject, Source> sources)
    {
        var worded = model.Get<Label>() == null ? null : template.Settings.Find(setting =>
            setting.Value is string && setting.Owner is Component owner && owner.Object == model);
        sources[copy] = worded?.Source ?? template.Sources.GetValueOrDefault(model, new($"{template.Address}.xml", 1));
        foreach (var (below, itsCopy) in model.Children.Zip(copy.Children))
            NoteSources(template, below, itsCopy, sources);
    }

    /// <summary>A node that logic has created gets its container's source location.</summary>
    private static Source SourceOf(SceneObject node, Dictionary<SceneObject, Source> sources) =>
        sources.TryGetValue(node, out var source) ? source : SourceOf(node.Parent!, sources);
}
