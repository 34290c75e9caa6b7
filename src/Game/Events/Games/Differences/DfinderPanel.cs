/*
 * Runs one game of differences, from filling the panel to a win or a loss. Fill takes the current
 * pictures from DFinderManager, builds the rows of hearts and stars, hangs both pictures and
 * starts the clock. While the panel is shown, clicks reach it as messages: a find goes through
 * OnFound and ShowFind, a wrong tap through OnWrongTap and LoseHeart. Finder.AeraList, which
 * FindAera fills, is the shared record of what has been found. The outcome is settled at once, and
 * coroutines only play it out afterwards under named touch locks.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Two pictures side by side: the player clicks what differs, before time and hearts run out.</summary>
public sealed partial class DfinderPanel : OfferPanel
{
    const string Messages = DFinderItem.Messages;
    const string DFinderItemPath = "Assets/Activity/MIniGame/DFinder/Prefabs/FinderItem_{0}.prefab";
    const string SelectLightPath = "Assets/Effect/prefab/Effect_UI_Tuowei_baise.prefab";
    const int Lesson = 4457;
    const float SlotGap = 15, TextRoom = 190;
    const double TrailSeconds = 0.5;

    // From the template
    public SceneObject HeartBase = null!, HeartItem = null!, ProgressBase = null!, ProgressItem = null!;
    public Label ProgressText = null!;
    public SceneObject FinderLeftRoot = null!, FinderRightRoot = null!;
    public DFinderGameWinPanel gameWinPanel = null!;

    readonly List<DFinderEnergyItem> _heartItemList = [], _progressItemList = [];   // the newest first
    FindDiffInfo _finderItemInfo = new();
    DFinderItem? _leftItem, _rightItem;
    int _findedAeraCount;
    bool isOver;   // won or lost; the first ending counts

    static DFinderManager Finder => DFinderManager.Instance;

    public int AeraCount
    {
        get => _findedAeraCount;
        // Setting the count also rewrites the label, so _finderItemInfo must be in place first, as
        // Found reads the total from it.
        set
        {
            _findedAeraCount = value;
            ProgressText.Text = Found;
        }
    }

    string Found => $"{_findedAeraCount}/{_finderItemInfo.DiffAmount}";

    public override void Init()
    {
        base.Init();
        PromptBtn.Click.Add(AskForHint);
        InitDialogs();
    }

    public override void OnShow()
    {
        var bus = MessageManager.Instance;
        bus.RegisterMessage<SceneObject, int, bool>(Messages, "DFinderClickSelectAera", OnFound);
        bus.RegisterMessage(Messages, "DFinderClickTips", OnHintFound);
        bus.RegisterMessage(Messages, "DFinderTouchError", OnWrongTap);
    }

    public override void OnHide()
    {
        var bus = MessageManager.Instance;
        bus.RemoveMessage<SceneObject, int, bool>(Messages, "DFinderClickSelectAera", OnFound);
        bus.RemoveMessage(Messages, "DFinderClickTips", OnHintFound);
        bus.RemoveMessage(Messages, "DFinderTouchError", OnWrongTap);
    }

    protected override void Fill()
    {
        Touches.Multi = true;
        // The list outlives the panel in the manager, so it is emptied before a game as well as in
        // Close.
        Finder.AeraList.Clear();
        if (Finder.Pictures is not { } pictures)
        {
            Log.Error("DFinderPanel: no pictures are left");
            After(0, nameof(Close));
            return;
        }
        // Everything below reads this: Hang needs the Id, and Found needs the DiffAmount.
        _finderItemInfo = pictures;
        (isOver, _leftTime, _tipsCount) = (false, 0, pictures.FreeTipsAmount);
        HideDialogs();
        FillRow(HeartBase, HeartItem, _heartItemList, pictures.Heart, 0, 0);
        // The progress row keeps its first child and gets TextRoom of extra width, while the heart
        // row is rebuilt from nothing.
        FillRow(ProgressBase, ProgressItem, _progressItemList, pictures.DiffAmount, 1, TextRoom);
        _progressItemList.Reverse();   // hearts go from the right, stars come from the left
        AeraCount = Finder.AeraList.Count;

        _leftItem = Hang(FinderLeftRoot, isLeft: true);
        _rightItem = Hang(FinderRightRoot, isLeft: false);
        if (_leftItem is not null && _rightItem is not null)
        {
            // Each picture is given the other's touch object as its partner, which is possible
            // only once both have loaded.
            _leftItem.SetMoveAdditional(_rightItem.TouchManager.Object);
            _rightItem.SetMoveAdditional(_leftItem.TouchManager.Object);
        }
        ShowHints();
        // Both price signs start hidden even without free hints; the next call of ShowHints brings
        // back the one that applies.
        PromptAds.Shown = PromptDiamond.Shown = false;
        DiamondText.Text = CommonDefine.Common.TransCurrentToMillionString(PlayerRuntimeData.PlayerDiamons());
        StartClock();
        gameWinPanel.Object.Shown = false;
        VoiceManager.PlayDfinderBgMusic(true);
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        if (IsOpened && GuidedSteps.Give(Lesson))
            Run(WaitForLesson());
    }

    IEnumerator<Wait> WaitForLesson()
    {
        // The lesson must not cost playing time, so the clock stands until the guided steps end.
        PauseClock();
        yield return GuidedSteps.End;
        ResumeClock();
    }

    public override void Close()
    {
        // A second call does nothing, so the clean-up below runs once for each opening.
        if (!IsOpened)
            return;
        base.Close();
        Finder.AeraList.Clear();
        StopClock();
        StopNudge();
        // A sequence cut short between locking and unlocking would leave touches disabled, so each
        // known name is released here.
        foreach (var name in locks)
            Lock(name, false);
        gameWinPanel.Release();
        (_isAdsRevival, _isInTips) = (false, false);
        VoiceManager.PlayDfinderBgMusic(false);
    }

    /// <summary>The win screen has been seen.</summary>
    public void WinPanelCloseCB() => Close();

    // A row of markers, from the left; what it begins with stays.
    void FillRow(SceneObject row, SceneObject template, List<DFinderEnergyItem> items, int count, int kept, float room)
    {
        // Going backwards keeps the remaining indices valid while children are destroyed.
        for (var i = row.Count - 1; i >= kept; i--)
            row[i].Destroy();
        items.Clear();
        var pitch = template.Box!.Width + SlotGap;
        row.Box!.Width = pitch * count + room;
        for (var i = 0; i < count; i++)
        {
            var item = template.Copy(row);
            // Centres the markers: with a pitch of 100, three hearts stand at -100, 0 and 100.
            // With a room of 190 they all shift by -95 + 30 = -65, to -165, -65 and 35, which
            // leaves space at the right.
            item.LocalPosition = new((i + 0.5f) * pitch - (row.Box.Width - room) / 2 + (room > 0 ? -room / 2 + SlotGap * 2 : 0), 0, 0);
            item.Shown = true;
            items.Insert(0, item.Get<DFinderEnergyItem>()!);
        }
    }

    /// <summary>
    /// Clears the root and loads the prefab named after the Id. The result is null when the prefab,
    /// its Frame or the component is missing, and callers go on without that picture.
    /// </summary>
    DFinderItem? Hang(SceneObject root, bool isLeft)
    {
        for (var i = root.Count - 1; i >= 0; i--)
            root[i].Destroy();
        var item = AssetsManager.LoadInstance(string.Format(DFinderItemPath, _finderItemInfo.Id), root)?.Child("Frame")?.Get<DFinderItem>();
        item?.InitFindItem(isLeft);
        return item;
    }

    // A difference

    void OnFound(SceneObject area, int index, bool isLeft)
    {
        if (isOver)
            return;
        VoiceManager.PlayFindDiffTouchArea(true);
        StopNudge();
        (isLeft ? _rightItem : _leftItem)?.ShowAeraImageByIndex(index);
        // FindAera adds its index before it sends the message, so the current find is already
        // counted: the fifth of five makes this true.
        var isWon = Finder.AeraList.Count >= _finderItemInfo.DiffAmount;
        if (isWon)
            Win();
        Run(ShowFind(area, isWon));
    }

    // The prize is the player's before anything is shown, and no other game is due.
    void Win()
    {
        EndGame();
        Gift.Grant(_finderItemInfo.FindDiffReward.Select(static part => new Goods(part.ItemId, part.ItemCount)), startsEnergy: true);
        Finder.Finish();
        PlayerRuntimeData.Save();
    }

    IEnumerator<Wait> ShowFind(SceneObject area, bool isWon)
    {
        Lock("ShowFindAnim", true);
        // The first unlit star from the left, because Fill reversed this list. It is null when no
        // star is unlit, and then only the wait and the lock remain.
        var slot = _progressItemList.Find(static item => !item.CheckItemIsHaveEnergy());
        var trail = AssetsManager.LoadInstance(SelectLightPath, Object);
        AeraCount = Finder.AeraList.Count;
        if (trail is not null && slot is not null)
        {
            trail.Position = area.Position;
            trail.MoveTo(slot.Object.Position, TrailSeconds);
        }
        // Waits even without a trail, so the pace is the same when the effect fails to load.
        yield return Wait.Seconds(TrailSeconds);
        trail?.Destroy();
        if (slot is not null)
        {
            Tweens.Steps(slot.Object, null, (1.2f, 0.1f), (0.9f, 0.08f), (1, 0.06f));
            yield return Wait.For(slot.GetEnergy());
        }
        Lock("ShowFindAnim", false);
        if (!isWon)
            yield break;
        // No yield lies between releasing the last lock and taking this one, so no tap gets in
        // between them.
        Lock("ShowWinTextAnim", true);
        yield return Wait.For(Run(ShowResult(ResultTextWin)));
        Lock("ShowWinTextAnim", false);
        gameWinPanel.ShowWinPanel(_finderItemInfo, WinPanelCloseCB);
    }

    // A wrong tap

    void OnWrongTap()
    {
        VoiceManager.PlayFindDiffTouchWrong(true);
        // Finds the rightmost full heart, as FillRow puts later markers at the front. After the
        // end a wrong tap only makes its sound.
        if (isOver || _heartItemList.Find(static item => item.CheckItemIsHaveEnergy()) is not { } heart)
            return;
        // Counted before LoseHeart empties the heart, so one full heart means that this tap loses
        // the game.
        var isLost = _heartItemList.Count(static item => item.CheckItemIsHaveEnergy()) == 1;
        // Ends the game before the animation, so a difference clicked meanwhile is ignored by
        // OnFound.
        if (isLost)
            EndGame();
        Run(LoseHeart(heart, isLost));
    }

    IEnumerator<Wait> LoseHeart(DFinderEnergyItem heart, bool isLost)
    {
        Lock("LostEnergyAnim", true);
        yield return Wait.For(heart.LostEnergy());
        VoiceManager.PlayFindDiffHeartLose(true);
        Lock("LostEnergyAnim", false);
        if (isLost)
            Run(Fail(isTimeUp: false));
    }

    /// <summary>
    /// Both endings pass through here; OnFound, OnWrongTap and AskForHint check the flag and then
    /// refuse.
    /// </summary>
    void EndGame()
    {
        isOver = true;
        PauseClock();
    }

    /// <summary>
    /// A name passed to Lock must also stand here, or Close will not release it.
    /// </summary>
    static readonly string[] locks = ["ShowFindAnim", "ShowWinTextAnim", "LostEnergyAnim", "ShowFileResultTextAnim"];

    static void Lock(string name, bool locked) => TouchEventsManager.SetEventsEnable(TouchEventsType.ShowAnimation, name, !locked, true);
}
