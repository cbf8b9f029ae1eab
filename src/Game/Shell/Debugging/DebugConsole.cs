/*
 * Turns described members into rows by reflection. Install makes the key open and close the panel;
 * OnInit walks DebugOptions first and then the IDebugEntries implementations, giving a described
 * property a value row and a described method a button. Each value row adds its redraw to
 * showValues, which RefreshView runs, also after a step.
 */
using System.ComponentModel;
using System.Diagnostics;
using System.Reflection;
using Kelvory.Engine.Input;

namespace Kelvory.Game.Shell.Debugging;

/// <summary>Lists <see cref="DebugOptions"/> and all <see cref="IDebugEntries"/>. F1 in a debug build.</summary>
public sealed class DebugConsole : UIPanelModule
{
    public Button buttonPrefab = null!;
    public SceneObject valuePrefab = null!;

    private Action? showValues;

    /// <summary>Lets F1 open and close the console, for the rest of the game.</summary>
    [Conditional("DEBUG")]
    public static void Install() => Loop.Updated += static () =>
    {
        if (!Keyboard.WasPressed(Key.F1) || !Startup.Inited)
            return;
        if (UIManager.It.IsOpen<DebugConsole>())
            UIManager.It.Close<DebugConsole>();
        else
            UIManager.It.Open<DebugConsole>(UILayer.front);
    };

    public override void OnInit()
    {
        AddEntries(DebugOptions.It);
        Implementations.Create<IDebugEntries>().ForEach(AddEntries);
    }

    public override void RefreshView() => showValues?.Invoke();

    private void AddEntries(object owner)
    {
        foreach (var member in owner.GetType().GetMembers())
        {
            if (member.GetCustomAttribute<DescriptionAttribute>()?.Description is not { } caption)
                continue;
            // A property must be an int with a getter and a setter, since it is cast when read and
            // written on each step. A method must take and return nothing, or CreateDelegate
            // throws and the listing ends there.
            if (member is PropertyInfo number)
                AddValue(caption, owner, number);
            else if (member is MethodInfo method)
                AddButton(caption, method.CreateDelegate<Action>(method.IsStatic ? null : owner));
        }
    }

    private void AddButton(string caption, Action action)
    {
        var button = buttonPrefab.Copy(buttonPrefab.Object.Parent).Show(true);
        button.Object.GetBelow<Label>()!.Text = caption;
        button.Clicked += action;
        // Added after the action, because handlers run in the order they were added: GiveWay has
        // to look at the stack once the action has opened its window.
        button.Clicked += GiveWay;
    }

    /// <summary>Closes the console when an entry has opened a window: most lie on a lower layer, so behind it.</summary>
    private void GiveWay()
    {
        if (UIPanelStack.It.Top() != Panel)
            Panel.Close();
    }

    private void AddValue(string caption, object owner, PropertyInfo number)
    {
        var row = valuePrefab.Copy(valuePrefab.Parent).Show(true);
        showValues += () => row.Find("captionT")!.Get<Label>()!.Text = $"{caption}: {Read()}";
        row.Find("btnLess")!.Get<Button>()!.Clicked += () => Change(-1);
        row.Find("btnMore")!.Get<Button>()!.Clicked += () => Change(1);

        int Read() => (int)number.GetValue(owner)!;

        void Change(int step)
        {
            number.SetValue(owner, Read() + step);
            // Redraws all value rows, not just this one, since a setter may change what another
            // property returns.
            RefreshView();
        }
    }
}
