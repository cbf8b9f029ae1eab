namespace Kelvory.Game.Battle.Skills.Shows;

/// <summary>A grid of metres over the field, to judge the size of a skill's effect. A debug entry shows it.</summary>
public sealed class Skill_draw_lines : Drawable
{
    private const float Reach = 1000, HalfWidth = 1;

    public override void Draw(Painter painter)
    {
        var yellow = new Color(1, 1, 0, .5f);
        for (float line = -Reach; line <= Reach; line += BattleModel.s_pix_per_m)
        {
            painter.Draw(null, Rect.Around(new(0, line), 2 * new Vector2(Reach, HalfWidth)), yellow);
            painter.Draw(null, Rect.Around(new(line, 0), 2 * new Vector2(HalfWidth, Reach)), yellow);
        }
    }
}
