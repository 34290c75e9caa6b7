/*
 * Turns touches that begin on this object into DmTouchData for the level's GameLogicManager.
 * OnFirstFrame connects the level to GameTouchHandle and listens for pause and resume; OnFrame
 * then passes hits to SendTouchMessage, which limits their rate and tells single from double. Send
 * raises the event with the values from Tap.
 */
namespace Tobrellan.Game.DmTouch;

/// <summary>Tells the kitchen of taps on its object, with the values that the scene gave it.</summary>
public partial class TouchResponser : Component
{
    public const float MinTouchDelay = 0.05f;
    public const float DoubleTouchMinDelay = 0.2f;

    // By kind of object, from 1: whether a tap may make the put sound.
    public static readonly int[] TouchVoiceFlag =
    [
        1, 1, 1, 1, 1, 0, 0, 0, 0, 0, 1, 1, 1, 1, 1, 1, 1, 0, 0, 1, 1, 1, 1, 1, 1,
        1, 1, 1, 1, 0, 0, 0, 0, 1, 1, 1, 1, 0, 0, 0, 1, 1, 1, 0, 0, 0, 0, 1, 1, 1,
    ];

    public DmTouchEvent GameTouchHandle = new();
    public bool IsResponseDT;   // tells double taps; the first tap of one always counts as a single too
    public ETouchObjectType TObjType;
    public ETouchItemType srcType;
    public ETouchItemType targetType;
    public int ingredientGourp;
    public int annexParam;
    public int ID;
    public int targetId;

    public double LastDelayTime;
    public double LastTouchTime;
    public double LastSuspendedTime;
    public bool IsSuspended;
    public Vector2 TouchPosition;
    public HitShape? HitInfo;
    public bool mIsShout;
    public bool IsPause;

    GameLogicManager? level;

    public class DmTouchEvent : Signal<DmTouchData>;

    public override void OnFirstFrame()
    {
        level = GameLogicManager.InScene;
        if (level is null)
            return;
        GameTouchHandle.Add(level.OnTouchHandle);
        level.AddGamePauseListener(HandlePause);
        level.AddGameRRuningEventListener(HandleRunning);
    }

    public override void OnDestroy()
    {
        // The level holds these two handlers, so they must be taken off when this object goes.
        // GameTouchHandle belongs to the object itself and needs no such step.
        level.Live()?.DelGamePauseListener(HandlePause);
        level.Live()?.DelGameRRuningEventListener(HandleRunning);
    }

    void HandlePause() => IsPause = true;
    void HandleRunning() => IsPause = false;

    public override void OnFrame()
    {
        // Touches that begin during a pause are lost, while a suspended tap waits for the game to
        // run again.
        if (IsPause)
            return;
        foreach (var touch in Touches.All)
            if (touch.Phase == TouchPhase.Began && Hits(touch.Position))
                SendTouchMessage();
        // While LastSuspendedTime stays 0, a tap suspended in the loop above goes out as a single
        // in this same frame.
        if (!IsSuspended || Clock.Now <= LastSuspendedTime)
            return;
        IsSuspended = false;
        TouchDelaySendMessage();
    }

    // What is drawn on top takes the tap.
    bool Hits(Vector2 screen)
    {
        var world = Camera.Main.ToWorld(screen);
        // Position and hit are overwritten by each touch tested, even one that lands on another
        // object.
        TouchPosition = new(world.X, world.Y);
        HitInfo = Picking.Top(world);
        return HitInfo is not null && HitInfo.Object == Object;
    }

    public void SendTouchMessage()
    {
        var now = Clock.Now;
        if (now < LastDelayTime)
            return;
        LastDelayTime = now + MinTouchDelay;
        // With double taps on, a tap at 10.00 opens a window until 10.20 and is suspended. One at
        // 10.03 is dropped by the minimum delay; one at 10.15 falls through and is sent as a
        // double.
        if (IsResponseDT && now > LastTouchTime)
        {
            LastTouchTime = now + DoubleTouchMinDelay;
            IsSuspended = true;
            return;
        }
        if (IsResponseDT)
        {
            // Ending the window now makes a third tap start a new pair instead of a second double.
            LastTouchTime = now;
            IsSuspended = false;
        }
        Send(IsResponseDT ? ETouchCType.ETCDouble : ETouchCType.ETCSingle);
    }

    public void TouchDelaySendMessage() => Send(ETouchCType.ETCSingle);

    void Send(ETouchCType kind)
    {
        // Each sent tap allows one put sound. The flag is cleared before the event so that a
        // listener can already call PlayTouchSound.
        mIsShout = false;
        GameTouchHandle.Raise(Tap(kind));
    }

    /// <summary>What a tap on this object tells.</summary>
    public DmTouchData Tap(ETouchCType kind) => new()
    {
        TType = kind,
        TOType = TObjType,
        Param = ID,
        srcType = srcType,
        targetType = targetType,
        ingredientGourp = ingredientGourp,
        annexParam = annexParam,
        targetId = targetId,
    };

    public void SetIsCanDoubleClick(bool isCan) => IsResponseDT = isCan;

    public void PlayTouchSound()
    {
        // Kinds count from 1 and the table from 0: kind 6 reads index 5, which holds 0 and stays
        // silent. Kind 0 becomes -1 and returns before the table is read.
        var kind = (int)TObjType - 1;
        if (kind < 0 || kind >= TouchVoiceFlag.Length || TouchVoiceFlag[kind] != 1 || IsSilent || mIsShout)
            return;
        mIsShout = true;
        VoiceManager.PlayPutBreadSound(true);
    }

    // Machines that sound by themselves.
    bool IsSilent => (GameModeBase.ShopType, ID) switch
    {
        (2 or 5, 1 or 4) or (3, 4) or (4, 2 or 6) or (6, 2) => true,
        (6, 1) => TObjType is not (ETouchObjectType.ET_BreakFast_EggFryingPan or ETouchObjectType.ET_BreakFast_SausageFryingPan),
        _ => false,
    };
}
