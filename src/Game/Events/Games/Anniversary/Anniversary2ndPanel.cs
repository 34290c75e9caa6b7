/*
 * Shows the pieces that were already seen, then lets the newly won ones land. Fill draws the board
 * from the record of seen pieces; when the opening animation ends, UpdatePanelOpen runs Reveal for
 * the waiting ones and PlayEnding for a finished picture. Piece numbers, from 0, tie everything
 * together: they index lids, give the place through PlaceOf and choose the shape. TouchBlock holds
 * the help, play and share buttons back meanwhile, while Close may cut in at any time and so has
 * to clean up after each show.
 */
namespace Tobrellan.Game.Anniversary2nd;

/// <summary>A picture below 55 lids. Each piece that was won lands on its lid and opens it.</summary>
public sealed class Anniversary2ndPanel : OfferPanel
{
    /// <summary>
    /// Columns times Rows must equal totalNumberOfPuzzles, here 55, because piece numbers drawn
    /// from that total index the lids. Up to OneByOne pieces land singly; more fly in as a swarm.
    /// </summary>
    const int Columns = 11, Rows = 5, OneByOne = 3;
    const float FlightSeconds = 0.5f, BetweenFlights = 0.1f;
    internal const string FlyingPiece = "FlyingPiece";
    const int Welcome = 4127, AfterRules = 4130;
    const int ShareText = 201311;
    const string photoPath = "anniversary2ndcapture.jpg";
    const float PieceWidth = 130, PieceHeight = 160;

    // From the template
    public SceneObject Lid = null!, Lids = null!;   // the first lid is copied
    public SceneObject Flyer = null!, FlyerPicture = null!, PuzzleFlash = null!;
    public SceneObject puzzlePanel = null!;
    public SceneObject ColouredRibbon = null!;
    public Slider sliderFill = null!;
    public Label ProgressText = null!;
    public Countdown timeTxt = null!;
    public List<GiftBoxCtr> GiftBoxCtrs = [];
    public Button playBtn = null!, shareBtn = null!, helpBtn = null!, helpCloseBtn = null!;
    public Image Whole = null!;
    public HelpPage HelpPanel = null!;
    public RewardBubble Bubble = null!;

    readonly List<SceneObject> lids = [];

    /// <summary>While pieces land, only the way out works.</summary>
    public bool TouchBlock { get; private set; }

    static Anniversary2ndLogicManager Jubilee => Anniversary2ndLogicManager.Instance;

    public override void Init()
    {
        base.Init();
        playBtn.Click.Add(PlayBtnOnClick);
        shareBtn.Click.Add(ShareBtnOnClick);
        helpBtn.Click.Add(HelpBtnOnClick);
        helpCloseBtn.Click.Add(CloseHelpPanel);
        // When time runs out with the board open, no more levels can be played for pieces, so the
        // button goes and the map is refreshed.
        timeTxt.Over.Add(() =>
        {
            playBtn.Object.Shown = false;
            ActivityPanelNew.OnMap?.RefreshInfo();
        });
        foreach (var box in GiftBoxCtrs)
            box.Owner = this;
        for (var piece = 0; piece < Columns * Rows; piece++)
        {
            var lid = Lid.Copy(Lids);
            lid.Name = $"Lid{piece}";
            lid.LocalPosition = PlaceOf(piece);
            lid.Get<Image>()!.Sprite = ShapeOf(piece);
            // Added in the order of the piece numbers, since Fill and Arrive find a lid by its
            // index.
            lids.Add(lid);
        }
        Lid.Shown = false;
    }

    /// <summary>
    /// Counts from the top left with the middle of the board at zero: piece 0 lies at (-650, 320),
    /// piece 27 at (0, 0) and piece 54 at (650, -320). The row relies on whole-number division.
    /// </summary>
    static Vector3 PlaceOf(int piece) => new((piece % Columns - (Columns - 1) / 2f) * PieceWidth, ((Rows - 1) / 2f - piece / Columns) * PieceHeight, 0);

    /// <summary>
    /// The pictures are numbered from 1, the pieces from 0.
    /// </summary>
    static Sprite? ShapeOf(int piece) => Assets.Load<Sprite>($"art/jubilee/piece-{piece + 1}");

