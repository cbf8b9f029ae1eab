using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Areas;
using Kelvory.Game.Battle.Skills;
using Kelvory.Game.Config;
using Kelvory.Game.Home.Popups;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop.Shortage;

namespace Kelvory.Game.Home;

/// <summary>
/// Helpers that many screens share: paying and prices, the era, a few sprites, and the state of the windows.
/// </summary>
public sealed partial class UIUtility
{
    private const double LongestWaitForOpening = 1;

    private string? _tempOpenEndPanel;

    /// <summary>The name of the window that was opened last; the button registry writes it.</summary>
    public string LastOpenViewName { get; set; } = "";

    /// <summary>The current era; 1 until the base is first entered, since the save may not be loaded yet.</summary>
    public static int GetAge() => Startup.Inited || Factory.It != null ? SaveMgr.It.mainFactory.EvolutionLv.Value : 1;

    public void UIUtility_init() => UIPanel.OnAnyOpenEnd += panel => _tempOpenEndPanel = panel.Object.Name;

    /// <summary>
    /// The one way to spend an item of the inventory. If there is too little, it returns false and shows an offer or a
    /// toast.
    /// </summary>
    public bool UseCoin(int coinType, int count)
    {
        if (SaveMgr.It.InventoryCtrl.TryReduceByID(coinType, count))
            return true;
        if (coinType == Const.TimeCardID)
            TimeCardOffers.Offer(count);
        else if (CoinExchangePanel.CanExchange(coinType) && !GameApp.GetSystem<GuideSystem>().ShowGuide())
            UIManager.It.OpenWhenFree<CoinExchangePanel>(UILayer.front, (offer, _) => offer.SetData(coinType, count));
        else
            UIManager.It.ShowItemEnoughTips(coinType);
        return false;
    }

    /// <summary>A price as rich text: white if the player can pay it, else red.</summary>
    public string CheckCoinEnough(int coinType, double num)
    {
        double held = coinType == Const.CoinID
            ? SaveMgr.It.mainFactory.Coin.Value
            : SaveMgr.It.InventoryCtrl.GetCountByID(coinType);
        string text = coinType == Const.JewelID ? $"{num:f0}" : NumberSuffix.GetDoubleString(num);
        return ColorHelper.SetColor(text, ColorHelper.CurrencyIsEnough(num <= held));
    }

    /// <summary>Whether a window covers the home screen.</summary>
    public bool CheckAnyPopPanelOpen() => GameApp.GetSystem<BackLobbyExcuteSystem>().AnyPopOpen();

    /// <summary>
    /// Closes a window once the one that it opened covers it, or after a second if that never happens.
    /// </summary>
    public async Task OpenNewUIEndCloseSelf(UIPanelModule self, string openUIName)
    {
        // On real time: the result of a battle may have stopped game time.
        double deadline = Clocks.RealNow + LongestWaitForOpening;
        await Wait.Until(() => _tempOpenEndPanel == openUIName || Clocks.RealNow >= deadline, self.Life);
        if (_tempOpenEndPanel != openUIName)
            Log.Warning($"等待界面 {openUIName} 打开完成超时，已超过 1 秒。");
        self.Panel.Close();
    }

    /// <summary>The name of an era.</summary>
    public string GetShidaiName(int era)
    {
        if (TableManager.It.table.EvolutionDataByID.TryGetValue(era, out var row))
            return LanguageConfig.Get(row.AgeNameKey);
        Log.Error($"出现未知时代名字申请 {era}");
        return "未知";
    }

    /// <summary>The soldier of this era in a line: 0 warriors, 1 shooters, 2 shield bearers.</summary>
    public (int MonsterId, string Skin) GetSoldierID(int index)
    {
        var table = TableManager.It.table;
        var era = table.EvolutionDataByID[GetAge()];
        int id = index switch { 1 => era.ArcherID, 2 => era.TankID, _ => era.WarriorID };
        return (id, id == 0 ? "一世纪盾兵" : table.BattleModelDataByID[table.MonsterDataByID[id].Model].Skin);
    }

    public Sprite? GetCoinSpriteById(int itemId) =>
        SpriteHelper.GetSprite(TableManager.It.table.ItemDataByID.GetValueOrDefault(itemId)?.IconName);

    /// <summary>The card behind a hero.</summary>
    public Sprite? GetInstructorBgQuality(int quality) =>
        SpriteHelper.GetSprite(quality switch { 5 => "ty_cardorange", 4 => "ty_cardpurple", _ => "ty_cardblue" });

    public Sprite? GetBuffSprite(BattleSkillScriptObject.E_buff buff) =>
        buff != BattleSkillScriptObject.E_buff.none && Enum.IsDefined(buff)
            ? SpriteHelper.GetSprite($"战斗BUFF_{buff}")
            : null;

    public Vector2 GetRectTransformCenter(Box box) => box.WorldCenter();
}
