/*
 * Creates the models, systems and utilities that other code asks for by type through GetModel,
 * GetSystem and GetUtility. Commands and events are sent through the same root. RegisterMembers
 * only fills it; InitOver is a separate flag that is set from outside once the late initialisation
 * is done, so a registered system is not yet one that has read the saved game.
 */
using Kelvory.Game.Activities.Landmarks;
using Kelvory.Game.Activities.OrderEvent;
using Kelvory.Game.BaseMap;
using Kelvory.Game.Battle;
using Kelvory.Game.BattleModes.Arena;
using Kelvory.Game.BattleModes.Challenges;
using Kelvory.Game.Config.Unlocks;
using Kelvory.Game.Home;
using Kelvory.Game.Home.Pools;
using Kelvory.Game.Home.Popups;
using Kelvory.Game.Managers.Exploration;
using Kelvory.Game.Managers.Statues;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Hints;
using Kelvory.Game.Progression.Talk;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Effects;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Rewards.Online;
using Kelvory.Game.Shop;
using Kelvory.Game.Shop.JewelJar;
using Kelvory.Game.Shop.Vip;

namespace Kelvory.Game.Shell;

/// <summary>The game's root: every model, system and utility is reached through it.</summary>
public sealed class GameApp : ArchitectureRoot<GameApp>
{
    /// <summary>
    /// The flag is static and outlives a restart within the same process. Left true, it would make
    /// the next run's systems look initialised before they are. A static constructor runs once, so
    /// the handler is added once.
    /// </summary>
    static GameApp() => Loop.Restarted += static () => InitOver = false;

    /// <summary>True once the systems have had their late initialisation from the saved game.</summary>
    public static bool InitOver { get; set; }

    /// <summary>
    /// Each object is constructed on its own line, before those further down are registered. A
    /// constructor here must therefore not ask the root for a later member, and for a system that
    /// includes each utility. A new type needs a line in its group to be found.
    /// </summary>
    protected override void RegisterMembers()
    {
        // Models.
        Register(new SaveModel());
        Register(new BattleModel());

        // Systems. The order matters: they subscribe to each other as they are initialised.
        Register(new FightSystem());
        Register(new GuideSystem());
        Register(new UnlockSystem());
        Register(new PersonTalkSystem());
        Register(new RewardSystem());
        Register(new EffectSystem());
        Register(new TaskSystem());
        Register(new RedPointSystem());
        Register(new VIPSystem());
        Register(new LandmarkSystem());
        Register(new ExplorationVIPSystem());
        Register(new BackLobbyExcuteSystem());
        Register(new WeakGuideSystem());
        Register(new MapSystem());
        Register(new InstructorBlessSystem());
        Register(new ExplorationSystem());
        Register(new ArenaSystem());
        Register(new ChallegeSystem());
        Register(new IndentJewelPackageSystem());
        Register(new PackSystem());
        Register(new IndentActiveSystem());
        Register(new OnlineRewardSystem());

        // Utilities.
        Register(new PoolUtility());
        Register(new AwardUtility());
        Register(new UIUtility());
        // GameControl fetches this in its Init and takes the game time from it, so the root must
        // be filled before that runs.
        Register(new TimeUtility());
        Register(new UnlockUtility());
        Register(new BtnUtility());
        Register(new MapUtility());
    }
}
