/*
 * Looks up the names that template settings hold. A member marked with NamesAttribute is checked
 * by the attribute's kind through Exists. Only an unmarked string on a Label is read as display
 * text, for its inline sprites and for characters that the fonts lack.
 */
using System.Reflection;
using Kelvory.Engine.Audio;
using Kelvory.Engine.Content;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Text;

namespace Kelvory.ContentTool.Check.Screens;

/// <summary>The text keys, sounds, sprites and templates that a template names in a text exist.</summary>
public sealed class TemplatesNameWhatExists : TemplateRule
{
    protected override void Check(Template template, ContentSources content, Report report)
    {
        foreach (var (owner, member, value, source) in template.Settings)
        {
            if (member.GetCustomAttribute<NamesAttribute>() is { What: var kind })
            {
                // A setting holds a list of names or a single one; null or another type becomes an
                // empty name, which is skipped as naming nothing.
                var names = value as IEnumerable<string> ?? [value as string ?? ""];
                foreach (string name in names.Where(name => name.Length > 0 && !Exists(kind, name, content)))
                    report(source, $"there is no {kind} {name}");
            }
            else if (owner is Label && value is string text)
            {
                foreach (string name in RichText.SpritesIn(text).Where(name => Sprites.Find(name) == null))
                    report(source, $"there is no picture {name}");
                if (string.Concat(Fonts.Missing(text)) is { Length: > 0 } missing)
                    report(source, $"the fonts lack {missing}");
            }
        }
    }

    /// <summary>
    /// Kinds without an arm of their own are looked up as templates, so a new kind needs its arm
    /// here.
    /// </summary>
    private static bool Exists(NamesAttribute.Kind kind, string name, ContentSources content) => kind switch
    {
        NamesAttribute.Kind.Sprite => Sprites.Find(name) != null,
        NamesAttribute.Kind.Sound => Sounds.Exists(name),
        NamesAttribute.Kind.TextKey => content.Tables.HasText(name),
        _ => Templates.Exists(name),
    };
}
