using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Battle.Skills;
using Kelvory.Game.Home;
using Kelvory.Game.Managers.Widgets;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Hud;

/// <summary>A hero's card during a fight: his life and his skill's charge. A tap fires the skill.</summary>
public sealed class instructor_head : Component
{
    private const float ReadyLift = 17, ReadyScale = 1.2f, CrouchScale = .7f;
    private const float PopStepSeconds = .15f, SettleSeconds = .1f;
    private const float ReadyFlashSeconds = 1, FireHoldSeconds = .8f, FireFadeSeconds = .6f;

    /// <summary>The seconds left, by tenths, so that counting down allocates nothing.</summary>
    private static readonly string[] Countdown =
        [.. Enumerable.Range(0, 1000).Select(n => n == 0 ? "" : $"{n / 10}.{n % 10}")];

    public Button button = null!;

    /// <summary>The shade over the portrait; its fill is the charge that is still missing.</summary>
    public Image skill_click_btn = null!;

    public InstructorIconTable head_img = null!;
    public Image color_Image = null!;
    public Image skillIcon = null!;
    public Label skill_time_txt = null!;
    public Slider lifeBar = null!;

    /// <summary>A flash when the charge completes.</summary>
    public SceneObject CdEndEffect = null!;

    /// <summary>A glow while the skill is ready.</summary>
    public SceneObject CardGlow = null!;

    public SceneObject SkillFireEffect = null!;

    [Node] private SceneObject card = null!;

    private Fighter_control? _fighter;
    private Fighter_data? boundData;

    /// <summary>Whether the next full charge is announced.</summary>
    private bool _cdShowEffect = true;

    private bool _setToDead;

    static instructor_head() => Loop.Restarted += static () => guide_any_can_fire_skill = false;

    /// <summary>A skill has become ready while the tutorial shows. The tutorial clears it.</summary>
    public static bool guide_any_can_fire_skill { get; set; }

    /// <summary>Whether the hero lives and has a fully charged skill.</summary>
    public bool IsCharged => boundData is { isDead: false, IsSkillCharged: true };

    private static FightSystem Rules => GameApp.GetSystem<FightSystem>();

    /// <summary>Binds the head to a hero; without one it is hidden.</summary>
    public void SetInscructor(Fighter_control? fighter)
    {
        var hero = fighter?.data is { } data ? Rules.GetInstructorByMonsterID(data.monsterId) : null;
        (_fighter, boundData) = hero == null ? default : (fighter, fighter!.data);
        Object.Active = hero != null;
        card.KillTweens();
        (card.LocalPosition, card.LocalScale, _cdShowEffect, _setToDead) = (default, Vector2.One, true, false);
        CardGlow.Active = CdEndEffect.Active = SkillFireEffect.Active = false;
        if (hero == null)
            return;
        color_Image.Sprite = GameApp.GetUtility<UIUtility>().GetInstructorBgQuality(hero.quality);
        head_img.Show(hero.ID);
        skillIcon.Sprite = SkillLooks.IconOf(boundData!.skillId);
        skillIcon.Object.Active = skillIcon.Sprite != null;
        UIManager.It.SetIsGray(card, false);
        _flushShow(boundData);
    }

    protected override void OnCreate()
    {
        button.Clicked += Tap;
        var bus = EventManager.instance;
        bus.AddListener<BattleView.Event_battle_show_skill_fire_icon>(e => OnSkillShown(e.skillId), Life);
        bus.AddListener<Event_skillBeInterupt>(e => OnSkillShown(e.skillId), Life);
        bus.AddListener<Event_battle_spawnAll>(_ => SetInscructor(null), Life);
    }

    protected override void OnUpdate()
    {
        if (boundData is not { } data || _setToDead)
            return;
        _flushShow(data);
        if (data.isDead)
        {
            _setDeath();
            return;
        }

        guide_any_can_fire_skill |= IsCharged && GameApp.GetSystem<GuideSystem>()._guideShow;
        if (IsCharged && _cdShowEffect && !data.hand_use_skill)
            _showSkillEffectOnce();
    }

    private void _flushShow(Fighter_data data)
    {
        lifeBar.Value = (float)data.life / data.maxLife;
        float left = data.skillId == 0 || data.isDead ? 0 : Math.Max(0, data.skillTotalTime - data.skillTime);
        skill_click_btn.FillAmount = left > 0 ? left / data.skillTotalTime : 0;
        skill_time_txt.Text = Countdown[Math.Min((int)MathF.Round(left * 10), Countdown.Length - 1)];
    }

    private void Tap()
    {
        if (!IsCharged || boundData!.hand_use_skill || GameApp.GetModel<SaveModel>().battle_skill_auto)
            return;
        boundData.hand_use_skill = true;
        EventManager.instance.Raise(new BattleView.Event_battle_show_skill_fire_icon
        {
            skillId = boundData.skillId,
            pos = _fighter!.Object.Position,
        });
        Rules.SetSkillIdToShootTimeWait(_fighter);
    }

    private void OnSkillShown(int skillId)
    {
        if (boundData?.skillId == skillId && !boundData.isDead)
            _showSkillFire();
    }

    /// <summary>The card jumps up and glows until the skill is fired.</summary>
    private void _showSkillEffectOnce()
    {
        (_cdShowEffect, CdEndEffect.Active, CardGlow.Active) = (false, true, true);
        // On real time: the card must not freeze half shrunk while another hero stops the time.
        NewShow().OnRealTime()
            .Append(card.LocalMoveYTo(ReadyLift, PopStepSeconds))
            .Append(card.ScaleTo(CrouchScale, PopStepSeconds).Ease(Ease.OutQuad))
            .Append(card.ScaleTo(ReadyScale, PopStepSeconds).Ease(Ease.OutQuad))
            .Call(ReadyFlashSeconds, () => CdEndEffect.Active = false);
    }

    private void _showSkillFire()
    {
        _cdShowEffect = CardGlow.Active = CdEndEffect.Active = SkillFireEffect.Active = false;
        SkillFireEffect.Active = true;
        var show = NewShow().OnRealTime().Append(card.ScaleTo(ReadyScale, SettleSeconds)).Interval(FireHoldSeconds);
        Settle(show).Interval(FireFadeSeconds).Call(() => (SkillFireEffect.Active, _cdShowEffect) = (false, true));
    }

    private void _setDeath()
    {
        _setToDead = true;
        CardGlow.Active = CdEndEffect.Active = SkillFireEffect.Active = false;
        UIManager.It.SetIsGray(card, true);
        Settle(NewShow());
    }

    private Sequence NewShow()
    {
        card.KillTweens();
        return card.Sequence();
    }

    private Sequence Settle(Sequence show) => show
        .Append(card.ScaleTo(1, SettleSeconds).Ease(Ease.OutQuad))
        .Append(card.LocalMoveYTo(0, SettleSeconds));

    /// <summary>A skill of the player's was cut short.</summary>
    public sealed class Event_skillBeInterupt : BaseEvent
    {
        public int skillId;
    }
}
