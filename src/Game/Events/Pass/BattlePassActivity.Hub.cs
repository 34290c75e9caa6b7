using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// What the rest of the game knows of it.
public partial class BattlePassActivity
{
    public static readonly HubEntry Entry = new(HubEntries.BattlePass, static () => Instance.CheckIfNotTimeOut(), static () => Instance.GetActivityTimeSpan().TotalSeconds, static () => Instance.OpenSeason())
    {
        TakeScore = static () => Instance.TakeSeasonScore(),
        Farewell = (200710, 200709),
        Dot = (RedPoint.ERedPointEventType.ERPET_BattlePassBtn, ESubjectType.ENET_BattlePassCanGetReward, static () => Instance.CheckIsHaveRewardWait2Get()),
        CountsHere = static () => FestivalActivityData.Instance.CheckActivityMapIsCanAddBattlePassScore(),
        WinLevel = static level => Instance.CheckActivityScore(level.battlePassScore),
        Won = (EProp.EP_BattlePassScore, static level => Instance.CheckCanShowBattlePassScoreIcon() && !IsWesternMap ? level.battlePassScore : 0),
        Message = (RemoteConfigManager.SeasonEvent, static value => Instance.initBattlePassInfo(value)),
    };

    void OpenSeason()
    {
        if (isInited)
        {
            UIManager.OpenPanel(GetBattlePassDialogName());
            return;
        }
        UIManager.OpenPanel("NetOffLineDialog");
        initBattlePassInfo("");
    }

    int TakeSeasonScore()
    {
        var score = localAddScore;
        if (score > 0)
            RestLocalAddScore();
        return score;
    }
}
