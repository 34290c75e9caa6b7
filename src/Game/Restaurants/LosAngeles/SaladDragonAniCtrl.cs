/*
 * Shows a salad machine at work for the kitchens, which call it but keep the real timing and food
 * themselves. OnFirstFrame reads the levels, paints the empty bowls and makes a hidden copy of the
 * machine at work. PlaySalaCutAni shows that copy for a given time, with a cutting board for
 * vegetables, and PlaySalaDownAni briefly shows the falling salad in one bowl. A level pause
 * freezes the copy's animation and particles.
 */
namespace Tobrellan.Game;

/// <summary>What a salad machine shows: it chops for a while, and lets the salad fall into the bowls.</summary>
public class SaladDragonAniCtrl : MachineShow
{
    const float blend = 0.2f, falling = 0.5f;   // seconds

    // From the scene; the arrays are by level
    public SalaType salatype;
    public int DeviceId = 8;
    public int IngredientGameID = 9;
    public SceneObject[] SalaCutArr = [];   // templates of the machine at work
    public SceneObject? SalaAnban;   // seen only while vegetables are cut
    public SceneObject[] SaladSlotArr = [];
    public Sprite[] NormalSprites = [];   // the empty bowl
    public Sprite[] EmptyWoodPallet = [];
    public Vector3[] VegeTableSalaAniPos = [];
    public SceneSprite? ThisSprite;   // the machine at rest

    public int SalaSlotLevel;
    public int SalaDeviveLevel;
    public bool isPause;
    public SceneObject? SalaCutGo;
    public SpineAnimCtrl? SalaCutSpine;

    protected override bool IsHeld => isPause;

    bool CutsVegetables => salatype == SalaType.Vegetable;

    public override void OnFirstFrame()
    {
        SalaSlotLevel = PlayerRuntimeData.PlayerIngredientLevel(PlayerRuntimeData.LevelRegion, IngredientGameID);
        SalaDeviveLevel = PlayerRuntimeData.PlayerDeviceLevel(PlayerRuntimeData.LevelRegion, DeviceId);
        // A picture set in the scene is kept; only a missing one is looked up here.
        ThisSprite ??= Get<SceneSprite>();
        SaladSlotAddSprite();
        CreatSalaCutAniGo();
    }

    public void SaladSlotAddSprite()
    {
        // Levels count from 1, so level 3 takes element 2. Without a picture for the level the
        // bowls stay as they are.
        if (At(NormalSprites, SalaSlotLevel - 1) is not { } bowl)
            return;
        foreach (var slot in SaladSlotArr)
            slot.Child("emptybowl")?.Get<SceneSprite>()?.Sprite = bowl;
    }

    public void CreatSalaCutAniGo()
    {
        // An existing copy is kept, so the method may be called again before each cut.
        if (SalaCutGo is not null || At(SalaCutArr, SalaDeviveLevel - 1) is not { } template)
            return;
        SalaCutGo = template.Copy(Object);
        SalaCutGo.Shown = false;
        GetDragonAni();
    }

    public void GetDragonAni()
    {
        // The copy has just been hidden, so a search of visible objects only would miss its
        // animation.
        SalaCutSpine = SalaCutGo?.GetBelow<SpineAnimCtrl>(hidden: true);
        SetPauseEvent();
    }

    public void SetPauseEvent() => FollowLevel();

    protected override void OnLevelPause(bool paused)
    {
        isPause = paused;
        // Speed 0 holds the current frame, and 1 goes on from there.
        SalaCutSpine.Live()?.SetTimeScale(paused ? 0 : 1);
        HoldParticles(SalaCutGo, paused);
    }

    public void PlaySalaCutAni(float worktime)
    {
        CreatSalaCutAniGo();
        // No template for this level means no show; the kitchen's own batch is not affected.
        if (SalaCutGo is not { } cutting)
            return;
        // Only vegetables have a position for each device level; fruit is cut at the machine's
        // origin.
        cutting.LocalPosition = CutsVegetables ? At(VegeTableSalaAniPos, SalaDeviveLevel - 1) : default;
        cutting.Shown = true;
        SalaCutSpine?.PlaySpineAnim(0, isLoop: true, updateAnim: true);
        // The end of an earlier cut would otherwise hide the machine in the middle of this one.
        Stop("Cut");
        Run(DelayStopSalaCutAni(worktime), "Cut");
    }

    public IEnumerator<Wait> DelayStopSalaCutAni(float waittime)
    {
        if (CutsVegetables)
            ShowBoard(true);
        yield return Working(waittime);
        Show(SalaCutGo, false);
        if (CutsVegetables)
            ShowBoard(false);
    }

    // The machine at rest is back at once: fading in, it would be missing for a moment.
    void ShowBoard(bool on)
    {
        // The board is shown before its fade begins; it starts at alpha 0, so it does not flash
        // up.
        Show(SalaAnban, on);
        if (on && SalaAnban?.Get<SceneSprite>() is { } board)
        {
            (board.Sprite, board.Alpha) = (At(EmptyWoodPallet, SalaDeviveLevel - 1) ?? board.Sprite, 0);
            board.FadeTo(1, blend);
        }
        // A fade still running would go on pulling alpha towards 0 after it has been set to 1.
        Tweens.Kill(ThisSprite);
        if (on)
            ThisSprite?.FadeTo(0, blend);
        else
            ThisSprite?.Alpha = 1;
    }

    public void PlaySalaDownAni(SceneObject salaSlot)
    {
        // A bowl without this child simply shows no fall.
        if (salaSlot.Child("SalaDB") is not { } salad)
            return;
        salad.Shown = true;
        // The name is level plus kind: level 2 with vegetables plays "2jishucai".
        salad.Get<ProductSpineAnimHandle>()?.PlayDrangonAnimation(SalaSlotLevel + (CutsVegetables ? "jishucai" : "jishuiguo"), 1);
        Run(DelayHide(salad));
    }

    public static IEnumerator<Wait> DelayHide(SceneObject Db)
    {
        yield return Wait.Seconds(falling);
        Show(Db, false);
    }
}
