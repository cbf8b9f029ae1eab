using System.Reflection;
using Kelvory.Engine.Content.Building;
using Kelvory.Engine.Content.Markup;
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Content;

/// <summary>
/// Trees of objects written as files, by address: "UI/MailView" is "templates/UI/MailView.xml". Each is built and bound
/// once; whoever needs one copies it. The format is described in docs/templates.md.
/// </summary>
public static class Templates
{
    private static readonly Dictionary<(string Address, bool Samples), Template> Built = [];
    private static TemplateFiles? files;

    static Templates() => Loop.Restarted += Clear;

    /// <summary>After <see cref="Reload"/> found a change. Copies made before stay as they are.</summary>
    public static event Action? Reloaded;

    /// <summary>Where the files lie: in a checkout the sources themselves, so that a change needs no build.</summary>
    public static string Folder
    {
        get => Files.Folder;
        set
        {
            files = new TemplateFiles(value);
            Built.Clear();
        }
    }

    /// <summary>The addresses of all templates, sorted.</summary>
    public static IReadOnlyList<string> Addresses => Files.Addresses;

    private static TemplateFiles Files => files ??= new TemplateFiles(FindFolder());

    /// <summary>Lets templates name the components of these assemblies, beside those of the engine.</summary>
    public static void Register(params Assembly[] assemblies) => Array.ForEach(assemblies, ComponentTypes.Add);

    public static bool Exists(string address) => Files.Exists(address);

    /// <summary>
    /// The template's root, outside the scene. Faults are logged once, with file and line; what is missing or cannot be
    /// read gives a conspicuous placeholder.
    /// </summary>
    public static SceneObject Load(string address) => Load(address, samples: false).Root;

    /// <summary>The T on the template's root, to copy; null if it has none.</summary>
    public static T? Load<T>(string address)
        where T : class => Load(address).Get<T>();

    /// <summary>The address of the first template whose root has this name; null if there is none.</summary>
    public static string? Named(string name) => Addresses.FirstOrDefault(address => Files.NameOf(address) == name);

    /// <summary>
    /// The address of a template whose root names this component as its logic: the one called like it, else the first.
    /// No template is built for the answer.
    /// </summary>
    public static string? Carrying(Type logic) => Addresses
        .Where(address => Files.LogicOf(address).Any(name => ComponentTypes.Find(name)?.IsAssignableTo(logic) == true))
        .OrderBy(address => Files.NameOf(address) != logic.Name)
        .FirstOrDefault();

    /// <summary>A copy with the sample data of the file and of its logic, for looking at it.</summary>
    public static SceneObject Preview(string address, SceneObject parent) =>
        ShowWithSamples(Load(address, samples: true).Root.Copy(), parent);

    /// <summary>Puts a fresh copy into the scene and lets its logic fill in sample data.</summary>
    public static SceneObject ShowWithSamples(SceneObject copy, SceneObject parent)
    {
        copy.Active = true;
        copy.Parent = parent;
        foreach (var sample in copy.AllBelow<ISample>(hidden: false))
            Failures.Catch(sample.ShowSample, sample);
        return copy;
    }

    /// <summary>Builds the template again and logs nothing: its faults are the caller's to report.</summary>
    public static Template Inspect(string address, bool samples = false)
    {
        var template = new Template(address);
        new Builder(template, Files, samples).Build();
        return template;
    }

    /// <summary>Forgets all templates if a file has changed since it was read, and says whether one had.</summary>
    public static bool Reload()
    {
        if (!Files.HasChanged)
            return false;
        Folder = Files.Folder;
        Failures.Raise(Reloaded);
        return true;
    }

    private static Template Load(string address, bool samples)
    {
        if (Built.TryGetValue((address, samples), out var template))
            return template;
        // Registered before it is built, so that two templates can refer to each other.
        Built[(address, samples)] = template = new Template(address);
        new Builder(template, Files, samples).Build();
        foreach (var fault in template.Faults.Distinct())
            Log.Error(fault.ToString());
        return template;
    }

    private static void Clear()
    {
        Built.Clear();
        Reloaded = null;
    }

    private static string FindFolder() =>
        Directory.GetParent(Assets.Folder) is { Name: "artifacts", Parent: { } checkout }
            && Path.Combine(checkout.FullName, "content", "templates") is var sources && Directory.Exists(sources)
            ? sources
            : Assets.PathOf("templates");
}
