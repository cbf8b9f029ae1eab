/*
 * Checks the template format from its text to the finished objects: layout, values, events, reuse,
 * samples, translation, faults and reloading. Make builds a template called Test and gives a copy
 * of it; Write adds others that it can use, and has to come first. Dial and Halt offer members of
 * many kinds for the attributes to fill. Faults are read from the log, since a bad template still
 * gives an object.
 */
using System.Numerics;
using Kelvory.Engine.Content;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Text;
using Kelvory.Engine.Tween;
using Kelvory.Engine.Ui.Layout;

namespace Kelvory.Engine.Tests.Content;

public sealed class FormatTests : TemplateTest
{
    /// <summary>
    /// Rectangles are measured from the middle of a parent of 1000 by 600, with y up, so its edges
    /// lie at ±500 and ±300. An inset goes left, top, right, bottom: 10,20,30,40 gives -490, 280,
    /// 470 and -260. A left of 50%+8 is 508 from the left edge, which is 8. In the row, the growing
    /// node gets 1000 - 200 - 50 = 750, from -300 to 450.
    /// </summary>
    [Theory]
    [InlineData("""<Node name="a"/>""", -500, -300, 500, 300)]
    [InlineData("""<Node name="a" inset="10,20,30,40"/>""", -490, -260, 470, 280)]
    [InlineData("""<Node name="a" left="10" top="20" size="100,50"/>""", -490, 230, -390, 280)]
    [InlineData("""<Node name="a" right="10" bottom="20" size="100" pivot="topLeft"/>""", 390, -280, 490, -180)]
    [InlineData("""<Node name="a" x="10" y="-20" size="100"/>""", -40, -70, 60, 30)]
    [InlineData("""<Node name="a" left="50%+8" bottom="25%"/>""", 8, -150, 500, 300)]
    [InlineData("""<Text name="a" left="100" top="0"/>""", -400, 242, 500, 300)]
    [InlineData("""<Row><Node width="200"/><Node name="a" grow="1"/><Node width="50"/></Row>""", -300, -300, 450, 300)]
    [InlineData("""<Row><Node width="200"/><Node name="a" right="0" size="100"/></Row>""", 400, -50, 500, 50)]
    public void Edges_and_sizes_give_the_rectangle(string child, float left, float bottom, float right, float top)
    {
        var root = Make($"""<Node size="1000,600">{child}</Node>""");
        Layouts.RebuildNow(root);
        Assert.Equal(new Rect(new(left, bottom), new(right, top)), root.FindBelow("a")!.Box!.Bounds(root));
    }

    [Fact]
    public void Values_of_every_kind_reach_the_copy()
    {
        Write("Other", "<Object/>");
        var root = Make("""
            <Object logic="Dial" tint="ink" day="friday" steps="1;2" curve="0,0 1,2" model="@Other" x="2">
              <Field name="stops"><Item at="1,2" target="b"/><Item at="3" target="."/></Field>
              <Object name="a"><Object name="b"/></Object>
            </Object>
            """);
        var dial = root.Get<Dial>()!;
        Assert.Equal((Color.Parse("#3b2330"), DayOfWeek.Friday, 2f), (dial.Tint, dial.Day, dial.Curve!.At(1)));
        Assert.Equal([1, 2], dial.Steps);
        // A single number fills both parts of a vector, so 3 becomes (3, 3). The target "." is the
        // object that carries the component, and b is found below a without its full path.
        Assert.Equal([(new(1, 2), root.Find("a/b")), (new(3), root)], dial.Stops.Select(one => (one.At, one.Target)));
        Assert.Same(Templates.Load("Other"), dial.Model);
        Assert.Equal(new Vector2(2, 0), root.LocalPosition);
    }

    [Fact]
    public void Wired_events_call_within_their_own_copy()
    {
        // The first call takes its value from the event, so true reaches the lamp's Active. The
        // second has its own value in brackets and ignores the event's.
        var first = Make("""
            <Object logic="Dial" turned="lamp.Active; Day(Monday)"><Object name="lamp" hidden="true"/></Object>
            """);
        var second = Stage.Add(first.Copy());
        second.Get<Dial>()!.Turn(true);
        Assert.Equal((true, DayOfWeek.Monday), (second.Find("lamp")!.Active, second.Get<Dial>()!.Day));
        // The first object must stay untouched: a copy that kept the wiring of its source would
        // light the wrong lamp.
        Assert.Equal((false, DayOfWeek.Sunday), (first.Find("lamp")!.Active, first.Get<Dial>()!.Day));
    }

    [Fact]
    public void A_user_fills_parameters_adds_children_and_changes_inner_nodes()
    {
        Write("Part", """<Node><Card name="card" caption="$title"><Text name="inner" text="old"/></Card></Node>""");
        // The count $i starts at 1 and fills both the name and the title, so the second copy is
        // part2 with "No. 2". A name with a dot, such as inner.text, reaches a node inside the
        // used template.
        var root = Make("""
            <Node>
              <Use template="Part" name="part$i" repeat="2" title="No. $i" inner.text="new">
                <Set node="card" marked="true"><Node name="extra"/></Set>
                <Set node="card/captionT" style="small"/>
              </Use>
              <Use template="Part"/>
            </Node>
            """);
        var caption = root.Find("part2/card/captionT")!.Get<Label>()!;
        Assert.Equal(("No. 2", 28f), (caption.Text, caption.FontSize));
        Assert.Equal(["inner", "extra"], root.Find("part2/card/body")!.Children.Select(child => child.Name));
        Assert.Equal("new", root.Find("part2/card/body/inner")!.Get<Label>()!.Text);
        Assert.NotNull(root.Find("part2/card/mark"));
        // The second use gives no title and no name: the caption falls back to "none", and the
        // node is named after its template. Changes made for the first use must not show here.
        Assert.Equal(["none", "old"], root.Find("Part")!.AllBelow<Label>().Select(label => label.Text));
        Assert.Null(root.Find("Part/card/mark"));
    }

