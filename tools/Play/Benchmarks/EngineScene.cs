/*
 * Builds the scene of BenchPlan once, in the constructor, as objects on the shared Stage: people
 * on a map, with panels and a masked list on a canvas. Per frame, Move poses the people and Draw
 * steps the engine and renders. Draw without a preceding Move gives the quiet frame whose
 * allocations EngineBenchmark measures.
 */
using System.Numerics;
using Kelvory.Engine;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Text;
using Kelvory.Engine.Ui;
using SkiaSharp;

namespace Kelvory.Play.Benchmarks;

/// <summary>The benchmark's scene as a game would build it: objects on the map, and a canvas above them.</summary>
internal sealed class EngineScene
{
    /// <summary>
    /// In the plan's order, so an index here is also the person number for PersonAt.
    /// </summary>
    private readonly List<SceneObject> people = [];

    public EngineScene()
    {
        Stage.Add(new SceneObject("camera") { Position = OnMap(Screen.Area.Center) }).Add<Camera>();
        var map = Stage.Add(new SceneObject("map"));
        for (int i = 0; i < BenchPlan.People; i++)
            people.Add(Person(map));

        var ui = Stage.Add(new SceneObject("ui")).Add<Canvas>().Object;
        for (int i = 0; i < BenchPlan.Panels; i++)
            Plate(ui, BenchPlan.Panel(i), BenchPlan.PanelSprite, BenchPlan.PanelText(i));
        // The rows need 100 * 52 = 5200 units but the list is 1000 high, so rows 0 to 18 fit, row
        // 19 is cut and the rest are hidden.
        var list = Boxed(ui, BenchPlan.List).Add<Mask>().Object;
        for (int i = 0; i < BenchPlan.Rows; i++)
            Plate(list, BenchPlan.Row(i), BenchPlan.RowSprite, BenchPlan.RowText(i));
    }

    /// <summary>
    /// Poses depend on the frame number alone, and the canvas is left untouched. A child's index
    /// equals its part number because Person adds the parts in the plan's order.
    /// </summary>
    public void Move(int frame)
    {
        for (int i = 0; i < people.Count; i++)
        {
            people[i].LocalPosition = OnMap(BenchPlan.PersonAt(i, frame));
            for (int part = 0; part < people[i].Children.Count; part++)
                people[i].Children[part].LocalRotation = BenchPlan.TurnOf(part, frame);
        }
    }

    public void Draw(SKCanvas canvas)
    {
        // The time step is fixed, so a slow frame does not change what is simulated.
        Loop.Step(1f / Application.FrameRate);
        Screen.Draw(canvas);
    }

    private static Vector2 OnMap(Vector2 units) => units / Camera.UnitsPerMapUnit;

    private static SceneObject Person(SceneObject map)
    {
        var person = new SceneObject("person", map).Add<SortingGroup>().Object;
        for (int i = 0; i < BenchPlan.Parts.Length; i++)
        {
            // Offsets are relative to the person: part 4 sits at (0, 18) units, converted to map
            // units.
            var part = new SceneObject("part", person)
            {
                LocalPosition = OnMap(BenchPlan.PartAt(i)),
                LocalScale = new Vector2(BenchPlan.PartScale),
            };
            part.Add<Picture>().Sprite = Sprites.Get(BenchPlan.Parts[i]);
        }

        return person;
    }

    private static void Plate(SceneObject parent, Rect area, string sprite, string text)
    {
        var plate = Boxed(parent, area);
        plate.Add<Image>().Sprite = Sprites.Get(sprite);
        Boxed(plate, area).Add(new Label { Text = text, FontSize = BenchPlan.FontSize, Outlined = true });
    }

    private static SceneObject Boxed(SceneObject parent, Rect area)
    {
        var one = new SceneObject("box", parent);
        one.Add<Box>().Size = area.Size;
        // Areas are absolute, hence Position rather than LocalPosition; a label given its plate's
        // area thus covers the plate exactly.
        one.Position = area.Center;
        return one;
    }
}
