/*
 * Builds the globe and moves its view. WorldCameraManager calls init, which loads the places, lets
 * Surface settle the points and fills eulerAngles, city3dBtns and cityTips, lists that share the
 * zero-based city index. After that each frame applies the hand or the voyage to Facing, and the
 * late frame brings marks and tips after it. Touched landmarks and cards lead to MoveToSelectCity,
 * which turns the globe and runs a callback on arrival; to enter a city that callback is OpenCity,
 * which passes on the index plus one as the city's number.
 */
namespace Tobrellan.Game;

/// <summary>The globe: it turns under the pointer, carries the cities, and leads into them.</summary>
public partial class TheEarthCtrl : Component
{
    public const float Radius = 38;

    const float TurnSeconds = 1.2f;
    const float Faced = 1;          // degrees
    const float FullRoom = 0.34f;   // radii between two landmarks of full size
    const float SmallestCity = 0.55f;
    const float CityTilt = 0.7f;    // of its latitude: a northern city stands above the middle, where its landmark looks upright

    public SceneObject CityPoints = null!;
    public GlobeSurface Surface = null!;
    /// <summary>
    /// Set while the globe turns to a city; it holds off turning by hand and further moves.
    /// </summary>
    public bool isMoving;
    /// <summary>
    /// Cleared while the list of cities is pressed, so scrolling it does not turn the globe.
    /// CanTouch belongs to the input lock and also stops touches on cities.
    /// </summary>
    public bool CanClick = true;
    public int selectWorld;

    /// <summary>For each city the tilt (x) and the longitude (y) at which the globe faces it.</summary>
    public List<Vector3> eulerAngles = [];
    public List<WorldCityTip> cityTips = [];
    public List<SceneObject> city3dBtns = [];

    GlobePlace[] places = [];
    List<WorldCtiyPoint> points = [];

    public bool CanTouch { get; set; }

