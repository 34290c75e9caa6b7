/*
 * Shows the jigsaw and plays what happens after a claim. Fill draws the saved state, and once the
 * panel has opened CheckAllBoxs claims the boxes that wait. A claim in the task window starts
 * RefershPuzzleState, which shows the piece falling into place and then runs CheckAllBoxs too.
 * That ends with the avatar and frame if the picture is complete. The routines lock taps during
 * animations and free them for reward windows; Close undoes whatever a stopped routine leaves
 * behind.
 */
using Tobrellan.Game.CommonDefine;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

/// <summary>The jigsaw: pieces that are claimed fall into their places, and then the gift boxes open, one after another.</summary>
public sealed class PuzzleActivityPanel : OfferPanel
{
    const int PlainTitle = 212700, Rules = 4397;

    // From the template
    public PuzzleActivityTaskPanel TaskWindow = null!;
    public List<PuzzleItem> PuzzleItems = [];
    public List<PuzzleActivityGiftBox> PuzzleBoxs = [];   // in the order in which they open
    public HelpPage HelpPanel = null!;
    public Button BtnHelp = null!, HelpCloseBtn = null!;
    public SceneObject AllClearItemTransverse = null!, AllClearItemDirection = null!;   // shine over a full row, a full column
    public SceneObject FullMask = null!, FinishAllEffect = null!;
    public SceneObject Pieces = null!, Front = null!;   // below and above the seams
    public Image Image_fullMask = null!, GreyPicture = null!;
    public List<UIText> UIText_title = [];
    public Countdown TimeText = null!;
    public RewardBubble Bubble = null!;

    static PuzzleActivityManager Puzzle => PuzzleActivityManager.Instance;

    public override void Init()
    {
        base.Init();
        BtnHelp.Click.Add(ClickBtnHelp);
        HelpCloseBtn.Click.Add(CloseHelp);
        TaskWindow.Claimed = task => Run(RefershPuzzleState(task));
        foreach (var piece in PuzzleItems)
            piece.PuzzleItemButton.Click.Add(() => Open(piece));
        foreach (var box in PuzzleBoxs)
            box.BoxButton.Click.Add(() => Open(box));
    }

    protected override void Fill()
    {
        InviteFriendsWindow.ShowCounters();
        Sky.Sprite = Puzzle.GetPuzzleActivityBgSprite();
        var picture = Puzzle.GetPuzzleActivityBgFullMaskSprite();
        Image_fullMask.Sprite = GreyPicture.Sprite = picture;
        GreyPicture.Effect!["_Strength"] = 1;
        // A puzzle without a title of its own reports -1 and gets the plain one.
        foreach (var title in UIText_title)
            title.ChangeKey(Puzzle.GetPuzzleActivityTitleKeyID() is not -1 and var own ? own : PlainTitle, true);
        // Comes before the pieces are drawn, so a login task that today's visit finishes already
        // shows as waiting.
        Puzzle.CountLoginDay();
        foreach (var piece in PuzzleItems)
        {
            // A piece that waits to be claimed lies above the seams, the others below them.
            piece.Object.SetParent(Puzzle.CheckPuzzleIsWaitClaim(piece.PuzzleIndex) ? Front : Pieces);
            piece.InitializedUI(picture);
        }
        foreach (var box in PuzzleBoxs)
            box.RefershBoxItem();
        FullMask.Shown = Puzzle.IsComplete;
        AllClearItemTransverse.Shown = AllClearItemDirection.Shown = FinishAllEffect.Shown = HelpPanel.Object.Shown = TaskWindow.Object.Shown = false;
        Bubble.CloseAtOnce();
        TimeText.Ask(static () => Puzzle.GetActivityLeftTime().TotalSeconds, Common.GetFormatTimeFromSecond);
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        // Should the panel no longer be open at this point, no routine is started on it.
        if (!IsOpened)
            return;
        // Boxes and final prizes left from an earlier visit are claimed now, without a tap.
        Run(CheckAllBoxs());
        GuidedSteps.Give(Rules);
    }

    public override void Close()
    {
        // A routine may be stopped between locking and freeing the taps, or while the fireworks
        // sound loops. That is why both are reset here. Boxes it had not reached stay saved as
        // waiting.
        StopAll();
        CancelAll();
        LetTap(true);
        VoiceManager.PlayFireworksSoundLoop(false);
        ActivityPanelNew.OnMap?.RefreshInfo();
        base.Close();
    }

    public override void OnBackKey()
    {
        // Goes from the top layer down: help, then the task window, then the panel itself.
        if (HelpPanel.Object.Shown)
            CloseHelp();
        else if (TaskWindow.Object.Shown)
            TaskWindow.Close();
        else
            base.OnBackKey();
    }

    public void ClickBtnHelp()
    {
        VoiceManager.PlayTouch(true);
        HelpPanel.Show(true);
    }

