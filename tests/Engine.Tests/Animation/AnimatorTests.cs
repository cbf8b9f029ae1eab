/*
 * Checks an animator built from a template: the flags that choose its state, and the cues that a
 * state tells. Names of entered states and cues go into one list, so a single sentence proves
 * their order.
 */
using Kelvory.Engine.Animation;
using Kelvory.Engine.Content;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Tests.Content;

namespace Kelvory.Engine.Tests.Animation;

public class AnimatorTests : TemplateTest
{
    [Fact]
    public void An_animator_from_a_template_follows_its_flags_and_tells_its_cues_at_its_speed()
    {
        Write("Station", """
            <Object>
              <Object name="bench"/>
              <Add component="Figure" skeleton="gear_treadmill"/>
              <Add component="Animator" figure=".">
                <Field name="states">
                  <Item name="idle" animation="Idle"/>
                  <Item name="rest" when="Tired" shows="bench"/>
                  <Item name="work" when="Busy" animation="Working" length="1" cues="0:go;.5:half"/>
                </Field>
              </Add>
            </Object>
            """);
        var station = Stage.Add(Templates.Load("Station").Copy());
        var (animator, figure, bench) = (station.Get<Animator>()!, station.Get<Figure>()!, station.Find("bench")!);
        var said = new List<string>();
        animator.Entered += said.Add;
        animator.Cued += said.Add;
        Frames(1);
        animator.SetFlag("Busy", true);
        animator.Speed = 2;
        // At speed 2 the one-second state laps in half a second, so this second tells go and half
        // twice.
        Play(1);
        Assert.Equal(("Working", 2, false), (figure.Animation, figure.Speed, bench.Active));
        // Busy stays set, so this also proves that of two states whose flags hold, the earlier in
        // the list wins: rest stands before work.
        animator.SetFlag("Tired", true);
        Play(1);
        Assert.Equal(("idle work go half go half rest", true), (string.Join(' ', said), bench.Active));
    }
}
