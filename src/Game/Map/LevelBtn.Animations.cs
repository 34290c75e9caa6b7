/*
 * Plays the passing effects of a level button: its arrival, a new star, the three-star clip, the
 * first blue light and the prize that flies off. A new button goes from PlayAnim through Land to
 * Appear, which refreshes it; a new star goes from PlayGetStarAnim to ShowNewStar, which also
 * starts the prize's flight. Effects are copies made by Make, and where it gives null the button
 * still reaches its final state. FlyImgGO is shared: while a prize is there, the star effects
 * don't ask for the panels.
 */
namespace Tobrellan.Game;

public partial class LevelBtn
{
    const float DelayFirstBtnStopAnimTime = 0.75f;
    const float DelayStopAnimTime = 2;
    const float DelayStopGetStarAnimTime = 2;
    const float FlyInHeight = 0.62f;
    const int KeyWasWon = 0x55;

    public SceneObject? blueBtnPS;
    public SceneObject? FlyImgGO;
    SceneObject? levelAnim;
    SceneObject? levelGetStarAnim;

    /// <summary>A new button flies out of the building that was just opened.</summary>
    public void PlayAnim(SceneObject? startFlyPos, float flySpeed)
    {
        Object.Shown = true;
        // Removes the copy of an earlier call, so that two flights never run for one button.
        levelAnim.Live()?.Destroy();
        levelAnim = Make("LevelBtnAnim", sceneManeger?.OverGround);
        var goal = Object.Position + new Vector3(0, FlyInHeight, 0);
        // With nothing to fly, the button is refreshed at once.
        if (levelAnim is not { } flying)
        {
            Appear();
            return;
        }
        if (startFlyPos.Live() is not { } start)
        {
            flying.Position = goal;
            Land(flying);
            return;
        }
        VoiceManager.PlayLevelBtnFlySound(true);
        flying.Position = start.Position;
        // The time grows with the distance: 3 units at a flySpeed of 200 take 3 * 100 / 200 = 1.5
        // seconds. flySpeed must be above 0.
        flying.MoveTo(goal, Vector3.Distance(start.Position, goal) * 100 / flySpeed).OnDone(() =>
        {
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
        // Also needed when there was no starting place, since the copy then comes here still below
        // OverGround.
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
        // Set before the refresh, so that RefreshLevelBtn runs with it on.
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
            // Hidden until the camera has come to rest, when ShowNewStar shows it.
            star.Shown = false;
        }
        // Runs even without a star copy, because the prize's flight and the refresh depend on it.
        Run(ShowNewStar());
    }

    IEnumerator<Wait> ShowNewStar()
    {
        yield return Wait.Until(static () => !Global.IsCityCameraMoving);
        StartFly();
        if (levelGetStarAnim.Live() is { } star)
        {
            star.Shown = true;
            star.Get<ClipPlayer>()?.Play();
        }
        yield return Wait.Seconds(DelayStopGetStarAnimTime);
        levelGetStarAnim.Live()?.Destroy();
        // Read before the refresh. With the three-star flag up, the panel check is left to
        // ShowThreeStars.
        if (!ThreeStarAniFlag && FlyImgGO == null)
            CheckPanelsIn(1);
        RefreshLevelBtn();
    }

    void ShowThreeStars(int status)
    {
        if (status != 4)
            return;
        Show(Star_1, false);
        // Without the flag there is nothing to celebrate, and the big star is simply shown.
        if (!ThreeStarAniFlag)
        {
            Show(BigStar, true);
            return;
        }
        // Lowered before the clip starts, so each raising of the flag plays it once.
        ThreeStarAniFlag = false;
        if (Make("LevThreePassAni", Object) is { } three)
        {
            three.Index = Object.Count - 3;
            three.Get<ClipPlayer>()?.Play();
        }
        if (FlyImgGO == null)
            CheckPanelsIn(1.2);
    }

    void CheckPanelsIn(double seconds) => After(seconds, () => sceneManeger.Live()?.CheckOpenPanelAfterGameWin());

    void AddBlueBtnPS()
    {
        // One light for each button. If it can't be made the field stays null, and a later call
        // may try again.
        if (blueBtnPS != null || Make("LevelBlueBtnPS", ColorImg?.Object) is not { } light)
            return;
        light.Name = "blueBtnPS";
        blueBtnPS = light;
        After(0.3, ShowFirstLight);
    }

    // Only the first time that a level can be played
    void ShowFirstLight()
    {
        // City and level in one number: city 2 with level 15 gives 215. A record of 214 lets the
        // light play, 215 or more does not.
        var shown = currentCityID * 100 + PlayerRuntimeData.PlayerCanSelectedMaxLevel(-1, false);
        if (PlayerRuntimeData.GetLevelShowId(-1) >= shown || Child("BtnLightStart") is not { } light)
            return;
        // Recorded only once the light has been found, so a missing child doesn't use up the
        // single showing.
        PlayerRuntimeData.SetLevelShow(shown);
        light.Shown = true;
        light.LocalScale = new Vector3(0.9f);
        light.ScaleTo(1.25f, 1.4).OnDone(() => light.Shown = false);
    }

    /// <summary>
    /// Gives null if there is no parent, no such asset or nothing loaded, so callers have to check.
    /// </summary>
    static SceneObject? Make(string name, SceneObject? parent) =>
        parent is null || !AssetsManager.CheckAssetExist($"Assets/Common/Prefab/Map/{name}.prefab")
            ? null
            : AssetsManager.Load($"Assets/Common/Prefab/Map/{name}.prefab")?.Copy(parent);

    /// <summary>The key or ticket that the last level gave lies above it until it flies off.</summary>
    public void CreatFlyTKImg()
    {
        // Does nothing if a prize already lies there, if LevelTK is 0, or without a grid to hold
        // it.
        if (FlyImgGO != null || Global.LevelTK == 0 || RewardsGrid is null)
            return;
        FlyImgGO = AssetsManager.Load("Assets/CommonPanel/Prefab/LevelSelect/LevelBtnFlyImg.prefab")?.Copy(RewardsGrid);
        if (FlyImgGO is not { } prize)
            return;
        prize.ToBack();
        // Any value other than 0 and KeyWasWon counts as a ticket and gets picture 2.
        var isKey = Global.LevelTK == KeyWasWon;
        if (prize.Child("FlyImg")?.Get<Image>() is { } picture)
            picture.Sprite = sceneManeger?.GetLevelRewardImg(isKey ? 1 : 2);
        prize.Get<LevelBtnTKFly>()?.SetFlyImgStatus(level, isKey);
        RewardsGrid.Shown = true;
    }

    /// <summary>
    /// The building tutorial is checked from the callback, so without a live prize that check is
    /// not made here.
    /// </summary>
    void StartFly() => FlyImgGO.Live()?.Get<LevelBtnTKFly>()?.PlayFlyImgAni(() => sceneManeger.Live()?.CheckBuildingUnlockTutorial());

    [Pending] void InitPropBubble() { }
    [Pending] void RefreshPropBubbleBtn() { }
}
