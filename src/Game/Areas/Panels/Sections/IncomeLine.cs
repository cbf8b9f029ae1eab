using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.Areas.Panels.Sections;

/// <summary>The coins that the area earns in a minute. The number pops when it rises.</summary>
public class IncomeLine : AreaSection
{
    public Label incomeT = null!;

    private readonly Shown<(double Coins, float Landmark)> shown = new();

    public override void Refresh()
    {
        double before = shown.Values.Coins;
        if (!shown.Changes(AreaTexts.IncomeOf(AreaID)))
            return;
        incomeT.Text = AreaTexts.Income(shown.Values);
        if (context.IsWatched && shown.Values.Coins > before)
            FuncButton.DoClickAnim(incomeT);
    }
}
