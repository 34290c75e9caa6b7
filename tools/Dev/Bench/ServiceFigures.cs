/*
 * Starts a headless game with a player in it and times four kinds of call, each from the request
 * until the frames that follow have brought the answer. Measure yields its figures one by one, so
 * a call is timed only when the caller asks for its figure.
 */
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Dev;

/// <summary>What a call to the local services costs, there and back, with the frames that it takes.</summary>
sealed class ServiceFigures : IBenchFigure
{
    public IEnumerable<Figure> Measure()
    {
        Assets.Open(Bakery.EnsureReady());
        using var run = Headless.Start();
        PlayerStand.Start(run, reached: 30);
        run.Seconds(3);
        var me = Global.FBPFmanager.GetLocalPlayFabID();
        var frame = 0;

        yield return new("a call that reads", Cost<GetUserProfileResult>(run, done => ServerApi.GetUserProfile(new() { userId = me }, done, null)), "ms", 2);
        // Timing.Of makes 151 calls here, one to warm up and then 15 rounds of 10, and the growing
        // number gives each a value that differs from the one before.
        yield return new("a call that stores", Cost<ResultEmpty>(run, done => ServerApi.UpdateUserAvatarFrame(new() { userId = me, avatarFrame = ++frame }, done, null)), "ms", 2);
        yield return new("the remote settings", Cost<bool>(run, done => RemoteConfigClient.Instance.Fetch(TimeSpan.Zero, () => done(true))), "ms", 2);
        yield return new("a board of 100", Cost<GetLeaderboardResult>(run, done => ServerApi.GetLeaderboard(new() { name = "Stars" }, done, null)), "ms", 5);
    }

    static double Cost<T>(Headless run, Action<Action<T>> call) => Timing.Of(() =>
    {
        var hasCome = false;
        call(_ => hasCome = true);
        run.Until(() => hasCome, 1, "the answer");
    }, calls: 10);
}
