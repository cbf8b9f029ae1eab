using System.CommandLine;
using Kelvory.Art;
using Kelvory.Art.Packages;

namespace Kelvory.ContentTool.Build;

/// <summary>Fills "artifacts/content" with what the game loads. Every "dotnet build" runs it.</summary>
public sealed class BuildCommand : Command
{
    public BuildCommand()
        : base("build", "Builds the content whose sources have changed.")
    {
        var all = new Option<bool>("--all") { Description = "Build all of it." };
        Add(all);
        SetAction(line => Run(line.GetValue(all)));
    }

    private static IStep[] Steps =>
    [
        new TableStep(),
        new CopyStep("tutorial", "*.tsv"),
        new CopyStep("skills", "*.tsv"),
        new CopyStep("templates", "*.xml"),
        new CopyStep("maps", "*.json"),
        new CopyStep("fonts", "*.ttf"),
        new CopyStep("audio", "*.ogg", "audio.tsv"),
        new CreditsStep(),
        .. Catalogue.Packages.Select(package => new DrawStep(package)),
    ];

    public static int Run(bool all)
    {
        try
        {
            new Builder(Checkout.Root, Console.Out).Build(Steps, all);
            return 0;
        }
        catch (InvalidDataException fault)
        {
            // In this form MSBuild shows each line among its errors.
            foreach (string line in fault.Message.Split(Environment.NewLine))
                Console.Error.WriteLine($"content : error : {line}");
            return 1;
        }
    }
}
