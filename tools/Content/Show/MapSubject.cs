using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.EraViews;
using Kelvory.Game.Areas.Training.Scenes;
using Kelvory.Game.BaseMap;
using Kelvory.Game.Shell;

namespace Kelvory.ContentTool.Show;

/// <summary>
/// The base of an era: "map_era2" is the whole island at work, "map_era2:site" and "map_era2:wild" show all areas on
/// offer or locked, and "map_era2:21" or "map_era2:site:21" look closely at one area.
/// </summary>
public sealed partial class MapSubject : ISubject
{
    private const float CloseSize = 8;
    private const float TrainingSeconds = 3600;

    public bool TryPut(string name, SceneObject screen)
    {
        if (Name().Match(name) is not { Success: true, Groups: var part })
            return false;
        int era = int.Parse(part["era"].Value, CultureInfo.InvariantCulture);
        var view = EraView.Build(era);
        view.Init();
        foreach (var area in view.areaConfigs.Values)
            SetState(area, part["state"].Value);
        Train();

        var (camera, ground) = (Camera.Main!, EraLayouts.Of(era).Ground);
        camera.Background = Color.Parse(ground.Sea);
        if (part["area"].Success)
        {
            var area = view.Get(int.Parse(part["area"].Value, CultureInfo.InvariantCulture))
                ?? throw new FormatException($"There is no area {part["area"]}.");
            (camera.Object.Position, camera.Size) = (area.center!.Position, CloseSize);
        }
        else
        {
            var size = EraLayouts.Place(ground.Size);
            camera.Object.Position = EraLayouts.Place(ground.At) + new Vector2(size.X, -size.Y) / 2;
            camera.Size = size.X / 2 * Screen.Height / Screen.Width;
            Studio.Strip = size.Y / 2 / camera.Size;
        }

        return true;
    }

    private static void SetState(FactoryView.AreaConfig area, string state)
    {
        (area.root!.Active, area.model!.Active) = (state != "wild", state == "");
        (area as FactoryView.TrainingAreaConfigBase)?.canUnlockShow?.Active = state == "site";
        (area as FactoryView.SingleQueueTrainingConfig)?.stations.ForEach(station => station.model?.Active = true);
        (area as FactoryView.MultiQueueTrainingConfig)?.stations.ForEach(station => station.model?.Active = true);
        (area as FactoryView.WarriarTrainingConfig2)?.traps.ForEach(trap => trap.Object.Active = true);
        (area as FactoryView.RecruitConfig)?.worldCountT?.Text = "12/20";
    }

    /// <summary>Tells the first stations of every camp that a walker has come.</summary>
    private static void Train()
    {
        foreach (var camp in Enum.GetValues<MapParam.E_study_pos>())
        {
            for (int place = 0; place < 5; place++)
                GameApp.SendEvent(new Map_training_animator.Event_play_training_animator(camp, place, TrainingSeconds));
        }
    }

    [GeneratedRegex(@"^map_era(?<era>\d)(:(?<state>site|wild))?(:(?<area>\d{1,3}))?$")]
    private static partial Regex Name();
}