    void CloseHelp() => HelpPanel.Show(false);

    void Open(PuzzleItem piece)
    {
        if (piece.TaskItem is not { } task)
            return;
        VoiceManager.PlayTouch(true);
        TaskWindow.OpenTaskPanel(task);
    }

    void Open(PuzzleActivityGiftBox box)
    {
        VoiceManager.PlayTouch(true);
        // An opened box tells what it held, a closed one which pieces it needs.
        if (box.BoxIsClaimed)
            Bubble.Toggle(box.Object, Puzzle.BoxRewards(box.BoxId));
        else
            TaskWindow.OpenBoxPanel(box.BoxId);
    }

    // What was claimed is shown

    IEnumerator<Wait> RefershPuzzleState(PuzzleTaskItem task)
    {
        // The template must hold a piece for every task's index, as the result is used without a
        // check.
        var piece = PuzzleItems.Find(one => one.PuzzleIndex == task.PuzzleIndex)!;
        LetTap(false);
        piece.Object.SetParent(Front);
        if (PuzzleActivityManager.EasterEgg(task) is { Count: > 0 } egg)
        {
            yield return Wait.For(Run(piece.ShowEasterEgg()));
            // Taps are free while the rewards are shown, since the routine waits for that window
            // to report back, and locked again for the unlock animation.
            LetTap(true);
            yield return Wait.For(Run(Show(egg)));
            LetTap(false);
        }
        yield return Wait.For(Run(piece.PlayUnlockAnim()));
        piece.Object.SetParent(Pieces);
        LetTap(true);
        // Refreshed once the piece is in place, so a box's count doesn't run ahead of what the
        // player sees.
        foreach (var box in PuzzleBoxs)
            box.RefershBoxItem();
        yield return Wait.For(Run(CheckAllBoxs()));
    }

    IEnumerator<Wait> CheckAllBoxs()
    {
        // The waiting boxes are gathered before the loop, as each claim changes which of them
        // wait.
        foreach (var box in PuzzleBoxs.FindAll(static box => box.CheckIsWaitClaim))
        {
            LetTap(false);
            var isColumn = box.BoxId < Puzzle.PuzzleHorizontalQuantity;
            var shine = isColumn ? AllClearItemDirection : AllClearItemTransverse;
            // The box's first piece places the shine: a column takes its X, a row its Y. For box 4
            // that is piece 9, so the shine lies at the height of the lowest row.
            var first = PuzzleItems.Find(piece => piece.PuzzleIndex == Puzzle.GetBoxTargetTasksByBoxId(box.BoxId)[0])!.Object.LocalPosition;
            shine.LocalPosition = isColumn ? new(first.X, 0, 0) : new(0, first.Y, 0);
            shine.Shown = true;
            VoiceManager.PlayMagicFlowers(true);
            yield return Wait.Seconds(0.9);
            shine.Shown = false;
            LetTap(true);
            box.ClaimBoxGift();
            // Goes on once the gift has been shown. If the claim failed, IsClaiming was not set
            // and the wait ends at once.
            yield return Wait.Until(() => !box.IsClaiming);
        }
        // Stands after the loop because the picture is complete only when the last box is claimed.
        // The prizes are granted in the call itself; ShowWhole just displays them.
        if (Puzzle.ClaimFinalRewards() is { Count: > 0 } prizes)
            yield return Wait.For(Run(ShowWhole(prizes)));
    }

    IEnumerator<Wait> ShowWhole(List<Goods> prizes)
    {
        LetTap(false);
        FullMask.Shown = FinishAllEffect.Shown = true;
        VoiceManager.PlayFireworksSoundLoop(true);
        FullMask.LocalScale = new(1.08f);
        FullMask.ScaleTo(1, 0.5).Ease(Ease.OutBack);
        yield return Wait.Seconds(1.13);
        LetTap(true);
        yield return Wait.For(Run(Show(prizes)));
        // The fireworks last until the prizes have been seen.
        VoiceManager.PlayFireworksSoundLoop(false);
        FinishAllEffect.Shown = false;
    }

    static IEnumerator<Wait> Show(List<Goods> goods)
    {
        var isSeen = false;
        // The two lists belong together by position, so both must be made from the same goods in
        // the same order.
        AnimationHelp.ShowRewardsPanelAnim(goods.ConvertAll(static one => one.Id), goods.ConvertAll(static one => one.Count), () => isSeen = true, null);
        yield return Wait.Until(() => isSeen);
    }

    /// <summary>
    /// Locks and frees under the panel's name, so both calls must use the same one.
    /// </summary>
    void LetTap(bool may) => TouchEventsManager.SetEventsEnable(TouchEventsType.ShowAnimation, PuzzleActivityManager.PanelName, may, true);
}
