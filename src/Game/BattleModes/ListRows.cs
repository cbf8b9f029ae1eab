using Kelvory.Game.Rewards;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.BattleModes;

/// <summary>Helpers for the lists in the windows of the battle modes.</summary>
public static class ListRows
{
    private static readonly Vector2 TooltipOffset = new(0, 70);

    /// <summary>Shows a row for each record. Missing rows are copied from the template, spare ones hidden.</summary>
    public static void Show<TRow, TRecord>(
        List<TRow> rows, TRow template, IEnumerable<TRecord> records, Action<TRow, TRecord> fill)
        where TRow : Component
    {
        int count = 0;
        foreach (var record in records)
        {
            if (count == rows.Count)
                rows.Add(template.Copy(template.Object.Parent));
            rows[count].Object.Active = true;
            fill(rows[count++], record);
        }

        foreach (var spare in rows.Skip(count))
            spare.Object.Active = false;
    }

    /// <summary>Shows rewards in slots that answer a tap with a tooltip.</summary>
    public static void ShowWithTooltips(this ItemListView list, IReadOnlyList<RewardSystem.RewardData> rewards)
    {
        list.AppendItemClickFunc = (slot, i) => UIManager.It.ShowRewardDataDetail(rewards[i], slot, TooltipOffset);
        list.Show(rewards);
    }
}
