/*
 * Changes the looks of the food when it starts to cook, is done and burns, and sets IsCompleted
 * and IsBurn to match. OnStartWork picks one way to show cooking; OnCompletion ends pouring, shows
 * the done picture and either waits for turning or sets the time to burning. A pouring vessel
 * follows the pause and resume events of the level from Pour until EndPouring or OnDestroy.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// Starting, done, burnt.
public partial class DmProduct
{
    GameLogicManager? heard;
    SceneObject? poured;   // the cup or egg that stands still with the level

    public void OnStartWork()
    {
        // The first that exists wins: cup, egg, moving food, then plain working pictures.
        if (CupDB is { } cup)
        {
            OfDeviceLevel = LevelOfDevice(OfDeviceID);
            ownPicture?.Sprite = null;
            // Food level 2 on a device of level 3 plays "shui2_3".
            Pour(cup, $"shui{IngredientLevel}_{OfDeviceLevel}");
        }
        else if (EggDB is { } egg)
        {
            if (egg.Get<Canvas>() is { } canvas)
                canvas.Order = ownPicture?.Order ?? 0;
            Pour(egg, IngredientLevel + "jidan");
        }
        else if (productAni is not null)
        {
            PlayMakeProductDragonBonesAnim();
        }
        else if (WorkingSprites.Length > 0)
        {
            Show(WorkingSprites);
            CheckProductAni(true);
        }
    }

    void Pour(SceneObject vessel, string clip)
    {
        vessel.Shown = true;
        vessel.Get<IPlaysClips>()?.Play(clip, 1);
        poured = vessel;
        // Listens once, even if it pours again before the end.
        if (heard is not null || GameLogicManager.InScene is not { } level)
            return;
        heard = level;
        level.AddGamePauseListener(HoldPouring);
        level.AddGameRRuningEventListener(GoOnPouring);
    }

    void HoldPouring() => SetPouring(0);
    void GoOnPouring() => SetPouring(1);

    void SetPouring(float speed)
    {
        if (poured.Live()?.Get<IPlaysClips>() is { } player)
            player.Speed = speed;
    }

    void StopHearingLevel()
    {
        // Unsubscribes from the level it subscribed to, as InScene may be another by now.
        heard.Live()?.DelGamePauseListener(HoldPouring);
        heard.Live()?.DelGameRRuningEventListener(GoOnPouring);
        heard = null;
    }

    void EndPouring()
    {
        StopHearingLevel();
        if (poured.Live() is not { } vessel)
            return;
        vessel.Get<IPlaysClips>()?.Stop();
        vessel.Shown = false;
        poured = null;
    }

    /// <summary>The food is done. Not cooked: it was put down ready.</summary>
    public void OnCompletion(bool isCookingDone)
    {
        EndPouring();
        // Without normal pictures IsCompleted stays as it is, and neither turning nor burning
        // begins.
        if (NormalSprites.Length > 0)
        {
            ShowDonePicture();
            if (isCookingDone && PropManager.IsUseCutDownCookTime)
                BeginnerGuideManager.Instance.CheckTutorial(TriggerType.PropUsingInLevel, (int)EProp.EP_PropSpeed, Object, null, null);
            IsCompleted = true;
            // Turning goes before burning: the burning time is set when the turned food is
            // completed again.
            if (isCookingDone && CheckIfIsNeedChangeSide())
                WaitToBeTurned();
            else if (IsCanBurn)
                SetCountDown(Machines.GetDeviceOvercookTime(DeviceID));
        }
        else
        {
            ownPicture?.Sprite = null;
        }

        if (isCookingDone && productAni is not null)
            PlayProductWorkDoneDrangonBonesAnim();
        if (AnimProductCtr.Live() is { } own)
        {
            if (ownPicture is { } picture)
                picture.Enabled = false;
            // The last two digits of the table id serve as the device number: 1203 gives 3.
            Go(SPCtrByDevID ? own.PlayProductAnim(OfDeviceID % 100, true) : own.PlayProductAnim(IngredientGameID, false));
        }
    }

    void WaitToBeTurned()
    {
        // Takes back what OnCompletion has just set, since the second side is still raw.
        IsCompleted = false;
        ShowChangeSideImg(true);
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.FoodCooked, CDManager.Data<IngredientInfoTable>().MakeIngredientTableID(Region, IngredientGameID), null, null, null);
        if (PropManager.IsUseCutDownCookTime && Child("CountDown") is { } clock)
            clock.Shown = false;
    }

    /// <summary>The food burns; without time-out it is only shown burnt again before it is thrown away.</summary>
    public void OnBurn(bool isTimeOut)
    {
        if (!IsCanBurn)
            return;
        IsBurn = true;
        // Burnt pictures go before the clip, and the clip needs a real time-out.
        if (BurnedSprites.Length > 0)
            SetBurnedSprites();
        else if (productAni is not null && isTimeOut)
            PlayProductBurnDrangonBonesAnim();
        if (isTimeOut)
            Object.GetAbove<IBurnsWithFood>()?.CtrlBurnPs(true);
    }

    public void ForceSetBurnedState()
    {
        // Changes the looks alone: IsCanBurn isn't asked and IsBurn isn't set.
        if (productAni is not null)
            PlayProductBurnDrangonBonesAnim();
        SetBurnedSprites();
    }

    /// <summary>Small movements of the food itself, such as rattling.</summary>
    public void CheckProductAni(bool canPlay)
    {
        if (Get<ClipPlayer>() is not { } player)
            return;
        if (canPlay)
            player.Play();
        else
            player.Stop();
    }
}
