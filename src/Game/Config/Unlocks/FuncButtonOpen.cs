using Kelvory.Game.Config.Functions;
using Kelvory.Game.Home;
using Kelvory.Game.Home.Popups;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Config.Unlocks;

/// <summary>Shows a new button. The first time, a message box presents it and lets it fly there.</summary>
public sealed class FuncButtonOpen(string stateKey, SceneObject unlockGo) : FunctionBase
{
    private const float Zoom = 1.5f;
    private const float Margins = 100;
    private const float FlightSeconds = 1;

    private readonly SaveData<bool> saveData = new(stateKey, false);

    public override void Apply(object? owner)
    {
        // Shown immediately, because the popup queue may drop the presentation.
        unlockGo.Active = true;
        if (saveData.Value)
            return;
        saveData.Value = true;
        GameApp.GetSystem<BackLobbyExcuteSystem>().Append(Present);
    }

    private void Present()
    {
        if (!unlockGo.Exists())
            return;
        var size = unlockGo.Box!.Size;
        var box = UIManager.It.OpenPublishPanel(LanguageConfig.Get("开启新功能")).SetExitBtn(false).SetBgExitBtn(false);
        var copy = unlockGo.Copy(box.AddCustomContent(size.Y * Zoom + Margins).Object).Box!;
        copy.AnchorMin = copy.AnchorMax = copy.Pivot = new Vector2(.5f);
        (copy.SizeDelta, copy.AnchoredPosition, copy.Object.LocalScale) = (size, Vector2.Zero, new Vector2(Zoom));
        unlockGo.CG().Alpha = 0;
        box.AddFuncBtn(LanguageConfig.Get("确认"), () =>
        {
            Fly(copy.Object);
            box.Close();
        });
    }

    private void Fly(SceneObject copy)
    {
        var start = copy.Position;
        copy.Parent = UIManager.It.GetLayerRoot(UILayer.front);
        copy.Position = start;
        copy.ScaleTo(unlockGo.LocalScale, FlightSeconds).OnRealTime();
        copy.MoveTo(GameApp.GetUtility<UIUtility>().GetRectTransformCenter(unlockGo.Box!), FlightSeconds).OnRealTime()
            .OnComplete(() =>
            {
                unlockGo.CG().Alpha = 1;
                copy.Destroy();
            });
    }
}
