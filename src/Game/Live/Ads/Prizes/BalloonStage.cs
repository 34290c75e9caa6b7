/*
 * Travels to another city through an interstitial, then judges the balloon by its positions:
 * pushed, flying on, and at last clicked for its reward. The noted place is taken anew before each
 * movement that is measured. The stage hangs up the pop itself, so it need not wait for the game
 * to offer one.
 */
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game;

/// <summary>An interstitial on the way to London, and there the balloon that carries a pop.</summary>
public sealed class BalloonStage : VideoStage
{
    const int London = 2;

    Vector3 place;

    static SceneObject Balloon => World.Find("GroundAnim/HotBallon")!;

    protected override void Play()
    {
        Step("set out", () =>
        {
            PlayerStand.Start(Run, Language);
            Seconds(5);
            PlayerRuntimeData.MakeWorldInfoIfNull(1);
            PlayerRuntimeData.PlayerSelectedWorld = London;
            Global.Instance.ShowInterstitialAd = true;
            Global.JumpSceneAsync(CommonDefine.Common.GetCitySceneName(London), false);
            Until(() => AdScreen.IsPlaying);
            Seconds(1);
        });
        Step("close it, and find the balloon", () =>
        {
            TapAndWait("AdScreen(Clone)/CloseBtn", 9);
            // An open notice could cover the map and take the taps meant for the balloon.
            CloseNotices();
            var pop = MapTemplates.Make(MapTemplates.Folder + "MapAdPops/AdPop.prefab", Balloon.Child("AdPopPoint"))!.Get<ThePop>()!;
            pop.SetInfo(new(ThePop.Diamonds, (int)ConfigureTable.EProp.EP_PropDiamonds, ThePop.MinDiamonds));
            pop.Init();
            CameraHandle.Instance!.MoveToTarget(Balloon, 0.3f);
            Seconds(1);
        });
        Step("push it from the left", () =>
        {
            place = Balloon.Position;
            // A tap 100 to the left of its middle should send it right, so X has to grow, by more
            // than 0.8 and less than 2.
            Run.Tap(Headless.PlaceOf(Balloon) - new Vector2(100, 0));
            Seconds(4);
        });
        Expect("it has given way", () => Balloon.Position.X - place.X is > 0.8f and < 2, true);
        Step("wait", () =>
        {
            // Noted again, so that the push just measured does not count as flight.
            place = Balloon.Position;
            Seconds(3);
        });
        Expect("it flies on", () => Vector3.Distance(Balloon.Position, place) > 1, true);
        Step("click the pop", () =>
        {
            // The balloon has moved since the last look, so the camera follows it, and the place
            // to tap is worked out only after that.
            CameraHandle.Instance!.MoveToTarget(Balloon, 0.3f);
            Seconds(0.6);
            Run.Tap(Headless.PlaceOf(Balloon.GetBelow<ThePop>()!.Object));
            Watch();
        });
        Expect("its reward", () => IsOpen(nameof(WatchAdsRewardsPanel)), true);
    }

    // A new city has news to tell.
    void CloseNotices()
    {
        // At most five tries of 1.5 seconds each, so a notice that Escape does not close cannot
        // hold up the stage for good.
        for (var i = 0; i < 5 && MultiPanelCtrl.Instance.GetPanelShowListCount() > 0; i++)
        {
            Run.Key(Key.Escape);
            Seconds(1.5);
        }
    }
}
