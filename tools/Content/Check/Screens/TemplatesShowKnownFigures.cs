using Kelvory.Engine.Animation;
using Kelvory.Engine.Content;

namespace Kelvory.ContentTool.Check.Screens;

/// <summary>The figures, skins, animations and emitters that a template names exist.</summary>
public sealed class TemplatesShowKnownFigures : TemplateRule
{
    protected override void Check(Template template, ContentSources content, Report report)
    {
        foreach (var (owner, member, value, source) in template.Settings)
        {
            if (value is string { Length: > 0 } name && !Exists(owner, member.Name, name))
                report(source, $"there is no {member.Name} {name}");
        }
    }

    /// <summary>Skin and animation are left open where code chooses the skeleton.</summary>
    private static bool Exists(object owner, string member, string name) => (owner, member) switch
    {
        (Figure figure, nameof(Figure.Skeleton)) => figure.Data != null,
        (Figure { Data: not null } figure, nameof(Figure.Skin)) => figure.HasSkin(name),
        (Figure { Data: not null } figure, nameof(Figure.Animation)) => figure.HasAnimation(name),
        (Particles, nameof(Particles.Emitter)) => Emitter.All.ContainsKey(name),
        _ => true,
    };
}
