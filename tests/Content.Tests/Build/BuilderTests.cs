/*
 * Runs the content builder on a scratch checkout and checks which steps it runs and which files it
 * leaves. The constructor plants one map and one template; xunit makes a new instance for each
 * test, so each starts with nothing built. Build reads the names of the steps that ran from the
 * progress text, and Built lists the output without the manifest.
 */
using Kelvory.ContentTool.Build;
using Kelvory.Engine.Content;

namespace Kelvory.ContentTool.Tests.Build;

public sealed class BuilderTests : IDisposable
{
    private readonly ScratchCheckout checkout = new();
    private readonly IStep[] steps = [new CopyStep("maps", "*.json"), new CopyStep("templates", "*.xml")];

    public BuilderTests()
    {
        checkout.Write("content/maps/a.json", "a");
        checkout.Write("content/templates/UI/b.xml", "b");
    }

    private string[] Built => [.. Files.Below(checkout.PathOf("artifacts/content")).Except([Manifest.Address])];

    public void Dispose() => checkout.Dispose();

    [Fact]
    public void A_step_runs_again_only_when_its_sources_changed_or_its_files_are_gone()
    {
        Assert.Equal(["maps", "templates"], Build(checkout, steps));

        // The same text is written again, so a new write time alone must not make the step run.
        checkout.Write("content/maps/a.json", "a");
        Assert.Empty(Build(checkout, steps));

        checkout.Write("content/maps/a.json", "z");
        Assert.Equal(["maps"], Build(checkout, steps));
        Assert.Equal("z", File.ReadAllText(checkout.PathOf("artifacts/content/maps/a.json")));

        // This deletes an output, not a source: the step must notice that its own file is gone
        // while the other step stays idle.
        File.Delete(checkout.PathOf("artifacts/content/templates/UI/b.xml"));
        Assert.Equal(["templates"], Build(checkout, steps));
    }

    [Fact]
    public void Built_content_stays_valid_in_another_checkout()
    {
        Build(checkout, steps);
        // The second checkout has another root, so a root path kept in the artifacts would make a
        // step run again.
        using var other = new ScratchCheckout();
        other.Copy("artifacts", checkout.Root);
        other.Copy("content", checkout.Root);

        Assert.Empty(Build(other, steps));
    }

    [Fact]
    public void Files_of_a_renamed_source_and_of_a_dropped_step_are_removed()
    {
        Build(checkout, steps);
        File.Move(checkout.PathOf("content/maps/a.json"), checkout.PathOf("content/maps/c.json"));

        // Leaving out the second step must remove its b.xml, and the rename must remove a.json.
        Build(checkout, steps[0]);

        Assert.Equal(["maps/c.json"], Built);
    }

    [Fact]
    public void A_step_that_fails_leaves_nothing_behind_and_is_tried_again()
    {
        Assert.Throws<InvalidDataException>(() => Build(checkout, new FailingStep()));
        // A failed step that was recorded as done would be skipped here, and nothing would be
        // thrown.
        Assert.Throws<InvalidDataException>(() => Build(checkout, new FailingStep()));
        Assert.Empty(Built);

        Build(checkout, steps[0]);
        Assert.Equal(["maps/a.json"], Built);
    }

    [Fact]
    public void Builds_at_the_same_time_do_the_work_once()
    {
        // The names from all four builds are joined, so a step that ran twice would appear twice.
        // The query runs only at ToArray, in no fixed order, hence the sorting.
        var ran = Enumerable.Range(0, 4).AsParallel().SelectMany(_ => Build(checkout, steps));

        Assert.Equal(["maps", "templates"], ran.ToArray().Order());
        Assert.Equal(["maps/a.json", "templates/UI/b.xml"], Built);
    }

    /// <summary>The names of the steps that ran.</summary>
    private static string[] Build(ScratchCheckout checkout, params IStep[] steps)
    {
        var progress = new StringWriter();
        new Builder(checkout.Root, progress).Build(steps);
        return [.. progress.ToString().Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(l => l.Split(' ')[0])];
    }

    private sealed class FailingStep : IStep
    {
        public string Name => "failing";

        public IEnumerable<string> Sources => [];

        public void Run(string root, string output)
        {
            // A file is written before the throw, so that there is half an output to clean up.
            File.WriteAllText(Path.Combine(output, "half.txt"), "");
            throw new InvalidDataException("a faulty source");
        }
    }
}
