/*
 * Runs a derived rule once on each template, built with samples. The public Check points the
 * static Templates.Folder at the content under check and opens the studio before it lists the
 * addresses. It then passes each template to the abstract Check, whose reports become faults by
 * file and line.
 */
using Kelvory.ContentTool.Show;
using Kelvory.Engine;
using Kelvory.Engine.Content;
using Kelvory.Engine.Content.Markup;

namespace Kelvory.ContentTool.Check.Screens;

/// <summary>Base of the rules that hold for every template, each built with its samples.</summary>
public abstract class TemplateRule : IRule
{
    private const string Folder = "content/templates";

    protected delegate void Report(Source source, string message);

    public void Check(ContentSources content, Faults faults)
    {
        string usual = Templates.Folder;
        Templates.Folder = content.PathOf(Folder);
        try
        {
            Studio.Open(Studio.Languages[0]);
            foreach (string address in Templates.Addresses)
            {
                Check(Templates.Inspect(address, samples: true), content,
                    (source, message) => faults.Add($"{Folder}/{source.File}", source.Line, message));
            }
        }
        finally
        {
            // Both are static state, so they are put back even when a template throws.
            Loop.Reset();
            Templates.Folder = usual;
        }
    }

    protected abstract void Check(Template template, ContentSources content, Report report);
}
