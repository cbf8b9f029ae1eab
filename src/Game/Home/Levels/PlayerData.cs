/*
 * Shows who the player is and wires the buttons beside it. Init adds click handlers, so a second
 * call would make each click act twice; Refresh only redraws from the current values and can be
 * repeated.
 */
using Kelvory.Engine.Input;
using Kelvory.Game.Config;
using Kelvory.Game.Home.Profile;

namespace Kelvory.Game.Home.Levels;

/// <summary>The player's portrait, name and number on the card of the home level.</summary>
[Record]
public sealed class PlayerData
{
    public Button btnHead = null!;
    public Image head = null!;
    public Label nameT = null!;
    public Button btnRename = null!;
    public Label uidT = null!;

    /// <summary>Despite its name, this copies the player's number.</summary>
    public Button btnChangeName = null!;

    public void Init()
    {
        btnHead.Clicked += static () => UIManager.It.Open<HeadSelectContent>(UILayer.front);
        btnRename.Clicked += static () => UIManager.It.Open<ChangeNameContent>(UILayer.front);
        btnChangeName.Clicked += static () =>
        {
            Keyboard.Clipboard = $"{PlayerNumber.Value}";
            UIManager.It.ShowTips(LanguageConfig.Get("已复制到粘贴板"));
        };
    }

    public void Refresh()
    {
        uidT.Text = PlayerNumber.Shown;
        // Without a number above zero there is nothing to copy, so the button is hidden.
        btnChangeName.Object.Active = PlayerNumber.Value > 0;
        nameT.Text = PlayerName.ShownOr("勇者");
        head.Sprite = HeadUICtrl.Current();
    }
}
