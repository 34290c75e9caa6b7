/*
 * Drives the booster buttons and the pause button beside a level, and the flight of a candy to a
 * customer. Init gathers the shown boosters in propArr and locks them; AllPropBtnCanUse unlocks
 * them later. From Open to OnDestroy the panel listens to PropManager.PropChangeCb, and
 * RefreshPanel renews the counts from there. Pausing tells the level's scene first and then opens
 * PauseBgPanel. UseCandySingle lets a copied picture fly and leaves the effect itself to Feed.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The buttons beside a level: boosters and pause.</summary>
public partial class InteractionPanel : WinBase
{
    const float FlightSeconds = 0.75f;

    public SceneObject? PropArea;
    public PropItem? PropSockBtn;
    public PropItem? PropSweetsBtn;
    public PropItem? PropAutoServeBtn;
    public PropItem? PropTipBtn;
    public PropItem? PropOnlyDrikBtn;
    public PropItem[] propArr = [];
    public SceneObject? PropTemple;
    public Image? PropImg;
    public bool isAllCan;
    public Button? PauseBtn;
    public Image? pauseBtnImg;

    public override void Init()
    {
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Bottom"));
        FindParts();
        // These three must be hidden before the shown buttons are gathered below, or they would
        // land in propArr.
        foreach (var button in new[] { PropTipBtn, PropOnlyDrikBtn, PropAutoServeBtn })
        {
            if (button is not null)
                button.Object.Shown = false;
        }
        var shown = new List<PropItem>();
        PropArea?.AllBelow(shown);
        // Taken once: a button shown later is not in the array, so neither unlocking nor
        // RefreshPanel reaches it.
        propArr = [.. shown.FindAll(item => item.Object.Shown)];
        // isAllCan stays false here, so the buttons are locked and a later call can still open
        // them.
        AllPropBtnCanUse(false);
    }

    void FindParts()
    {
        PropArea = Child("PropArea");
        PropSockBtn = Prop("PropSockBtn");
        PropSweetsBtn = Prop("PropSweetsBtn");
        PropAutoServeBtn = Prop("PropAutoServeBtn");
        PropTipBtn = Prop("PropTipBtn");
        PropOnlyDrikBtn = Prop("PropOnlyDrinkBtn");
        PropTemple = PropSockBtn?.Child("PropTemplate");
        PropImg = PropSockBtn?.Child("PropImg")?.Get<Image>();
        PauseBtn = Child("PauseBtn")?.Get<Button>();
        pauseBtnImg = PauseBtn?.Get<Image>();
        PauseBtn?.Click.Add(OnPauseBtnClick);
    }

    PropItem? Prop(string name) => PropArea?.Child(name)?.Get<PropItem>();

    public override void Open()
    {
        base.Open();
        // Taken off first, so opening the panel twice does not make one change refresh it twice.
        PropManager.PropChangeCb -= RefreshPanel;
        PropManager.PropChangeCb += RefreshPanel;
    }

    public override void OnDestroy()
    {
        // PropChangeCb belongs to PropManager and would otherwise go on calling a destroyed panel.
        PropManager.PropChangeCb -= RefreshPanel;
        base.OnDestroy();
    }

    public void OnPauseBtnClick()
    {
        if (Touches.All.Count > 1)
            return;
        Global.CheckLimitItemExist();
        // A level that is already paused or finished cannot be paused again.
        if (GameInstance.LevelCurrentStatus != EGameStatus.EGSRunning)
            return;
        VoiceManager.PlayTouch(true);
        World.Find(GameLogicManager.ScenePath)?.Send("GameLogicPauseClick", true);
        UIManager.OpenPanel("PauseBgPanel");
    }

    /// <summary>The first order opens the boosters, for good.</summary>
    public void AllPropBtnCanUse(bool isCan)
    {
        // After the first call with true each later call ends here, even one with false.
        if (isAllCan)
            return;
        isAllCan = isCan;
        foreach (var item in propArr)
            item.BtnBeAnbled(isCan);
    }

    public void RefreshPanel(int count)
    {
        foreach (var item in propArr)
        {
            // A count of -1 means the change is no purchase, even if the ID matches.
            var isBought = item.PropID == PropManager.sConvertBuyItemID && count != -1;
            item.RefreshPropCount(isBought);
            // Cleared at the match, so the next refresh does not take the same purchase for a new
            // one.
            if (isBought)
                PropManager.sConvertBuyItemID = 0;
        }
    }

    public void ChangeTipBtnStatus(int custom) => PropTipBtn?.MoreTipsTextCtrl(custom);

    public void ChangeOnlyDrinkBtnStatus(bool IsInteractable)
    {
        if (PropOnlyDrikBtn?.Get<Button>() is { } button)
            button.Usable = IsInteractable;
    }

    public SceneObject? GetPropSockBtnTrans() => PropSockBtn.Live()?.Object;

    public void RefershImg() =>
        ChangePanelBg.Instance.ChangeBg($"{LevelDress.Difficulty}", ChangePanelBg.EChangeBg.ECB_LeaderBoard, [PauseBtn?.Object]);

    /// <summary>A candy flies to the customer and fills its patience.</summary>
    public void UseCandySingle(Customer customer, bool isTrue)
    {
        // Marks the customer as being fed. Feed sets it back to waiting only if the status is
        // still none, so a change during the flight wins.
        customer.MyStatus = ECustomerStatus.none;
        var picture = LevelIcons.Prop((int)(isTrue ? EProp.EP_PropCandy : EProp.EP_PropSnack));
        var start = isTrue ? PropSweetsBtn?.Child("PropImg") : PropImg?.Object;
        // If the template, the start or the customer's marker is missing, there is no flight and
        // the customer is fed at once.
        if (PropTemple is null || start is null || customer.SatisImg.Live() is not { } end)
        {
            Feed(customer, picture);
            return;
        }
        var candy = PropTemple.Copy(start);
        candy.LocalPosition = Vector3.Zero;
        candy.Shown = true;
        if (candy.Get<Image>() is { } image)
            image.Sprite = picture;
        // The path bends over a point halfway, raised by 2: from (0, 0) to (4, 2) it passes
        // through (2, 3).
        var above = Vector3.Lerp(candy.Position, end.Position, 0.5f) + new Vector3(0, 2, 0);
        candy.FollowPath([above, end.Position], FlightSeconds, smooth: true).OnDone(() =>
        {
            VoiceManager.PlayUsePropCandy(true);
            candy.ScaleTo(0.3f, 0.1).OnDone(() =>
            {
                candy.Destroy();
                // The customer may be gone by the time the candy lands, so this is asked again;
                // the candy is destroyed either way.
                if (customer.Live() is not null)
                    Feed(customer, picture);
            });
        });
    }

    static void Feed(Customer customer, Sprite? candy)
    {
        if (customer.SatisImg.Live() is { } marker)
        {
            marker.Shown = true;
            marker.Get<Image>()!.Sprite = candy;
        }
        customer.ChangeSatisfaction(GameModeBase.MaxWaitTime, false, false);
        customer.ResetGoodFlag();
        if (customer.MyStatus == ECustomerStatus.none)
            customer.MyStatus = ECustomerStatus.CS_Waiting;
    }
}
