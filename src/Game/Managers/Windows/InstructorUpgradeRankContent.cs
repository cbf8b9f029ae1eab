/*
 * Compares a hero's present rank with the next and carries out the purchase. The owner calls Init
 * to attach the buttons and then Show for each hero; RefreshView redraws the gains, the prices and
 * the chip exchange from the save and the inventory. After a purchase the panel doesn't redraw
 * itself but leaves that to the owner's callback, which can also close it at the highest rank.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Managers.Widgets;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Properties;

namespace Kelvory.Game.Managers.Windows;

/// <summary>The part of the detail window that compares a hero's rank with the next, and sells that.</summary>
public sealed class InstructorUpgradeRankContent : UIBase
{
    public PropertyItemContent itemUIs = null!;
    public FuncButton btnUpgrade = null!;
    [Node("buttons/btnUpgrade/face/subContent/spendItem1")] public FuncButton.SpendItem spendItem1 = new();
    [Node("buttons/btnUpgrade/face/subContent/spendItem2")] public FuncButton.SpendItem spendItem2 = new();
    public Button btnExit = null!;

    public Button btnExchangeChip = null!;
    public Image chip1000Img = null!;
    public Label chip1000CountT = null!;

    private Action? closed;

    public int instructorId { get; private set; }

    private static FactoryData Home => SaveMgr.It.mainFactory;

    /// <summary>
    /// Call it once: the handlers are added and not replaced, so a second call would make one tap
    /// buy twice.
    /// </summary>
    public void Init(Action onRankedUp, Action onClosed)
    {
        closed = onClosed;
        btnExit.Clicked += Close;
        btnUpgrade.AddListener(() =>
        {
            // A refused purchase calls nothing back and leaves the panel unchanged.
            if (InstructorUtil.UpgradeRank(Home, instructorId))
                onRankedUp();
        });
        btnExchangeChip.Clicked +=
            () => UIManager.It.Open<Popup_InstructorChipExchange>(UILayer.front)?.SetData(instructorId);
    }

    /// <summary>Shows a hero who has a next rank.</summary>
    public void Show(int instructorId)
    {
        (this.instructorId, Object.Active) = (instructorId, true);
        RefreshView();
    }

    public void Close()
    {
        // Hides first, because the owner's callback looks at this state to decide whether its own
        // content returns.
        Object.Active = false;
        closed?.Invoke();
    }

    public override void RefreshView()
    {
        DrawGains(Home.ManagerDatas[instructorId].rank);
        // Called for the two prices only; the result is not needed, since prices that can't be
        // paid are shown too, in red.
        InstructorUtil.CanUpgradeRank(Home, instructorId, out int chips, out int coins);
        if (chips > 0 || coins > 0)
            btnUpgrade.ShowSubContent();
        else
            btnUpgrade.HideSubContent();
        // A slot hides itself at price 0, so a rank that costs only chips shows one slot.
        spendItem1.ShowHeldOf(InstructorItems.ChipOf(instructorId), chips);
        spendItem2.ShowHeldOf(Const.ManagerRankCoinID, coins);

        int universalChip = InstructorItems.UniversalChipOf(instructorId);
        int held = SaveMgr.It.InventoryCtrl.GetCountByID(universalChip);
        btnExchangeChip.Object.Active = held > 0;
        (chip1000Img.Sprite, chip1000CountT.Text) = (ItemRows.Of(universalChip).Icon(), $"{held}");
    }

    /// <summary>The effects show only the part that ranks give.</summary>
    private void DrawGains(int rank)
    {
        itemUIs.Clear();
        // Needs a row for the next rank; without one the text after the arrow would be a bare
        // "Lv.".
        itemUIs.Show(LL("经理_等级上限"), HeroLooks.Change(Cap(rank), Cap(rank + 1)), Sprites.Get("up"));
        for (int index = 1; index <= InstructorUtil.EffectCount; index++)
        {
            if (HeroLooks.Effect(instructorId, rank, 0, index) is not { } now)
                continue;
            // An effect present at this rank must also exist at the next, or reading its value
            // throws.
            string next = HeroLooks.Effect(instructorId, rank + 1, 0, index)!.Value.value;
            itemUIs.Show(now.name, HeroLooks.Change(now.value, next), now.icon);
        }

        // Not each rank raises the skill: if both ranks give Lv.2, the line is left out.
        if (Skill(rank) != Skill(rank + 1))
            itemUIs.Show(LL("技能"), HeroLooks.Change(Skill(rank), Skill(rank + 1)), Sprites.Get("sparkles"));
    }

    private string Cap(int rank) => $"Lv.{InstructorRows.Rank(instructorId, rank)?.MaxLevel}";

    private string Skill(int rank) => $"Lv.{InstructorUtil.GetSkillLevel(instructorId, rank)}";
}