    /// <summary>The latitude (x) and the longitude (y) that face the player.</summary>
    public Vector3 Facing
    {
        get;
        set
        {
            field = value;
            // Concatenate applies its first rotation first: the globe spins about its own axis,
            // then tilts about the parent's X axis, so the tilt looks the same at any longitude.
            Object.LocalRotation = Quaternion.Concatenate(
                Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(value.Y)),
                Quaternion.CreateFromAxisAngle(Vector3.UnitX, float.DegreesToRadians(-value.X)));
        }
    }

    public void init()
    {
        selectWorld = PlayerRuntimeData.GetLastActiveCity();
        isAniBegin = false;
        var ball = Object.Get<MeshView>()!;
        ball.Mesh = Mesh.Ball(Radius, columns: 72, rows: 36);
        ball.Light = GlobeAir.LightOn;
        places = GlobePlace.Load("cities");
        points = Surface.Settle(places);
        // AddCity needs the points from Settle, and AddTips needs the buttons that AddCity adds,
        // so this order is fixed.
        for (var i = 0; i < places.Length; i++)
            AddCity(i);
        AddTips();
        Facing = eulerAngles[selectWorld - 1];
        OnLateFrame();
    }

    public override void OnFrame()
    {
        FollowPointer();
        FollowVoyage();
    }

    public override void OnLateFrame()
    {
        // The tips come last because they read visibility, offset, scale and rotation from their
        // points, which must be those of this frame.
        RefreshCityBtn();
        RefreshTips();
    }

    public void RefreshCityBtn() => Surface.Follow();

    public void RefreshTips()
    {
        foreach (var tip in cityTips)
            tip.Refresh();
    }

    public WorldCtiyPoint PointOf(int cityIdx) => points[cityIdx];

    void AddCity(int index)
    {
        var place = places[index];
        // With a limit of 30 degrees, latitude 40 gives a tilt of 28, and latitude 50 gives 35,
        // cut to 30.
        eulerAngles.Add(new Vector3(Math.Clamp(place.Lat * CityTilt, -MostTilt, MostTilt), place.Lon, 0));
        city3dBtns.Add(new SceneObject($"City{index + 1}", CityPoints) { LocalPosition = place.Direction * Radius });
        points[index].Init(index, isReached: index < PlayerRuntimeData.CanSelectWorld(), this);
        points[index].Mark.Size = RoomFor(index);
    }

    // Europe fills up: landmarks make way for their neighbours.
    float RoomFor(int index)
    {
        var reached = places[..PlayerRuntimeData.CanSelectWorld()];
        if (index >= reached.Length)
            return 1;
        // A nearest neighbour 0.255 radii away gives 0.255 / 0.34 = 0.75; at 0.17 the result 0.5
        // is raised to 0.55. A city without neighbours gets FullRoom and so size 1.
        var gaps = reached.Where(other => other != places[index]).Select(other => Vector3.Distance(other.Direction, places[index].Direction));
        return Math.Clamp(gaps.DefaultIfEmpty(FullRoom).Min() / FullRoom, SmallestCity, 1);
    }

    void AddTips()
    {
        if (World.Find("MainUICanvas/Medium/CityTips") is not { } layer)
        {
            Log.Error("The globe has no CityTips");
            return;
        }
        for (var i = 0; i < places.Length; i++)
        {
            cityTips.Add(Assets.Load<SceneObject>("pieces/globe-tip")!.Copy(layer).Get<WorldCityTip>()!);
            cityTips[i].Init(i, city3dBtns[i], this, false);
        }
        cityTips[selectWorld - 1].SetSelection();
    }

    // To a city

    public void MoveToSelectCity(int cityIdx, bool isForUpdate = false, bool playAnim = true, Action? finishCb = null)
    {
        // A call during a move is dropped, and its finishCb does not run.
        if (isMoving || cityIdx >= eulerAngles.Count)
            return;
        isMoving = true;
        StopTurning();
        // From 350 degrees to a view at 10 the difference is -340, which IEEERemainder makes 20,
        // so the goal is 370 and the globe turns 20 degrees, not 340. Facing.Y may thus leave the
        // range 0 to 360.
        var goal = Nearest(eulerAngles[cityIdx]);
        if (playAnim && Vector3.Distance(goal, Facing) > Faced)
        {
            Tweens.To(this, static earth => earth.Facing, static (earth, facing) => earth.Facing = facing, goal, TurnSeconds).Ease(Ease.InOutSine).OnDone(Arrive);
            return;
        }
        Facing = goal;
        Arrive();

        void Arrive()
        {
            if (isForUpdate)
                cityTips[cityIdx].ShowUpdate();
            // The callback runs while isMoving is still set, so a move that it starts at once is
            // dropped.
            finishCb?.Invoke();
            isMoving = false;
        }
    }

    // The same view, by the shorter way round
    Vector3 Nearest(Vector3 view) => view with { Y = Facing.Y + MathF.IEEERemainder(view.Y - Facing.Y, 360) };

    public void MoveAndOpenCity(int cityIdx, bool playAnim)
    {
        if (BeginnerGuideManager.IsTutorialOpening)
        {
            Log.Warn("No city is entered during a lesson");
            return;
        }
        // During a move the call below is dropped, so the landmark does not hop either.
        if (!isMoving)
            points.ElementAtOrDefault(cityIdx)?.Hop();
        MoveToSelectCity(cityIdx, false, playAnim, () => OpenCity(cityIdx));
    }

    void OpenCity(int cityIdx)
    {
        if (cityIdx >= PlayerRuntimeData.GetCityFromRegion(CommonDefine.UnLockDefine.CanUnlockMaxShopID) || Global.IsJumpingScene)
            return;
        if (WorldTour.NeedsDownload(cityIdx + 1))
        {
            Log.Warn("Need update city res");
            cityTips[cityIdx].ShowUpdate();
            return;
        }
        JumpSceneToCity(cityIdx + 1);
        Global.IsFirstEnterMap = true;
        PlayerRuntimeData.PlayerSelectedLevel = 1;
    }

    public void CityPointBeTouched(int cityNum)
    {
        if (!CanTouch)
            return;
        VoiceManager.PlayTouch(true);
        MoveAndOpenCity(cityNum, true);
    }

    public void JumpSceneToCity(int cityId)
    {
        if (cityId < 1)
            return;
        Global.JumpSceneAsync(CommonDefine.Common.GetCitySceneName(cityId), true);
        PlayerRuntimeData.PlayerSelectedWorld = cityId;
    }

    public void CityTipCreatDownLoad(int idx) => cityTips[idx].CreatDownloadBtn(false);

    public void OpenCityINfoPanel(int cityIdx)
    {
        UIManager.GetPanelByName<CityInfoPanel>("CityInfoPanel")?.FillInfo(cityTips[cityIdx].CityIndex + 1);
        UIManager.OpenPanel("CityInfoPanel", null);
    }

    public void ChangeTouchStatus(bool canTouch) => CanTouch = canTouch;

    public void SetBoolCanClick(bool canClick) => CanClick = canClick;
}
