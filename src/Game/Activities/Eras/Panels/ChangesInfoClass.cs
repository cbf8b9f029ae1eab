/*
 * Fills the confirmation with the present era on the left, the next on the right, and the promises
 * below.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;

namespace Kelvory.Game.Activities.Eras.Panels;

/// <summary>The last question before the era changes.</summary>
[Record]
public sealed class ChangesInfoClass
{
    private const int Promises = 5;

    [Node(".")] public SceneObject infoGo = null!;
    public EraCard leftEra = null!;
    public EraCard rightEra = null!;
    [Node("box/promises/descTxt")] public Label descTxt = null!;
    public Button cancelBtn = null!;
    public Button sureBtn = null!;

    public void OnOpenRefresh(EvolutionData present, EvolutionData next)
    {
        infoGo.Active = true;
        leftEra.ShowIncome(present);
        rightEra.ShowIncome(next);
        // Builds the keys 时代变迁描述1 to 时代变迁描述5, one line each, so raising Promises needs a matching
        // language entry.
        descTxt.Text = string.Join('\n', Enumerable.Range(1, Promises).Select(n => LanguageConfig.Get($"时代变迁描述{n}")));
    }
}
