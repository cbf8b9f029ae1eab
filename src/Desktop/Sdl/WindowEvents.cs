/*
 * Drains SDL's event queue and passes the events it handles to Application, Pointer and Keyboard.
 * After the queue, Pump compares the remembered text area and pause state with the current ones
 * and acts only on a difference, so such changes are noticed only when it is called again. Places
 * go from window coordinates through pixels to units, and the text area goes the opposite way.
 */
using System.Numerics;
using Kelvory.Engine;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Input;
using SDL;
using static SDL.SDL3;

namespace Kelvory.Desktop.Sdl;

/// <summary>Hands what happens to the window on to the engine, with places turned into screen units.</summary>
internal sealed unsafe class WindowEvents(Window window)
{
    /// <summary>
    /// The area last handed to SDL, in units; null while no field wants text.
    /// </summary>
    private Rect? textArea;
    private bool isPaused;

    public void Pump()
    {
        SDL_Event next;
        while (SDL_PollEvent(&next))
            Report(next);
        // Follows the events, so that a field they open or close is seen in the same call.
        FollowTextArea();
        // Polled, because systems send different events when a window is restored.
        if (isPaused != window.IsMinimised)
            Application.ReportPause(isPaused = !isPaused);
    }

    private void Report(in SDL_Event one)
    {
        switch (one.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                Application.Quit();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED or SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                Application.ReportFocus(one.Type == SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE:
                Pointer.Leave();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                MovePointer(one.motion.x, one.motion.y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when one.button.Button == SDLButton.SDL_BUTTON_LEFT:
                // Moves first, so that the press lands at the event's own place even if no motion
                // came before it.
                MovePointer(one.button.x, one.button.y);
                Pointer.Press();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when one.button.Button == SDLButton.SDL_BUTTON_LEFT:
                MovePointer(one.button.x, one.button.y);
                Pointer.Release();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Pointer.Scroll(new Vector2(one.wheel.x, one.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                Keyboard.Press(KeyMap.KeyOf(one.key.key), KeyMap.ModifiersOf(one.key.mod));
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP:
                Keyboard.Release(KeyMap.KeyOf(one.key.key));
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                Keyboard.Type(one.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                Keyboard.Compose(one.edit.GetText() ?? "");
                break;
        }
    }

    /// <summary>
    /// With a density of 2, (100, 50) in the window is pixel (200, 100), which the letterbox turns
    /// into units.
    /// </summary>
    private void MovePointer(float x, float y) =>
        Pointer.Move(window.Letterbox.ToUnits(new Vector2(x, y) * window.Density));

    /// <summary>
    /// Text input is on only while a field wants it, and the input method's list stands at that field.
    /// </summary>
    private void FollowTextArea()
    {
        if (textArea == Keyboard.TextArea)
            return;
        textArea = Keyboard.TextArea;
        // Null does not match the pattern, so this branch runs when the last field has gone.
        if (textArea is not var (min, max))
        {
            SDL_StopTextInput(window.Handle);
            return;
        }

        // Units grow upwards but SDL's y grows downwards, so the top left corner is min.X with
        // max.Y.
        var corner = window.Letterbox.ToPixels(new Vector2(min.X, max.Y)) / window.Density;
        // 200 by 40 units at 1.5 pixels each and a density of 2 give 150 by 30.
        var size = (max - min) * window.Letterbox.PixelsPerUnit / window.Density;
        var area = new SDL_Rect { x = (int)corner.X, y = (int)corner.Y, w = (int)size.X, h = (int)size.Y };
        SDL_SetTextInputArea(window.Handle, &area, 0);
        // Moving straight from one field to another only moves the area, as input is already on.
        if (!SDL_TextInputActive(window.Handle))
            SDL_StartTextInput(window.Handle);
    }
}
