/*
 * Takes the numbers of a finished level through FillInfo and FillPropInfo and turns them into
 * icons and counters. Init looks up one place per kind of prize and copies one per prop; Open then
 * decides which places are won, paints them at scale zero and starts the opening clip. Both fill
 * methods belong before Open, and the props before Init, which makes their places. IsSkipAnim,
 * BeginCloseAnim and animSpeed are the state by which a tap hurries the animations.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>The prizes of a won level. All of them are booked and saved before: here they are only shown and counted.</summary>
public partial class GameWinPanel : WinBase
{
    /// <summary>The place of one kind of prize.</summary>
    public readonly record struct RewardItem(SceneObject RewardTrans, Image RewardImg, Label RewardText, JumpNumberText JumpText)
    {
        /// <summary>
        /// The place must have the children icon and count; count carries both the plain label and
        /// the jumping number.
        /// </summary>
        public static RewardItem Of(SceneObject place) =>
            new(place, place.Child("icon")!.Get<Image>()!, place.Child("count")!.Get<Label>()!, place.Child("count")!.Get<JumpNumberText>()!);
    }

    // From the template
    public SceneObject Body = null!;
    public ClipPlayer Clips = null!;
    public Button WholePanel = null!;
    public Button Back = null!;
    public SceneObject Heroine = null!;
    public SceneObject Frame = null!;
    public SceneObject RewardArea = null!;
    public SceneObject PropRewardArea = null!;
    public SceneObject tagPointTrans = null!;

    public int Golds;   // without combos and tips
    public int Tips;
    public int ComboGolds;
    public int Diamonds;
    public int curLevelDiff;   // the part of the diamonds that a hard level adds
    /// <summary>
    /// Ticket and key share one place; with both won, the ticket's picture is painted.
    /// </summary>
    public int Ticket;
    public int Key;
    public int TokensID;
    public int TokensCount;
    public int FinalGolds;
    public int Star;
    public bool IsDoubleGolds;
    public Dictionary<int, int> propRewardDic = [];
    public Dictionary<WinRewardType, RewardItem> WinRewardDic = [];
    /// <summary>
    /// Keyed by a running index from 0, not by prop ID as propRewardDic is.
    /// </summary>
    public Dictionary<int, RewardItem> WinPropRewardDic = [];
    public Dictionary<WinRewardType, Action> ShowGetRewardDic = [];
    public List<WinRewardType> rewardList = [];

    public bool IsSkipAnim;   // the player tapped to hurry
    public bool BeginCloseAnim;
    public bool showBackBtn;
    public bool activityCouldClaim;
    public float animSpeed = 1;
    public Vector3 mGirlFinishedPosition, mGirlStartPos;

    Tween? tagPointMove;

    static LevelType Kind => (LevelType)(GameModeBase.LevelInfo?.levelType ?? (int)LevelType.LT_Normal);
    static int Restaurant => GameModeBase.LevelInfo?.region ?? -1;
    static bool IsComboGoal => GameModeBase.LevelGoal == GoalType.ForComboGolds;

    bool IsHurrying => IsSkipAnim || BeginCloseAnim;

    /// <summary>When a level begins, so that the frame of the win has little left to do.</summary>
    public static void BuildAhead()
    {
        UIManager.GetPanelByName("GameWinPanel");
        if (Loop.IsDrawn)
            _ = Assets.Prefetch("art/heroine");
    }

    /// <summary>
    /// The parameter Star ends up in Ticket. The field Star is not touched here: ChooseMainTagAnim
    /// sets it from the type of the level.
    /// </summary>
    public void FillInfo(int Golds, int Tips, int Diamonds, int ComboGolds, int Star, int Key, bool IsDoubleGolds, int lvDiff, bool isPriorityAct, int tokensID, int tokensCount)
    {
        (this.Golds, this.Tips, this.Diamonds, this.ComboGolds, Ticket, this.Key) = (Golds, Tips, Diamonds, ComboGolds, Star, Key);
        (this.IsDoubleGolds, curLevelDiff, TokensID, TokensCount) = (IsDoubleGolds, lvDiff, tokensID, tokensCount);
        // Doubling is not counted in: 480 gold and 36 tips give 516, whether IsDoubleGolds is set
        // or not.
        FinalGolds = Golds + Tips + ComboGolds;
    }

    /// <summary>
    /// Null keeps the props from before. The dictionary itself is kept, not a copy, so the caller's
    /// later changes reach the panel.
    /// </summary>
    public void FillPropInfo(Dictionary<int, int>? prop) => propRewardDic = prop ?? propRewardDic;

    /// <summary>
    /// FixedVezEndPos must read the heroine's position before Open moves her away, and
    /// ChooseMainTagAnim must set Star before ShowKinds asks for it.
    /// </summary>
    public override void Init()
    {
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Medium"));
        GetAndAddGetRewardFucDic();
        AddPropPlaces();
        FixedVezEndPos();
        Video_Ads.Click.Add(PlayAdsBtnClick);
        ChooseMainTagAnim();
        ActivityForPiggyBankInit();
        ActivityForGameWinInit();
    }

    void GetAndAddGetRewardFucDic()
    {
        // Runs from 1 to 5, as EWRT_Count equals the last kind; 0, the props, has places of its
        // own. A kind whose child is missing gets no entry, so ShowKinds passes over it.
        for (var kind = 1; kind <= (int)WinRewardType.EWRT_Count; kind++)
        {
            if (RewardArea.Child($"reward_{kind}") is { } place)
                WinRewardDic[(WinRewardType)kind] = RewardItem.Of(place);
        }
        ShowGetRewardDic = new()
        {
            [WinRewardType.EWRT_Diamond] = ShowGetDiamond,
            [WinRewardType.EWRT_Gold] = ShowGetGold,
            [WinRewardType.EWRT_Star] = ShowStar,
            [WinRewardType.EWRT_KeyTickt] = ShowKeyOrTicket,
            [WinRewardType.EWRT_Tokens] = ShowGetTokens,
        };
    }

    /// <summary>
    /// ShowProps takes one place per prop by index, so propRewardDic must not have more entries
    /// then than it has here. Three props make the indexes 0, 1 and 2.
    /// </summary>
    void AddPropPlaces()
    {
        for (var i = 0; i < propRewardDic.Count; i++)
            WinPropRewardDic[i] = RewardItem.Of(Body.Child("reward_prop")!.Copy(PropRewardArea));
    }

    void FixedVezEndPos() => mGirlFinishedPosition = Heroine.LocalPosition;

    /// <summary>A star above the title, a cup in tournaments, or what an event has of its own.</summary>
    void ChooseMainTagAnim()
    {
        Star = Kind == LevelType.LT_Normal ? 1 : 0;
        // Only an event map asks SetActivityGameWinAnim; when that answers false, the star appears
        // after all.
        if (Kind == LevelType.LT_Tournament)
            ShowCup();
        else if (Kind != LevelType.LT_ActivityMap || !SetActivityGameWinAnim())
            Body.Child("MainTagDBANim/StarX")!.Shown = true;
    }

    void ShowCup()
    {
        Body.Child("ImgAnim/Normal")!.Shown = false;
        var cup = Body.Child("MainTagDBANim/TopRank")!;
        cup.Shown = true;
        cup.Get<SpineAnimCtrlBase>()!.PlaySpineAnim(GameModeBase.GoalTime != 0 ? "danchu2" : "danchu", false, true);
    }

    /// <summary>
    /// The heroine is put one screen width to the left before PlayOpenAnimation starts her walk
    /// back, and the places are chosen and shrunk before the clip runs.
    /// </summary>
    public override void Open()
    {
        base.Open();
        Body.Shown = true;
        mPanelImg!.Tint = new(0.02f, 0, 0.04f, 1);
        mPanelImg.FadeTo(0.87f, 0.5);
        Heroine.LocalPosition = mGirlStartPos = Wings.LeftOf(mGirlFinishedPosition);
        ShowKinds();
        ShowProps();
        ClearTally();
        VoiceManager.PlayGameSceneBgGradualoff(1.5f);
        PlayOpenAnimation();
        ActivityForPiggyBankShow();
    }

    /// <summary>
    /// Asks Prize about each place. Gold goes by Golds, or by ComboGolds when combos were the goal,
    /// so tips alone do not show it. An empty picture leaves the icon as it is. Won places are
    /// shown at scale zero and cannot be seen until they are enlarged.
    /// </summary>
    void ShowKinds()
    {
        rewardList.Clear();
        foreach (var (kind, place) in WinRewardDic)
        {
            var (isWon, picture) = Prize(kind);
            place.RewardTrans.Shown = isWon;
            place.RewardTrans.LocalScale = Vector3.Zero;
            if (!isWon)
                continue;
            rewardList.Add(kind);
            if (picture != "")
                Paint(place, picture);
        }
    }

    (bool IsWon, string Picture) Prize(WinRewardType kind) => kind switch
    {
        WinRewardType.EWRT_Diamond => (Diamonds != 0, ""),
        WinRewardType.EWRT_Gold when IsComboGoal => (ComboGolds != 0, "Target/target_combocoin2"),
        WinRewardType.EWRT_Gold => (Golds != 0, $"Gold/{GameModeBase.LevelInfo?.cityId ?? PlayerRuntimeData.PlayerSelectedWorld}"),
        WinRewardType.EWRT_Star => (Star >= 1, ""),
        WinRewardType.EWRT_KeyTickt => (Ticket >= 1 || Key >= 1, Ticket >= 1 ? "Common/ticket131" : "Common/key131"),
        WinRewardType.EWRT_Tokens => (TokensCount >= 1, $"Prop/Normal/prop_{TokensID}"),
        _ => (false, ""),
    };

    static void Paint(RewardItem place, string picture) => place.RewardImg.Sprite = LevelIcons.Load(picture);

    void ShowProps()
    {
        var index = 0;
        foreach (var prop in propRewardDic.Keys)
        {
            var place = WinPropRewardDic[index++];
            place.RewardTrans.LocalScale = Vector3.Zero;
            place.RewardTrans.Shown = true;
            Paint(place, $"Prop/Normal/{CDManager.Data<BoosterInfoTable>().GetPropUseImgByID(prop, true)}");
        }
    }

    public override void PlayOpenAnimation()
    {
        Object.Shown = true;
        PanelOpening();
        Heroine.MoveLocalTo(mGirlFinishedPosition, 1);
        VoiceManager.PlayGameWin(true);
        // Removing first keeps a single registration when the panel opens again; otherwise one tap
        // would be handled twice.
        WholePanel.Click.Remove(OnBGClick);
        WholePanel.Click.Add(OnBGClick);
        PlayShowTagPointAnimation();
        StartLuckyWheelHint();
        if (Clips.Play("open", 1, Rest))
            Clips.Advance(0);
    }

    // A clip that lacks its event must not hold the player.
    void Rest()
    {
        OpenAnimEnd();
        Clips.Play("rest", 0);
    }

    /// <summary>What events hang on the panel drops in from above.</summary>
    void PlayShowTagPointAnimation()
    {
        var point = tagPointTrans;
        point.Box!.Offset = point.Box.Offset with { Y = 1500 };
        // A drop still running from an earlier opening would pull at the same offset. The new one
        // waits 0.3 s, overshoots to -60, springs back to 0 and rests at -25, after 1.46 s in all.
        tagPointMove?.Kill();
        tagPointMove = Tweens.Line(point).Wait(0.3).Then(point.OffsetYTo(-60, 1)).Then(point.OffsetYTo(0, 0.1)).Then(point.OffsetYTo(-25, 0.06));
    }

    public void StartBeltsPS()
    {
        var paper = new List<Particles>();
        Child("GameWin/BeltsPS")!.AllBelow(paper);
        foreach (var kind in paper)
            kind.Play();
    }

    /// <summary>A tap anywhere hurries.</summary>
    public void OnBGClick()
    {
        if (IsSkipAnim)
            return;
        if (_isShowPropRewardPanel)
        {
            SwitchRewardArea();
            return;
        }
        // While opening, this makes later taps return at the top; while closing it stays false and
        // taps keep coming through. Once the opening is over, the flag alone is set and the clip
        // keeps its speed. Otherwise the speed becomes 3, or 2 when closing.
        IsSkipAnim = !BeginCloseAnim;
        if (OpenPanelOver && !BeginCloseAnim)
            return;
        Clips.Speed = animSpeed = BeginCloseAnim ? 2 : 3;
        Log.Info(BeginCloseAnim ? "OnBGClick closing panel" : "OnBGClick opening panel");
    }

    public override void OnBackKey()
    {
        if (Back.Object.Shown)
            Back.Press();
    }
}
