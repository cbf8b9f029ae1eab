using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Battle.Skills;
using Kelvory.Game.Home;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Displays;

/// <summary>The icons of a fighter's running buffs. Each child is an icon whose first child shows the time.</summary>
public sealed class BuffIcons : Component
{
    private Slot[] Slots => field ??= [.. Object.Children.Select(child => new Slot(child))];

    /// <summary>Shows the fighter's buffs, or none without a fighter.</summary>
    public void Show(Fighter_control? fighter)
    {
        int used = 0;
        if (fighter != null)
        {
            foreach (var buff in fighter.BuffTimeDic.Values)
            {
                if (used < Slots.Length)
                    Slots[used++].Show(buff);
            }
        }

        for (; used < Slots.Length; used++)
            Object.Children[used].Active = false;
    }

    private sealed class Slot(SceneObject root)
    {
        private readonly Image icon = root.Get<Image>()!, time = root.Children[0].Get<Image>()!;
        private BattleSkillScriptObject.E_buff shown;

        public void Show(Fighter_control.class_buff buff)
        {
            if (shown != buff.type)
                (shown, icon.Sprite) = (buff.type, GameApp.GetUtility<UIUtility>().GetBuffSprite(buff.type));
            time.FillAmount = buff.max_time > 0 ? 1 - buff.cur_time / buff.max_time : 1;
            root.Active = true;
        }
    }
}
