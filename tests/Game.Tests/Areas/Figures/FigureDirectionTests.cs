/*
 * Moves a figure about and checks which skin and mirroring SkeletonAutoDirection gives it. Go
 * shifts the object, runs one frame and reads the figure, so each step is judged against the
 * position of the frame before.
 */
using System.Numerics;
using Kelvory.Engine.Animation;
using Kelvory.Engine.Scene;
using Kelvory.Game.Areas.Figures;

namespace Kelvory.Game.Tests.Areas.Figures;

public sealed class FigureDirectionTests : GameTest
{
    [Fact]
    public void A_figure_looks_where_it_goes_and_shows_a_steady_back_on_its_way_up()
    {
        var one = Stage.Add(new SceneObject("person"));
        var figure = (Figure)one.Add(new Figure { Skeleton = "age2_zs", Skin = "Lv_01" });
        var direction = (SkeletonAutoDirection)one.Add(new SkeletonAutoDirection { skeleton = figure });
        (string, bool) Go(float x, float y)
        {
            one.Position += new Vector2(x, y);
            Frames(1);
            return (figure.Skin, figure.Mirrored);
        }

        Assert.Equal(("Lv_01_b", true), Go(1, 1));
        // Straight up has no sideways part, so the mirroring of the last step must stay.
        Assert.Equal(("Lv_01_b", true), Go(0, 1));
        Assert.Equal(("Lv_01_b", true), Go(0, 1));
        Assert.Equal(-1, direction.GetFace());
        // Mirrored again, though now going left: the front skin is mirrored for the left and the
        // back skin for the right.
        Assert.Equal(("Lv_01", true), Go(-1, -1));

        one.Position += Vector2.UnitX;
        // Without this call the step to the right would turn the figure in the next frame.
        direction.IgnoreMove();
        Assert.Equal(("Lv_01", true), Go(0, 0));

        direction.Lock(true);
        direction.Lock(true);
        // Locks are counted: after two locks and one release the figure is still held. Only a
        // forced SetFace turns it.
        direction.Lock(false);
        Assert.Equal(("Lv_01", true), Go(1, 0));
        direction.SetFace(one.Position + Vector2.UnitX, force: true);
        Assert.False(figure.Mirrored);
    }
}
