/*
 * Swaps two pictures between open and closed: the lid on this object and the lower part on its
 * child "BL". Closing reads the device's product time and starts a routine that calls
 * ChangeCloseSkin(true) when the time has run. A level pause sets isPause, which holds that count.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The lid of the cupcake oven.</summary>
public partial class CupCakeOpenAndCloseAni : MachineShow
{
    public Sprite? SkinOpenSprite;
    public Sprite? SkinCloseSprite;
    public Sprite? BLOpenSprite;   // of the oven's lower part
    public Sprite? BLCloseSprite;

    bool isPause;

    protected override bool IsHeld => isPause;

    protected override void OnLevelPause(bool paused) => isPause = paused;

    public override void OnCreate() => ShowLid(SkinOpenSprite, BLOpenSprite);

    public override void OnFirstFrame() => FollowLevel();

    /// <summary>Closed, it opens by itself when the cakes are done.</summary>
    public void ChangeCloseSkin(bool IsOpen)
    {
        if (IsOpen)
        {
            ShowLid(SkinOpenSprite, BLOpenSprite);
            return;
        }
        var seconds = CDManager.Data<MachineInfoTable>().GetDeviceProductTime(Device.TableId, Device.Level);
        if (seconds <= 0 || !IsActive)
            return;
        ShowLid(SkinCloseSprite, BLCloseSprite);
        // Ends an earlier wait, so that closing again counts the full time anew.
        Stop("Open");
        Run(OpenAfter(seconds), "Open");
    }

    IEnumerator<Wait> OpenAfter(int seconds)
    {
        // The cook time booster does not shorten this wait.
        yield return Working(seconds, isBoosted: false);
        ChangeCloseSkin(true);
    }

    void ShowLid(Sprite? lid, Sprite? lower)
    {
        if (Get<SceneSprite>() is { } top)
            top.Sprite = lid;
        if (Child("BL")?.Get<SceneSprite>() is { } bottom)
            bottom.Sprite = lower;
    }
}
