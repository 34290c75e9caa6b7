using System.Numerics;
using System.Runtime.InteropServices;
using SDL;
using Tobrellan.Engine;
using static SDL.SDL3;

namespace Tobrellan.Desktop;

sealed unsafe partial class GameWindow
{
    const int Mouse = 0;
    const int LineHeight = 60;   // of a text field, for the input method's list

    /// <summary>Text comes, and an input method opens, only while the game says where the player types.</summary>
    public void TypeAt(Vector2? place)
    {
        if (place is not { } corner)
        {
            SDL_StopTextInput(window);
            return;
        }

        var density = SDL_GetWindowPixelDensity(window);
        var box = Box();
        var point = box.ToWindow(corner) / density;
        var line = (int)(LineHeight * box.Scale / density);
        var area = new SDL_Rect { x = (int)point.X, y = (int)point.Y - line, w = line, h = line };
        SDL_SetTextInputArea(window, &area, 0);
        SDL_StartTextInput(window);
    }

    // The system numbers fingers as it likes; the game's begin behind the mouse.
    readonly List<SDL_FingerID> fingers = [];

    void TakeInput(SDL_Event* one)
    {
        switch (one->Type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                Touch(InputKind.TouchMove, Mouse, one->motion.x, one->motion.y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when one->button.Button == SDLButton.SDL_BUTTON_LEFT:
                Touch(InputKind.TouchDown, Mouse, one->button.x, one->button.y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when one->button.Button == SDLButton.SDL_BUTTON_LEFT:
                Touch(InputKind.TouchUp, Mouse, one->button.x, one->button.y);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE when SDL_GetMouseState(null, null) == 0:
                Push(new InputEvent(InputKind.TouchLost) { Touch = Mouse });
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Push(new InputEvent(InputKind.Wheel) { Notches = one->wheel.y });
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                Finger(InputKind.TouchDown, one->tfinger);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                Finger(InputKind.TouchMove, one->tfinger);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP:
                Finger(InputKind.TouchUp, one->tfinger);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                Finger(InputKind.TouchLost, one->tfinger);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                Push(new InputEvent(InputKind.KeyDown) { Key = KeyNames.Of(one->key.key) });
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP:
                Push(new InputEvent(InputKind.KeyUp) { Key = KeyNames.Of(one->key.key) });
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                Push(new InputEvent(InputKind.Text) { Text = Marshal.PtrToStringUTF8((nint)one->text.text) });
                break;
        }
    }

    void Finger(InputKind kind, in SDL_TouchFingerEvent finger)
    {
        var place = fingers.IndexOf(finger.fingerID);
        if (place < 0)
        {
            place = fingers.IndexOf(default);
            if (place < 0)
            {
                place = fingers.Count;
                fingers.Add(default);
            }
            fingers[place] = finger.fingerID;
        }

        int width, height;
        SDL_GetWindowSize(window, &width, &height);
        Touch(kind, Mouse + 1 + place, finger.x * width, finger.y * height);
        if (kind is InputKind.TouchUp or InputKind.TouchLost)
            fingers[place] = default;
    }

    void Touch(InputKind kind, int touch, float x, float y)
    {
        var density = SDL_GetWindowPixelDensity(window);
        Push(new InputEvent(kind) { Touch = touch, Point = Box().ToView(x * density, y * density) });
    }

    void Push(in InputEvent happened)
    {
        if (Overlay?.Take(happened) != true)
            Input.Push(happened);
    }

    Letterbox Box()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        return Letterbox.Of(width, height);
    }
}
