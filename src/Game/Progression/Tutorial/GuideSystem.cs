using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Kinds;
using Kelvory.Game.Areas.Stations;
using Kelvory.Game.BaseMap;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Tutorial;

/// <summary>
/// The tutorial as the rest of the game sees it. It has no segments to show: a new game begins where the first one
/// would leave it, and a feature counts as taught when it opens.
/// </summary>
public sealed class GuideSystem : GameSystem
{
    private const int StepAfterFirstSegment = 2026;
    private const int FirstWarriorCamp = ProductLine.MachineAreaID.初级训练;

    /// <summary>Whether a segment is on the screen.</summary>
    public bool _guideShow => false;

    /// <summary>Whether its step takes the player's click.</summary>
    public bool CanClick => false;

    /// <summary>Whether the game was begun at this start, though its step is past the first segment.</summary>
    public bool IsNewGame { get; private set; }

    /// <summary>Set when an order's ship leaves with its soldiers.</summary>
    public bool _personOnBoat { get; set; }

    /// <summary>The recruit whom the camera is to follow on his way.</summary>
    public MapPersonControl? FirstPerson { get; private set; }

    /// <summary>Whether somebody has been through the distribution office.</summary>
    public bool IsFenpeiEnd { get; private set; }

    /// <summary>The product that was first found idle at its station; -1 until then.</summary>
    public int _lazyPersonId { get; private set; } = -1;

    /// <summary>Keeps the first walker that it is offered.</summary>
    public void TryBindFirstPerson(MapPersonControl firstPerson) => FirstPerson ??= firstPerson;

    public void SetGuidePersonFenpeiEnd() => IsFenpeiEnd = true;

    /// <summary>Keeps the first idle soldier of the camp, unless one is known already.</summary>
    public void TryGetLazyPersonByAreaId(int areaId)
    {
        if (_lazyPersonId != -1 || Factory.It?.machines.GetValueOrDefault(areaId) is not AreaTraining camp)
            return;
        _lazyPersonId = camp.Stations.Find(one => one.state.Value == MachineBase.State.Lazying)?.productId ?? -1;
    }

    public bool ShowGuide() => _guideShow;

    /// <summary>Whether the tutorial holds new people back.</summary>
    public bool CheckNeedStopRecruit() => false;

    /// <summary>After an income level: clears the way for the lesson on the double income, if that is due.</summary>
    public void CheckRunIncomex2Guide()
    {
        var save = GameApp.GetModel<SaveModel>();
        var unlocks = GameApp.GetUtility<UnlockUtility>();
        if (save.unlock_hash.Contains(E_unlock.引导_双倍收益))
            return;
        if (save.guide_ad2income_used)
            unlocks.SetForceUnlock(E_unlock.引导_双倍收益);
        else if (unlocks.CheckForceOpen(E_unlock.引导_双倍收益))
            UIPanelStack.It.ClosePopPanelExceptConstView();
    }

    /// <summary>Teaches a feature that has opened, and says whether a segment is now running for it.</summary>
    public bool StartFuncGuide(E_unlock type)
    {
        GameApp.GetUtility<UnlockUtility>().SetForceUnlock(type);
        return false;
    }

    /// <summary>Gives a new game the step and the levels of one that has been through the first segment.</summary>
    public void PassFirstSegment()
    {
        var save = GameApp.GetModel<SaveModel>();
        if (save.guide_index >= StepAfterFirstSegment)
            return;
        IsNewGame = true;
        TutorialSkip.AdvanceNewGame();
    }

    protected override void OnDeinit()
    {
        if (IsNewGame)
            FirstTapHint.Show(FirstWarriorCamp).Forget();
    }
}
