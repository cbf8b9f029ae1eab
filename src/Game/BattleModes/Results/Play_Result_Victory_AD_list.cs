using Kelvory.Game.Config;
using Kelvory.Game.Rewards;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.BattleModes.Results;

/// <summary>One possible reward of a stage. A hero's card or chips show their chance.</summary>
public sealed class Play_Result_Victory_AD_list : Component
{
    private const float IconScale = .9f;

    public UI_award_icon _icon = null!;
    public Label des_txt = null!;
    public Label hero_des_txt = null!;
    public Label hero_rate_txt = null!;
    public Image card_bg = null!;

    /// <summary>A chance as whole per cent, or with one decimal below 1 %.</summary>
    public static string Percent(decimal chance) => chance < .01m ? $"{chance * 100:0.0}%" : $"{(int)(chance * 100)}%";

    /// <param name="award">One entry of a reward text, with the chance as its third number.</param>
    public void SetData(string award)
    {
        var reward = RewardSystem.Parse(award);
        var item = ItemRows.Of(reward.ID);
        string name = LanguageConfig.Get(item.NameKey);
        bool isCard = item.ID is >= 981 and <= 1200;
        _icon.SetData(reward, IconScale);
        des_txt.Text = isCard ? "" : name;
        hero_des_txt.Text = isCard ? RichText.Strip(name) : "";
        hero_rate_txt.Text = isCard ? Percent((decimal)new Params(award).Get(2, 1.0)) : "";
        card_bg.Object.Active = isCard;
        card_bg.Sprite = SpriteHelper.GetSprite(item.Quality switch { 4 => "紫色卡牌底板", 5 => "橙色卡牌底板", _ => "蓝色卡牌底板" });
    }
}
