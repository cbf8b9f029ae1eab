/*
 * Starts with an empty field, trims each edit to what PlayerName allows, and stores the text and
 * closes on submit or on the button.
 */
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.Home.Profile;

/// <summary>Lets the player type a name.</summary>
public sealed class ChangeNameContent : UIPanelModule
{
    public InputField nameInput = null!;
    public FuncButton btnFunc = null!;

    public override void OnInit()
    {
        // This counts characters, not width: twelve Chinese characters pass it, and the trim below
        // cuts them to six.
        nameInput.CharacterLimit = PlayerName.MostWeight;
        nameInput.Changed += text => nameInput.SetQuietly(PlayerName.Trim(text));
        nameInput.Submitted += _ => Save();
        btnFunc.AddListener(Save);
    }

    public override void OnOpen() => nameInput.Text = "";

    public override void RefreshView() => nameInput.Focus();

    private void Save()
    {
        SaveMgr.It.playerName.Value = nameInput.Text;
        Panel.Close();
    }
}
