using Kelvory.Game.Config;

namespace Kelvory.Game.BattleModes.Campaign.Idle;

/// <summary>The chest on the chapter map, in a ring that fills as idle income gathers.</summary>
public sealed class IdleBox : IdleDisplay
{
    private const float Full = .999f;
    private const float SecondsBetweenShakes = 1.5f;

    [Node(".")] public Button idle_box_btn = null!;
    public SceneObject idle_box = null!;
    public SceneObject idle_box_red_point = null!;
    public SceneObject Idle_box_effect = null!;
    public Image idle_progress_bg = null!;
    public Image idle_progress_circle = null!;
    public Label idle_age_txt = null!;
    public Label idle_income_txt = null!;

    public override void RefreshView()
    {
        bool isFull = IdleClaims.Share >= Full;
        idle_age_txt.Text = Stages.ContinentName(Stages.Chapter);
        idle_progress_circle.FillAmount = IdleClaims.Share;
        idle_progress_circle.Sprite = SpriteHelper.GetSprite(isFull ? "map_slider_box21" : "map_slider_box2");
        idle_progress_bg.Sprite = SpriteHelper.GetSprite(isFull ? "map_slider_box11" : "map_slider_box1");
        idle_income_txt.Text = isFull
            ? "<color=red>Max</color>"
            : LanguageConfig.Format("已挂机", Time.TimeStringWithIcon(IdleClaims.Seconds));
        idle_box_red_point.Active = isFull;
        Idle_box_effect.Active = IdleClaims.Waiting > 0;
    }

    /// <summary>Lets the red point pulse, and the chest shake when it holds something, while the life lasts.</summary>
    public void Animate(Life life)
    {
        var dot = idle_box_red_point;
        dot.Sequence().Append(dot.ScaleTo(1.2f, .3f)).Append(dot.ScaleTo(.8f, .2f)).Append(dot.ScaleTo(1, .1f))
            .Interval(1).Forever().OnRealTime().During(life);
        Shake(life).Forget();
    }

    private async Task Shake(Life life)
    {
        while (true)
        {
            idle_box.LocalRotation = 0;
            if (IdleClaims.Waiting > 0)
                _ = idle_box.PunchRotation(15, .5f).OnRealTime().During(life);
            await Wait.Seconds(SecondsBetweenShakes, Clock.Real, life);
        }
    }
}
