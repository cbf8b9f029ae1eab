using Kelvory.Game.BattleModes.Arena.Rules;
using Kelvory.Game.Managers.Widgets;

namespace Kelvory.Game.BattleModes.Arena.Windows;

/// <summary>One entry of the ranking with its managers.</summary>
public sealed class ArenaPlayerMassegeContent : ArenaWindow
{
    public ArenaEntryUI entry = new();
    public InstructorHeadItemUI headPrefab = null!;

    private readonly List<InstructorHeadItemUI> headItemUIs = [];
    private int shownId = 1;

    public void SetData(ArenaSystem.ItemData data) => shownId = data.id;

    protected override void Draw()
    {
        var data = Arena.GetEnemyData(shownId);
        entry.Show(data);
        entry.powerT.Text = $"{Arena.GetPower(shownId)}";
        ListRows.Show(headItemUIs, headPrefab, data.managers,
            (head, manager) => head.SetData(manager.id, ArenaPower.Of(data, manager)));
    }
}
