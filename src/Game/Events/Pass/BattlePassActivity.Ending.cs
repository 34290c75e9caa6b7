using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

// The gifts of a season do not leave with it.
public partial class BattlePassActivity
{
    const int SeasonFrame = 24;

    // The next season may be announced already: its number and stages step aside meanwhile.
    List<Goods> TakeWhatWaits()
    {
        var season = PlayerRuntimeData.GetBattlePassPhaseNum();
        if (StagesOf(season) is not { } stages)
            return [];
        var next = (localEventId, isMiniPass, seasonRewardList);
        (localEventId, isMiniPass, seasonRewardList) = (season, PlayerRuntimeData.GetBattlePassIsMiniPass(), stages);
        try
        {
            return TakeAll();
        }
        finally
        {
            (localEventId, isMiniPass, seasonRewardList) = next;
        }
    }

    List<Goods> TakeAll()
    {
        List<StageRewardItem> waiting = [];
        foreach (var (stage, track, gift) in WaitingGifts().ToArray())
        {
            Take(stage, track);
            waiting.AddRange(gift.rewards ?? []);
        }
        if (IsLastBoxFull)
            waiting.AddRange(TakeLastBox());
        waiting.RemoveAll(static item => item.type == SeasonFrame);   // the player has it since he bought the ticket
        return PassPrize.Draw(waiting);
    }

    List<NewSeasonStage>? StagesOf(int season)
    {
        if (SeasonRewardInfo?.eventId == season)
            return SeasonRewardInfo.stages;
        return BinarySave.Load<GetSeasonDataResult>(SeasonFile) is { } saved && saved.eventId == season && IsWhole(saved) ? saved.stages : null;
    }
}
