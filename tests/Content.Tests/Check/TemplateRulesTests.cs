/*
 * Plants one template with a fault in nearly every line and runs just the template rules over it.
 * The real tables, texts, schema and styles are copied in, so that the planted file is the only
 * source of faults.
 */
using Kelvory.ContentTool.Check;
using Kelvory.ContentTool.Check.Screens;

namespace Kelvory.ContentTool.Tests.Check;

public sealed class TemplateRulesTests : LoopTest
{
    [Fact]
    public void Each_planted_fault_is_found_in_its_line()
    {
        using var checkout = new ScratchCheckout();
        checkout.Copy("content/tables");
        checkout.Copy("content/texts");
        foreach (string file in new[] { "content/schema.tsv", "content/templates/styles.xml" })
            checkout.Write(file, File.ReadAllText(Path.Combine(Art.Checkout.Root, file)));
        checkout.Write("content/templates/Planted.xml", """
            <Window>
              <Button key="领取" icon="no_icon"/>
              <Text key="no_key"/>
              <Text text="&lt;sprite name=no_inline>"/>
              <Button key="邮件_全部领取" width="130" hidden="true"/>
              <UiFigure skeleton="instructor_1" animation="no_motion"/>
              <UiFigure skeleton="no_figure"/>
              <UiParticles emitter="no_emitter"/>
              <Button key="领取"/>
            </Window>
            """);

        var faults = Checker.Run(new ContentSources(checkout.Root), Checker.AllRules().OfType<TemplateRule>());

        ExpectError("no_motion");
        ExpectError("no_inline");
        Assert.All(faults, fault => Assert.Equal("content/templates/Planted.xml", fault.File));
        // One line may give several faults, hence Distinct. The order matters too: the faults must
        // come sorted by line.
        Assert.Equal([2, 3, 4, 5, 6, 7, 8], faults.Select(fault => fault.Line).Distinct());
        Assert.Contains(faults, fault => fault.Line == 5 && fault.Message.Contains("(en)", StringComparison.Ordinal));
    }
}
