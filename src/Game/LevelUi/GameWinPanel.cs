using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>The prizes of a won level. All of them are booked and saved before: here they are only shown and counted.</summary>
public partial class GameWinPanel : WinBase
{
    const string Icons = "Assets/Common/Textures/PropIcons/Icons/";

    /// <summary>The place of one kind of prize.</summary>
    public readonly record struct RewardItem(SceneObject RewardTrans, Image? RewardImg, Label? RewardText, JumpNumberText? JumpText)
    {
        public static RewardItem Of(SceneObject place) =>
            new(place, place.Child("icon")?.Get<Image>(), place.Child("count")?.Get<Label>(), place.Child("count")?.Get<JumpNumberText>());

        public void Write(string text)
        {
            if (RewardText is not null)
                RewardText.Text = text;
        }
    }

    public int Golds;   // without combos and tips
    public int Tips;
    public int ComboGolds;
    public int Diamonds;
    public int curLevelDiff;   // the part of the diamonds that a hard level adds
    public int Ticket;
    public int Key;
    public int TokensID;
    public int TokensCount;
    public int FinalGolds;
    public int Star;
    public bool IsDoubleGolds;
    public Dictionary<int, int> propRewardDic = [];
    public Dictionary<WinRewardType, RewardItem> WinRewardDic = [];
    public Dictionary<int, RewardItem> WinPropRewardDic = [];
    public Dictionary<WinRewardType, Action> ShowGetRewardDic = [];
    public List<WinRewardType> rewardList = [];

    public bool IsSkipAnim;   // the player tapped to hurry
    public bool BeginCloseAnim;
    public bool showBackBtn;
    public bool activityCouldClaim;
    public float animSpeed = 1;
    public Vector3 mGirlFinishedPosition, mGirlStartPos;

    SceneObject body = null!;
    SceneObject? heroine, back;
    ClipPlayer? clips;

    static bool IsComboGoal => GameModeBase.DemandComboGolds != 0;
    static string CityGold => $"{Icons}Gold/{GameModeBase.LevelInfo?.cityId ?? PlayerRuntimeData.PlayerSelectedWorld}.png";

    public void FillInfo(int Golds, int Tips, int Diamonds, int ComboGolds, int Star, int Key, bool IsDoubleGolds, int lvDiff, bool isPriorityAct, int tokensID, int tokensCount)
    {
        (this.Golds, this.Tips, this.Diamonds, this.ComboGolds, Ticket, this.Key) = (Golds, Tips, Diamonds, ComboGolds, Star, Key);
        (this.IsDoubleGolds, curLevelDiff, TokensID, TokensCount) = (IsDoubleGolds, lvDiff, tokensID, tokensCount);
        FinalGolds = Golds + Tips + ComboGolds;
    }

    public void FillPropInfo(Dictionary<int, int>? prop) => propRewardDic = prop ?? propRewardDic;

    public override void Init()
    {
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Medium"));
        body = Child("GameWin/bg")!;
        clips = body.Get<ClipPlayer>();
        heroine = Child("GirlAnim");
        back = body.Child("Buttons/Back");
        GetAndAddGetRewardFucDic();
        AddPropPlaces();
        FixedVezEndPos();
        ChooseMainTagAnim();
    }

    void GetAndAddGetRewardFucDic()
    {
        for (var kind = 1; kind <= (int)WinRewardType.EWRT_Count; kind++)
        {
            if (body.Child($"RewardArea/reward_{kind}") is { } place)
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

    void AddPropPlaces()
    {
        if (body.Child("reward_prop") is not { } template || body.Child("PropRewardArea") is not { } row)
            return;
        for (var i = 0; i < propRewardDic.Count; i++)
            WinPropRewardDic[i] = RewardItem.Of(template.Copy(row));
    }

    void FixedVezEndPos() => mGirlFinishedPosition = heroine?.LocalPosition ?? default;

    void ChooseMainTagAnim()
    {
        var type = (LevelType)(GameModeBase.LevelInfo?.levelType ?? (int)LevelType.LT_Normal);
        Star = type == LevelType.LT_Normal ? 1 : 0;
    }

    public override void Open()
    {
        base.Open();
        body.Shown = true;
        if (mPanelImg is not null)
        {
            mPanelImg.Tint = new(0.02f, 0, 0.04f, 1);
            mPanelImg.FadeTo(0.87f, 0.5);
        }
        if (heroine is not null)
            heroine.LocalPosition = mGirlStartPos = mGirlFinishedPosition with { X = mGirlFinishedPosition.X - Screen.Width };
        ShowKinds();
        ShowProps();
        foreach (var line in new[] { "settletxt", "tip" })
            ShowLine(line, false);
        Write("served/servedcount", Golds.ToString());
        if (body.Child("Frame/combotip") is { } lines)
            lines.Shown = FinalGolds > 0;
        VoiceManager.PlayGameSceneBgGradualoff(1.5f);
        PlayOpenAnimation();
    }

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
            Paint(place, picture);
        }
    }

