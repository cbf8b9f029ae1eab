/*
 * Follows one bound boss each frame until Bind is given another or none. The red-line values, bar
 * and text, are rewritten only when his life changes, while the white bar and the buffs are
 * updated every frame.
 */
using Kelvory.Game.Battle.Displays;
using Kelvory.Game.Battle.Fighters;

namespace Kelvory.Game.Battle.Hud;

/// <summary>The HUD's block for a boss, who has no life bar of his own.</summary>
public sealed class BossBar : Component
{
    public Image boss_life_bar = null!;
    public Image boss_life_bar_white = null!;
    public Label boss_life_txt = null!;
    public BuffIcons boss_buffs = null!;

    private Fighter_control? _bindBoss;
    private Fighter_data? boundData;
    private int shownLife;

    /// <summary>Shows the block for this boss; without one it is hidden.</summary>
    public void Bind(Fighter_control? boss)
    {
        (_bindBoss, boundData, shownLife) = (boss, boss?.data, -1);
        // Both bars start full; shownLife is -1, so the first update draws even a life of 0.
        boss_life_bar.FillAmount = boss_life_bar_white.FillAmount = 1;
        Object.Active = boundData != null;
    }

    protected override void OnUpdate()
    {
        if (boundData == null)
            return;
        // A dead boss counts as 0, whatever life his data still holds.
        int life = boundData.isDead ? 0 : boundData.life;
        if (life != shownLife)
            ShowLife(shownLife = life, boundData.maxLife);
        TrailingFill.Follow(boss_life_bar_white, boss_life_bar);
        boss_buffs.Show(life > 0 ? _bindBoss : null);
    }

    private void ShowLife(int life, int maxLife)
    {
        boss_life_bar.FillAmount = (float)life / maxLife;
        // Multiplying by 100.0 avoids whole-number division: 250 of 1000 gives 25.0%. At 0 the
        // text is empty.
        boss_life_txt.Text = life == 0 ? "" : $"{SideBar.LifeText(life, maxLife)}({100.0 * life / maxLife:0.0}%)";
    }
}
