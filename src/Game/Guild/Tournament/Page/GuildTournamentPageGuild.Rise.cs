/*
 * Moves a row's inner window to its old place and lets it travel back, while the row itself stays
 * where the list put it. MoveOther and MovePlayer set the start and register for a message; the
 * page later sends "Other_Return" and "Player_Return" to start the movement. ReturnAtOnce undoes
 * it all when the row is filled again.
 */
namespace Tobrellan.Game.GuildTournamentSystem;

// How a guild climbs past the others since the player last looked.
public partial class GuildTournamentPageGuild
{
    const string Messages = "GuildTournamentInfo", OtherReturns = "Other_Return", PlayerReturns = "Player_Return";
    const int OrderOfRising = 160;

    Canvas? above;

    float Step => Object.Box!.Size.Y;   // the rows stand close together

    /// <summary>Stands where it was before the own guild passed it.</summary>
    public void MoveOther()
    {
        PlaceWindow(Step);
        MessageManager.Instance.RegisterMessage(Messages, OtherReturns, Move_Other_Return);
    }

    public void MovePlayer(int difference)
    {
        // Down is negative: a climb of 3 places with rows 100 high starts at -300.
        PlaceWindow(-difference * Step);
        MessageManager.Instance.RegisterMessage<float, Action>(Messages, PlayerReturns, Move_Player_Return);
    }

    public void Move_Other_Return()
    {
        moveWindowTra.MoveLocalTo(Vector3.Zero, 0.1);
        MessageManager.Instance.RemoveMessage(Messages, OtherReturns, Move_Other_Return);
    }

    public void Move_Player_Return(float time, Action callback)
    {
        MessageManager.Instance.RemoveMessage<float, Action>(Messages, PlayerReturns, Move_Player_Return);
        // A canvas with its own sorting draws the climbing row over its neighbours, which would
        // otherwise cover it.
        above = moveWindowTra.Add<Canvas>();
        (above.OwnSorting, above.Layer, above.Order) = (true, CommonDefine.Common.SortLayerUI, OrderOfRising);
        var window = moveWindowTra;
        window.ScaleTo(1.15f, 0.2);
        // The callback comes 0.7 seconds after arrival: 0.3 to grow, 0.1 to wait, then three steps
        // of 0.1. StepDown takes the canvas away once the row is back to its size.
        window.MoveLocalTo(Vector3.Zero, time).Ease(Ease.InOutCubic).OnDone(() => Tweens.Line(window)
            .Then(window.ScaleTo(1.4f, 0.3))
            .Wait(0.1)
            .Then(window.ScaleTo(1, 0.1).OnDone(StepDown))
            .Then(window.ScaleTo(1.05f, 0.1).OnDone(moveFinishPar.Play))
            .Then(window.ScaleTo(1, 0.1))
            .OnDone(callback));
    }

    // A row is used again, also in the middle of its climb.
    void ReturnAtOnce()
    {
        // The tweens end first, or they would go on moving the window after it is put back. Both
        // messages are removed because the row may have been set up for either part.
        Tweens.Kill(moveWindowTra);
        StepDown();
        MessageManager.Instance.RemoveMessage(Messages, OtherReturns, Move_Other_Return);
        MessageManager.Instance.RemoveMessage<float, Action>(Messages, PlayerReturns, Move_Player_Return);
        moveWindowTra.LocalScale = Vector3.One;
        PlaceWindow(0);
    }

    void StepDown()
    {
        // Also reached without a climb, when there is no canvas to destroy.
        above.Live()?.Destroy();
        above = null;
    }

    void PlaceWindow(float height) => moveWindowTra.LocalPosition = new Vector3(0, height, 0);
}
