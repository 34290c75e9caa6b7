namespace Tobrellan.Game;

// The player's row leaps, the others make room, and it lands with a burst.
public partial class RankBoard
{
    const int TopOrder = 160;

    bool isClimbing;
    Vector3 rest;                  // of what moves in each row

    // Every row at its old place: the player's below those that he passed.
    void PrepareClimb()
    {
        if (!HasRisen)
            return;
        isClimbing = true;
        Pinned.Object.Shown = false;
        rest = Own!.Back.LocalPosition;
        Own.Back.LocalPosition = rest + new Vector3(0, (SelfRank - LastRank) * RowHeight, 0);
        for (var rank = SelfRank + 1; rank <= LastRank; rank++)
            Rows[rank - 1].Back.LocalPosition = rest + new Vector3(0, RowHeight, 0);
    }

    /// <summary>Once the board is on the screen. It cannot be scrolled until the row has landed.</summary>
    public void Climb()
    {
        if (!isClimbing)
        {
            EndClimb();
            return;
        }
        var (own, steps) = (Own!, LastRank - SelfRank);
        var isLong = LastRank >= RowsInSight && steps >= RowsInSight;
        (List.Enabled, Blocker.Object.Shown) = (false, true);
        own.Lift(TopOrder);
        own.Back.MoveLocalTo(own.Back.LocalPosition + new Vector3(0, isLong ? Leap : steps * RowHeight / 2, 0), 0.3);
        own.Back.ScaleTo(1.15f, 0.3).OnDone(() =>
        {
            if (isLong)
                Follow(own, steps);
            else
                Land(own, steps);
        });
        for (var rank = SelfRank + 1; rank <= LastRank; rank++)
            Rows[rank - 1].Back.MoveLocalTo(rest, 0.5);
    }

    // The list glides a little beyond the goal and back, while the row stays where it is on the screen.
    void Follow(ContestRow own, int steps)
    {
        var (held, goal) = (own.Back.Position, Math.Clamp((SelfRank - 1.1f) * RowHeight, 0, Lowest));
        Glide(Math.Max(0, goal - (RowHeight / 3)), (steps - RowsInSight + 1) * 0.1, Ease.OutCubic, () => Glide(goal, 0.2, Ease.OutQuad, () => Land(own, steps: 0)));

        void Glide(float height, double seconds, Ease ease, Action done) =>
            Tweens.Value(Content.Offset.Y, height, seconds, now =>
            {
                Content.Offset = new(Content.Offset.X, now);
                own.Back.Position = held;
            }).Ease(ease).Owner(this).OnDone(done);
    }

    void Land(ContestRow own, int steps)
    {
        own.StopTail();
        own.Back.MoveLocalTo(rest, Math.Max(steps * 0.05, 0.3));
        Tweens.Line(own.Back)
            .Then(own.Back.ScaleTo(1.4f, 0.3))
            .Wait(0.1)
            .Then(own.Back.ScaleTo(1, 0.1))
            .Do(own.Lower)
            .Then(own.Back.ScaleTo(1.05f, 0.1))
            .Do(own.Burst)
            .Then(own.Back.ScaleTo(1, 0.1))
            .OnDone(EndClimb);
    }

    void EndClimb()
    {
        StopClimb();
        PinOwnRow();
    }

    void StopClimb()
    {
        isClimbing = false;
        (List.Enabled, Blocker.Object.Shown) = (true, false);
    }
}
