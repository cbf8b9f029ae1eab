using Kelvory.Game.Managers;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell.Audio;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Shop.Chests;

/// <summary>The card that comes out of a chest. The card of a hero whom the player has turns into chips.</summary>
public sealed class OpenChestCard : UIBase
{
    private const float TwinSeconds = .6f;
    private const float TurnSeconds = .15f;

    /// <summary>The plain colours of the qualities are too dark on the dark ground.</summary>
    private const float NameLightening = .45f;

    private const int BestCommonQuality = 3;

    public Label nameT = null!;
    public ChestInstructorCard instructorCard = null!;
    public ChestCurrencyCard currencyCard = null!;

    /// <summary>The rays behind a rare card.</summary>
    public Image rays = null!;

    /// <summary>Bursts when a twin turns into chips.</summary>
    public SceneObject exchangeEffect = null!;

    /// <summary>Shows the card. The task ends when it has its final face, or with the life.</summary>
    public Task Refresh(RewardSystem.RewardData data, bool isNew, Life life)
    {
        instructorCard.KillTweens();
        (instructorCard.Object.LocalScale, exchangeEffect.Active, Object.Active) = (Vector2.One, false, true);
        Show(data, isNew);
        return InstructorItems.IsCard(data.ID) && !isNew ? InstructorExchangeToChip(data, life) : Task.CompletedTask;
    }

    private async Task InstructorExchangeToChip(RewardSystem.RewardData data, Life life)
    {
        var hero = InstructorRows.Base(ItemRows.Of(data.ID).TypeID);
        await Wait.Seconds(TwinSeconds, Clock.Real, life);
        _ = instructorCard.ScaleXTo(0, TurnSeconds).Ease(Ease.InSine).OnRealTime();
        await Wait.Seconds(TurnSeconds, Clock.Real, life);
        exchangeEffect.Active = true;
        audio_controller.Instance.Play("ui_card_upgrade");
        Show(new(hero.ManagerChipID, hero.ExchangeChipCount * data.Count), isNew: false);
        instructorCard.KillTweens(complete: true);
        _ = instructorCard.ScaleXTo(1, TurnSeconds).Ease(Ease.OutBack).OnRealTime();
        await Wait.Seconds(2 * TurnSeconds, Clock.Real, life);
    }

    private void Show(RewardSystem.RewardData data, bool isNew)
    {
        var item = ItemRows.Of(data.ID);
        bool isHero = InstructorItems.IsCard(data.ID) || InstructorItems.IsChip(data.ID);
        (instructorCard.Object.Active, currencyCard.Object.Active) = (isHero, !isHero);
        if (isHero)
            instructorCard.Refresh(data, isNew);
        else
            currencyCard.Refresh(data);
        nameT.Text = LL(item.NameKey);
        nameT.Color = Color.Lerp(ColorHelper.ColorByQuality(item.Quality), Color.White, NameLightening);
        rays.Object.Active = item.Quality > BestCommonQuality || isNew;
        rays.Color = ColorHelper.ColorByQuality(item.Quality);
    }
}
