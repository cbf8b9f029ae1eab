using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;

namespace Kelvory.Game.Ui.Items;

/// <summary>
/// Looks up items for display only: an unknown item gets a placeholder instead of breaking the window.
/// </summary>
public static class ItemRows
{
    /// <summary>The row; for an unknown id an error in the log and a plain row with a question mark.</summary>
    public static ItemData Of(int id)
    {
        if (TableManager.It.table.ItemDataByID.TryGetValue(id, out var row))
            return row;
        Log.Error($"The item {id} is to be shown, but the item table lacks it.");
        return new ItemData { ID = id, IconName = "red_question_mark" };
    }

    public static Sprite? Icon(this ItemData row) => SpriteHelper.GetSprite(row.IconName);

    /// <summary>Its name as rich text, in the colour of its quality.</summary>
    public static string ColouredName(this ItemData row) =>
        ColorHelper.SetColor(LanguageConfig.Get(row.NameKey), ColorHelper.ColorByQuality(row.Quality));
}
