/*
 * Plays what moves on a level button: a new button flying in, the star just won, the blue light,
 * and the key or ticket that flies off. PlayAnim passes through Land to Appear, which sets
 * IsUnlockAni and redraws the button. A win goes from PlayGetStarAnim through ShowNewStar back to
 * RefreshLevelBtn, while StartFly sends off the prize. The steps hang on timers, so they look
 * again whether an object still lives before they touch it.
 */
namespace Tobrellan.Game;

public partial class LevelBtn
{
    const float DelayFirstBtnStopAnimTime = 0.75f;
    const float DelayStopAnimTime = 2;
    const float DelayStopGetStarAnimTime = 2;
    const float FlyInHeight = 0.62f;
    /// <summary>
    /// The value of Global.LevelTK that makes the prize a key; another value but 0 makes it a
    /// ticket.
    /// </summary>
    const int KeyWasWon = 0x55;

    public SceneObject? blueBtnPS;
    public SceneObject? FlyImgGO;
    SceneObject? levelAnim;
    SceneObject? levelGetStarAnim;
    Particles? starPS;
    bool hasFlown;

    /// <summary>A new button flies out of the building that was just opened.</summary>
    public void PlayAnim(SceneObject? startFlyPos, float flySpeed)
    {
        Object.Shown = true;
        // A flight that is still under way gives up its place, and Land then stops at its null
        // check.
        levelAnim.Live()?.Destroy();
        levelAnim = Make("LevelBtnAnim", sceneManeger?.OverGround);
        var goal = Object.Position + new Vector3(0, FlyInHeight, 0);
        // Without the flying picture the button must still appear, so the flight is skipped and
        // not the redraw.
        if (levelAnim is not { } flying)
        {
            Appear();
            return;
        }
        starPS = flying.Child("BtnStarPS")?.Get<Particles>();
        starPS?.Loop = true;
        if (startFlyPos.Live() is not { } start)
        {
            flying.Position = goal;
            Land(flying);
            return;
        }
        VoiceManager.PlayLevelBtnFlySound(true);
        flying.Position = start.Position;
        // The time grows with the distance: 6 units at a flySpeed of 300 take 6 * 100 / 300 = 2
        // seconds.
        flying.MoveTo(goal, Vector3.Distance(start.Position, goal) * 100 / flySpeed).OnDone(() =>
        {
            starPS.Live()?.Loop = false;
            flying.SetParent(Object, keepWorld: true);
            After(0.5, () => Land(flying));
        });
    }

    /// <summary>While the guide lifts the button, its sparkles stand above it.</summary>
    public void ResetSortingOrder()
    {
        if (Object.GetAbove<Canvas>() is not { } canvas || blueBtnPS.Live()?.Child("Top") is not { } top)
            return;
        var sparkles = new List<Particles>();
        top.AllBelow(sparkles, hidden: true);
        foreach (var sparkle in sparkles)
            (sparkle.Layer, sparkle.Order) = (canvas.Layer, canvas.Order + 1);
    }

    void Land(SceneObject flying)
    {
        if (flying == null)
            return;     // another one has taken its place
        flying.SetParent(Object, keepWorld: true);
        flying.Get<ClipPlayer>()?.Play("land");
        // Levels 1, 11, 21 and so on wait 0.75 seconds, the others 2.
        After(level % 10 == 1 ? DelayFirstBtnStopAnimTime : DelayStopAnimTime, () =>
        {
            flying.Live()?.Destroy();
            Appear();
        });
    }

    void Appear()
    {
        // Must be set before the redraw, which reads it to let the button pop in and then clears
        // it.
        IsUnlockAni = true;
        RefreshLevelBtn();
    }

    // The star that was just won

    void PlayGetStarAnim(Vector2 place)
    {
        levelGetStarAnim = Make("LevelGetStarAnim", Star_1?.Object);
        if (levelGetStarAnim is { } star)
        {
            star.LocalPosition = new Vector3(place, 0);
            star.Shown = false;
        }
        Run(ShowNewStar());
        StartFly();
    }

    /// <summary>
    /// The star waits for the city camera to stand still, then stays for two seconds. The panels
    /// after a win are asked for here only if neither a prize nor the three-star show is there:
    /// LevelBtnTKFly asks when it is destroyed, ShowThreeStars when it plays.
    /// </summary>
    IEnumerator<Wait> ShowNewStar()
    {
        yield return Wait.Until(static () => !Global.IsCityCameraMoving);
        levelGetStarAnim.Live()?.Shown = true;
        yield return Wait.Seconds(DelayStopGetStarAnimTime);
        levelGetStarAnim.Live()?.Destroy();
        if (!ThreeStarAniFlag && FlyImgGO == null)
            CheckPanelsIn(1);
        // levelStatus already equals the record, so this draws plainly: the real stars come up,
        // and for status 4 ShowThreeStars finds its flag still set.
        RefreshLevelBtn();
    }

