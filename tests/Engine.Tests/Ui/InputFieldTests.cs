using System.Numerics;
using Kelvory.Engine.Input;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Text;
using Kelvory.Engine.Ui.Controls;
using Kelvory.Engine.Ui.Layout;

namespace Kelvory.Engine.Tests.Ui;

public class InputFieldTests : CanvasTest
{
    private readonly InputField field;
    private readonly Label label;

    public InputFieldTests()
    {
        field = Plate(Root, 300, 80).Add<InputField>();
        field.Label = label = new SceneObject("text", field.Object).Add<Label>();
        label.Box.Stretch();
        label.Align = TextAlign.Left;
        Click(field);
    }

    // Words in capitals are keys, held with Shift after a plus and with the command key after a caret.
    [Theory]
    [InlineData(0, false, "abc LEFT LEFT x DELETE END BACKSPACE", "ax")]
    [InlineData(0, false, "abc +LEFT +LEFT ^X HOME ^V ^V", "bcbca")]
    [InlineData(0, false, "a😀b LEFT BACKSPACE HOME BACKSPACE", "ab")]
    [InlineData(0, false, "ab ^A RIGHT c\nd", "abcd")]
    [InlineData(3, false, "凯尔沃里 HOME x +RIGHT yz", "y尔沃")]
    [InlineData(0, true, "-1a-2.5 HOME 7", "-125")]
    public void Keys_edit_the_text_within_its_limits(int limit, bool integer, string script, string expected)
    {
        (field.CharacterLimit, field.IntegerOnly) = (limit, integer);
        foreach (string word in script.Split(' '))
        {
            string name = word.TrimStart('+', '^');
            var held = word[0] switch { '+' => KeyModifiers.Shift, '^' => KeyModifiers.Command, _ => default };
            if (name.All(char.IsAsciiLetterUpper))
                Press(Enum.Parse<Key>(name, ignoreCase: true), held);
            else
                Type(word);
        }

        Assert.Equal((expected, expected), (field.Text, label.Text));
    }

    [Fact]
    public void An_input_method_shows_its_unfinished_text_and_keeps_the_keys()
    {
        Type("<b>");
        Keyboard.Compose("nihao");
        Press(Key.Backspace);
        Assert.Equal(("<b>", "<b>nihao", false), (field.Text, label.Text, label.Rich));
        Type("你好");
        Assert.Equal("<b>你好", label.Text);
        Assert.Equal(field.Object.Box!.Bounds(), Keyboard.TextArea);
    }

    [Fact]
    public void Writing_ends_by_enter_by_a_press_elsewhere_and_by_the_back_key_which_it_uses_up()
    {
        var heard = new List<string>();
        field.Changed += text => field.Text = text.ToUpperInvariant();
        field.Submitted += text => heard.Add($"submitted {text}");
        field.EditEnded += text => heard.Add($"ended {text}");
        Type("a");
        Press(Key.Enter);
        Type("lost");
        field.Focus();
        Click(Vector2.One);
        field.Focus();
        Press(Key.Escape);
        Assert.False(Keyboard.WasPressed(Key.Escape));
        Assert.Null(Keyboard.TextArea);
        Assert.Equal(["ended A", "submitted A", "ended A", "ended A"], heard);
    }

    [Fact]
    public void A_long_text_slides_so_that_the_caret_stays_in_the_field()
    {
        Type(new string('m', 40));
        Assert.InRange(label.Object.ToWorld(label.CaretAt(40).Center).X - field.TextArea.Max.X, -5, 0);
        Press(Key.Home);
        Assert.Equal(0, label.Box.AnchoredPosition.X, .01f);
    }
}
