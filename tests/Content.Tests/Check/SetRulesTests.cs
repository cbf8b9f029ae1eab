/*
 * Tests the rules that look at sets of files, each on a scratch checkout that holds only the few
 * files the case needs. Faults runs one rule over it and returns what it found.
 */
using Kelvory.ContentTool.Check;
using Kelvory.ContentTool.Check.Sets;

namespace Kelvory.ContentTool.Tests.Check;

public sealed class SetRulesTests : IDisposable
{
    private readonly ScratchCheckout checkout = new();

    public void Dispose() => checkout.Dispose();

    [Fact]
    public void Works_without_credits_and_licences_that_are_missing_or_unexplained_are_found()
    {
        checkout.Write("content/tables/Own.tsv");
        checkout.Write("content/audio/effects/click.ogg");
        checkout.Write("content/fonts/CREDITS.md", "A: `LICENSE-A.txt`\nB: `LICENSE-B.txt`");
        checkout.Write("content/fonts/LICENSE-A.txt");
        checkout.Write("content/fonts/LICENSE-C.txt");

        Assert.Equal(
            ["content/audio/effects/click.ogg:1", "content/fonts/CREDITS.md:2", "content/fonts/LICENSE-C.txt:1"],
            Faults(new SetsHaveCredits()).Select(fault => $"{fault.File}:{fault.Line}"));
    }

    [Fact]
    public void Characters_that_no_font_has_are_named_unless_only_a_key_or_remark_holds_them()
    {
        checkout.Write("content/texts/a.tsv", "龘\t天\tday\t일\n# 龘\t龘\nkey\t龘龘\tok 😀");

        var fault = Assert.Single(Faults(new FontsHoldTheTexts()));

        Assert.Equal(3, fault.Line);
        Assert.Contains("has 龘 (U+9F98), 😀 (U+1F600):", fault.Message);
    }

    [Fact]
    public void A_sprite_name_that_two_atlases_or_a_picture_share_is_found()
    {
        // The name coin is in both atlases and logo is in an atlas and a picture, while oak occurs
        // once and must not be reported.
        checkout.Write("artifacts/content/atlases/a.tsv", "name\ncoin\t0\nlogo\t0");
        checkout.Write("artifacts/content/atlases/b.tsv", "name\noak\t0\ncoin\t0");
        checkout.Write("artifacts/content/pictures/logo.png");

        Assert.Equal(["coin", "logo"], Faults(new SpriteNamesAreUnique()).Select(f => f.Message.Split(' ')[0]));
    }

    private List<Fault> Faults(IRule rule) => Checker.Run(new ContentSources(checkout.Root), [rule]);
}
