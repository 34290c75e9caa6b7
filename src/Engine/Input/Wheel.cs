/*
 * Turns wheel notches into a two-finger pinch when nothing under the pointer scrolls. Turn only
 * adds to toGo; RunFrame spends it step by step, first putting down two touches around the
 * pointer, then moving them apart or together, and lifting them once the wheel has rested.
 */
using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>The mouse wheel: scrolls the list under the pointer; elsewhere two touches pinch around it.</summary>
static class Wheel
{
    const int FirstId = 1_000_000;
    const float Distance = 400;
    const float PerNotch = 60;
    const float PerFrame = 20;
    const float Nearest = 60;
    const double Rest = 0.2;

    static float toGo;              // how far the two are still to part, or to close
    static float apart;
    static Vector2 middle;
    static double lastNotch;
    static bool pinching;

    public static bool Owns(int id) => id >= FirstId;

    public static void Turn(float notches)
    {
        if (UiInput.Scroll(Pointer.Position, notches) || !Touches.Multi)
            return;
        toGo += notches * PerNotch;
        lastNotch = Clock.RealNow;
    }

    public static void RunFrame()
    {
        if (!pinching)
        {
            // A pinch waits until no touch is down. Distance still waiting 0.2 s after the last
            // notch is dropped, so it cannot start a late pinch.
            if (toGo != 0 && Touches.All.Count == 0)
                Begin();
            else if (Clock.RealNow - lastNotch > Rest)
                toGo = 0;
            return;
        }

        // Three notches ask for 180, which takes nine frames of 20.
        var step = Math.Clamp(toGo, -PerFrame, PerFrame);
        // Too close to close further: lift both and start anew.
        if (apart + step < Nearest || (step == 0 && Clock.RealNow - lastNotch + Clock.Tolerance >= Rest) || !Touches.Multi)
        {
            // toGo is kept here. Closing from 400 by 20 a frame reaches 60 after 17 frames; the
            // next ends the pinch, and Begin can spend the rest from 400 again.
            End();
            return;
        }
        toGo -= step;
        apart += step;
        Place();
    }

    public static void Reset()
    {
        toGo = 0;
        pinching = false;
    }

    static void Begin()
    {
        pinching = true;
        apart = Distance;
        middle = Pointer.Position;
        Touches.Begin(FirstId, middle - new Vector2(apart / 2, 0));
        Touches.Begin(FirstId + 1, middle + new Vector2(apart / 2, 0));
    }

    static void Place()
    {
        for (var side = 0; side < 2; side++)
        {
            if (Touches.Find(FirstId + side) is >= 0 and var place)
                Touches.Move(place, middle + new Vector2(side == 0 ? -apart / 2 : apart / 2, 0));
        }
    }

    static void End()
    {
        pinching = false;
        for (var side = 0; side < 2; side++)
        {
            if (Touches.Find(FirstId + side) is >= 0 and var place)
                Touches.End(place);
        }
    }
}
