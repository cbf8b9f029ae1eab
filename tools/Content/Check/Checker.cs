namespace Kelvory.ContentTool.Check;

/// <summary>Runs rules over the content.</summary>
public static class Checker
{
    /// <summary>One instance of every class that implements <see cref="IRule"/>, by name.</summary>
    public static IRule[] AllRules() =>
    [
        .. typeof(IRule).Assembly.GetTypes()
            .Where(type => type.IsAssignableTo(typeof(IRule)) && !type.IsAbstract)
            .OrderBy(type => type.Name, StringComparer.Ordinal)
            .Select(type => (IRule)Activator.CreateInstance(type)!),
    ];

    /// <summary>All faults, by file and line. A rule that throws counts as a fault, and the others still run.</summary>
    public static List<Fault> Run(ContentSources content, IEnumerable<IRule> rules)
    {
        var found = new List<Fault>();
        foreach (var rule in rules)
        {
            var faults = new Faults(rule.GetType().Name, found);
            try
            {
                rule.Check(content, faults);
            }
            catch (Exception failure)
            {
                faults.Add("content", 1, $"the rule could not go on: {failure}");
            }
        }

        return [.. found.Distinct().OrderBy(fault => fault.File, StringComparer.Ordinal).ThenBy(fault => fault.Line)];
    }
}
