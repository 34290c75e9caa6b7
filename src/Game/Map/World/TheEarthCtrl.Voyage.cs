/*
 * Carries the ship and the view to a newly opened city. AniBeginStepOne locks input and turns to
 * the city being left; Depart then starts the ship or the pin, and isAniBegin lets FollowVoyage
 * steer the view from OnFrame. When the ship's tween ends it calls AniEndStepThree, which unlocks
 * the card, the tip and the landmark. The card's callback starts Celebrate, and
 * AniEndResetStepFour releases the input and enters the city or offers its download.
 */
namespace Tobrellan.Game;

// The voyage to a new city. All that it shows has been saved before it begins.
public partial class TheEarthCtrl
{
    const float CloseSize = 25;
    const float Catching = 0.05f;   // of the way to what it follows, in a sixtieth of a second
    const float BelowMiddle = 6;    // degrees: masts and landmarks need the room above

    static readonly Dictionary<int, Vector3> ChangeCityAniAnglesOffset = new() { [1] = new(-20, 0, 0) };

    public SceneObject FireWorks = null!;
    public int gSelCityIdx;
    public float AniTimeOnShipMove;
    public bool isAniBegin, IsOnChangeCityAni, IsPreUnLockNewCity, isShipMove;

    SeaRoute? route;

    public SceneObject ShipObj => Surface.Ship.Object;

    bool IsFirstVoyage => gSelCityIdx == 1;
    float SailSeconds => 2.5f + route!.Length * 0.8f;

    /// <summary>Leaves city d for the next one.</summary>
    public void AniBeginStepOne(int d)
    {
        // d is the one-based number of the city left and so the zero-based index of the new one:
        // with d = 1 the route runs from places[0] to places[1].
        gSelCityIdx = d;
        WorldCameraManager.Instance!.LockInput(true);
        route = new SeaRoute(places[d - 1], places[d]);
        Surface.LayRoute(route);
        MoveToSelectCity(d - 1, false, true, () => Run(Depart()));
    }

    // On the first voyage the ship draws its own way. On later ones a pin runs ahead and shows it.
    IEnumerator<Wait> Depart()
    {
        if (IsFirstVoyage)
        {
            AniMidStepTwo(1.8f);
            WorldCameraManager.Instance!.ZoomTo(CloseSize, 2);
            // 1.8 seconds until SetSail and 1 in harbour make 2.8, so the view begins to follow as
            // the ship starts to move.
            yield return Wait.Seconds(2.8);
        }
        else
        {
            Surface.Target.Scout(this, route!, SailSeconds / 2);
        }
        isAniBegin = true;
    }

    void FollowVoyage()
    {
        if (!isAniBegin)
            return;
        if (IsFirstVoyage)
            LA2LD();
        var leader = Surface.Target.Mark.IsThere ? Surface.Target.Mark.Direction : route!.At(Surface.Ship.Sailed);
        var goal = Nearest(new Vector3(GlobePlace.LatitudeOf(leader) + BelowMiddle, GlobePlace.LongitudeOf(leader), 0));
        // Facing keeps 0.95 of its distance to the goal per sixtieth of a second; a frame twice as
        // long keeps 0.95 squared, about 0.90, so the pace does not depend on the frame rate.
        Facing = Vector3.Lerp(goal, Facing, MathF.Pow(1 - Catching, (float)Clock.Delta * 60));
    }

    public void LA2LD()
    {
        AniTimeOnShipMove += (float)Clock.Delta;
        Surface.ShowRoute(Surface.Ship.Sailed);
    }

    public void AniMidStepTwo(float delay) => After(delay, SetSail);

    public void AniMidStepTwoForExt(float delay) => AniMidStepTwo(delay);

    void SetSail()
    {
        if (!IsFirstVoyage)
            WorldCameraManager.Instance!.ZoomTo(CloseSize, 1.25f);
        Surface.Ship.Sail(this, route!, SailSeconds);
    }

    public void AniEndStepThree()
    {
        IsOnChangeCityAni = IsPreUnLockNewCity = true;
        if (ChangeCityAniAnglesOffset.TryGetValue(gSelCityIdx, out var offset))
            eulerAngles = eulerAngles.ConvertAll(view => view + offset);
        World.First<WorldMapPanel>()!.CityItemList[gSelCityIdx].PlayUnlockAnim(1, () => Run(Celebrate()));
        cityTips[gSelCityIdx].PlayCityTipAni();
        points[gSelCityIdx].Open(1.5f);
        VoiceManager.PlayUnlockBuildSound(true);
    }

    IEnumerator<Wait> Celebrate()
    {
        List<Particles> rockets = [];
        FireWorks.Copy(points[gSelCityIdx].Object).AllBelow(rockets);
        VoiceManager.PlayFireworksSound(true);
        yield return Wait.Seconds(2.5);
        // Without looping the rockets burn out instead of vanishing at once.
        foreach (var rocket in rockets)
            rocket.Loop = false;
        AniEndResetStepFour();
    }

    public void AniEndResetStepFour()
    {
        isAniBegin = false;
        // Ends the lock that AniBeginStepOne set. It comes before the download check because the
        // player needs the button there.
        WorldCameraManager.Instance!.LockInput(false);
        var city = PlayerRuntimeData.CanSelectWorld();
        if (WorldTour.NeedsDownload(city))
        {
            cityTips[city - 1].CreatDownloadBtn(true);
            return;
        }
        JumpSceneToCity(city);
        PlayerRuntimeData.PlayerSelectedLevel = 1;
    }
}
