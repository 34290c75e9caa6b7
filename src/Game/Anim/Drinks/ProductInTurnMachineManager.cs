using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Fills several cups in turn: its picture and sound. The drinks are made and timed by their places.</summary>
public partial class ProductInTurnMachineManager : MachineShow
{
    // From the scene
    public SceneSprite[] srList = [];   // the cups
    public SceneSprite? baseSR;   // the machine at rest
    public int deviceGameID = -1;
    public SceneObject? sPAniTran;   // the bottle
    public Vector3 fixVector3;   // from a cup to the bottle above it
    public int ingredientID = -1;
    public bool moveSPani = true;
    public bool ctrSRAlpha = true;
    public bool isNotLoop;
    public string startAniName = "daoshuiguocheng";
    public string loopAniName = "daoshuixunhuan";
    public string idleName = "idle";
    public bool NeedStartAnim = true;
    public bool NeedIdleAnim;
    public float[] startAniTime = [1, 0.5f, 0.33f];   // by the device's level
    public ProductSpineAnimHandle[] mulitlyAni = [];

    public int deviceLevel;
    public float workTime;
    public ProductSpineAnimHandle? BottleSpineAnim;
    public bool isPause;
    public BaseProductManager.ProductMakeDelegate? autoWorkCallback;
    public bool isWorking;

    protected override bool IsHeld => isPause;

    public override void OnCreate()
    {
        foreach (var cup in srList)
            homes[cup.Object] = new CupHome(cup.Object.Position);
        var restaurant = PlayerRuntimeData.LevelRegion;
        if (deviceGameID == -1)
            deviceGameID = Get<DmDevice>()?.DeviceGameID ?? -1;
        deviceLevel = PlayerRuntimeData.PlayerDeviceLevel(restaurant, deviceGameID);
        workTime = CDManager.Data<MachineInfoTable>().WorkSeconds(deviceGameID);
        BottleSpineAnim = sPAniTran?.Get<ProductSpineAnimHandle>();
    }

    public override void OnFirstFrame()
    {
        FollowLevel();
        autoWorkCallback?.Invoke();
    }

    // A machine that is hidden while it pours would seem to work for ever.
    public override void OnHide()
    {
        if (isWorking)
            Rest();
    }

    protected override void OnLevelPause(bool paused) => SetPauseState(paused);

    public void SetPauseState(bool state)
    {
        isPause = state;
        if (state)
            Tweens.Pause(sPAniTran);
        else
            Tweens.Play(sPAniTran);
    }

    public void ChangeSRStateByIndex(int index, bool show)
    {
        if (ctrSRAlpha && At(srList, index) is { } cup)
            cup.Tint = Color.White.WithAlpha(show ? 1 : 0);
    }

    public bool CheckIsWorking() => isWorking;

    public void SetAutoWorkCallBack(BaseProductManager.ProductMakeDelegate? callback) => autoWorkCallback = callback;

    public void ResetAll()
    {
        CleanAll();
        BottleSpineAnim.Live()?.StopAnim();
        VoiceManager.PlayPourWater(false);
    }

    public void CleanAll() => StopAll();
}
