/*
 * Builds each station as a swing from two pieces of gear, the frame and the hanging plank, with a
 * rider in the era's look. There is no staged scene and no animator here.
 */
using Kelvory.Game.Areas.EraViews.Props;
using Kelvory.Game.Areas.Training.Scenes;

namespace Kelvory.Game.Areas.EraViews.Plots.Camps;

/// <summary>Shield bearers keep their balance on swings.</summary>
internal sealed class SwingYard : Camp<FactoryView.SingleQueueTrainingConfig>
{
    protected override void Equip(SceneObject station, int index)
    {
        station.Add<SortingGroup>();
        station.Picture(Gear(index));
        var plank = station.Mark("plank").With(new HangingPicture { Sprite = Sprites.Get(Gear(index, piece: 1)) });
        var rider = station.Mark("seat", Trainee).Figure("camp_rider", Vector2.Zero, Era);
        // The rider hangs below the seat and not below the plank, so this reference is what links
        // the two.
        plank.Rider = rider.Object;
        station.Add(new Map_training_ds3
        {
            training_index = index,
            skeleton = rider,
            swayDistance = .6f,
            swayDuration = 1.4f,
        });
    }
}
