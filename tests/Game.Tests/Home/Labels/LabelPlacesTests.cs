/*
 * Measures the bubbles over the map in world coordinates and fails if those of two different
 * places overlap, in each of three eras and with the camera at its farthest. The game is first
 * taken to the era, then areas are unlocked and each label is forced into its offer face, so that
 * the widest set of bubbles is compared at once.
 */
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Kinds;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Cameras;

namespace Kelvory.Game.Tests.Home.Labels;

public sealed class LabelPlacesTests : PlayTest
{
    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void No_label_covers_another_even_from_afar_whatever_is_built(int era)
    {
        Boot();
        // A new game starts in era 2, so the loop runs not at all, once or twice for eras 2, 3 and
        // 4.
        for (int passed = 2; passed < era; passed++)
        {
            GameControl.It.Debug_EnterNextEra();
            PlayUntil(() => GameControl.S_updateEvolutionEnd);
        }

        var factory = Factory.It!;
        TrainingUtil.Unlock(factory.Data, 22, free: true);
        TrainingUtil.Unlock(factory.Data, 23, free: true);
        Assert.Equal(era, factory.Data.EvolutionLv.Value);
        Camera.Main!.Size = TouchCamera.FarthestSize;
        var barracks = ((AreaBarrack)factory.machines[101]).headUI.go!;
        Camera.Main.Object.Position = barracks.Position;
        Frames(3);

        // The keys -1 and 0 stand for the barracks and the people counter, which only need to
        // differ from the area IDs.
        List<(int Area, Rect Room)> labels = [(-1, Room(barracks.Find("bubble")!))];
        var people = ((FactoryView.RecruitConfig)factory.machines[1].View!).worldCountT!;
        labels.Add((0, Room(people.Object.Parent!)));
        foreach (int id in factory.machines.Keys.Where(id => AreaRows.Rank(id, 2) != null).Append(201))
        {
            factory.ShowCanUnlockUI(id);
            var (area, label) = (factory.machines[id], factory.areaHeadUIs[id]);
            // An area unlocked from the start is never for sale, so only its rank offer is
            // measured; the others are measured at rank 0 and at rank 1.
            foreach (int rank in AreaRows.Base(id)!.IsDefaultUnlock ? (int[])[1] : [0, 1])
            {
                factory.Data.RankDatas[id] = new() { rank = rank };
                label.RefreshView(area);
                labels.Add((id, Room(label.content.canUnlockShow.bubble.Object)));
            }
        }

        // The comparison by ID takes each pair once and leaves out two bubbles of the same area,
        // which are never shown together.
        Assert.Empty(
            from one in labels
            from other in labels
            where one.Area < other.Area && one.Room.Overlaps(other.Room)
            select (one, other));
    }

    private static Rect Room(SceneObject bubble) =>
        new(bubble.ToWorld(bubble.Box!.Min), bubble.ToWorld(bubble.Box.Max));
}
