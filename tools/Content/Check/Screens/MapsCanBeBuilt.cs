using System.Text.Json;
using Kelvory.ContentTool.Show;
using Kelvory.Engine;
using Kelvory.Engine.Animation;
using Kelvory.Engine.Drawing;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.EraViews;
using Kelvory.Game.Shell.Cameras;
using Kelvory.Maps;

namespace Kelvory.ContentTool.Check.Screens;

/// <summary>
/// Each layout holds all positions, sprites and figures that the areas ask for, and the camera can reach every area.
/// </summary>
public sealed class MapsCanBeBuilt : IRule
{
    public void Check(ContentSources content, Faults faults)
    {
        foreach (string file in content.List("content/maps", "map_era*.json"))
        {
            void Report(LogLevel level, string text, Exception? failure)
            {
                if (level == LogLevel.Error)
                    faults.Add(file, 1, text);
            }

            // Opened before Report listens, so errors logged while opening are not charged to this
            // layout.
            Studio.Open(Studio.Languages[0]);
            Log.Written += Report;
            try
            {
                var layout = MapLayout.Parse(File.ReadAllText(content.PathOf(file)));
                var view = EraView.Build(layout);
                view.Init();
                // A figure reports what it lacks when it is first moved.
                view.Object.AllBelow<Figure>().ForEach(figure => figure.Advance(0));
                foreach (int id in OutOfReach(layout.Limits, view))
                    faults.Add(file, 1, $"the camera's limits keep the area {id} out of the middle of the screen");
            }
            catch (Exception failure) when (failure is InvalidDataException or JsonException or FormatException
                or ArgumentException or InvalidOperationException or IndexOutOfRangeException)
            {
                faults.Add(file, 1, failure.Message);
            }
            finally
            {
                // Needed after a failure too: Report holds this file's name, so a handler left
                // behind would charge later layouts' errors to it.
                Log.Written -= Report;
                Loop.Reset();
            }
        }
    }

    /// <summary>The edges of the screen belong to the home screen's buttons.</summary>
    private static IEnumerable<int> OutOfReach(MapLimits limits, FactoryView view)
    {
        // The limits bound the whole picture, so shrinking them by half a screen leaves the points
        // that its middle can reach. With limits 0 to 100 and a screen 40 wide, that is 20 to 80.
        var reach = new Rect(EraLayouts.Place(limits.Min), EraLayouts.Place(limits.Max)).Grown(-Camera.NormalSize / 2);
        var lines = limits.Lines.Select(EraLayouts.Places).ToList();
        return from area in view.areaConfigs
               let place = area.Value.center!.Position
               where !reach.Contains(place) || lines.Exists(line => !Camera_control.IsLeft(line[0], line[1], place))
               select area.Key;
    }
}
