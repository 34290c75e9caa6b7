using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A drink machine with a bottle that goes from cup to cup, or with an outlet above each cup.</summary>
public partial class DrinkInTurnAniCtrl : BottleMachine
{
    // From the scene
    public DrinkMachineType drinkmachinetype;
    public int ProductID;
    public Sprite[] AniSpriteArr = [];   // what pours where there is no bottle, by the machine's level
    public Vector3[] waterPosArr = [];
    public SceneObject[] MachinePort = [];   // the outlets
    public SceneObject[] CoffeeWaterGo = [];   // groups of outlets, by the machine's level
    public SceneObject? AniGo;
    public SceneSprite? animRender;
    public SceneObject? BottleT;
    public SceneSprite? water;

    /// <summary>All machines of this kind stand still.</summary>
    public static bool IsPause;

    StateClips? deviceAnimator;
    SceneSprite? picture;

    protected override bool IsHeld => IsPause;
    protected override SceneObject? Mover => AniGo;
    protected override ProductSpineAnimHandle? Bottle => BottleT.Live()?.Get<ProductSpineAnimHandle>();

    bool HasBottle => BottleT.Live() is not null;
    bool HasOutlets => drinkmachinetype != DrinkMachineType.SingleSpr;

    public override void OnCreate()
    {
        IsPause = false;
        base.OnCreate();
    }

    protected override (int Level, int Seconds, int Drink) ReadLevels() => (
        Device.Level,
        CDManager.Data<MachineInfoTable>().GetDeviceProductTime(Device.TableId, Device.Level),
        PlayerRuntimeData.PlayerIngredientLevel(PlayerRuntimeData.LevelRegion, ProductID));

    public override void OnFirstFrame()
    {
        base.OnFirstFrame();
        picture = Get<SceneSprite>();
        if (HasOutlets)
        {
            FindOutlets();
            return;
        }
        if (!HasBottle)
            Log.Info($"{Name} pours without a bottle");
        if ((deviceAnimator = Get<StateClips>()) is not null)
            deviceAnimator.Enabled = false;
        if (animRender.Live() is { } pouring)
            (pouring.Sprite, pouring.Alpha) = (At(AniSpriteArr, ItemLevel - 1) ?? pouring.Sprite, HasBottle ? pouring.Alpha : 0);
        if (water.Live() is { } drops)
            drops.Object.LocalPosition = At(waterPosArr, ItemLevel - 1);
        Show(water.Live()?.Object, false);
        Show(AniGo, false);
    }

    protected override void OnLevelPause(bool paused)
    {
        IsPause = paused;
        HoldOutlets(paused);
        foreach (object? moving in (ReadOnlySpan<object?>)[animRender, water, AniGo])
        {
            if (paused)
                Tweens.Pause(moving);
            else
                Tweens.Play(moving);
        }
    }

    public void DrinkMachineDoSth(int count) => Serve(count);

    protected override void ShowPour(int cup)
    {
        if (HasOutlets)
        {
            OpenOutlet(cup >= 0 ? cup : pours[0].IsBusy ? pours[1].IsBusy ? 2 : 1 : 0);
            return;
        }
        Fade(picture, 0);
        if (!HasBottle)
        {
            Fade(animRender, 1);
            OnBottleOpen();
        }
        MoveBottle(cup);
    }

    protected override void OnBottleOpen()
    {
        Show(water.Live()?.Object, true);
        if (deviceAnimator.Live() is not { } clips)
            return;
        clips.Enabled = true;
        clips.Play("default", 0.1f);
    }

    protected override void ShowRest()
    {
        if (HasOutlets)
        {
            CloseOutlets();
            return;
        }
        if (deviceAnimator.Live() is { } clips)
            clips.Enabled = false;
        Show(water.Live()?.Object, false);
        Fade(animRender, 0);
        Tweens.Kill(picture);
        if (HasBottle || animRender.Live() is null)
            ShowMachine();
        else
            Tweens.Call(Blend, ShowMachine).Owner(animRender!);
        PutBottleBack();
    }

    void ShowMachine()
    {
        Show(AniGo, false);
        Fade(picture, 1);
    }

    public void StopWaterSound()
    {
        VoiceManager.PlayCoffeeMachine(false);
        VoiceManager.PlayPourWater(false);
        VoiceManager.PlayColaMachine(false);
    }
}