    (bool IsWon, string Picture) Prize(WinRewardType kind) => kind switch
    {
        WinRewardType.EWRT_Diamond => (Diamonds != 0, ""),
        WinRewardType.EWRT_Gold when IsComboGoal => (ComboGolds != 0, Icons + "Target/target_combocoin2.png"),
        WinRewardType.EWRT_Gold => (Golds != 0, CityGold),
        WinRewardType.EWRT_Star => (Star >= 1, ""),
        WinRewardType.EWRT_KeyTickt => (Ticket >= 1 || Key >= 1, $"{Icons}Common/{(Ticket >= 1 ? "ticket" : "key")}131.png"),
        WinRewardType.EWRT_Tokens => (TokensCount >= 1, $"{Icons}Prop/Normal/prop_{TokensID}.png"),
        _ => (false, ""),
    };

    static void Paint(RewardItem place, string picture)
    {
        if (picture != "" && place.RewardImg is { } image && AssetsManager.LoadSpriteFromSpriteAtlas(picture) is { } sprite)
            image.Sprite = sprite;
    }

    void ShowProps()
    {
        var index = 0;
        foreach (var (prop, _) in propRewardDic)
        {
            if (!WinPropRewardDic.TryGetValue(index++, out var place))
                continue;
            place.RewardTrans.LocalScale = Vector3.Zero;
            place.RewardTrans.Shown = true;
            Paint(place, $"{Icons}Prop/Normal/{CDManager.Data<BoosterInfoTable>()?.GetPropUseImgByID(prop, true)}.png");
        }
    }

    public override void PlayOpenAnimation()
    {
        Object.Shown = true;
        PanelOpening();
        heroine?.MoveLocalTo(mGirlFinishedPosition, 1);
        VoiceManager.PlayGameWin(true);
        if (Child("GameWin")?.Get<Button>() is { } all)
        {
            all.Click.Remove(OnBGClick);
            all.Click.Add(OnBGClick);
        }
        Play("open", OpenAnimEnd);
    }

    /// <summary>Goes on after the clip, and also without it.</summary>
    void Play(string clip, Action done)
    {
        if (clips is null)
            done();
        else
            clips.Play(clip, 1, done);
    }

    public void StartBeltsPS()
    {
        var paper = new List<Particles>();
        Child("GameWin/BeltsPS")?.AllBelow(paper);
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
        IsSkipAnim = !BeginCloseAnim;
        if (BeginCloseAnim || !OpenPanelOver)
            SetSpeed(BeginCloseAnim ? 2 : 3);
    }

    void SetSpeed(float speed)
    {
        animSpeed = speed;
        if (clips is not null)
            clips.Speed = speed;
    }

    // Comparing with other players
    [Pending] public void CheckMoreThanPlayer() { }
    [Pending] public void ShowMoreThanPlayer() { }

    // Doubling by an advertisement
    [Pending] public void ShowVideoBtn() { }
    [Pending] public void PlayAdsBtnClick() { }
    [Pending] public void OnRewardedAdCompleted() { }
    [Pending] public void OnRewardedAdSkipped() { }
    [Pending] public void WatchVideoCompletedGetDouble() { }
    [Pending] public void SetVideoCount(int num) { }

    // Events
    [Pending] public bool VipHaveDiamond() => false;
    [Pending] public void OnVipBtnClick() { }
    [Pending] public void OnVipClaimClick() { }
}
