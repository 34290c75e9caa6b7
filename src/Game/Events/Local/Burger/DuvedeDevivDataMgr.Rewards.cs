/*
 * Keeps which chests are claimed, works out which ones wait, and starts the burger over. Both
 * dictionaries are filled from the table by ReadTable, and the order of the keys in
 * PointReceivedStateDic is the order of the stages. A chest waits when the score has reached the
 * end of its stage and it is unclaimed; WaitingPoints decides this for the red dot and for
 * TakeWhatWaits.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// A chest for each point; the last one may hold a picture for the player's profile.
public partial class DuvedeDevivDataMgr
{
    /// <summary>By point: whether its chest was claimed.</summary>
    public OrderedDictionary<int, bool> PointReceivedStateDic = [];
    public OrderedDictionary<int, List<DuvedeDevivReward>> DuvedeDevivRewardDic = [];

    int avatarItemId;

    public int GetAvatarItemId() => avatarItemId;
    public List<DuvedeDevivReward>? GetPointRewardData(int point) => DuvedeDevivRewardDic.GetValueOrDefault(point);
    public bool GetPointReceivedState(int point) => PointReceivedStateDic.GetValueOrDefault(point);
    /// <summary>
    /// An empty table must give false here, as All is true for no elements and the panel would
    /// start a reset.
    /// </summary>
    public bool GetAllCheckPointRewardState() => PointReceivedStateDic.Count > 0 && PointReceivedStateDic.Values.All(static claimed => claimed);

    public void SetCheckPointRewardState(int checkpoint, bool state)
    {
        // Writing an unknown point would add a key, and each key counts as a stage.
        if (!PointReceivedStateDic.ContainsKey(checkpoint))
            return;
        PointReceivedStateDic[checkpoint] = state;
        if (state)
            SetReceivedPoint(checkpoint);
    }

    /// <summary>
    /// The argument is a point, not the number of a stage.
    /// </summary>
    public bool SetReceivedPoint(int stage)
    {
        if (!PlayerRuntimeData.SetBQReceivedPoint(stage))
            return false;
        PointReceivedStateDic[stage] = true;
        return true;
    }

    /// <summary>From the start again, within the same event.</summary>
    public void DuvedeDevivReset()
    {
        // The keys are copied, so the loop does not enumerate the dictionary it writes to.
        foreach (var point in PointReceivedStateDic.Keys.ToArray())
            PointReceivedStateDic[point] = false;
        PlayerRuntimeData.ResetBQReceivedPoint();
        ResetTotalScore();
        // Copies totalScore, so it must follow ResetTotalScore.
        SetScoreBeforeOpen();
        SetAnimState(false);
        AnimList.Clear();
    }

    public bool CheckIsNeedNotice() => WaitingPoints().Any();

    IEnumerable<int> WaitingPoints()
    {
        // Reading the score first may reload the record, which refills the dictionary; inside the
        // query that would happen during enumeration. With points 2, 3 and 5 and a score of 5,
        // points 2 and 3 can wait, as their stages end at 2 and 5, but the last ends at 10.
        var score = TotalScore;
        return from point in PointReceivedStateDic where !point.Value && GetTargetScore(GetStageByPoint(point.Key)) <= score select point.Key;
    }

    /// <summary>What the chest of a point holds. The last one begins with the picture, as long as the player does not have it.</summary>
    public List<Goods> ContentsOf(int point)
    {
        var contents = (GetPointRewardData(point) ?? []).ConvertAll(static reward => new Goods(reward.itemId, reward.param));
        if (point == FinalNeedScore && CheckAvatarIsUnLock() > 0)
            contents.Insert(0, new(avatarItemId, 1));
        return contents;
    }

    List<Goods> TakeWhatWaits()
    {
        List<Goods> waiting = [];
        // Copied because the loop changes the claims that the lazy query reads.
        foreach (var point in WaitingPoints().ToArray())
        {
            waiting.AddRange(ContentsOf(point));
            SetCheckPointRewardState(point, true);
        }
        return waiting;
    }

    public bool CheckTheFinalRewardState() =>
        PointReceivedStateDic.TryGetValue(FinalNeedScore, out var isClaimed) && !isClaimed && TotalScore >= TotalNeedScore && CheckAvatarIsUnLock() != 0;

    /// <summary>The picture that can still be won, or 0.</summary>
    public int CheckAvatarIsUnLock()
    {
        var pictures = CDManager.Data<HeadImageInfoTable>();
        // Gives the picture's own id, not its item id; 0 also when no picture has that item or the
        // player owns it.
        return pictures.HeadImageInfoDic.Values.FirstOrDefault(picture => picture.itemID == avatarItemId) is { id: not 0 } picture && !pictures.CheckItemUnLock(avatarItemId) ? picture.id : 0;
    }

    public void NotifyDuvedeDevivCanGetReward() => RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_DuvedeDeviv);
    public void OnPlayerGetReward() => NotifyDuvedeDevivCanGetReward();
}
