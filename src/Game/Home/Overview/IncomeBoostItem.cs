namespace Kelvory.Game.Home.Overview;

/// <summary>One kind of boost in the details of the income, with a button that opens its feature.</summary>
public sealed class IncomeBoostItem : UIBase
{
    private static readonly Color Idle = Color.Parse("#8a8078");

    [Node(".")] public Image bg = null!;
    public Image icon = null!;
    public Label descT = null!;
    public Button btn = null!;
    public SceneObject lockTag = null!;
    public SceneObject finishTag = null!;

    /// <param name="isOpen">Whether its feature is open.</param>
    /// <param name="isFinished">The player can do nothing more to raise it.</param>
    public void Show(string name, string value, bool isAtWork, bool isOpen, bool isFinished = false)
    {
        descT.Text = $"{name}\n{(isAtWork ? ColorHelper.SetColor(value, ColorHelper.text_green) : value)}";
        descT.Color = isAtWork ? ColorHelper.text_context : Idle;
        bg.Sprite = SpriteHelper.GetSprite(isAtWork ? "row" : "row_done");
        (btn.Object.Active, lockTag.Active, finishTag.Active) = (isOpen && !isFinished, !isOpen, isOpen && isFinished);
    }
}
