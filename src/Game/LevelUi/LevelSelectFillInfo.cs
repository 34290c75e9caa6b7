using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>What a level is about: title, stars so far, goals, limits, boosters and the play button. Also used by events and the fail panel.</summary>
public partial class LevelSelectFillInfo : Component
{
    const int LevelTxtID = 200064;
    const int PlayTxtID = 200070;
    const int ReplayTxtID = 200260;
    const int HardTxtID = 200707;
    const int SuperHardTxtID = 200708;
    const float girlStartPosX = -214;
    const float girlEndPosX = -2000;
    const string Icons = "Assets/Common/Textures/PropIcons/Icons/";

    public WinBase? ParentPanelWinbase;
    public bool IsReplayGame;
    public LevelInfo? CurLevelInfo;
    public Label? LevelTxt;
    public Label? hardLvlTxt;
    public SceneObject? TargetPanel;
    public SceneObject? LimitBgPanel;
    public SceneObject? Content;
    public ScrollBox? levelItemSelectScroll;
    public SceneObject? VezAndUpTipTrans;
    public SceneObject? Miatrans;
    public Button? PlayBtn;
    public Button? UpgradeBtn;
    public SceneObject[] bgImageList = [];
    public List<Image> lightObjs = [];
    public List<SceneObject> PropItems = [];
    public List<SelectPanelItem> selectPanelItems = [];

    static LevelInfoTable Levels => CDManager.Data<LevelInfoTable>();

    static string Text(int id) => LanguageManager.Instance.GetText(id);

    public void Init(bool isReplay, WinBase wbase)
    {
        (ParentPanelWinbase, IsReplayGame, CurLevelInfo) = (wbase, isReplay, PlayerRuntimeData.LevelInfo);
        if (CurLevelInfo is not { } info)
            return;
        PropManager.LevelInfo = info;
        PlayerRuntimeData.MakeShopInfoIfNull(info.region);
        FindParts();
        BeginnerGuideManager.Instance?.CheckTutorial(TriggerType.SelectLevelPanle, info.id);
        ShowHeader(info);
        InitGoals();
        InitLimit();
        InitLevelItemList();
        CheckUpgradVezAndTip();
        ShowDifficulty(info);
    }

    public Button? GetCloseBtn() => Child("LevelSelectExitBtn")?.Get<Button>();

    void FindParts()
    {
        LevelTxt = Child("LevelTextBg/LevelTxt")?.Get<Label>();
        hardLvlTxt = Child("LevelTextBg/HardLvlTxt")?.Get<Label>();
        TargetPanel = Child("GoalsBg/TargetPanel");
        LimitBgPanel = Child("GoalsBg/LimitsPanel");
        levelItemSelectScroll = Child("LevelItemSlectScrollView")?.Get<ScrollBox>();
        Content = Child("LevelItemSlectScrollView/Viewport/Content");
        VezAndUpTipTrans = Child("VezAndTip/Normal");
        Miatrans = VezAndUpTipTrans?.Child("GirlAnim");
        PlayBtn = Child("Btns/Normal/PlayBtn")?.Get<Button>();
        UpgradeBtn = Child("Btns/Normal/UpgradeBtn")?.Get<Button>();
        Wire(PlayBtn, OnClickPlay);
        Wire(UpgradeBtn, OnUpgradeClick);
        PlayBtn?.Object.Child("Text")?.Get<UIText>()?.ChangeKey(IsReplayGame ? ReplayTxtID : PlayTxtID, true);
    }

    static void Wire(Button? button, Action call)
    {
        button?.Click.Clear();
        button?.Click.Add(call);
    }

    void ShowHeader(LevelInfo info)
    {
        var isNormal = info.levelType == (int)LevelType.LT_Normal;
        if (LevelTxt is not null)
            LevelTxt.Text = string.Format(Text(LevelTxtID), isNormal ? $"{info.lvl}-{info.subLvl}" : info.lvl);
        if (isNormal)
            InitLevelTypeProgress(info);
    }

    // Three lights on a bar: stars won, and the key or ticket that the others give
    void InitLevelTypeProgress(LevelInfo info)
    {
        lightObjs.Clear();
        for (var part = 1; part <= 3; part++)
        {
            if (Child($"LevelType/Normal/LevelLight_{part}")?.Get<Image>() is not { } light)
                continue;
            lightObjs.Add(light);
            ShowLight(light, info, part);
        }
        if (Child("LevelType/Normal/progressbg")?.Get<Slider>() is { } bar)
            bar.Value = (info.subLvl - 1) * 0.5f;
    }

    void ShowLight(Image light, LevelInfo info, int part)
    {
        var isWon = part < info.subLvl;
        light.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"Assets/CommonPanel/Texture/LevelSelect/Common/star{(isWon ? 1 : 2)}.png");
        if (light.Object.Child("keyTicket") is { } prize)
        {
            var name = Levels.GetRewardGoldenCard(info.cityId, info.lvl, part) >= 1 ? "key" : Levels.GetRewardStar(info.cityId, info.lvl, part) >= 1 ? "ticket" : null;
            prize.Shown = !isWon && name is not null;
            if (prize.Shown && prize.Get<Image>() is { } picture)
                picture.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"{Icons}Common/{name}.png");
        }
        if (light.Object.Child("Award2") is not { } diamonds)
            return;
        diamonds.Shown = !isWon;
        var count = Levels.GetLevelInfo(info.cityId, info.lvl, part).rewards?.diamond ?? 0;
        for (var i = 0; i < diamonds.Count; i++)
            diamonds[i].Shown = i < count;
    }

    void ShowDifficulty(LevelInfo info)
    {
        for (var i = 0; i < bgImageList.Length; i++)
            bgImageList[i].Shown = i == info.diff;
        if (hardLvlTxt is not null)
        {
            hardLvlTxt.Object.Shown = info.diff > 0;
            hardLvlTxt.Text = Text(info.diff == 1 ? HardTxtID : SuperHardTxtID);
        }
        if (Child("RewardBubble") is not { } bubble)
            return;
        bubble.Shown = info.diff >= 1 && info.subLvl > 1;
        if (bubble.Child("BubbleImg/MultipleText")?.Get<Label>() is { } extra)
            extra.Text = $"+{info.diff}";
    }

    // The heroine beside the panel

    public bool CheckVezCanShow() => VezAndUpTipTrans is { Shown: true };

    public void PlayGirlEnterAnim(float duration, Action? cb) => SlideHeroine(girlEndPosX, girlStartPosX, duration, cb);

    public void PlayGirlExitAnim(float duration, Action? cb) => SlideHeroine(girlStartPosX, girlEndPosX, duration, () =>
    {
        if (Miatrans.Live() is { } heroine)
            heroine.Shown = false;
        cb?.Invoke();
    });

    void SlideHeroine(float from, float to, float duration, Action? cb)
    {
        if (Miatrans is not { } heroine)
        {
            cb?.Invoke();
            return;
        }
        Tweens.Kill(heroine);
        heroine.Shown = true;
        heroine.LocalPosition = heroine.LocalPosition with { X = duration > 0 ? from : to };
        if (duration > 0)
            heroine.MoveLocalTo(heroine.LocalPosition with { X = to }, duration).OnDone(() => cb?.Invoke());
        else
            cb?.Invoke();
    }
}
