using Kelvory.Art;

namespace Kelvory.ContentTool.Check;

/// <summary>Holds the content against every rule and names each fault with its file and line.</summary>
public sealed class CheckCommand : ICommand
{
    public string Name => "check";

    public string Help => "[RULE ...]  checks the built content and its sources against all rules, or the named ones";

    public int Run(string[] arguments)
    {
        var rules = Checker.AllRules().ToDictionary(rule => rule.GetType().Name);
        if (arguments.FirstOrDefault(name => !rules.ContainsKey(name)) is { } unknown)
        {
            Console.Error.WriteLine($"There is no rule {unknown}. The rules: {string.Join(' ', rules.Keys)}");
            return 2;
        }

        IRule[] chosen = arguments.Length == 0 ? [.. rules.Values] : [.. arguments.Select(name => rules[name])];
        var faults = Checker.Run(new ContentSources(Checkout.Root), chosen);
        faults.ForEach(Console.WriteLine);
        Console.WriteLine($"{chosen.Length} rules, {faults.Count} faults");
        return faults.Count == 0 ? 0 : 1;
    }
}
