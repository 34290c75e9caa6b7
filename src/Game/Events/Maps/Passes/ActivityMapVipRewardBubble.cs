/*
 * Shows one level of a restaurant: its free rewards, its pass rewards, and whether it is passed,
 * locked, claimable or claimed. Init stores which level it is, asks FestivalActivityData for its
 * state, fills both columns and then trims the joining line, whose inset needs the reward counts
 * just found. RefreshUI repeats Init with the stored values, and the unlock routine ends in it. A
 * tap on the claim button goes to the one handler that the owner has set.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>What one level pays: to everybody, and once more to those who hold the pass.</summary>
public partial class ActivityMapVipRewardBubble : Component
{
    const string Icons = "Assets/Common/Textures/PropIcons/Icons/Prop/Normal/";
    const int Diamonds = 100401, SeasonPoints = 102501;
    const int LeastFree = 1, LeastVip = 2;
    const float LineBeyond = 40;
    const double RaySeconds = 6, LockOpens = 0.6;

    // From the template
    public SceneObject? freePanel;
    public SceneObject? vipPanel;
    public SceneObject? lightTrans;
    public SceneObject? freeEmptyObj;
    public SceneObject? vipClaimed;
    public SceneObject? freeClaimed;
    public Label? levelText;
    public SceneObject? passedIcon;
    public SceneObject? unpassIcon;
    public List<Image> freeImgs = [];
    public List<Image> vipImgs = [];
    public SceneObject? lockNode;
    public SpineAnimCtrl? lockNodeAni;
    public Button? claimButtonTrans;
    public SceneObject? line;

    public int city;
    public int level;
    public int restaurantId = -1;
    public LevelInfo? levelInfo;
    public bool isInit;
    /// <summary>
    /// Set by WaitLockOpen for the next Init, which keeps vipClaimed hidden that once and clears
    /// the flag.
    /// </summary>
    public bool isPlayLockOpen;
    public int freeRewardCount;
    public int vipRewardCount;

    Action? claimAction;

    public virtual int length => 120;

    static FestivalActivityData Festival => FestivalActivityData.Instance;
    static LevelInfoTable Levels => CDManager.Data<LevelInfoTable>();

    public override void OnCreate() => InitComponent();

    public virtual void InitComponent() => claimButtonTrans?.Click.Add(OnClaimButtonClick);

    public void Init(int city, int level, int restaurantId)
    {
        (this.city, this.level, this.restaurantId, isInit) = (city, level, restaurantId, true);
        // Counts from 1 within the restaurant: with a lowest level of 41, level 43 reads 3.
        levelText.Live()?.Text = $"{level - Levels.GetActivityRestaurantMinNormalLevel(city, restaurantId) + 1}";
        levelInfo = Levels.GetLevelInfo(city, level, 0);
        // The values are stored by now, so a later RefreshUI tries the lookup again; until then
        // the rest of the bubble stays as it was.
        if (levelInfo is null)
            return;
        var passed = Festival.GetActivityLevelIsPassed(level, restaurantId);
        var hasPass = Festival.GetActivityVipState(restaurantId);
        var claimed = Festival.CheckActivityRestaurantVipReceived(level, restaurantId);
        vipClaimed?.Shown = claimed && hasPass && !isPlayLockOpen;
        isPlayLockOpen = false;
        freeClaimed?.Shown = passed;
        // Without the pass a passed level keeps its button whatever claimed says; with the pass
        // the button goes once the level is claimed.
        claimButtonTrans?.Object.Shown = passed && !(hasPass && claimed);
        // On a passed level the lock gives way to the button, and stays only in a template that
        // has no button.
        lockNode?.Shown = !hasPass && (claimButtonTrans is null || !passed);
        passedIcon?.Shown = passed;
        unpassIcon?.Shown = !passed;
        if (!hasPass)
            PlayLockIdle();
        CheckLoadSprite();
        TrimLine();
    }

    public void RefreshUI()
    {
        if (isInit)
            Init(city, level, restaurantId);
    }

    // It joins the levels, so it starts at the first one and ends at the last.
    void TrimLine()
    {
        if (line?.Box is not { } box)
            return;
        (freeRewardCount, vipRewardCount) = (Math.Max(freeRewardCount, LeastFree), Math.Max(vipRewardCount, LeastVip));
        // With one free reward, two for the pass and a length of 120 this is 120 * 3 * 0.5 + 40 =
        // 220. The counts were raised to the least widths that LoadRewardList gives the columns.
        var inset = length * (freeRewardCount + vipRewardCount) * 0.5f + LineBeyond;
        // A level between the ends gets 0 on both sides; a restaurant's sole level gets the inset
        // on both.
        box.Left = level == Levels.GetActivityRestaurantMinNormalLevel(city, restaurantId) ? inset : 0;
        box.Right = level == Levels.GetActivityRestaurantMaxNormalLevel(city, restaurantId) ? inset : 0;
    }

    // Rewards

    public List<BonusItem>? GetRewards(bool isVip)
    {
        var treasure = isVip ? levelInfo?.vipReward : levelInfo?.generalReward;
        var items = CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(treasure ?? 0);
        if (items is not null && !BattlePassActivity.Instance.CheckCanShowBattlePassScoreIcon())
            items = items.FindAll(static item => item.itemId != SeasonPoints);
        // Null stands for no rewards, also when the filter has removed the last one, so callers
        // need not look at the count.
        return items is { Count: > 0 } ? items : null;
    }

    public void SetRewardCount(bool isVip, List<BonusItem>? list) =>
        (isVip ? ref vipRewardCount : ref freeRewardCount) = list?.Count ?? 0;

    public void CheckLoadSprite()
    {
        if (freePanel is not null)
            LoadRewardList(false);
        if (vipPanel is not null)
            LoadRewardList(true);
    }

    public void LoadRewardList(bool isVip)
    {
        var (column, pictures) = isVip ? (vipPanel!, vipImgs) : (freePanel!, freeImgs);
        var rewards = GetRewards(isVip);
        SetRewardCount(isVip, rewards);
        column.Shown = rewards is not null || !isVip;
        if (!isVip)
            freeEmptyObj?.Shown = rewards is null;
        // The pictures are reused, so those beyond a shorter list must not stay visible.
        foreach (var picture in pictures)
            picture.Object.Shown = false;
        for (var i = 0; i < rewards?.Count; i++)
        {
            // The template must bring at least one picture: it is the pattern for further ones,
            // and the copies stay in the list for later fills.
            if (i == pictures.Count)
                pictures.Add(pictures[0].Object.Copy(pictures[0].Object.Parent).Get<Image>()!);
            Show(pictures[i], rewards[i]);
        }
        if (column.Box is { } box)
            box.Width = Math.Max(rewards?.Count ?? 0, isVip ? LeastVip : LeastFree) * length;
    }

    static void Show(Image picture, BonusItem reward)
    {
        picture.Object.Shown = true;
        picture.Object.Child("Text")?.Get<Label>()?.Text = $"x{reward.param}";
        picture.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"{Icons}{CDManager.Data<BoosterInfoTable>().GetPropUseImgByID(reward.itemId, true)}.png");
        if (reward.itemId == Diamonds)
            picture.Object.ToBack();
    }

    // Motion

    public void LightDORotate(bool isPlay)
    {
        if (lightTrans.Live() is not { } ray)
            return;
        // Ends the earlier turn, so that repeated calls do not add up.
        Tweens.Kill(ray);
        ray.LocalAngles = Vector3.Zero;
        if (isPlay)
            ray.TurnBy(360, RaySeconds).Ease(Ease.Linear).Loops(0);
    }

    public void PlayLockIdle() => lockNodeAni.Live()?.PlaySpineAnim("idle", true);

    public void UnlockAnimation() => Run(WaitLockOpen());

    /// <summary>
    /// The pass must count as held by the time RefreshUI runs, or Init shows the lock again on a
    /// level not yet passed. Without an animation there is no wait.
    /// </summary>
    public IEnumerator<Wait> WaitLockOpen()
    {
        if (lockNodeAni.Live() is { } opening)
        {
            opening.PlaySpineAnim("dakai");
            yield return Wait.Seconds(LockOpens);
        }
        lockNode?.Shown = false;
        isPlayLockOpen = true;
        RefreshUI();
    }

    // Taps

    public void SetClaimButtonHandler(Action? action) => claimAction = action;

    public void OnClaimButtonClick()
    {
        VoiceManager.PlayTouch(true);
        claimAction?.Invoke();
    }
}
