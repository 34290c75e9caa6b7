using Tobrellan.Game.DmNetwork;

namespace Tobrellan.Game;

/// <summary>
/// The players of a group in their order. The own row stays at the edge when it scrolls out of sight, and climbs past the
/// others when the player has got on since he last looked. What sets one contest's board apart stands in its template.
/// </summary>
public partial class RankBoard : Component
{
    /// <summary>Ranks with a box while nobody knows the rewards.</summary>
    const int UsualBoxes = 10;

    const int OfflineText = 300088, LoadingText = 300089;
    const double GlideSeconds = 0.5;

    // From the template
    public SceneObject Row = null!;   // with a ContestRow
    public float RowHeight = 144.5f;
    public int RowsInSight = 5;
    public float Leap = 289;          // of a long climb, before the list follows
    public ScrollBox List = null!;
    public ContestRow Pinned = null!;
    public SceneObject TopPos = null!, DownPos = null!, NetOff = null!;
    public Label NetOffText = null!;
    public Button Blocker = null!;    // over everything while a row climbs
    public PrizeBubble Prizes = null!;

    public readonly List<ContestRow> Rows = [];

    /// <summary>From 1; 0 for who is in no group.</summary>
    public int SelfRank;

    /// <summary>As the player saw it last.</summary>
    public int LastRank;

    public bool IsOnline;

    internal bool IsClaimed => contest.GetActivityStatus() == EventActivityStatus.IsJustShow;

    IRankedContest contest = null!;

    public ContestRow? Own => SelfRank >= 1 && SelfRank <= Rows.Count ? Rows[SelfRank - 1] : null;

    bool HasRisen => IsOnline && SelfRank >= 1 && SelfRank < LastRank;

    Box Content => List.Content;

    float Window => List.Object.Box!.Size.Y;

    float Lowest => Math.Max(0, (Rows.Count * RowHeight) - Window);

    public override void OnCreate() => List.Moved.Add(_ => PinOwnRow());

    public void Fill(IRankedContest contest)
    {
        this.contest = contest;
        var group = contest.RankedGroup;
        var own = group.FindIndex(static user => user.UserId == Global.FBPFmanager.GetLocalPlayFabID());
        (SelfRank, IsOnline) = (own + 1, CheckNetwork.Check() && UserLogin.Instance.IsPlayFabLoggedIn && group.Count > 0);
        // The group may have become smaller since.
        LastRank = Math.Min(contest.GetLastUserRank(), group.Count);

        Rows.ForEach(static row => row.Object.Destroy());
        Rows.Clear();
        StopClimb();
        List.Object.Shown = IsOnline;
        NetOff.Shown = !IsOnline;
        NetOffText.Text = Words.Of(CheckNetwork.Check() ? LoadingText : OfflineText);
        Pinned.Object.Shown = !IsOnline;
        if (own >= 0)
            Pinned.Fill(this, own + 1, group[own]);
        if (!IsOnline)
        {
            Pinned.Object.LocalPosition = TopPos.LocalPosition;
            Pinned.ShowOffline(contest.GetSelfScore());
            return;
        }
        foreach (var (place, user) in group.Index())
        {
            var row = Row.Copy(Content.Object).Get<ContestRow>()!;
            row.Object.Name = $"{place}";
            row.Object.LocalPosition = new(0, -(place + 0.5f) * RowHeight, 0);
            row.Object.Shown = true;
            row.Fill(this, place + 1, user);
            Rows.Add(row);
        }
        Content.Size = new(Content.Size.X, Rows.Count * RowHeight);
        ShowOwnPlace();
        PrepareClimb();
    }

    internal void OpenOwnBox()
    {
        Own?.ShowBox();
        if (SelfRank > 0)
            Pinned.ShowBox();
    }

    /// <summary>From now on this rank counts as seen.</summary>
    public void Remember()
    {
        if (SelfRank > 0)
            contest.SetLastUserRank(SelfRank);
        LastRank = SelfRank;
    }

    internal bool HasBox(int rank) => rank <= (contest.GetCurrentRewardsListLength() is > 0 and var paid ? paid : UsualBoxes);

    internal void ShowPrizes(ContestRow row) => Prizes.Show(row.Box.Object, contest.GetCurrentRewardsList(row.Rank) ?? []);

    // After a climb the list begins where the player was; else he is at its top, as far as there are rows below.
    void ShowOwnPlace()
    {
        List.StopMoving();
        ScrollTo(HasRisen ? (LastRank * RowHeight) - Window : (SelfRank - 1) * RowHeight);
    }

    /// <summary>Glides up to the first rank.</summary>
    public void ShowBest()
    {
        if (isClimbing)
            return;
        List.StopMoving();
        Tweens.Value(Content.Offset.Y, 0, GlideSeconds, now =>
        {
            ScrollTo(now);
            PinOwnRow();
        }).Owner(this);
    }

    void ScrollTo(float height) => Content.Offset = new(Content.Offset.X, Math.Clamp(height, 0, Lowest));

    /// <summary>Shows the player's row at the edge behind which it lies.</summary>
    public void PinOwnRow()
    {
        if (isClimbing || !IsOnline || Own is not { } own)
            return;
        var height = own.Object.Position.Y;
        var edge = height > TopPos.Position.Y ? TopPos : height < DownPos.Position.Y ? DownPos : null;
        Pinned.Object.Shown = edge is not null;
        if (edge is not null)
            Pinned.Object.LocalPosition = edge.LocalPosition;
    }
}
