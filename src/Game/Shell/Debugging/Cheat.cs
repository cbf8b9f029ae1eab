/*
 * Grants an item by the id and count typed into two fields, and adds a button for each action
 * handed to AddTestFunc. OnStart hides the object, so whoever opens it must activate it after
 * that.
 */
using Kelvory.Game.Rewards;
using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.Shell.Debugging;

/// <summary>Cheats that a developer can add to any window. They hide themselves until code shows them.</summary>
public sealed class Cheat : UIBase
{
    public InputField input_addItemID = null!;
    public InputField input_addItemCount = null!;
    public Button btn_addItem = null!;
    public SceneObject cheat_grp = null!;
    public FuncButton funcBtnPrefab = null!;

    public void AddTestFunc(string name, Action func)
    {
        var button = funcBtnPrefab.Copy(cheat_grp);
        button.Object.Active = true;
        button.SetMainText(name);
        button.AddListener(func);
    }

    public void AddItem()
    {
        // Both texts must be whole numbers that fit an int: "12" and "3" grant three of item 12.
        // An empty field or "1.5" grants nothing.
        if (int.TryParse(input_addItemID.Text, out int id) && int.TryParse(input_addItemCount.Text, out int count))
            GameApp.GetSystem<RewardSystem>().AddReward(id, count);
    }

    public void UpgradeEra()
    {
        GameControl.It.Debug_EnterNextEra();
        Object.Active = false;
    }

    protected override void OnStart() => Object.Active = false;
}
