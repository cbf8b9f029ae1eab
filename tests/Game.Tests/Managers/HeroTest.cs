using Kelvory.Engine.Scene;
using Kelvory.Game.Managers;
using Kelvory.Game.Tests.Areas.Panels;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Game.Tests.Managers;

/// <summary>Base of the tests that use the heroes' windows in the running game.</summary>
public abstract class HeroTest : PanelTest
{
    /// <summary>Makes heroes owned without presenting them.</summary>
    protected static void Own(params int[] heroes) => Array.ForEach(heroes, id => Base.ManagerDatas[id] = new(0, 1));

    protected static void GiveChips(int hero, int count) => Items.AppendByID(InstructorItems.ChipOf(hero), count);

    /// <summary>Clicks, and returns the window that is then on top.</summary>
    protected T Use<T>(IPlaced control)
        where T : class
    {
        Click(control);
        Play(.5, framesPerSecond: 30);
        return Assert.IsType<T>(OnTop<T>(), exactMatch: false);
    }

    /// <summary>Says yes to the message box.</summary>
    protected T Continue<T>()
        where T : class => Use<T>(UIPanelStack.It.Top()!.Object.AllBelow<FuncButton>(hidden: false).Single());
}
