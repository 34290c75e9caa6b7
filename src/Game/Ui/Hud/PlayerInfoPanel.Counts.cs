/*
 * Writes the amounts on the counters and runs them up after a reward. ShowCounts first writes what
 * the player has already seen, which is the amount owned less what is still to be announced. Later
 * the callback registered in OnShow calls CheckJumpNumText, where flags in Global say which
 * counters run and, for gold, diamonds and tickets, the Change numbers in PlayerRuntimeData say
 * from where. The rest fills the event counter and lists the places that rewards fly to.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

// What the counters show, and how they run up when something has been earned.
public partial class PlayerInfoPanel
{
    const string PropIcons = "Assets/Common/Textures/PropIcons/Icons/Prop/Normal/";

    public static int SeenGolds => SeenGoldsOf(PropIcon.OwnGoldCity);
    public static int SeenDiamonds => PlayerRuntimeData.PlayerDiamons() - UnseenMoney.Diamonds;

    public override void OnShow()
    {
        if (PlayerRuntimeData.ChangeTicketsNum < 0)
            PlayerRuntimeData.ChangeTicketsNum = 0;
        Global.SetJumpNumTextCb(CheckJumpNumText);
    }

    public override void OnHide() => Global.RemoveJumbTextCb(CheckJumpNumText);

    void ShowCounts()
    {
        SetGoldsTxt(SeenGolds);
        SetDiamondsTxt(SeenDiamonds);
        SetStarTxt(PlayerRuntimeData.PlayerGetTotalStars());
        // New tickets are counted up later.
        if (PlayerRuntimeData.ChangeTicketsNum >= 0)
            SetTicketTxt(PlayerRuntimeData.PlayerTickets() - PlayerRuntimeData.ChangeTicketsNum);
    }

    public void SetGoldsTxt(int count) => Write(GoldsTxt, count);
    public void SetDiamondsTxt(int count) => Write(DiamonsTxt, count);
    public void SetStarTxt(int count) => Write(StarTxt, count);
    public void SetTicketTxt(int count) => Write(TicketTxt, count);
    public void SetPowerTxt(int count) => Write(PowerCountTxt, count);
    public void SetMultifariousTxt(int count) => Write(tempHUDInfo?.txt, count);

    static void Write(Label? text, int count)
    {
        // Besides a label that is gone, this catches the null that comes when there is no event
        // counter.
        if (text.Live() is { } label)
            label.Text = TransCurrentToMillionString(count);
    }

    /// <summary>Counts up what the last rewards have changed.</summary>
    public void CheckJumpNumText()
    {
        // Returns before a flag is taken, so a jump asked for too early is still there for the
        // next call.
        if (!isInited)
            return;
        JumpGold();
        JumpDiamonds();
        JumpStars();
        JumpTickets();
        JumpEventCurrency();
    }

    void JumpGold()
    {
        if (!Take(ref Global.IsJumpGoldNumber) || PlayerRuntimeData.ChangeGoldsNum == 0 || GoldsTxt is not { } text)
            return;
        // Must come before the next line, as it may change shownGoldCity. It also reads
        // ChangeGoldsNum, which is therefore cleared at the very end.
        ShowGoldOf(PlayerRuntimeData.ChangeGoldsCity);
        // With 500 gold and a change of 120 the text runs from 380 to 500. If it reads 500
        // already, nothing runs.
        var golds = SeenGoldsOf(shownGoldCity);
        // A million is not counted, but what was spent of it must show.
        if (text.Text.Contains('m'))
            SetGoldsTxt(golds);
        else if (text.Text != $"{golds}")
            text.Get<JumpNumberText>()?.ChangeTargetWithAnim(golds - PlayerRuntimeData.ChangeGoldsNum, golds, SetGoldsTxt);
        PlayerRuntimeData.ChangeGoldsNum = 0;
    }

    void JumpDiamonds()
    {
        if (!Take(ref Global.IsJumpDiamondNumber) || PlayerRuntimeData.ChangeDiamonsNum == 0)
            return;
        var diamonds = SeenDiamonds;
        DiamonsTxt?.Get<JumpNumberText>()?.ChangeTargetWithAnim(diamonds - PlayerRuntimeData.ChangeDiamonsNum, diamonds, SetDiamondsTxt);
        PlayerRuntimeData.ChangeDiamonsNum = 0;
    }

    void JumpStars()
    {
        if (!Take(ref Global.IsJumpStarNumber))
            return;
        var stars = PlayerRuntimeData.PlayerGetTotalStars();
        // Stars have no stored change, so the run covers a single star, such as 41 to 42.
        StarTxt?.Get<JumpNumberText>()?.ChangeTargetWithAnim(stars - 1, stars, SetStarTxt);
    }

    void JumpTickets()
    {
        // A missing label leaves the change in place, unlike with diamonds, so ShowCounts keeps
        // holding those tickets back.
        if (!Take(ref Global.IsJumpTicketNumber) || PlayerRuntimeData.ChangeTicketsNum == 0 || TicketTxt is null)
            return;
        var tickets = PlayerRuntimeData.PlayerTickets();
        TicketTxt.Get<JumpNumberText>()?.ChangeTargetWithAnim(tickets - PlayerRuntimeData.ChangeTicketsNum, tickets, SetTicketTxt);
        PlayerRuntimeData.ChangeTicketsNum = 0;
    }

    void JumpEventCurrency()
    {
        if (!Take(ref Global.IsJumpMultifariousNumber) || tempHUDInfo is not { } counter)
            return;
        var count = PropManager.GetPropCount(counter.propID);
        // Starts from the count last shown. Storing the new one below also updates HiddenTopUI,
        // which holds the same object.
        counter.txt.Live()?.Get<JumpNumberText>()?.ChangeTargetWithAnim(counter.prePropCount, count, SetMultifariousTxt);
        counter.prePropCount = count;
    }

    /// <summary>
    /// Reads and resets in one go. It stands first in the conditions above, so a request is used up
    /// even if there is nothing to count.
    /// </summary>
    static bool Take(ref bool flag)
    {
        var was = flag;
        flag = false;
        return was;
    }

    // The event's currency

    public void SetMultifarious(TemporaryHUDInfo? info)
    {
        if (info is null || info.HUDGo == null)
            return;
        tempHUDInfo = info;
        RefreshTempHUDInfo();
    }

    void RefreshTempHUDInfo()
    {
        if (tempHUDInfo is not { } counter)
            return;
        // This runs again for the same button with a new item; without clearing, one tap would
        // call the handler twice.
        counter.btn?.Click.Clear();
        if (counter.addBtn is { } plus)
            plus.Shown = false;
        Show(counter.img, AssetsManager.LoadSpriteFromSpriteAtlas($"{PropIcons}{CDManager.Data<BoosterInfoTable>()?.GetPropUseImgByID(counter.propID, true)}.png"));
        counter.img?.NativeSize();
        SetMultifariousTxt(counter.prePropCount);

        var festival = FestivalActivityData.Instance;
        // Elsewhere the counter is a plain display: the tap and the plus need an event world, an
        // event currency and an activity map.
        if (!CheckIsActivityWorld(PlayerRuntimeData.PlayerSelectedWorld) || !festival.CheckIsActivityCurrency(counter.propID) || !Scenes.Active.Name.Contains("ActivityMap"))
            return;
        counter.btn?.Click.Add(OnEventCurrencyClick);
        if (counter.addBtn is { } addBtn)
            addBtn.Shown = festival.CheckShowMultiHUDAddImage();
    }

    // Where rewards fly to

    public SceneObject? GetBagObj() => BagPos;

    /// <summary>By <see cref="RewardType"/> from gold to key; 3 and 5 are the bag. Then stars and the event's currency.</summary>
    public List<SceneObject>? GetTargetTransform()
    {
        try
        {
            // While the menu is open, rewards fly to its bag; otherwise BagPos stays where it was.
            if (UIManager.GetExistencePanelByName<MenuPanel>("MenuPanel") is { IsOpened: true } menu)
                BagPos!.Position = menu.GetBagPos();
            // The index carries the meaning: 4 is hearts, 6 stars, 7 the event currency if it has
            // an image. A missing image or label throws here and ends in the null below.
            List<SceneObject> targets = [GoldsImg!.Object, DiamonsImg!.Object, TicketImg!.Object, BagPos!, PowerCountTxt!.Object, BagPos!, StarImg!.Object];
            if (tempHUDInfo?.img is { } currency)
                targets.Add(currency.Object);
            return targets;
        }
        catch (NullReferenceException error)
        {
            DataAnalysis.RecordLogMessage("[GetTargetTransform] e: " + error.Message);
            return null;
        }
    }
}
