using Kelvory.Game.Config;

namespace Kelvory.Game.Progression.SevenDays.Windows;

/// <summary>The button of one of the seven days.</summary>
public sealed class Task7DayBtn : UIBase
{
    public Label day_txt = null!;
    public SceneObject lock_img = null!;
    public SceneObject red_img = null!;
    [Node(".")] public Image btn_img = null!;
    [Node(".")] public Button button = null!;
    public Sprite? btnImg_normal;
    public Sprite? btnImg_select;

    [Node("numberT")] private Label numberT = null!;

    public enum E_btn_status
    {
        locked = 1,
        unlocked = 2,
        selected = 3,
    }

    public void _flushByStatus(int dayIndex, E_btn_status status)
    {
        bool isLocked = status == E_btn_status.locked;
        day_txt.Text = LanguageConfig.Format("第N天", dayIndex + 1);
        numberT.Text = isLocked ? "" : $"{dayIndex + 1}";
        lock_img.Active = isLocked;
        btn_img.Sprite = status == E_btn_status.selected ? btnImg_select : btnImg_normal;
        btn_img.Look = isLocked ? Look.Grey : Look.Normal;
    }

    /// <summary>The selected day or tab has changed, or something of the event has been claimed.</summary>
    public sealed class Event_flushDayShow : BaseEvent;
}
