/*
 * Plays the pouring clip over a cup and hides it after a time set by the machine's level.
 * PlayBlackTeaAni shows the clip and starts the timer DelayHideThisAni; Hold and GoOn follow the
 * game's pause through IsPause, which stops clip and timer together. OnFirstFrame has to run
 * first, as it finds the canvas, the clip and the cup's level.
 */
namespace Tobrellan.Game;

/// <summary>The tea that runs into a cup. Better machines pour faster.</summary>
public partial class BlackTeaAniCtrl : Component
{
    static readonly int[] seconds = [7, 5, 3];   // by the machine's level

    public int CupLevel;
    public Vector2[] AniOffSet = [];
    public bool IsPause;
    public ProductSpineAnimHandle? armat;
    public Canvas? canvas;

    GameLogicManager? level;

    public override void OnFirstFrame()
    {
        IsPause = false;
        // The cup's level comes from the device it hangs on, and is 1 without such a device.
        CupLevel = Object.Parent?.Get<DmDevice>()?.GetItemLevel() ?? 1;
        canvas = Get<Canvas>();
        SetCanvasState(false);
        armat = Object.GetBelow<ProductSpineAnimHandle>(hidden: true);
        level = GameLogicManager.InScene;
        level?.AddGamePauseListener(Hold);
        level?.AddGameRRuningEventListener(GoOn);
    }

    public override void OnDestroy()
    {
        level.Live()?.DelGamePauseListener(Hold);
        level.Live()?.DelGameRRuningEventListener(GoOn);
    }

    void Hold()
    {
        IsPause = true;
        armat.Live()?.PauseAnim();
    }

    void GoOn()
    {
        IsPause = false;
        armat.Live()?.StartAnim();
    }

    public void PlayBlackTeaAni(int DeviceLevel)
    {
        if (CupLevel >= 1 && CupLevel <= AniOffSet.Length)
            Object.LocalPosition = new(AniOffSet[CupLevel - 1], 0);
        SetCanvasState(true);
        ShowPouring(true);
        // The clip is named by cup, then machine: cup 2 at a level 3 machine plays "shui2_3".
        armat?.PlayDrangonAnimation($"shui{CupLevel}_{DeviceLevel}", 1);
        // Ends the timer of an earlier pour, which would otherwise hide this one too soon.
        Stop("Pour");
        if (DeviceLevel >= 1 && DeviceLevel <= seconds.Length)
            Run(DelayHideThisAni(seconds[DeviceLevel - 1]), "Pour");
    }

    public IEnumerator<Wait> DelayHideThisAni(float time)
    {
        // Adds nothing while paused, so a pour of 5 seconds still gets its full 5 seconds of play.
        for (var passed = 0f; passed <= time; passed += IsPause ? 0 : Clock.Delta)
        {
            if (PropManager.IsUseCutDownCookTime)
            {
                SetCanvasState(false);
                yield break;
            }
            yield return Wait.Frame;
        }
        SetCanvasState(false);
        ShowPouring(false);
    }

    void ShowPouring(bool on)
    {
        if (armat.Live() is { } pouring)
            pouring.Object.Shown = on;
    }

    public void SetCanvasState(bool isEnable)
    {
        if (canvas is not null)
            canvas.Enabled = isEnable;
    }

    public void UseTheCutDownProp()
    {
        StopAll();
        SetCanvasState(false);
    }
}
