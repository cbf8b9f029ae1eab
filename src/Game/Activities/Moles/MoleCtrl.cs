using Kelvory.Game.Config;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Activities.Moles;

/// <summary>The time of the mole game. No row of the activity table opens it at present.</summary>
public static class MoleCtrl
{
    /// <summary>The item that pays for a match.</summary>
    public const int CoinID = Const.ManagerRankCoinID;

    /// <summary>The item that points are paid in, and that the exchange takes.</summary>
    public const int ScoreID = 98;

    static MoleCtrl() => Loop.Restarted += Init;

    public static bool IsOpen { get; private set; }

    /// <summary>The second of the game clock at which the activity ends.</summary>
    public static long EndTime { get; private set; }

    public static void Init() => (IsOpen, EndTime) = (false, 0);

    public static void OpenUntil(long endTime) => (IsOpen, EndTime) = (true, endTime);

    /// <summary>Lets the button open the game, and shows it while the activity runs.</summary>
    public static void SetEnterButton(Button btnEnter)
    {
        const UnlockUtility.E_activeOpenType Activity = UnlockUtility.E_activeOpenType.mouse;
        var unlocks = GameApp.GetUtility<UnlockUtility>();
        btnEnter.Clicked += static () => UIManager.It.Open<MoleContent>();
        btnEnter.Object.Active = false;
        unlocks.RegistorWhen(Activity, Open, Close, btnEnter.Life);

        void Open()
        {
            unlocks.CheckActiveInOpenTime(Activity, out int id);
            var row = TableManager.It.table.ActiveOpenByID[id];
            OpenUntil((long)(row.StartTime + row.Duration));
            btnEnter.Object.Active = true;
        }

        void Close() => IsOpen = btnEnter.Object.Active = false;
    }
}
