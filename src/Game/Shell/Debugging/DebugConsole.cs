using System.ComponentModel;
using System.Diagnostics;
using System.Reflection;
using Kelvory.Engine.Input;

namespace Kelvory.Game.Shell.Debugging;

/// <summary>The window with the <see cref="DebugOptions"/>. Only a debug build has a key for it.</summary>
public sealed class DebugConsole : UIPanelModule
{
    public Button buttonPrefab = null!;
    public SceneObject valuePrefab = null!;

    private Action? showValues;

    /// <summary>Lets F1 open the console, for the rest of the game.</summary>
    [Conditional("DEBUG")]
    public static void Install() => Loop.Updated += static () =>
    {
        if (Keyboard.WasPressed(Key.F1) && Startup.Inited && !UIManager.It.IsOpen<DebugConsole>())
            UIManager.It.Open<DebugConsole>(UILayer.front);
    };

    public override void OnInit()
    {
        foreach (var member in typeof(DebugOptions).GetMembers())
        {
            if (member.GetCustomAttribute<DescriptionAttribute>()?.Description is not { } caption)
                continue;
            if (member is PropertyInfo number)
                AddValue(caption, number);
            else if (member is MethodInfo method)
                AddButton(caption, method.CreateDelegate<Action>(DebugOptions.It));
        }
    }

    public override void RefreshView() => showValues?.Invoke();

    private void AddButton(string caption, Action action)
    {
        var button = buttonPrefab.Copy(buttonPrefab.Object.Parent).Show(true);
        button.Object.GetBelow<Label>()!.Text = caption;
        button.Clicked += action;
    }

    private void AddValue(string caption, PropertyInfo number)
    {
        var row = valuePrefab.Copy(valuePrefab.Parent).Show(true);
        showValues += () => row.Find("captionT")!.Get<Label>()!.Text = $"{caption}: {Read()}";
        row.Find("btnLess")!.Get<Button>()!.Clicked += () => Change(-1);
        row.Find("btnMore")!.Get<Button>()!.Clicked += () => Change(1);

        int Read() => (int)number.GetValue(DebugOptions.It)!;

        void Change(int step)
        {
            number.SetValue(DebugOptions.It, Read() + step);
            RefreshView();
        }
    }
}
