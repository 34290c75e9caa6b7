using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A drink machine with a bottle, whose parts come with its levels and vanish while it pours.</summary>
public partial class DrinkInTurnSpineAniCtrl : BottleMachine
{
    // From the scene
    public int DeviceGameID;
    public int DrinkProductID;
    public SceneObject? AnimTrans;   // the bottle
    public AddSpriteNode[] BottleAddNode = [];

    /// <summary>All machines of this kind stand still.</summary>
    public static bool IsPause;

    readonly List<SceneSprite> UnLockAddNodeSpriteList = [];

    protected override bool IsHeld => IsPause;
    protected override SceneObject? Mover => AnimTrans;
    protected override ProductSpineAnimHandle? Bottle => AnimTrans.Live()?.Get<ProductSpineAnimHandle>();

    public override void OnCreate()
    {
        IsPause = false;
        base.OnCreate();
    }

    protected override (int Level, int Seconds, int Drink) ReadLevels()
    {
        var restaurant = PlayerRuntimeData.LevelRegion;
        return (PlayerRuntimeData.PlayerDeviceLevel(restaurant, DeviceGameID), CDManager.Data<MachineInfoTable>().WorkSeconds(DeviceGameID),
            PlayerRuntimeData.PlayerIngredientLevel(restaurant, DrinkProductID));
    }

    public override void OnFirstFrame()
    {
        base.OnFirstFrame();
        if (Get<SceneSprite>() is { } own)
            UnLockAddNodeSpriteList.Add(own);
        foreach (var part in BottleAddNode)
        {
            var isUnlocked = ItemLevel >= part.UnLockLv;
            Show(part.AddNode, isUnlocked);
            if (isUnlocked && part.AddNode.Live()?.Get<SceneSprite>() is { } picture)
                UnLockAddNodeSpriteList.Add(picture);
        }
        Show(AnimTrans, false);
    }

    protected override void OnLevelPause(bool paused)
    {
        IsPause = paused;
        ChangeBottleNodeController(paused ? BottleDTType.BDTT_Pause : BottleDTType.BDTT_Play);
        if (paused)
            Tweens.Pause(AnimTrans);
        else
            Tweens.Play(AnimTrans);
    }

    public void PlayPourWaterInTurnAni(int count) => Serve(count);

    protected override void ShowPour(int cup)
    {
        ChangeBottleNodeController(BottleDTType.BDTT_DOFadeOut);
        MoveBottle(cup);
    }

    protected override void ShowRest()
    {
        Show(AnimTrans, false);
        ChangeBottleNodeController(BottleDTType.BDTT_DOFadeIn);
        PutBottleBack();
    }

    public void ChangeBottleNodeController(BottleDTType type)
    {
        foreach (var part in UnLockAddNodeSpriteList)
        {
            switch (type)
            {
                case BottleDTType.BDTT_Pause: Tweens.Pause(part); break;
                case BottleDTType.BDTT_Play: Tweens.Play(part); break;
                case BottleDTType.BDTT_DOFadeOut: Fade(part, 0); break;
                case BottleDTType.BDTT_DOFadeIn: Fade(part, 1); break;
            }
        }
    }

    public void StopWaterSound() => VoiceManager.PlayPourWater(false);
}
