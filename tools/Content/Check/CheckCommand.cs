using System.CommandLine;
using Kelvory.Art;

namespace Kelvory.ContentTool.Check;

/// <summary>Checks the content against every rule and names each fault with its file and line.</summary>
public sealed class CheckCommand : Command
{
    public CheckCommand()
        : base("check", "Checks the built content and its sources against all rules, or the named ones.")
    {
        var rules = Checker.AllRules().ToDictionary(rule => rule.GetType().Name);
        var names = new Argument<string[]>("rule") { HelpName = "RULE" }.AcceptOnlyFromAmong([.. rules.Keys]);
        Add(names);
        SetAction(line =>
            Run(line.GetValue(names) is [_, ..] named ? [.. named.Select(name => rules[name])] : [.. rules.Values]));
    }

    private static int Run(IRule[] chosen)
    {
        var faults = Checker.Run(new ContentSources(Checkout.Root), chosen);
        faults.ForEach(Console.WriteLine);
        Console.WriteLine($"{chosen.Length} rules, {faults.Count} faults");
        return faults.Count == 0 ? 0 : 1;
    }
}
