/*
 * Shows the name, description and icon of the landmark for the current evolution level, and founds
 * it when the button is pressed. The camera centres on the landmark's area while the panel is open
 * and returns to its usual size on closing.
 */
using Kelvory.Game.Activities.Landmarks;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.Areas.Panels;

/// <summary>Offers to found the era's landmark, which costs nothing.</summary>
public sealed class AreaLandmarkUnlockContent : UIPanelModule, StatusBar_dynamic.IStatusBarShow, ISample, IGuideTargets
{
    public const int AreaID = ProductLine.MachineAreaID.时代地标;

    private const int SampleEra = 2;

    public Image icon = null!;
    public Label titleT = null!;
    public Label descT = null!;
    public FuncButton btnUnlock = null!;

    public IEnumerable<GuideTarget> GuideTargets => [new(E_click_action.按钮_解锁时代地标, btnUnlock.button)];

    public override void OnInit() => btnUnlock.AddListener(Unlock);

    public override void OnOpen() => AreaCamera.Focus(AreaID);

    public override void OnClose() => AreaCamera.Release(AreaID);

    public override void RefreshView() => Draw(SaveMgr.It.mainFactory.EvolutionLv.Value);

    public E_status_dynamic Status_show() => E_status_dynamic.none;

    /// <summary>
    /// Draws a fixed era, so the sample does not depend on the saved evolution level.
    /// </summary>
    void ISample.ShowSample() => Draw(SampleEra);

    private void Draw(int era)
    {
        // The era is part of the text key, so era 2 reads 时代地标名字2 and each new era needs its own
        // name and description entries.
        titleT.Text = LL($"时代地标名字{era}");
        descT.Binding($"时代地标描述{era}");
        icon.Sprite = AreaTexts.Icon(AreaID);
    }

    private void Unlock()
    {
        GameApp.GetSystem<LandmarkSystem>().Unlock();
        Panel.Close();
    }
}