    void ShowThreeStars(int status)
    {
        if (status != 4)
            return;
        Show(Star_1, false);
        if (!ThreeStarAniFlag)
        {
            Show(BigStar, true);
            return;
        }
        ThreeStarAniFlag = false;
        // Counted after the new child is in: with 9 children it gets index 6, and two come after
        // it.
        Make("LevThreePassAni", Object)?.Index = Object.Count - 3;
        if (FlyImgGO == null)
            CheckPanelsIn(1.2);
    }

    void CheckPanelsIn(double seconds) => After(seconds, () => sceneManeger.Live()?.CheckOpenPanelAfterGameWin());

    void AddBlueBtnPS()
    {
        // The button is redrawn often, but its light and the timers below start once.
        if (blueBtnPS != null || Make("LevelBlueBtnPS", ColorImg?.Object) is not { } light)
            return;
        // LevelBtnLightImgDoFade finds its parts by this name, and does nothing until isPlay is
        // set.
        light.Name = "blueBtnPS";
        light.LocalPosition = new Vector3(0, -16.2f, 0);
        blueBtnPS = light;
        ColorImg!.Get<LevelBtnLightImgDoFade>()?.isPlay = true;
        After(0.3, CheckFirstLight);
        After(2.7, Glow);
    }

    // Only the first time that a level can be played
    void CheckFirstLight()
    {
        var newest = PlayerRuntimeData.LevelShowMark(currentCityID, PlayerRuntimeData.PlayerCanSelectedMaxLevel(-1, false));
        if (PlayerRuntimeData.GetLevelShowId(-1) < newest)
            After(0.7, () => ShowFirstLight(newest));
    }

    void ShowFirstLight(int newest)
    {
        // Recorded before anything is shown, so the same level does not pass CheckFirstLight
        // again.
        PlayerRuntimeData.SetLevelShow(newest);
        if (Child("BtnLightStart") is not { } place)
            return;
        if (btnUnlockEffectObj?.Copy(place).Get<BtnUnlockEffectSetting>() is { } effect)
        {
            // The type of the argument picks the overload: the int sort sets drawing orders, the
            // float sets depths.
            if (currentCityID is <= 3 or 6)
                effect.Init(btnUnlockEffectSort);
            else
                effect.Init(Object.Position.Z);
        }
        place.Shown = true;
        ColorImg?.Get<ClipPlayer>()?.Play("btnLightStart");
    }

    void Glow()
    {
        var below = blueBtnPS.Live()?.Child("Bottom");
        // Without a "Bottom" the count is null, the comparison is false and the loop does not run.
        for (var i = 0; i < below?.Count; i++)
        {
            below[i].Shown = true;
            if (currentCityID == 6 && below[i].Get<SceneVisual>() is { } picture)
                (picture.Layer, picture.Order) = ("DmBackgroundLayer", -1);
        }
        Child("BtnLightStart")?.Shown = false;
        ColorImg?.Get<ClipPlayer>()?.Play("BtnSelAnim", 0);
    }

    static SceneObject? Make(string name, SceneObject? parent) => MapTemplates.Make($"{MapTemplates.Folder}{name}.prefab", parent);

    /// <summary>The key or ticket that the last level gave lies above it until it flies off.</summary>
    public void CreatFlyTKImg()
    {
        // One prize at a time. ClearRewards spares it, so it outlives the redraws until its flight
        // ends.
        if (FlyImgGO != null || Global.LevelTK == 0 || RewardsGrid is null)
            return;
        FlyImgGO = AssetsManager.Load("Assets/CommonPanel/Prefab/LevelSelect/LevelBtnFlyImg.prefab")?.Copy(RewardsGrid);
        if (FlyImgGO is not { } prize)
            return;
        prize.ToBack();
        var isKey = Global.LevelTK == KeyWasWon;
        if (prize.Child("FlyImg")?.Get<Image>() is { } picture)
            picture.Sprite = sceneManeger?.GetLevelRewardImg(isKey ? 1 : 2);
        prize.Get<LevelBtnTKFly>()?.SetFlyImgStatus(level, isKey);
        RewardsGrid.Shown = true;
    }

    void StartFly()
    {
        // Both the win and the plain redraw come here; hasFlown keeps the second call from
        // starting the flight again.
        if (hasFlown || FlyImgGO.Live()?.Get<LevelBtnTKFly>() is not { } prize)
            return;
        hasFlown = true;
        prize.PlayFlyImgAni(() => sceneManeger.Live()?.CheckBuildingUnlockTutorial());
    }
}
