/*
 * Reads reward texts from the columns declared to hold them and from ParameterData, and sends both
 * through CheckText. It splits a text at the bars and reports at most one fault for each part.
 */
using Kelvory.ContentTool.Tables;
using Kelvory.Game.Config;
using Kelvory.Rows;

namespace Kelvory.ContentTool.Check.Tables;

/// <summary>Reward texts can be read, and name items that exist.</summary>
public sealed class RewardsCanBePaid : IRule
{
    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        foreach (var (row, column, text) in tables.Holding("reward", "one reward", "chance reward"))
        {
            CheckText(row, column.Name, text, column.Holds == "chance reward");
            faults.Require(column.Holds != "one reward" || !text.Contains('|'), row, $"{column.Name}: one entry only");
        }

        // Parameters have no column kind to tell rewards apart, so an opening bracket does;
        // chances are not allowed in them.
        foreach (var row in tables["ParameterData"].Where(row => row["ParameterValue"].StartsWith('(')))
            CheckText(row, row["ParameterType"], row["ParameterValue"], withChances: false);

        void CheckText(SheetRow row, string name, string text, bool withChances)
        {
            foreach (string part in text.Split('|'))
            {
                // The order matters: the item can be looked up only once the part is parsed, and
                // the amount is judged only for an item that exists.
                if (RewardEntry.Parse(part) is not { } entry || (entry.HasChance && !withChances))
                    faults.Add(row, $"{name}: \"{part}\" is no reward");
                else if (tables.Find("ItemData", entry.Item) == null)
                    faults.Add(row, $"{name}: there is no item {entry.Item}");
                else if (entry.Amount == 0 || entry is { Item: Const.StarID, Amount: > 1 })
                    faults.Add(row, $"{name}: {part} pays nothing, or several home levels at once");
            }
        }
    }
}
