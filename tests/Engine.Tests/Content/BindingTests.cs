/*
 * Checks how the fields of components and records find their nodes in a template. Whole is the
 * template they share; Make builds it under the name Test, and the classes below declare the
 * fields to fill. The names of these fields are part of the test, as a field looks for a node of
 * its own name.
 */
using Kelvory.Engine.Content;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Text;

namespace Kelvory.Engine.Tests.Content;

public sealed class BindingTests : TemplateTest
{
    /// <summary>
    /// Faults name the line of the template, so adding or moving a line here changes the numbers
    /// expected below. Of the titles, "nearest" lies three levels down and beats "deep" at four;
    /// those inside the row and the badge lie higher but are passed over.
    /// </summary>
    private const string Whole = """
        <Node logic="Board">
          <Row name="row" hidden="true"><Text name="title" text="of the row"/></Row>
          <Node name="badge" logic="Badge"><Text name="title" text="of the badge"/></Node>
          <Node><Node><Node><Text name="title" text="deep"/></Node></Node></Node>
          <Node hidden="true"><Node><Text name="title" text="nearest"/></Node></Node>
          <Node name="prices">
            <Node name="first"><Text name="count" text="1"/></Node>
            <Node name="second"><Text name="count" text="2"/></Node>
          </Node>
        </Node>
        """;

    [Fact]
    public void Fields_records_and_lists_find_their_nodes_in_each_copy()
    {
        var root = Make(Whole);
        var board = root.Get<Board>()!;
        Assert.Equal(("nearest", "of the badge"), (board.title.Text, board.badge.title.Text));
        Assert.Same(root.Find("row/title"), board.RowTitle);
        Assert.Equal([("first", "1"), ("second", "2")], board.prices.Select(one => (one.root.Name, one.count.Text)));
        Assert.Same(root.Find("prices/second"), board.prices[1].root);
        Assert.Null(board.extra);
        Assert.Equal(("Test", "Test"), (Templates.Carrying(typeof(Board)), Templates.Named("Test")));
    }

    [Theory]
    [InlineData("name=\"prices\"", "name=\"costs\"", "Test.xml:1: Board.prices: no node prices")]
    [InlineData("name=\"count\" text=\"2\"", "", "Test.xml:8: Price.count: no node count below second")]
    [InlineData(" logic=\"Badge\"", "", "Test.xml:3: Board.badge: badge has no Badge")]
    public void What_does_not_bind_is_a_fault(string written, string changed, string fault)
    {
        // Replaces all matches, so the text to change must occur once in the template.
        Make(Whole.Replace(written, changed, StringComparison.Ordinal));
        ExpectError(fault);
    }

    public sealed class Board : Component
    {
        public Label title = null!;
        public Badge badge = null!;
        /// <summary>
        /// Takes one record for each child of the node prices, in their order.
        /// </summary>
        public Price[] prices = [];
        [Optional] public Label? extra;
        /// <summary>
        /// A path in the attribute takes the place of the field's name, and a private field is
        /// filled too.
        /// </summary>
        [Node("row/title")] private SceneObject rowTitle = null!;

        public SceneObject RowTitle => rowTitle;
    }

    public sealed class Badge : Component
    {
        public Label title = null!;
    }

    [Record]
    public sealed class Price
    {
        /// <summary>
        /// Receives the node that the record stands for, such as first or second, while count is
        /// sought below it.
        /// </summary>
        public SceneObject root = null!;
        public Label count = null!;
    }
}
