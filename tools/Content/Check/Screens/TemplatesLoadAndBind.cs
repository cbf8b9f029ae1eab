using Kelvory.Engine.Content;

namespace Kelvory.ContentTool.Check.Screens;

/// <summary>Every template is well-formed, its sprites exist, and every field of its logic finds its node.</summary>
public sealed class TemplatesLoadAndBind : TemplateRule
{
    protected override void Check(Template template, ContentSources content, Report report)
    {
        // Also without its samples: the game gets none, so no field may depend on one.
        foreach (var fault in template.Faults.Concat(Templates.Inspect(template.Address).Faults))
            report(fault.Source, fault.Text);
    }
}
