using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.VezGreenHouse;

/// <summary>The green house: every win waters a plant, which grows in stages. Each stage has a gift box.</summary>
public partial class GreenHouseManager : Singleton<GreenHouseManager>
{
    public const int FinalFlower = 103003;

    public int GiftBoxNum = 4;

    /// <summary>Flowers, and the look that each gives to the lamps of the yacht.</summary>
    public Dictionary<int, int> FlowerList = new() { [103001] = 4, [103002] = 5, [FinalFlower] = 6 };
    public List<int> ShowedFLowers = [];   // that the yacht has placed already

    public int EnterBtnFraction;      // points that the hub has not shown yet
    public bool NeedShowLeafScore;    // the win panel has to show one

    static List<VezGreenhouseInfo> Stages => CDManager.Data<VezGreenhouseInfoTable>().VezGreenhouseInfo;

    // Its time

    public bool CheckActivityAct()
    {
        var now = Global.GetServerTimeUtc();
        return (now > StartTime && now <= EndTime) || LocalizedActivityManager.Instance.CheckActiveGreenHouse();
    }

    static DateTime StartTime => DateText.Read(PlayerRuntimeData.GetGreenHouseStartDate()) ?? default;
    static DateTime EndTime => DateText.Read(PlayerRuntimeData.GetGreenHouseEndDate()) ?? default;

    public string GetAcitvityStartTime() => DateText.Write(StartTime);
    public string GetActivityEndTime() => DateText.Write(EndTime);
    public TimeSpan GetActiveLeftTime() => EndTime - Global.GetServerTimeUtc();

    // The score

    public int GetTotalScore() => PlayerRuntimeData.GetGreenHouseTotalScore();
    public int GeteScoreBeforeOpen() => PlayerRuntimeData.GetGreenHouseScoreBeforeOpen();

    public void AddTotalScore(int Score)
    {
        if (!PlayerRuntimeData.CheckGreenHouseSaveData())
            return;
        PlayerRuntimeData.SetGreenHouseTotalScore(GetTotalScore() + Score);
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_VezGreenHouse);
    }

    /// <summary>The panel has shown all points.</summary>
    public void UpdateSorce()
    {
        if (GeteScoreBeforeOpen() != -1 && GeteScoreBeforeOpen() < GetTotalScore())
            PlayerRuntimeData.SetGreenHouseScoreBeforeOpen(GetTotalScore());
    }

    /// <summary>Leaves that were won elsewhere may have passed the end; a won level puts that right.</summary>
    public bool CheckGreenHouseScoreHasLimit()
    {
        var final = GetTargetScore(Stages.Count);
        if (GetTotalScore() < final)
            return false;
        PlayerRuntimeData.SetGreenHouseTotalScore(final);
        return true;
    }

    public void GreenHouseResetScore()
    {
        PlayerRuntimeData.SetGreenHouseScoreBeforeOpen(0);
        PlayerRuntimeData.SetGreenHouseTotalScore(0);
        PlayerRuntimeData.ClearGreenHouseTreasureChestIds();
    }

    public void RefershEnterBtnFraction() => EnterBtnFraction = 0;

    // Stages, from 1

    public List<int> GetCheckPoints() => Stages.ConvertAll(static stage => stage.check);
    public int GetTargetScore(int stage) => Stages.Where(row => row.id <= stage).Sum(static row => row.check);
    public int GetScoreByStage(int stage) => Stages.Find(row => row.id == stage)?.check ?? -1;

    /// <summary>The last stage that is done, 0 if none is.</summary>
    public int GetMaxComplateStageWithScore(int score)
    {
        var stage = Stages.Count;
        while (stage > 0 && score < GetTargetScore(stage))
            stage--;
        return stage;
    }

    public int GetStageWithScore(int score) => GetMaxComplateStageWithScore(score) + 1;

    // Gift boxes, from 0

    public List<int>? GetReceivedGiftBoxList() => PlayerRuntimeData.GetGreenHouseTreasureChestIds();
    public List<int>? GetGreenHouseTreasureChestIds() => GetReceivedGiftBoxList();
    public void AddGreenHouseTreasureChestId(int ChestId) => PlayerRuntimeData.AddGreenHouseTreasureChestId(ChestId);
    public List<int> GetNotClaimedGiftBoxList() => GetReceivedGiftBoxList() is { } claimed ? [.. Enumerable.Range(0, GiftBoxNum).Except(claimed)] : [];
    public List<int> GetAvailableGiftBoxList(int Score) => GetNotClaimedGiftBoxList().FindAll(box => box < GetMaxComplateStageWithScore(Score));
    public List<int> GetLockGiftBoxList(int Score) => GetNotClaimedGiftBoxList().FindAll(box => box >= GetMaxComplateStageWithScore(Score));

    /// <summary>Flowers are given once. The last gift always has one for who lacks it.</summary>
    public List<Goods> ContentsOf(int stage)
    {
        var contents = Gift.Sum(Stages.Find(row => row.id == stage)?.items.Select(static item => new Goods(item.itemId, item.param)) ?? []);
        if (stage == GiftBoxNum && !contents.Exists(static goods => goods.Id == FinalFlower))
            contents.Add(new(FinalFlower, 1));
        contents.RemoveAll(goods => FlowerList.ContainsKey(goods.Id) && PropManager.HaveProp(goods.Id));
        return contents;
    }

    List<Goods> TakeWhatWaits()
    {
        var boxes = GetAvailableGiftBoxList(GetTotalScore());
        boxes.ForEach(AddGreenHouseTreasureChestId);
        return [.. Gift.Sum(boxes.SelectMany(box => ContentsOf(box + 1))).Select(goods => FlowerList.ContainsKey(goods.Id) ? goods with { Count = 1 } : goods)];
    }

    public bool CheckIsNeedNotice() =>
        GetMaxComplateStageWithScore(GetTotalScore()) > (GetReceivedGiftBoxList() is { Count: > 0 } claimed ? claimed.Max() + 1 : 0);

    public bool CheckIsNeedAutoOpenPanel() => CheckActivityAct() && CheckIsNeedNotice();
}
