using System.Numerics;
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Tests.Scene;

public class CopyTests : LoopTest
{
    [Fact]
    public void A_copy_takes_present_values_and_points_into_itself()
    {
        var outside = new SceneObject("outside");
        var model = Stage.Add(new SceneObject("row") { LocalPosition = new Vector2(3, 4) });
        var icon = new SceneObject("icon", model) { Active = false };
        var row = model.Add<Row>();
        row.Count = 7;
        row.Title = "now";
        row.Icon = icon;
        row.Outside = outside;
        row.Parts.Add(new Part { Target = icon, Weight = 2 });
        row.MakeBusy();

        var copy = row.Copy(Stage.Add(new SceneObject("list")));

        Assert.Equal(("row", new Vector2(3, 4)), (copy.Object.Name, copy.Object.LocalPosition));
        Assert.Equal((7, "now", false), (copy.Count, copy.Title, copy.IsBusy));
        Assert.Same(copy.Object.Children[0], copy.Icon);
        Assert.Same(outside, copy.Outside);
        Assert.Same(copy.Icon, copy.Parts[0].Target);
        copy.Parts[0].Weight = 5;
        Assert.Equal(2, row.Parts[0].Weight);
        Assert.False(copy.Icon!.Active);
    }

    private sealed class Row : Component
    {
        public int Count;
        private bool busy;

        public string Title { get; set; } = "";

        public SceneObject? Icon { get; set; }

        public SceneObject? Outside { get; set; }

        public List<Part> Parts { get; set; } = [];

        public bool IsBusy => busy;

        public void MakeBusy() => busy = true;
    }

    [Record]
    private sealed class Part
    {
        public SceneObject? Target { get; set; }

        public int Weight { get; set; }
    }
}
