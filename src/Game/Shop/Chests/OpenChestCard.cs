using Kelvory.Engine.Animation;
using Kelvory.Game.Managers;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell.Audio;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Shop.Chests;

/// <summary>
/// The card that comes out of a chest, face down. The card of a hero trembles in the colour of its quality before it
/// turns, and turns once more, into chips, if the player has that hero.
/// </summary>
public sealed class OpenChestCard : UIBase
{
    private const float FlightSeconds = .35f;
    private const float SuspenseSeconds = .7f;
    private const float HalfTurnSeconds = .11f;
    private const float FlashSeconds = .4f;
    private const float TwinSeconds = .6f;
    private const int BestCommonQuality = 3;

    /// <summary>The plain colours of the qualities are too dark on the dark ground.</summary>
    private const float NameLightening = .75f;

    public Label nameT = null!;

    /// <summary>The back and the two kinds of faces, which turn together.</summary>
    public SceneObject sides = null!;

    public SceneObject back = null!;
    public ChestInstructorCard instructorCard = null!;
    public ChestCurrencyCard currencyCard = null!;

    /// <summary>The rays behind a rare card.</summary>
    public Image rays = null!;

    /// <summary>The sparks of each turn.</summary>
    public Particles turnEffect = null!;

    /// <summary>Lights the whole screen when a hero appears.</summary>
    public Image flash = null!;

    /// <summary>Shows the back and turns the card. The task ends with its final face, or with the life.</summary>
    public async Task Refresh(RewardSystem.RewardData data, bool isNew, Life life)
    {
        bool isHero = InstructorItems.IsCard(data.ID);
        int quality = ItemRows.Of(data.ID).Quality;
        ShowBack();
        await Wait.Seconds(FlightSeconds, Clock.Real, life);
        if (isHero)
        {
            ShowRays(quality, strength: 1, SuspenseSeconds);
            _ = sides.ShakeRotation(7, SuspenseSeconds, vibrato: 30).OnRealTime();
            _ = sides.ScaleTo(1.12f, SuspenseSeconds).Ease(Ease.InQuad).OnRealTime();
            await Wait.Seconds(SuspenseSeconds, Clock.Real, life);
        }

        await TurnTo(data, isNew, quality > BestCommonQuality ? "ui_box_rare" : "ui_box_common", life);
        if (isHero)
            Flash();
        else if (quality > BestCommonQuality)
            ShowRays(quality, strength: .45f, FlashSeconds);
        if (isHero && !isNew)
            await InstructorExchangeToChip(data, life);
    }

    /// <summary>Shows a face at once.</summary>
    public void ShowFace(RewardSystem.RewardData data, bool isNew)
    {
        var item = ItemRows.Of(data.ID);
        bool isHero = InstructorItems.IsCard(data.ID) || InstructorItems.IsChip(data.ID);
        (Object.Active, back.Active) = (true, false);
        (instructorCard.Object.Active, currencyCard.Object.Active) = (isHero, !isHero);
        if (isHero)
            instructorCard.Refresh(data, isNew);
        else
            currencyCard.Refresh(data);
        nameT.Text = LL(item.NameKey);
        nameT.Color = Color.Lerp(ColorHelper.ColorByQuality(item.Quality), Color.White, NameLightening);
    }

    private async Task InstructorExchangeToChip(RewardSystem.RewardData data, Life life)
    {
        var hero = InstructorRows.Base(ItemRows.Of(data.ID).TypeID);
        await Wait.Seconds(TwinSeconds, Clock.Real, life);
        await TurnTo(new(hero.ManagerChipID, hero.ExchangeChipCount * data.Count), false, "ui_card_upgrade", life);
    }

    private void ShowBack()
    {
        sides.KillTweens(complete: true);
        (Object.Active, sides.LocalScale, back.Active, nameT.Text) = (true, Vector2.One, true, "");
        instructorCard.Object.Active = currencyCard.Object.Active = false;
        rays.Object.Active = turnEffect.Object.Active = flash.Object.Active = false;
    }

    private async Task TurnTo(RewardSystem.RewardData data, bool isNew, string sound, Life life)
    {
        sides.KillTweens(complete: true);
        _ = sides.ScaleXTo(0, HalfTurnSeconds).Ease(Ease.InSine).OnRealTime();
        await Wait.Seconds(HalfTurnSeconds, Clock.Real, life);
        ShowFace(data, isNew);
        audio_controller.Instance.Play(sound);
        turnEffect.Object.Active = true;
        turnEffect.Restart();
        sides.KillTweens(complete: true);
        _ = sides.ScaleTo(1, 2 * HalfTurnSeconds).Ease(Ease.OutBack).OnRealTime();
    }

    private void ShowRays(int quality, float strength, float seconds)
    {
        rays.KillTweens();
        (rays.Object.Active, rays.Object.LocalScale) = (true, new Vector2(.4f));
        rays.Color = ColorHelper.ColorByQuality(quality) with { A = strength };
        rays.ScaleTo(.8f + .4f * strength, seconds).Ease(Ease.OutQuad).OnRealTime();
    }

    private void Flash()
    {
        flash.KillTweens();
        (flash.Object.Active, flash.Color) = (true, flash.Color with { A = 1 });
        flash.FadeTo(0, FlashSeconds).OnRealTime().OnComplete(() => flash.Object.Active = false);
    }
}
