using Kelvory.Game.BaseMap;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Home;
using Kelvory.Game.Home.Bubbles;
using Kelvory.Game.Home.Pools;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Talk;

/// <summary>Puts speech bubbles over the people of the base, and a badge where each camp's hero stands.</summary>
public sealed class PersonTalkSystem : GameSystem
{
    private const int QuietSeconds = 3;
    private const float TalkSeconds = 3;
    private const float ScreenMargin = 30;
    private const int RowsPerEra = 1000;
    private const float FullCheckSeconds = 10;
    private const float ArrowDelay = 3, ArrowSeconds = 10;

    /// <summary>Until this second of a new game no line covers the tutorial's arrow.</summary>
    private const double EnlistedQuietUntil = 100;

    /// <summary>The game time before which each kind stays silent.</summary>
    private readonly Dictionary<E_PersonTalks, double> _cds = [];

    private readonly HashSet<int> _talkPersonProductId = [];
    private readonly List<PersonTalkContent> _managerList = [];

    private static PoolUtility Pools => GameApp.GetUtility<PoolUtility>();

    /// <summary>Shows a line or a face, if the person is on the screen and the kind is not cooling down.</summary>
    public void ShowTalk(MapPersonControl? personCom, E_PersonTalks talks)
    {
        if (personCom is not { IsRunning: true } || Clocks.Now < _cds.GetValueOrDefault(talks)
            || CheckPersonTalking(personCom.Object.Id) || !CanBeSeen(personCom) || RowOf(talks) is not { } row)
        {
            return;
        }

        _cds[talks] = Clocks.Now + row.CD;
        var (bubble, person) = (NewBubble(), personCom.Object);
        var showing = row.FaceRate > Chance.Value
            ? bubble.SetFaceData(PickOne(row.FaceKey), person, TalkSeconds)
            : bubble.SetData(LanguageConfig.Get(PickOne(row.DescKey)), person, TalkSeconds);
        showing.Forget();
        _talkPersonProductId.Add(person.Id);
        bubble.Use.OnEnd(() => _talkPersonProductId.Remove(person.Id));
    }

    /// <summary>Marks the recruit whom the tutorial follows.</summary>
    public void ShowGuideArrow(MapPersonControl person)
    {
        _cds[E_PersonTalks.zhaomu_end] = EnlistedQuietUntil;
        Show().Forget();

        async Task Show()
        {
            await Wait.Seconds(ArrowDelay, life: person.Use);
            await NewBubble().SetGuideArrow(person.Object, ArrowSeconds);
        }
    }

    /// <summary>Whether a bubble is up over the person whose object has this id.</summary>
    public bool CheckPersonTalking(int productId) => _talkPersonProductId.Contains(productId);

    public void CreateManagerStand(int areaId, SceneObject standPoint)
    {
        if (!UIManager.It.Exists())
            return;
        var badge = NewBubble();
        badge.SetAreaData(areaId, standPoint);
        _managerList.Add(badge);
    }

    protected override void OnInit()
    {
        _startReachMaxCheck().Forget();
        GameApp.RegisterEvent<Command_person_talk.Event_talk>(e => ShowTalk(e.person, e.talks));
        GameApp.RegisterEvent<Event_EvolutionLevel_change_start>(_ => RemoveStands());
    }

    private static bool CanBeSeen(MapPersonControl person) =>
        Startup.Inited && UIManager.It.Exists() && UIManager.It.headUIRoot1.Active
        && UIManager.It.IsInScreen(person, ScreenMargin, UIManager.It.worldCanvas)
        && GameApp.GetUtility<TimeUtility>().EnterGameTimeReach(QuietSeconds)
        && GameApp.GetUtility<UnlockUtility>().CheckForceOpen(E_unlock.士兵头顶冒泡);

    /// <summary>The row of the present era, else the general one.</summary>
    private static BubbleData? RowOf(E_PersonTalks talks)
    {
        var rows = TableManager.It.table.BubbleDataByID;
        var row = rows.GetValueOrDefault((int)talks + UIUtility.GetAge() * RowsPerEra)
            ?? rows.GetValueOrDefault((int)talks);
        if (row == null)
            Log.Error($"说话系统需要的话语不存在{(int)talks}");
        return row;
    }

    private static string PickOne(string alternatives)
    {
        string[] keys = alternatives.Split('|');
        return keys[Chance.Range(0, keys.Length)];
    }

    private static PersonTalkContent NewBubble() =>
        Pools.Spawner(E_Pool.persontalk, UIManager.It.headUIRoot1).Get<PersonTalkContent>()!;

    private async Task _startReachMaxCheck()
    {
        await Wait.Until(static () => Startup.Inited);
        while (true)
        {
            await Wait.Seconds(FullCheckSeconds);
            if (MapParam.person_SceneNum >= MapParam.person_Max_SceneNum)
                ShowTalk(MapParam.person_at_zhaomu0, E_PersonTalks.zhaomu_full);
        }
    }

    private void RemoveStands()
    {
        _managerList.ForEach(badge => Pools.Despawner(badge));
        _managerList.Clear();
    }
}