    [Fact]
    public void Samples_exist_only_in_a_preview()
    {
        var root = Make("""
            <Node>
              <Card name="row" hidden="true"/>
              <Sample><Copy node="row" caption="sample"/></Sample>
            </Node>
            """);
        Assert.Single(root.Children);
        // The row itself is hidden and passed over, so the label found is that of the sample's
        // copy.
        Assert.Equal("sample", Templates.Preview("Test", root).GetBelow<Label>(hidden: false)!.Text);
    }

    [Fact]
    public void Keys_follow_the_language_until_code_writes_the_label()
    {
        var labels = Make("""<Node><Text key="a" args="7"/><Text key="b" hidden="true" repeat="2"/></Node>""")
            .AllBelow<Label>();
        // Written before the language changes, so this label must keep its text while its twin
        // with the same key turns into "B".
        labels[2].Text = "mine";
        Translation.Use((key, values) => key.ToUpperInvariant() + string.Concat(values));
        // The second label was hidden when the language changed; shown now, it must have the new
        // text.
        labels.ForEach(label => label.Object.Active = true);
        Assert.Equal(["A7", "B", "mine"], labels.Select(label => label.Text));
    }

    [Theory]
    [InlineData("<Nodule/>", "<Nodule> is not an element")]
    [InlineData("""<Node colour="ink"/>""", "colour is unknown")]
    [InlineData("""<Node left="far"/>""", "\"far\" is no number")]
    [InlineData("""<Node sprite="nothing"/>""", "no picture nothing")]
    [InlineData("""<Text color="dark"/>""", "\"dark\" is no Color")]
    [InlineData("""<Node style="huge"/>""", "no style huge")]
    [InlineData("""<Node logic="Process"/>""", "no component Process")]
    [InlineData("""<Use template="../Test"/>""", "no template ../Test")]
    [InlineData("""<Card><Set node="gone"/></Card>""", "no node gone")]
    [InlineData("""<Object logic="Dial" turned="Explode"/>""", "nothing answers")]
    public void A_fault_names_its_line_and_spares_the_rest(string line, string message)
    {
        // The faulty line is always the second, which is why the message must begin with
        // "Test.xml:2: ". The node after it proves that building went on.
        var root = Make($"<Node>\n{line}\n<Node name=\"sound\"/></Node>");
        ExpectError(message);
        Assert.StartsWith("Test.xml:2: ", Assert.Single(Logged), StringComparison.Ordinal);
        Assert.NotNull(root.Find("sound"));
    }

    [Theory]
    [InlineData("Missing", "Missing.xml:1: there is no such template")]
    [InlineData("Torn", "Torn.xml:3: ")]
    [InlineData("Circle", "by means of itself")]
    [InlineData("Nest", "contains itself")]
    public void What_cannot_be_built_is_logged_once_and_gets_a_stand_in(string address, string message)
    {
        Write("Torn", "<Node>\n<Text>\n</Node>");
        Write("Nest", """<Node><Use template="Nest" repeat="2"/></Node>""");
        Write("Circle", """<Node style="loop"/>""");
        Assert.Same(Templates.Load(address), Templates.Load(address));
        ExpectError(message);
        Assert.Equal(address, Templates.Load(address).GetBelow<Label>()!.Text);
    }

    [Fact]
    public void Reloading_takes_up_a_change_in_a_used_file()
    {
        Write("Part", """<Text text="old"/>""");
        Make("""<Node><Use template="Part"/></Node>""");
        Assert.False(Templates.Reload());
        // Sets a time that is sure to differ from that of the first writing, even if both fall
        // into one tick of the file system. It is also older, so a reload has to look for a
        // different time, not a later one.
        File.SetLastWriteTimeUtc(Write("Part", """<Text text="new"/>"""), DateTime.UnixEpoch);
        Assert.True(Templates.Reload());
        Assert.Equal("new", Templates.Load("Test").GetBelow<Label>()!.Text);
    }

    /// <summary>
    /// Holds a field, a property and an event, which the attributes tint, day and turned reach by
    /// name. Renaming a member breaks the templates above, though the code would still compile.
    /// </summary>
    public sealed class Dial : Component
    {
        public Color Tint;
        public int[] Steps = [];
        public Curve? Curve;
        [Optional] public SceneObject? Model;
        [Optional] public List<Halt> Stops = [];

        public event Action<bool>? Turned;

        public DayOfWeek Day { get; set; }

        public void Turn(bool on) => Turned?.Invoke(on);
    }

    /// <summary>
    /// Filled from an Item of the field stops, whose attributes at and target carry the names of
    /// its members.
    /// </summary>
    [Record]
    public sealed class Halt
    {
        public Vector2 At;
        public SceneObject? Target;
    }
}
