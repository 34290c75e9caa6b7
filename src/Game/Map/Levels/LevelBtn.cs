/*
 * Draws one level of the path from the player's record and decides whether a win is to be played.
 * Init must come first: it finds the children, hides them and sets up the booster bubble.
 * RefreshLevelBtn() then compares the record with levelStatus, the status of the last draw, and
 * hands over to the overload with three arguments, which clears the rewards and calls DrawLocked
 * or DrawOpen. After a fresh win it also starts the star animation, which ends in another refresh.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A level on the city's path: its number, its stars and what it still gives.</summary>
public partial class LevelBtn : Component
{
    const float RewardsLow = 47;
    const float RewardsHigh = 65;
    const int Yellow = 2, Blue = 3;

    static readonly Color yellowEdge = Color.Parse("#A85A10");
    static readonly Color blueEdge = Color.Parse("#1D5A94");

    public MainSceneManager? sceneManeger;
    public int level;
    public int currentCityID;
    public Image? ColorImg;
    public Image? Star_1;
    public Image? BigStar;
    public Label? LevelTxt;
    public SceneObject? RewardsGrid;
    public int btnUnlockEffectSort;
    /// <summary>
    /// Stays true until DrawOpen has run, and decides what a tap on the booster bubble does.
    /// </summary>
    public bool Islock = true;
    public bool forceBlue;
    public bool IsUnlockAni;
    public bool ThreeStarAniFlag;
    SceneObject? lockBrand;
    SceneObject? btnUnlockEffectObj;

    /// <summary>
    /// The status at the last draw: 0 is closed, 1 open with nothing won, 2 to 4 one to three
    /// stars.
    /// </summary>
    public int levelStatus { get; private set; }
    /// <summary>
    /// The last part that still gives a key, or -1. With -1 ContainsLevelKey is false, as a status
    /// does not go below 0.
    /// </summary>
    public int keyIndex { get; private set; } = -1;
    public int TicketIndex { get; private set; }

    /// <summary>Levels that are not reached yet are only their place on the path.</summary>
    public bool IsDrawn => ColorImg?.Object.ShownInTree == true;

    bool IsSelected => level == PlayerRuntimeData.PlayerSelectedLevel;

    static LevelInfoTable Levels => CDManager.Data<LevelInfoTable>();

    public void Init(MainSceneManager sManager, int l)
    {
        (sceneManeger, level, currentCityID) = (sManager, l, sManager.CurrentCityID);
        btnUnlockEffectObj = sManager.btnUnlockEffectObj;
        if (btnUnlockEffectObj is null)
            Log.Error($"The map of city {currentCityID} has no glow for new levels");
        ColorImg = Child("Color")?.Get<Image>();
        Star_1 = Child("Star_1")?.Get<Image>();
        BigStar = Child("BigStar")?.Get<Image>();
        LevelTxt = Child("LevelTxt")?.Get<Label>();
        RewardsGrid = Child("Rewards");
        if (Get<Button>() is { } button)
        {
            // No taps until the first refresh, which turns the button on again.
            button.Enabled = false;
            // Taken off before it is added, so a second Init does not make one tap count twice.
            button.Click.Remove(sManager.OnLevelSelectCallback);
            button.Click.Add(sManager.OnLevelSelectCallback);
        }
        Show(ColorImg, false);
        Show(Star_1, false);
        Show(LevelTxt, false);
        Show(BigStar, false);
        if (RewardsGrid is not null)
            RewardsGrid.Shown = false;
        // Needs level and currentCityID, so it cannot stand before they are set.
        InitPropBubble();
    }

    /// <summary>A key can still be won here.</summary>
    public bool ContainsLevelKey() => keyIndex >= PlayerRuntimeData.GetCityLevelStatus(level);

    /// <summary>Draws the level as it stands in the record; the one just won plays its new star.</summary>
    public void RefreshLevelBtn(bool isActivty = false)
    {
        if (Get<Button>() is { } button)
            button.Enabled = true;
        var status = PlayerRuntimeData.GetCityLevelStatus(level);
        var before = GameModeBase.PrevLevelState;
        // A win is played only for the selected level, with an earlier state above 0, at least one
        // star now and a status that differs from the last draw.
        if (!IsSelected || before <= 0 || status < 2 || status == levelStatus)
        {
            // levelStatus changes after the draw, because DrawOpen compares the two: a level going
            // from 0 to 1 turns blue.
            RefreshLevelBtn(status, isActivty, -1);
            levelStatus = status;
            StartFly();     // a prize from an earlier level than the last must not hang there for good
            return;
        }

        // The third star has a show of its own, so the button keeps its old look until then. For
        // the others the new status is drawn with the old stars: from 1 to 2 it still has the
        // picture for 1, until the new star has landed.
        ThreeStarAniFlag = status == 4;
        if (ThreeStarAniFlag)
            RefreshLevelBtn(before, isActivty, -1);
        else
            RefreshLevelBtn(status, isActivty, before);
        // Set before the star plays, so that the refresh at its end does not take the win for a
        // new one.
        levelStatus = status;
        // Status 2 takes the first place in StarsPos, status 4 the third; a missing place becomes
        // zero.
        PlayGetStarAnim(sceneManeger?.StarsPos.ElementAtOrDefault(status - 2) ?? Vector2.Zero);
    }

    public void RefreshLevelBtn(int LvStatus, bool isActivty, int LvStarStatus)
    {
        // -1 means that the stars follow LvStatus.
        var stars = LvStarStatus >= 0 ? LvStarStatus : LvStatus;
        Object.Shown = true;
        Show(ColorImg, true);
        Show(LevelTxt, true);
        // Has to come before the drawing, which fills the grid anew and sets keyIndex again.
        ClearRewards();
        // A level has parts 1 to 3, so status 0 asks for part 1 and status 4 for part 3.
        var id = Levels.GetLevelID(currentCityID, level, Math.Clamp(LvStatus, 1, 3));
        var (lockId, days) = RemoteConfigManager.Instance.GetLockLevelId();
        // The lock by days holds back levels with status 1 only: one that already has a star stays
        // open even beyond lockId.
        if (LvStatus == 0 || (days >= 1 && lockId != -1 && LvStatus == 1 && id >= lockId))
            DrawLocked(LvStatus, id, lockId, days);
        else
            DrawOpen(LvStatus, stars);
        RefreshPropBubbleBtn();
        if (IsSelected)
            CreatFlyTKImg();
        // The sprites were changed above, and the size must follow the new ones.
        ColorImg?.NativeSize();
        Star_1?.NativeSize();
        // The three stars come once, either now or when the button has finished popping in.
        if (IsUnlockAni)
            PopIn(LvStatus);
        else
            ShowThreeStars(LvStatus);
        IsUnlockAni = false;
        CreatFriendPic();
    }

    /// <summary>This level holds the next key: its button turns blue.</summary>
    public void ChangeToBlueBtn()
    {
        // Kept, so that later draws stay blue until the last draw had status 4.
        forceBlue = true;
        Paint(Blue);
        if (levelStatus != 1)
            AddBlueBtnPS();
    }

    public void CreatFriendPic() => sceneManeger.Live()?.CreatFriendPicPropInLevelBtn(level, this);

    /// <summary>The sign with the days until a level opens stands on the first locked one.</summary>
    public void SetLockBrandState(int curLevelID, int lockLevelID, int lockLeftTime)
    {
        // With the lock at 40, level 39 is left alone, 40 gets the sign, and 41 hides one that it
        // still has.
        if (lockLevelID == -1 || curLevelID < lockLevelID)
            return;
        if (curLevelID == lockLevelID)
        {
            lockBrand = lockBrand.Live() ?? Make("LockBrand", Object);
            if (lockBrand?.Child("Text")?.Get<Label>() is { } days)
                days.Text = string.Format(LanguageManager.Instance.GetText(200536), lockLeftTime);
        }
        if (lockBrand.Live() is { } sign)
            sign.Shown = curLevelID == lockLevelID;
    }

    void DrawLocked(int status, int id, int lockId, int days)
    {
        if (lockId != -1 && id >= lockId)
            Log.Info($"LvStatus {status} levelID {id}  localInfo.lockId {lockId}");
        SetLockBrandState(id, lockId, days);
        Islock = true;
        Show(LevelTxt, false);
        Show(Star_1, false);
        if (ColorImg is not null)
            ColorImg.Sprite = sceneManeger?.GetClockImg();
    }

    void DrawOpen(int status, int stars)
    {
        Islock = false;
        ShowRewards(status);
        var isBlue = (status == 1 && levelStatus != 1) || (forceBlue && levelStatus != 4);
        Paint(isBlue ? Blue : Yellow);
        if (isBlue)
            AddBlueBtnPS();
        if (ColorImg is not null)
            ColorImg.Object.LocalScale = Vector3.One;
        Show(Star_1, true);
        if (Star_1 is not null)
            Star_1.Sprite = sceneManeger?.GetLevelStarImg(stars - 1);
        if (LevelTxt is not null)
            LevelTxt.Text = level.ToString();
    }

    void Paint(int colour)
    {
        ColorImg?.Sprite = sceneManeger?.GetLevelColorImg(colour);
        LevelTxt?.Get<Outline>()?.Color = colour == Blue ? blueEdge : yellowEdge;
    }

    // Keys and tickets that the level's remaining parts give, bobbing above it
    void ShowRewards(int status)
    {
        if (RewardsGrid is null || status is < 1 or > 3)
            return;
        // A part below the status is already won: status 2 looks at parts 2 and 3.
        for (var part = status; part <= 3; part++)
        {
            var key = Levels.GetRewardGoldenCard(currentCityID, level, part) >= 1;
            var ticket = Levels.GetRewardStar(currentCityID, level, part) >= 1;
            // When the third star was just won, the old status 3 is drawn while the record says 4.
            // Part 3 would then be offered although its prize is already won.
            if (!key && !ticket || part == 3 && IsSelected && PlayerRuntimeData.GetCityLevelStatus(level) > 3)
                continue;
            var icon = new SceneObject($"RewardStatus_{part}", RewardsGrid).Add<Image>();
            icon.TakesTaps = false;
            icon.Sprite = sceneManeger?.GetLevelRewardImg(key ? 1 : 2);
            icon.NativeSize();
            if (key)
                keyIndex = part;
            else
                TicketIndex = part;
        }
        if (RewardsGrid.Count == 0)
            return;
        RewardsGrid.Shown = true;
        // Each draw starts the bobbing again, and two of them would pull at the same offset.
        Tweens.Kill(RewardsGrid);
        RewardsGrid.Box!.Offset = new Vector2(0, RewardsLow);
        RewardsGrid.OffsetTo(new Vector2(0, RewardsHigh), 0.8).Ease(Ease.InOutSine).Loops(0, backAndForth: true);
    }

    void ClearRewards()
    {
        keyIndex = -1;
        if (RewardsGrid is null)
            return;
        RewardsGrid.Shown = false;
        // Backwards, so that removing a child does not shift those still to come.
        for (var i = RewardsGrid.Count - 1; i >= 0; i--)
        {
            if (RewardsGrid[i] != FlyImgGO)
                RewardsGrid[i].Destroy();
        }
    }

    void PopIn(int status)
    {
        Object.LocalScale = new Vector3(0.8f);
        Object.ScaleTo(1, 0.2).OnDone(() => ShowThreeStars(status));
    }

    static void Show(Visual? picture, bool on)
    {
        if (picture is not null)
            picture.Object.Shown = on;
    }
}
