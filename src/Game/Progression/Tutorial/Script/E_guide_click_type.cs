namespace Kelvory.Game.Progression.Tutorial.Script;

/// <summary>How a step is drawn and what ends it.</summary>
public enum E_guide_click_type
{
    /// <summary>A click anywhere, without the curtain. A finger may point at a position on the screen.</summary>
    隐藏黑幕_任意点击 = -1,

    /// <summary>A click at a position, counted from the middle of the screen.</summary>
    特定位置 = 0,

    /// <summary>A click anywhere on the curtain.</summary>
    任意点击 = 1,

    /// <summary>A click on the button of the step's click action.</summary>
    按钮位置 = 2,

    /// <summary>Closes the open windows after a moment, and ends.</summary>
    稍等自动关闭 = 3,

    /// <summary>Nothing to click: a timer or a routine ends it.</summary>
    不可操作_等候 = 4,
}
