using Kelvory.Art;
using Kelvory.Art.Packages;

namespace Kelvory.ContentTool.Build;

/// <summary>Fills "artifacts/content" with what the game loads. Every "dotnet build" runs it.</summary>
public sealed class BuildCommand : ICommand
{
    public string Name => "build";

    public string Help => "[--all]  builds the content whose sources changed, or all of it";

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

    public int Run(string[] arguments)
    {
        try
        {
            new Builder(Checkout.Root, Console.Out).Build(Steps, all: arguments.Contains("--all"));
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