    protected override void Fill()
    {
        InviteFriendsWindow.ShowCounters();
        HelpPanel.Object.Shown = Flyer.Shown = PuzzleFlash.Shown = ColouredRibbon.Shown = false;
        Bubble.CloseAtOnce();
        // Only pieces already seen are uncovered. Won ones stay under their lids until Reveal, and
        // with no record the whole board is covered.
        var seen = Jubilee.GetUnLockPuzzlesId() ?? [];
        foreach (var (piece, lid) in lids.Index())
            lid.Shown = !seen.Contains(piece);
        ShowProgress(seen.Count);
        SetGiftBoxState();
        // Judged by the pieces owned, so the button is gone once the last one is won, even before
        // it lands. Sharing waits until all are seen.
        playBtn.Object.Shown = Jubilee.CheckActivityAct() && !Jubilee.CheckPuzzleIsLimit();
        shareBtn.Object.Shown = seen.Count >= lids.Count;
        timeTxt.Ask(static () => Jubilee.TimeLeft.TotalSeconds, CommonDefine.Common.GetActivityRemainTimeTxt);
        VoiceManager.Play2ndAnniversaryBgMusic(true);
        DataAnalysis.RecordSecondAnniversaryGetReward("icoinClick", Jubilee.GetAnniversaryExistingID()?.Count ?? 0);
    }

    void ShowProgress(float pieces)
    {
        sliderFill.Value = pieces / Jubilee.totalNumberOfPuzzles;
        ProgressText.Text = $"{(int)pieces}/{Jubilee.totalNumberOfPuzzles}";
    }

    public void SetGiftBoxState()
    {
        foreach (var box in GiftBoxCtrs)
            box.Init();
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        // After the anniversary's end the welcome is not even tried, and waiting pieces land at
        // once. While it runs, a welcome that is given takes the place of the show for this
        // opening.
        if (IsOpened && !(Jubilee.CheckActivityAct() && GuidedSteps.Give(Welcome)))
            Run(UpdatePanelOpen());
    }

    // Whoever left during the last piece sees the feast now.
    IEnumerator<Wait> UpdatePanelOpen()
    {
        TouchBlock = true;
        if (Jubilee.GetToBeUnLockPuzzlesId() is { Count: > 0 } won)
            yield return Wait.For(Run(Reveal(won)));
        // Checked after Reveal, which raises the count, so the last piece leads straight into the
        // feast.
        if (Jubilee.GetPuzzleUnLockNum() >= lids.Count && !Jubilee.CheckIsPlayedEnding())
            yield return Wait.For(Run(PlayEnding()));
        TouchBlock = false;
    }

    // Recorded as seen before they fly: whoever leaves meanwhile misses only the show.
    IEnumerator<Wait> Reveal(List<int> won)
    {
        // Read before the next line records the new pieces, or the bar would start from its end.
        var before = Jubilee.GetPuzzleUnLockNum();
        Jubilee.RefershPuzzleNumGetNewNum();
        if (won.Count > OneByOne)
            yield return Wait.For(Run(FlyIn(won)));
        else
            foreach (var piece in won)
                yield return Wait.For(Run(Land(piece)));
        // With 10 seen and 3 won the bar runs from 10 to 13. The wait of 0.6 seconds outlasts the
        // tween, so the gift boxes change when the bar has arrived.
        Tweens.Value((float)before, before + won.Count, 0.5, ShowProgress).Owner(this);
        yield return Wait.Seconds(0.6);
        SetGiftBoxState();
    }

    // Many come out of the middle, one close behind the other.
    IEnumerator<Wait> FlyIn(List<int> won)
    {
        foreach (var piece in won)
        {
            // Copies are needed because flights overlap: each lasts 0.5 seconds and the next
            // starts after 0.1. Land gets by with the one Flyer.
            var flyer = Flyer.Copy(Flyer.Parent);
            flyer.Name = FlyingPiece;
            flyer.Get<Image>()!.Sprite = ShapeOf(piece);
            // Moves the picture back by the piece's own offset. Once the flyer sits in its place
            // the two cancel out, and the picture lies centred on the board, showing the right
            // part.
            flyer.Child(FlyerPicture.Name)!.LocalPosition = -PlaceOf(piece);
            (flyer.LocalPosition, flyer.LocalScale, flyer.Shown) = (Vector3.Zero, new(4), true);
            flyer.ScaleTo(1, FlightSeconds).Ease(Ease.InQuad);
            flyer.MoveLocalTo(PlaceOf(piece), FlightSeconds).Ease(Ease.InQuad).OnDone(() =>
            {
                flyer.Destroy();
                Arrive(piece);
            });
            yield return Wait.Seconds(BetweenFlights);
        }
        // The last piece still needs its flight time after the loop before the flash may go.
        yield return Wait.Seconds(FlightSeconds);
        PuzzleFlash.Shown = false;
    }

