/*
 * Shows the head, name, score and power of one entry and a head with its own power for each of its
 * heroes. SetData only stores the id, and Draw looks the entry up by it each time, so it shows the
 * current data.
 */
using Kelvory.Game.BattleModes.Arena.Rules;
using Kelvory.Game.Managers.Widgets;
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.BattleModes.Arena.Windows;

/// <summary>One entry of the ranking with its heroes.</summary>
public sealed class ArenaPlayerMassegeContent : ArenaWindow
{
    public ArenaEntryUI entry = new();
    public InstructorHeadItemUI headPrefab = null!;

    private int shownId = 1;

    private CopyList<InstructorHeadItemUI> headItemUIs => field ??= new(headPrefab);

    public void SetData(ArenaSystem.ItemData data) => shownId = data.id;

    protected override void Draw()
    {
        var data = Arena.GetEnemyData(shownId);
        entry.Show(data);
        // Replaces the shortened power that entry.Show has just written, so it must come after
        // that call.
        entry.powerT.Text = $"{Arena.GetPower(shownId)}";
        headItemUIs.Show(data.managers,
            (head, manager) => head.SetData(manager.id, ArenaPower.Of(data, manager)));
    }
}
