using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop.Vip;
using Kelvory.Game.Ui.Messages;

namespace Kelvory.Game.Battle.Hud;

/// <summary>Steps the battle's speed. The choice is saved.</summary>
public sealed class SpeedButton : Component
{
    private const float TipSeconds = 3;

    /// <summary>How long a player who is no VIP sees the step that he cannot have.</summary>
    private const float TeaseSeconds = 1;

    /// <summary>Shown at every speed but the normal one.</summary>
    public SceneObject on = null!;

    public Label speed_btn_speed_txt = null!;

    private bool isTeasing;

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    private static UnlockUtility Unlocks => GameApp.GetUtility<UnlockUtility>();

    private static bool IsVip => GameApp.GetSystem<VIPSystem>().IsVip();

    /// <summary>Sets the speed of a new battle from the saved choice.</summary>
    public void Prepare()
    {
        if (IsVip)
            Unlocks.SetForceUnlock(E_unlock.战斗_双倍速);
        UIManager.It.SetIsGray(this, !Unlocks.CheckForceOpen(E_unlock.战斗_双倍速));
        Choose(SpeedChoice.Allowed(Save.battle_speed_select, IsVip));
    }

    public void Step()
    {
        if (!Unlocks.CheckForceOpen(E_unlock.战斗_双倍速))
            UIManager.It.ShowTips(LanguageConfig.Get("通关xx后解锁"), TipSeconds)?.Object.Parent = Object.Parent;
        else if (SpeedChoice.Next(Save.battle_speed_select, IsVip) is { } next)
            Choose(next);
        else if (!isTeasing)
            Tease().Forget();
    }

    /// <summary>Toasts stand among the controls, so that the pause panel covers them.</summary>
    private void _showBattleTips(string info, float time) =>
        UIManager.It.Res.GetPrefab<TipsContent>()?.Copy(Object.Parent).ShowInBattle(info, time);

    private async Task Tease()
    {
        _showBattleTips(LanguageConfig.Get("VIP才能用四倍速"), TipSeconds);
        (isTeasing, speed_btn_speed_txt.Text) = (true, $"x{SpeedChoice.Fourfold}");
        await Wait.Seconds(TeaseSeconds, life: Life);
        Choose(SpeedChoice.Normal);
    }

    private void Choose(int choice)
    {
        (isTeasing, Save.battle_speed_select) = (false, choice);
        _flushSpeed();
    }

    private void _flushSpeed()
    {
        int choice = Save.battle_speed_select;
        on.Active = choice != SpeedChoice.Normal;
        speed_btn_speed_txt.Text = $"x{choice}";
        BattleModel.s_fight_speed = GameApp.GetSystem<FightSystem>().SpeedRealDic[choice];
    }
}
