using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Managers.Widgets;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Ui.Properties;

namespace Kelvory.Game.Managers.Windows;

/// <summary>All six values of a hero, over the detail window.</summary>
public sealed class InstructorPropertyContent : UIBase
{
    public Button btnClose = null!;
    public PropertyItemContent itemUIs = null!;

    /// <summary>Says that these are the values of a hero who is fully raised.</summary>
    public SceneObject previewT = null!;

    /// <summary>Shows the preview values until the hero is owned and their line has its first camp.</summary>
    public void Show(int instructorId)
    {
        previewT.Active = !InstructorUtil.IsOwned(instructorId)
            || TrainingUtil.GetUnlockedTraining(InstructorUtil.GetLine(instructorId)).Count == 0;
        var (rank, level) = previewT.Active ? HeroLooks.Preview : SaveMgr.It.mainFactory.ManagerDatas[instructorId];
        itemUIs.Clear();
        for (int index = 1; index <= InstructorUtil.EffectCount; index++)
        {
            if (HeroLooks.Effect(instructorId, rank, level, index) is { } effect)
                itemUIs.Show(effect.name, effect.value, effect.icon);
        }

        Object.Active = true;
    }

    public void Close() => Object.Active = false;

    protected override void OnCreate() => btnClose.Clicked += Close;
}
