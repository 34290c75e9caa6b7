/*
 * Shows the number of hearts or, while a super heart is in use, another picture without a number.
 * ChangeAddTimeBtnStatus is the central refresh: it writes the count, picks the picture and
 * decides what a tap does, while OnFrame writes the clock from Global when it has changed. A spent
 * heart is kept on the counter through IsPlayReduceEnergy until ReduceHeartHandle plays its loss.
 * CheckShowTheHeartLetter sets openFriendParam, which both the advert notice and the tap for more
 * hearts go by.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GameAds;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

// The energy counter: hearts, the time until the next one, letters from friends.
public partial class PlayerInfoPanel
{
    const int FullEnergyText = 200332;
    const double NoticePause = 4 * 3600;

    public List<TobrellanApi.Friend> SendMeHeartFriendInfoList = [];
    public List<TobrellanApi.Friend> AskMeForHeartFriendInfoList = [];

    /// <summary>The page that the friends dialog opens on; empty without a letter.</summary>
    public string openFriendParam = "";

    public bool isHeartMax;

    (int, int, int, int) shownTime = (-1, 0, 0, 0);

    static bool HasRoom => PlayerRuntimeData.PlayerEnergy() < GetPlayerMaxEnergy() && !PropManager.IsUseSuperHeart;

    public void ChangeAddTimeBtnStatus(bool isImmediate)
    {
        if (PropManager.IsUseSuperHeart)
        {
            WritePower("");
            Show(PowerImg, AssetsManager.LoadSpriteFromSpriteAtlas(Common + "hud_max.png"));
        }
        else
        {
            ShowPower(isImmediate);
            Show(PowerImg, AssetsManager.LoadSpriteFromSpriteAtlas(Common + "hud_xin.png"));
            CheckFull();
        }
        if (AddTimeBtn is not { } plus)
            return;
        plus.Object.Shown = HasRoom;
        // The handler is picked by HasRoom at this moment, so the method must run again when the
        // energy changes. Clearing first keeps a single handler on the button.
        PowerBGImg?.Click.Clear();
        PowerBGImg?.Click.Add(HasRoom ? OnAddTimeBtnClick : OnFullEnergyClick);
    }

    /// <summary>
    /// With a spent heart still to be played, 4 left are written as 5 outside a restaurant. In a
    /// run up, a text that is no number, such as the empty one of a super heart, makes the run
    /// start at the target itself.
    /// </summary>
    void ShowPower(bool isImmediate)
    {
        var power = Global.CurrentPower;
        if (PlayerRuntimeData.IsPlayReduceEnergy)
            WritePower($"{(IsInTheRest ? power : power + 1)}");     // one is still to be seen flying off
        else if (isImmediate || PowerCountTxt?.Get<JumpNumberText>() is not { } jump)
            WritePower($"{power}");
        else
            jump.ChangeTargetWithAnim(int.TryParse(PowerCountTxt.Text, out var shown) ? shown : power, power, SetPowerTxt);
    }

    void CheckFull()
    {
        isHeartMax = Global.CurrentPower >= GetPlayerMaxEnergy();
        if (!isHeartMax)
            return;
        if (RecoveryTimeTxt is { } text)
            text.Text = LanguageManager.Instance.GetText(FullEnergyText);
        if (PowerCountTxt is { } count)
            count.Object.Shown = true;
        // Forgets the last time written, so that OnFrame replaces the full text later even if the
        // clock then reads the same as before.
        shownTime = (-1, 0, 0, 0);
        Global.SetPowerRevTime(0);
    }

    void WritePower(string text)
    {
        if (PowerCountTxt is { } label)
            label.Text = text;
    }

    public override void OnFrame()
    {
        var time = (Global.Day, Global.Hour, Global.Minute, Global.Second);
        if (time == shownTime || RecoveryTimeTxt is not { } text)
            return;
        // Leaves the text alone when there is no day or hour to show and the clock is below zero
        // or the hearts are full, which keeps the text from CheckFull. A super heart has its time
        // written even with full hearts.
        if (time.Day < 1 && time.Hour < 1 && (time is { Minute: < 0, Second: < 0 } || (isHeartMax && !PropManager.IsUseSuperHeart)))
            return;
        shownTime = time;
        text.Text = CommonDefine.Common.TwoUnits(time.Day, time.Hour, time.Minute, time.Second);
    }

    /// <summary>A heart was spent: the counter lets go of it.</summary>
    void ReduceHeartHandle()
    {
        if (PlayerRuntimeData.IsPlayReduceEnergy && !PropManager.IsUseSuperHeart && PowerCountTxt is { } text)
        {
            var energy = PlayerRuntimeData.PlayerEnergy();
            text.Text = $"{energy + 1}";
            var place = text.Object;
            // With 4 left, the 5 fades out in 0.5. Then the 4 is set at 1.5 times its size while
            // unseen, and shrinks into place as it fades in.
            Tweens.Line(text)
                .Then(text.FadeTo(0, 0.5))
                .Do(() =>
                {
                    place.LocalScale = new Vector3(1.5f);
                    text.Text = $"{energy}";
                })
                .Then(place.ScaleTo(0.8f, 0.5).Ease(Ease.InCubic))
                .Then(place.ScaleTo(1.2f, 0.2).Ease(Ease.OutBack))
                .Then(place.ScaleTo(0.9f, 0.05).Ease(Ease.OutBack))
                .Then(place.ScaleTo(1.1f, 0.05).Ease(Ease.OutBack))
                .Then(place.ScaleTo(1, 0.1).Ease(Ease.OutBack))
                .At(0.5, text.FadeTo(1, 0.3))
                .OnDone(() => BeginnerGuideManager.Instance.CheckTutorial(TriggerType.ReduceEnergyInMap, null, null, null, null));
        }
        // Cleared even if nothing was played, or ShowPower would go on adding one.
        PlayerRuntimeData.IsPlayReduceEnergy = false;
    }

    /// <summary>There is room for more hearts: fills them up one by one.</summary>
    public void RefreshIsHeartMax()
    {
        isHeartMax = Global.CurrentPower >= GetPlayerMaxEnergy();
        if (PowerCountTxt is not null)
            AddHeart(Global.CurrentPower + 1);
    }

    /// <summary>
    /// Calls itself at the end of its 0.3 second pulse. From 2 of 5 hearts it writes 3, 4 and 5;
    /// after the last one the energy is stored and the button refreshed.
    /// </summary>
    void AddHeart(int count)
    {
        WritePower($"{count}");
        var place = PowerCountTxt!.Object;
        Tweens.Line(place).Then(place.ScaleTo(1.2f, 0.2)).Then(place.ScaleTo(1, 0.1)).OnDone(() =>
        {
            var most = GetPlayerMaxEnergy();
            if (count < most)
            {
                AddHeart(count + 1);
                return;
            }
            PlayerRuntimeData.PlayerEnergy(most, true);
            ChangeAddTimeBtnStatus(true);
        });
    }

    /// <summary>A letter on the heart: friends have sent some, or wait for one.</summary>
    public void CheckShowTheHeartLetter()
    {
        if (Letter is null || Global.FBPFmanager.Live() is not { } friends)
            return;
        Letter.Shown = false;
        SendMeHeartFriendInfoList = friends.GetSendMeHeartFriendIdList();
        AskMeForHeartFriendInfoList = friends.GetAskMeForHeartFriendList();
        var canReceive = PlayerRuntimeData.PlayerEnergy() != GetPlayerMaxEnergy() && SendMeHeartFriendInfoList.Count > 0;
        var canSend = AskMeForHeartFriendInfoList.Exists(static friend => PlayerRuntimeData.CanSentGift(friend.userId ?? ""));
        // Hearts to receive go before hearts to send. The empty string clears the page of an
        // earlier letter.
        openFriendParam = canReceive ? "receive" : canSend ? "send" : "";
        if (openFriendParam.Length == 0)
            return;
        Letter.Shown = true;
        Letter.Get<StateClips>()?.Reset();
    }

    /// <summary>An advert can bring hearts.</summary>
    void CheckPowerHUDRedNotice(bool isShowHUD)
    {
        if (powerNoticeTran is not { } notice)
            return;
        var energy = PlayerRuntimeData.PlayerEnergy();
        // Counted in seconds, the unit of NoticePause: the ticks are divided by 10,000,000 first.
        // After 5 hours this gives 18000, above the pause of 14400.
        var passed = Global.GetLocalTime().Ticks / TimeSpan.TicksPerSecond - PlayerRuntimeData.GetDoubEnergyBuyPlayAdsTickes();
        // The test of energy and letter mirrors OnAddTimeBtnClick: the notice shows where a tap
        // opens EnergyBuyPanel and not the friends dialog.
        notice.Shown = passed > NoticePause && HasRoom && (energy > 0 || openFriendParam.Length == 0)
            && AdsManager.IsRewardedAdReady(AdPlacement.RewardedVideoMoreHearts);
        if (!notice.Shown || !isShowHUD)
            return;
        var effects = new List<Particles>();
        notice.AllBelow(effects);
        foreach (var effect in effects)
        {
            effect.Stop();
            effect.Play();
        }
    }
}