    IEnumerator<Wait> Land(int piece)
    {
        Flyer.Get<Image>()!.Sprite = ShapeOf(piece);
        Flyer.LocalPosition = PlaceOf(piece);
        FlyerPicture.LocalPosition = -PlaceOf(piece);
        Flyer.LocalScale = new(4);
        Flyer.Shown = true;
        Flyer.ScaleTo(1, FlightSeconds).Ease(Ease.InQuad);
        yield return Wait.Seconds(FlightSeconds);
        Flyer.Shown = false;
        Arrive(piece);
        // The flash from Arrive stays for 0.25 seconds, and only then does the next piece start.
        yield return Wait.Seconds(FlightSeconds / 2);
        PuzzleFlash.Shown = false;
    }

    /// <summary>
    /// Common end of both kinds of flight: opens the lid and moves the one shared flash to it.
    /// </summary>
    void Arrive(int piece)
    {
        VoiceManager.PlayBurgerFadeOutSound(true);
        lids[piece].Shown = false;
        PuzzleFlash.LocalPosition = PlaceOf(piece);
        PuzzleFlash.Shown = true;
        // In a swarm pieces land 0.1 seconds apart but a nudge lasts 0.15, so the last nudge has
        // to end before another begins.
        Tweens.Kill(puzzlePanel);
        Tweens.Steps(puzzlePanel, null, (0.98f, 0.05f), (1.01f, 0.05f), (1, 0.05f));
    }

    IEnumerator<Wait> PlayEnding()
    {
        // Marked before the feast begins, so leaving halfway does not undo it.
        Jubilee.SetEndingPlayingState(true);
        playBtn.Object.Shown = false;
        ColouredRibbon.Shown = true;
        // This sound loops until it is switched off, below or in Close if the feast is cut short.
        VoiceManager.PlayFireworksSoundLoop(true);
        puzzlePanel.ScaleTo(1.05f, 0.4).Ease(Ease.OutBack);
        yield return Wait.Seconds(3);
        puzzlePanel.ScaleTo(1, 0.4);
        VoiceManager.PlayFireworksSoundLoop(false);
        shareBtn.Object.Shown = true;
        shareBtn.Object.LocalScale = Vector3.Zero;
        shareBtn.Object.ScaleTo(1, 0.4).Ease(Ease.OutBack);
        yield return Wait.Seconds(0.4);
    }

    public override void Close()
    {
        // Stopping the routines also skips their last lines, so what they would have reset is
        // reset here: the board's scale, TouchBlock and the fireworks. A TouchBlock left on would
        // make the buttons dead at the next opening. The seen pieces were recorded before they
        // flew, so their record stands.
        StopAll();
        CancelAll();
        Tweens.Kill(this);
        Tweens.Kill(puzzlePanel);
        puzzlePanel.LocalScale = Vector3.One;
        TouchBlock = false;
        VoiceManager.PlayFireworksSoundLoop(false);
        VoiceManager.Play2ndAnniversaryBgMusic(false);
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_AnniversaryNotice);
        ActivityPanelNew.OnMap?.RefreshInfo();
        base.Close();
    }

    public void HelpBtnOnClick()
    {
        if (TouchBlock)
            return;
        HelpPanel.Show(true);
    }

    public void CloseHelpPanel()
    {
        HelpPanel.Show(false);
        // The lesson is given only while there is still a level to play for, which the visible
        // play button tells.
        if (playBtn.Object.Shown)
            GuidedSteps.Give(AfterRules, trigger: ConfigureTable.TriggerType.FirstClosePanel);
    }

    public void PlayBtnOnClick()
    {
        if (TouchBlock)
            return;
        DataAnalysis.RecordSecondAnniversaryGetReward("play", Jubilee.GetAnniversaryExistingID()?.Count ?? 0);
        // Closed first, so the music and any running show end before the level starts.
        Close();
        NextLevel.Play();
    }

    public void ShareBtnOnClick()
    {
        if (TouchBlock)
            return;
        VoiceManager.PlayTouch(true);
        Run(Share(Whole.Sprite!));
    }

    // The file is written once. In the window a picture's pixels may still be on their way.
    IEnumerator<Wait> Share(Sprite picture)
    {
        // Tries again every 0.1 seconds while the picture yields no data. A successful write makes
        // the file exist and so ends the loop; a failed one gives up without sharing. A file from
        // an earlier share skips the loop altogether.
        while (!Files.Exists(photoPath))
        {
            if (picture.ToJpeg() is not { } jpeg)
            {
                yield return Wait.Seconds(0.1);
            }
            else if (!Files.Write(photoPath, jpeg))
            {
                Log.Warn($"The anniversary's picture could not be saved as {Files.Full(photoPath)}");
                yield break;
            }
        }
        ShareSheet.Share("Tobrellan", Text(ShareText), picture, Files.Full(photoPath), static error => Log.Info(error == "" ? "The anniversary's picture was shared" : $"The anniversary's picture was not shared: {error}"));
    }
}
