/*
 * Tests small components that are built in code: a progress bar, an image sizer, the safe area,
 * trigger events and a data asset with one shared instance. Layout tests let two frames pass
 * before they read sizes, and the trigger test plays time so that physics can report contacts.
 * Square provides the colliders for the latter.
 */
using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Physics;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui;
using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Core.Resources;
using Kelvory.Game.Core.Toolbox;
using Kelvory.Game.Ui.Geometry;
using Kelvory.Game.Ui.Status;

namespace Kelvory.Game.Tests.Ui.Widgets;

/// <summary>Small components that no template uses.</summary>
public sealed class UnplacedPartsTests : WidgetTest
{
    [Fact]
    public void A_progress_bar_counts_from_its_lowest_value()
    {
        var bar = new ProgressBar { progressImg = Boxed(200, 50).Add<Image>() };
        bar.SetProgress(15, 10, 30);
        // The share is (15 - 10) / (30 - 10) = .25; counted from zero it would be .5.
        Assert.Equal(.25f, bar.progressImg.FillAmount);
    }

    /// <summary>
    /// The side named by the case is kept and the other follows the sprite: 200 by 50 becomes 200
    /// by 200 or 50 by 50.
    /// </summary>
    [Theory]
    [InlineData(ImageAutoSize.By.Width, 200)]
    [InlineData(ImageAutoSize.By.Height, 50)]
    public void A_square_sprite_makes_its_image_square(ImageAutoSize.By by, float side)
    {
        var image = Boxed(200, 50).Add<Image>();
        image.Sprite = Sprites.Get("Income");
        image.Object.Add(new ImageAutoSize { by = by });
        Frames(2);
        Assert.Equal(new Vector2(side), image.Box.Size);
    }

    [Fact]
    public void What_ignores_the_safe_area_reaches_the_edges_of_the_screen()
    {
        var safe = Boxed(200, 50).Add<SafeArea>().Object;
        // Halves the height of the safe area, so that a backdrop merely stretched inside it would
        // come out too small.
        safe.Box!.AnchorMax = new Vector2(1, .5f);
        var backdrop = Boxed(1, 1, safe);
        backdrop.Box!.Stretch();
        backdrop.Add<IgnoreSafeArea>();
        Frames(2);
        Assert.Equal(safe.Parent!.Box!.Size, backdrop.Box!.Size);
    }

    [Fact]
    public void A_trigger_passes_on_its_contacts()
    {
        List<string> said = [];
        var zone = Square();
        zone.IsTrigger = true;
        var contacts = zone.Object.Add<OnTriggerMono>();
        contacts.OnEnterEvent += _ => said.Add("in");
        contacts.OnStayEvent += _ => said.Add("stay");
        contacts.OnExitEvent += _ => said.Add("out");
        // Both squares lie at the same place, so contact begins without any movement.
        var visitor = Square().Object.Add<Body>().Object;
        Play(.2);
        // Destroying the visitor has to count as leaving, or "out" would be missing.
        visitor.DestroyNow();
        Play(.2);
        // Staying is reported again and again, hence Distinct, which keeps the order of first
        // occurrence.
        Assert.Equal(["in", "stay", "out"], said.Distinct());
    }

    /// <summary>
    /// Two different names without a template give the same object, so the defaults are created
    /// once for the type and not once for each name.
    /// </summary>
    [Fact]
    public void Data_without_a_template_has_its_defaults_and_exists_once() =>
        Assert.Same(Settings.Get("nowhere"), Settings.Get("elsewhere"));

    private static BoxCollider Square()
    {
        var square = Stage.Add(new SceneObject("square")).Add<BoxCollider>();
        square.Size = Vector2.One;
        return square;
    }

    private sealed class Settings : SingleDataAsset<Settings>;
}
