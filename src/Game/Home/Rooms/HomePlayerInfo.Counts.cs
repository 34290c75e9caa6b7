/*
 * Writes the player's amounts into the top bar's labels and animates them when Global reports a
 * change. While the panel is shown, CheckJumpNumText is registered with Global and hands four
 * counters to Jump, which uses up the pending flag and change. The hearts go another way:
 * ChangeAddTimeBtnState sets icon, number and tap target, and OnFrame writes the countdown.
 * ShowPower and OnFrame share shownTime.
 */
using static Tobrellan.Game.CommonDefine.Common;
using static Tobrellan.Game.PlayerRuntimeData;

namespace Tobrellan.Game;

// What the counters show, and how they run when something has changed.
public partial class HomePlayerInfo
{
    const int FullEnergyText = 200332;

    public List<TobrellanApi.Friend> SendMeHeartFriendInfoList = [];
    public List<TobrellanApi.Friend> AskMeForHeartFriendInfoList = [];

    (int, int, int, int) shownTime = (-1, 0, 0, 0);

    public override void OnShow() => Global.SetJumpNumTextCb(CheckJumpNumText);

    public override void OnHide() => Global.RemoveJumbTextCb(CheckJumpNumText);

    public void SetGoldsTxt(int num) => GoldsTxt.Text = TransCurrentToMillionString(num);
    public void SetCityGoldTxt(int num) => CityGoldTxt.Text = TransCurrentToMillionString(num);
    public void SetDiamondsTxt(int num) => DiamonsTxt.Text = TransCurrentToMillionString(num);
    public void SetPowerTxt(int num) => PowerTxt.Text = TransCurrentToMillionString(num);
    public void SetTicketTxt(int num) => TicketTxt.Text = TransCurrentToMillionString(num);

    public void UpdateGoldText() => SetGoldsTxt(YachtGolds());
    public void UpdateCityGoldText() => SetCityGoldTxt(GetGoldsOfCity(cityId));
    public void UpdateDiamonsText() => SetDiamondsTxt(PlayerDiamons());
    public void UpdateTicketText() => TicketTxt.Text = $"{PlayerTickets()}";

    void ShowCounts()
    {
        UpdateGoldText();
        UpdateCityGoldText();
        UpdateDiamonsText();
        UpdateTicketText();
    }

    /// <summary>
    /// Returns before Init has finished without touching the flags, so a change reported early is
    /// still there for the next call.
    /// </summary>
    public void CheckJumpNumText()
    {
        if (!isInited)
            return;
        Jump(ref Global.IsJumpYachtGoldNumber, ref ChangeYachtGoldsNum, GoldsTxt, YachtGolds(), SetGoldsTxt);
        if (ChangeGoldsCity != cityId)
            ChangeGoldsNum = 0;   // an older city's gold was exchanged
        Jump(ref Global.IsJumpGoldNumber, ref ChangeGoldsNum, CityGoldTxt, GetGoldsOfCity(cityId), SetCityGoldTxt);
        Jump(ref Global.IsJumpDiamondNumber, ref ChangeDiamonsNum, DiamonsTxt, PlayerDiamons(), SetDiamondsTxt);
        Jump(ref Global.IsJumpTicketNumber, ref ChangeTicketsNum, TicketTxt, PlayerTickets(), SetTicketTxt);
    }

    static void Jump(ref bool isDue, ref int change, Label text, int now, Action<int> write)
    {
        if (!isDue)
            return;
        // The new amount is already in now, so the start is worked out backwards: with 150 now and
        // a change of 50 the label counts from 100 to 150. A label that is out of sight or has no
        // JumpNumberText gets 150 at once.
        if (change != 0 && text.Object.ShownInTree && text.Get<JumpNumberText>() is { } jump)
            jump.ChangeTargetWithAnim(now - change, now, write);
        else if (change != 0)
            write(now);
        (isDue, change) = (false, 0);
    }

    // Hearts

    public void ChangeAddTimeBtnState(bool isImmediate)
    {
        var isEndless = PropManager.IsUseSuperHeart;
        PowerImg.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(Icons + (isEndless ? "hud_max.png" : "hud_xin.png"));
        // An empty label cannot be parsed as a number, so the first ShowPower after the endless
        // hearts writes the amount without an animation.
        if (isEndless)
            PowerTxt.Text = "";
        else
            ShowPower(isImmediate);
        AddTimeBtn.Shown = !isEndless && PlayerEnergy() < GetPlayerMaxEnergy();
        // The method can run more than once; without the clearing the handlers would pile up and
        // one tap would open several panels.
        PowerBGImg.Click.Clear();
        PowerBGImg.Click.Add(AddTimeBtn.Shown ? OnAddTimeBtnClick : OnPowerBtnClick);
    }

    void ShowPower(bool isImmediate)
    {
        var power = Global.CurrentPower;
        if (!isImmediate && int.TryParse(PowerTxt.Text, out var shown))
            PowerTxt.Get<JumpNumberText>()!.ChangeTargetWithAnim(shown, power, SetPowerTxt);
        else
            SetPowerTxt(power);
        if (power < GetPlayerMaxEnergy())
            return;
        RecoveryTimeTxt.Text = LanguageManager.Instance.GetText(FullEnergyText);
        shownTime = (-1, 0, 0, 0);
        Global.SetPowerRevTime(0);
    }

    public override void OnFrame()
    {
        var time = (Global.Day, Global.Hour, Global.Minute, Global.Second);
        if (time == shownTime)
            return;
        shownTime = time;
        var isFull = Global.CurrentPower >= GetPlayerMaxEnergy() && !PropManager.IsUseSuperHeart;
        // A full bar without endless hearts keeps its text while less than an hour is on the
        // clock: 4 minutes are skipped, 1 hour is written. Otherwise the time is written unless
        // minute and second are both negative.
        if (time.Day >= 1 || time.Hour >= 1 || !isFull && time is not { Minute: < 0, Second: < 0 })
            RecoveryTimeTxt.Text = TwoUnits(time.Day, time.Hour, time.Minute, time.Second);
    }

    /// <summary>A letter on the heart: friends have sent some, or wait for one.</summary>
    public void CheckShowTheHeartLetter()
    {
        SendMeHeartFriendInfoList = Global.FBPFmanager.GetSendMeHeartFriendIdList();
        AskMeForHeartFriendInfoList = Global.FBPFmanager.GetAskMeForHeartFriendList();
        // Hearts that friends sent count only while energy is below its maximum; with full energy
        // the letter needs a friend who asks and can still be sent a gift.
        Letter.Shown = PlayerEnergy() < GetPlayerMaxEnergy() && SendMeHeartFriendInfoList.Count > 0
            || AskMeForHeartFriendInfoList.Exists(static friend => CanSentGift(friend.userId ?? ""));
    }
}
