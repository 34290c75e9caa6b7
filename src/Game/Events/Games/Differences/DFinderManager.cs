using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Find the differences: which pictures come next, and what has been found in them.</summary>
public sealed class DFinderManager : Singleton<DFinderManager>, IMiniGame
{
    public const MiniGameType MyType = MiniGameType.D_Finder;
    const string Preview = "DFinderPreviewPanel";
    const int FirstLevel = 15;   // of the first city

    readonly MiniGameManager _miniGameManager = MiniGameManager.Instance;

    /// <summary>What one step of a pinch adds to the scale.</summary>
    public double ZoomFactor = 0.1;
    public bool IsShowIngPreviewWindow;

    /// <summary>The areas that were found in this game.</summary>
    public List<int> AeraList { get; } = [];

    public int NowFinderId
    {
        get => PlayerRuntimeData.GetNowFinderId();
        set => PlayerRuntimeData.SetNowFinderId(value);
    }

    public List<int> PlayedFinderIds => PlayerRuntimeData.GetPlayedFinderId() ?? [];

    /// <summary>The pictures of the next game.</summary>
    public FindDiffInfo? Pictures
    {
        get
        {
            var id = GetRandomNowFinderId();
            return CDManager.Data<FindDiffInfoTable>().FindDiffInfo.Find(row => row.Id == id);
        }
    }

    /// <summary>They stay chosen until they are won or skipped. -1 if all were played.</summary>
    public int GetRandomNowFinderId()
    {
        if (NowFinderId is >= 1 and var chosen)
            return chosen;
        var played = PlayedFinderIds;
        var left = CDManager.Data<FindDiffInfoTable>().FindDiffInfo.Select(static row => row.Id).Where(id => !played.Contains(id)).Distinct().ToList();
        if (left.Count == 0)
            return -1;
        NowFinderId = left[Rand.Int(0, left.Count)];
        return NowFinderId;
    }

    public bool CheckActive() => GetRandomNowFinderId() != -1 && PlayerRuntimeData.PlayerPassedMaxLevel(1) >= FirstLevel && _miniGameManager.MiniGameType == MyType;

    public void OpenMiniGame(bool isAutoOpen)
    {
        if (_miniGameManager.MiniGameType != MyType || IsShowIngPreviewWindow || UIManager.CheckPanelOpeningByName(Preview))
            return;
        var queue = MultiPanelCtrl.Instance;
        if (!isAutoOpen && queue.GetPanelShowListCount() < 1 && queue.GetPanelOpeningListCount() < 1)
            UIManager.OpenPanel(Preview);
        else if (!queue.LevelPanelIsWaitingOpen())
            queue.AddOneUncontrolledAutoOpenData(Preview, null, null, -1);
    }

    public void AddPlayedFinderId(int finderId) => PlayerRuntimeData.AddPlayedFinderId(finderId);

    public void SetIsShowIngPreviewWindow(bool isShowing) => IsShowIngPreviewWindow = isShowing;

    /// <summary>Won or skipped: other pictures come, after ten more levels.</summary>
    public void Finish()
    {
        _miniGameManager.ClearMiniGame();
        AddPlayedFinderId(NowFinderId);
        NowFinderId = 0;
    }
}
