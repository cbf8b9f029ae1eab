using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Kinds;
using Kelvory.Game.Areas.Stations;
using Kelvory.Game.BaseMap;
using Kelvory.Game.Progression.Tutorial.Steps;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Tutorial;

// What the rest of the game tells the tutorial, and asks of it.
public sealed partial class GuideSystem
{
    private const int GateOpensAt = 2006;
    private const int OrderAcceptedAt = 2204, SoldierLeavesAt = 2207;

    private bool isNewGame;

    /// <summary>The recruit whom the camera follows in the first segment.</summary>
    public MapPersonControl? guide_firstPerson { get; private set; }

    /// <summary>Whether somebody has been through the distribution office.</summary>
    public bool _guide_fenpeiEnd { get; private set; }

    /// <summary>Set when an order's ship leaves with its soldiers.</summary>
    public bool _personOnBoat { get; set; }

    /// <summary>The product that was first found idle at its station; -1 until then.</summary>
    public int _lazyPersonId { get; private set; } = -1;

    /// <summary>Whether the first order's soldier must wait until the camera is at the barracks.</summary>
    public bool HoldsOrderBack => _guideShow && _guideIndex is >= OrderAcceptedAt and < SoldierLeavesAt;

    /// <summary>Whether a new game still holds its recruits back.</summary>
    public bool CheckNeedStopRecruit() => isNewGame && _guideIndex < GateOpensAt;

    /// <summary>Keeps the first walker that it is offered.</summary>
    public void TryBindFirstPerson(MapPersonControl firstPerson) => guide_firstPerson ??= firstPerson;

    public void SetGuidePersonFenpeiEnd()
    {
        // Only once: every recruit comes by here, and the camera may follow somebody else by then.
        if (!_guide_fenpeiEnd && _guideShow)
            GuideCamera.Follow(null);
        _guide_fenpeiEnd = true;
    }

    /// <summary>Keeps the first idle soldier of the camp, unless one is known already.</summary>
    public void TryGetLazyPersonByAreaId(int areaId)
    {
        if (_lazyPersonId != -1 || Factory.It?.machines.GetValueOrDefault(areaId) is not AreaTraining camp)
            return;
        _lazyPersonId = camp.Stations.Find(one => one.state.Value == MachineBase.State.Lazying)?.productId ?? -1;
    }

    /// <summary>After an income level: clears the way for the lesson on the double income, if that is due.</summary>
    public void CheckRunIncomex2Guide()
    {
        var unlocks = GameApp.GetUtility<UnlockUtility>();
        if (_guideShow || Save.unlock_hash.Contains(E_unlock.引导_双倍收益))
            return;
        if (Save.guide_ad2income_used)
            unlocks.SetForceUnlock(E_unlock.引导_双倍收益);
        else if (unlocks.CheckForceOpen(E_unlock.引导_双倍收益))
            UIPanelStack.It.ClosePopPanelExceptConstView();
    }
}
