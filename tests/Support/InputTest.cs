using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Input;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui;
using Kelvory.Engine.Ui.Layout;

namespace Kelvory.Tests;

/// <summary>
/// Base of tests that act as the player does: through the pointer and the keys. What is hidden or covered is missed,
/// as it would be in the window.
/// </summary>
public abstract class InputTest : LoopTest
{
    /// <summary>The screen position of an object's centre.</summary>
    protected static Vector2 PlaceOf(IPlaced target)
    {
        var one = target.Object;
        return Vector2.Transform(one.Box?.WorldCenter() ?? one.Position,
            one.GetAbove<Canvas>()?.WorldToScreen ?? Camera.MapToScreen);
    }

    protected void Click(IPlaced target) => Click(PlaceOf(target));

    protected void Click(Vector2 place)
    {
        Hold(place);
        LetGo();
    }

    protected virtual void Hold(Vector2 place)
    {
        Pointer.Move(place);
        Pointer.Press();
        Frames(1);
    }

    /// <summary>Moves the pointer along a straight line, pressed or not.</summary>
    protected void MoveBy(Vector2 way, int frames = 10)
    {
        var start = Pointer.Position;
        for (int i = 1; i <= frames; i++)
        {
            Pointer.Move(start + way * i / frames);
            Frames(1);
        }
    }

    protected void LetGo()
    {
        Pointer.Release();
        Frames(1);
    }

    protected void Drag(IPlaced target, Vector2 way, int frames = 10)
    {
        Hold(PlaceOf(target));
        MoveBy(way, frames);
        LetGo();
    }

    /// <summary>Turns the wheel over an object; below 0 is towards the player, down the list.</summary>
    protected void Wheel(IPlaced target, float notches)
    {
        Pointer.Move(PlaceOf(target));
        Pointer.Scroll(new Vector2(0, notches));
        Frames(1);
    }

    /// <summary>Writes into the field that was clicked last.</summary>
    protected void Type(string text)
    {
        Keyboard.Type(text);
        Frames(1);
    }

    protected void Press(Key key, KeyModifiers modifiers = KeyModifiers.None)
    {
        Keyboard.Press(key, modifiers);
        Keyboard.Release(key);
        Frames(1);
    }
}
