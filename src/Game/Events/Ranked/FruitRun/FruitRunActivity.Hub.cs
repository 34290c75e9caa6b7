/*
 * Describes the fruit race to the hub: when its button shows, how long it still counts down, what
 * a click does, and what its red dot and notification depend on. The hub calls the lambdas when it
 * needs a value, and each goes through Instance, so the answers follow the present state. A won
 * level comes in through WinLevel and ends in AddSelfScore; the metres gained go out again through
 * TakeScore.
 */
using static Tobrellan.Game.ActivityNotificationManager;

namespace Tobrellan.Game;

// What the rest of the game knows of it.
public partial class FruitRunActivity
{
    public static readonly HubEntry Entry = new(HubEntries.FruitRun, static () => Instance.CheckIfCanDisplayOnCityMapUI(), static () => Instance.CheckNeedCDTime() ? Instance.GetRemainSecond() : 0, static () => Instance.ActivityUIIconBtnOnClick())
    {
        Contest = static () => Instance,
        Outlasts = true,
        TakeScore = static () => Instance.TakeMetres(),
        Dot = (RedPoint.ERedPointEventType.ERPET_FruitRunBtn, ESubjectType.ENET_FruitRunCharacterId, static () => !Instance.IsHaveCharacterId()),
        Notice = new(EActivityType.EAT_FruitRun, "FruitRun", "FruitRunNotification",
            static () => Instance.GetActivityStatus() == FruitRunActivityStatus.IsAcitve && !Instance.IsHaveCharacterId(),
            static () => (PlayerRuntimeData.GetFruitInfo()!.eventId, PlayerRuntimeData.GetFruitInfo()!.endTime ?? ""),
            static () => Instance.GetEndtimeRemainTime(), static hub => hub.GetFruitRunObj()),
        WinLevel = static _ => Instance.AddSelfScore(PlayerLevelData.CurComboScore),
        Above = ([], "FruitRunPanel FruitRunIntroductionPanel"),
        Reported = ("isFruitRunOn", static () => Instance.GetActivityStatus() == FruitRunActivityStatus.IsAcitve && Instance.IsHaveCharacterId()),
    };

    /// <summary>
    /// Hands out the metres gained since the last call and sets them back to 0, so the same metres
    /// are not counted twice. With nothing gained, the save is not written.
    /// </summary>
    int TakeMetres()
    {
        var metres = GetAddationScoreRecord();
        if (metres != 0)
            ClearAddationScoreRecord();
        return metres;
    }
}
