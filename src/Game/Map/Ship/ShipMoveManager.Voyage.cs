/*
 * Runs a voyage as a chain of callbacks. StartShipMove locks the map and sends the camera to the
 * ship, CastOff moors it at its start and lets a tween carry it along the path, Arrive waits out a
 * tutorial, ShipCameraEndMove moves the camera on, and Finish unlocks the map and calls back.
 * While the tween moves the ship, OnFrame reads its position and turns model and picture to match.
 * IsStart spans the chain and refuses a second start, while IsCanMove spans the sailing.
 * StartShipMove sets ShipShopBeginType and ShipShopType alike, then CastOff moves the second one
 * on to the goal.
 */
namespace Tobrellan.Game;

// A voyage: the camera goes to the ship, it casts off, moors, and the camera goes on to what is new.
public partial class ShipMoveManager
{
    /// <summary>Sails to the restaurant that is due. One voyage at a time.</summary>
    public void StartShipMove(bool moveToLevel, Action? moveEndCb)
    {
        // A call during a voyage returns without keeping its callback; AddMoveEndCallback is the
        // way to join the one under way.
        if (IsStart)
            return;
        ShipShopType = PlayerRuntimeData.ShipShopType();
        if (GetShipPathItem(ShipShopType) is null)
            return;
        ShipShopBeginType = ShipShopType;
        UIManager.HidePanelsInCity();
        LockMap(true);
        // This replaces whatever AddMoveEndCallback gathered before, so callbacks for this voyage
        // must be added after the start.
        moveEndCallback = moveEndCb;
        IsStart = IsFollowing = true;
        autoMoveToLevel = moveToLevel;
        if (CameraHandle.Instance.Live() is not { } camera)
        {
            CastOff();
            return;
        }
        // Registered before the camera is sent off, because FindShip can report the display as
        // finished within the same call.
        camera.AddDisplayFinishedCB(CastOff);
        FindShip(camera);
    }

    /// <summary>Sails a single leg, with nothing before or after it.</summary>
    public void PlayShipAnimation(int shopId) =>
        Ship.Live()?.FollowLocalPath(GetCombinShipPath(shopId, shopId + 1), GetCombinDuration(shopId, shopId + 1));

    public override void OnFrame()
    {
        if (IsCanMove && Ship.Live() is not null)
            Head();
    }

    void FindShip(CameraHandle camera)
    {
        var seconds = 2.5f;
        if (ShipShopType != 0)
        {
            camera.UpdateMaxScreenSize(2);
            seconds = 2;
        }
        else if (MainSceneManager.instance.Live() is { isFirstEnterMap: true, CurrentCityID: not 5 } city
            && city.PosRoot?.Child("FirstEnterMapCameraPos") is { } start)
        {
            camera.MoveToFirstEnterMapCameraPos(start, 1, 1, true);
            return;
        }
        // When the camera returns false, the finish is reported by hand; otherwise CastOff would
        // wait for a movement that does not come.
        if (!camera.MoveToShipBtn(seconds, seconds, true))
            camera.DisplayFinshed();
    }

    void CastOff()
    {
        if (Ship.Live() is not { } ship)
            return;
        VoiceManager.PlayShipHomeMoveSound(true);
        IsCanMove = true;
        ShipRippleMoveORIdle(false);
        // ShipShopType still holds the shop that is left, so the ship is moored at its start
        // before the next line chooses the goal.
        Moor(GetOriginPos(ShipShopType), GetOriginLocalAngle(ShipShopType));
        ShipShopType = Global.LastCanSelectShopType = CheckShopType();
        if (isShipFirstMoveIn && CurrentCityID == 1)
            ship.Get<Canvas>()?.Layer = "DmForegroundLayer";

        // An empty path gets the ship's own position as its one point and 0.1 seconds. That keeps
        // way[^1] valid and lets the tween still end in Arrive, so the voyage closes in the usual
        // way.
        var way = GetCombinShipPath(ShipShopBeginType, ShipShopType);
        var seconds = way.Count > 0 ? GetCombinDuration(ShipShopBeginType, ShipShopType) : 0.1f;
        if (way.Count == 0)
        {
            way.Add(ship.LocalPosition);
            DataAnalysis.RecordLogMessage($"shipPaths.Length == 0  Ship.position {ship.LocalPosition} city id {CurrentCityID} ShipShopBeginType {ShipShopBeginType} ShipShopType {ShipShopType}");
        }
        // Head compares the ship with this point to know when to stop, so it must be the last
        // point of the very path that is sailed.
        ShipStopPos = new Vector2(way[^1].X, way[^1].Y);
        // What is sailed counts at once: a player who leaves on the way finds the ship at its goal.
        PlayerRuntimeData.ShipShopType(ShipShopType);
        PlayerRuntimeData.Save();
        CameraHandle.Instance.Live()?.Camera2D.Live()?.Target.MoveLocalTo(Vector3.Zero, seconds);
        ship.FollowLocalPath(way, seconds).Ease(Ease.InOutSine).OnDone(Arrive);
        StartMoveEventHandle.Raise((ShipShopBeginType, ShipShopType));
    }

    // The heading turns the model; the picture shows the ship from its side and only mirrors and tilts.
    void Head()
    {
        // The tween owns the position, and the heading is the step since the last frame. On the
        // first frame LastPos is invalid, so the position is just noted and nothing turns.
        NowPos = new Vector2(Ship!.LocalPosition.X, Ship.LocalPosition.Y);
        DrawInPlace();
        if (LastPos != CommonDefine.Common.InvalidVector2)
        {
            var way = NowPos - LastPos;
            _angle = way == Vector2.Zero ? 0 : float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
            Turn(way);
        }
        LastPos = NowPos;
        // The distance is squared, so 1e-10 means within 0.00001 of the goal on the map.
        if (Vector2.DistanceSquared(NowPos, ShipStopPos) >= 1e-10f)
            return;
        CurrentPos = new Vector3(NowPos, 0);
        IsCanMove = false;
        // Forgetting the last position keeps the next voyage from taking the jump to its mooring
        // for a heading.
        LastPos = CommonDefine.Common.InvalidVector2;
        Ship.LocalPosition = CurrentPos;
    }

    void Turn(Vector2 way)
    {
        var keepsCourse = ShipShopType == 50 && PlayerRuntimeData.PlayerSelectedWorld == 14;
        // A course to the right has _angle 0 and turns the model to 90 degrees, straight up has 90
        // and turns it to 0. Shop 1 adds 12 degrees, and shop 50 in world 14 keeps the fixed
        // angles of shop 0.
        TurnModel(keepsCourse ? GetOriginLocalAngle(0) : new Vector3(0, 0, 90 - _angle + (ShipShopType == 1 ? 12 : 0)));
        if (way == Vector2.Zero || ShipBtnImg.Live() is not { } picture)
            return;
        var right = way.X >= 0;
        // Math.Abs measures the slope from the horizontal on either course, and a quarter of it is
        // used. A step of (2, 1) is 26.6 degrees and tilts by 6.6; (1, 1) would give 11.25 and is
        // held at 8. On a left course the sign flips along with the mirrored picture.
        var tilt = Math.Clamp(float.RadiansToDegrees(MathF.Atan2(way.Y, Math.Abs(way.X))) / 4, -SteepestTilt, SteepestTilt);
        picture.LocalAngles = new Vector3(0, 0, right ? tilt : -tilt);
        Mirror(picture, right);
        Mirror(ShipMoveT.Live(), right);
    }

    /// <summary>
    /// Math.Abs drops the side it faced before, so repeated calls do not flip it back: a scale of
    /// 0.8 or -0.8 becomes 0.8 for right and -0.8 for left.
    /// </summary>
    static void Mirror(SceneObject? thing, bool looksRight) => thing?.LocalScale = thing.LocalScale with { X = Math.Abs(thing.LocalScale.X) * (looksRight ? 1 : -1) };

    // What stands lower on the map covers it.
    void DrawInPlace()
    {
        // Needs a ship whose parent has a Box. The value given to Depth grows downwards: with a
        // height of 1000, y = 500 gives 0 and y = -500 gives 1000. The canvas is written to just
        // when the order changes, as this runs on every sailing frame.
        var height = Ship!.Parent!.Box!.Size.Y;
        var order = CityPlan.Depth((height / 2) - Ship.LocalPosition.Y, height);
        if (Ship.Get<Canvas>() is { } canvas && canvas.Order != order)
            canvas.Order = order;
    }

    void Arrive()
    {
        if (PlayerRuntimeData.PlayerSelectedLevel <= 1)
            BeginnerGuideManager.Instance.CheckTutorial(ConfigureTable.TriggerType.UnlockNewCity, CurrentCityID - 1);
        if (!BeginnerGuideManager.IsTutorialOpening)
        {
            ShipCameraEndMove();
            return;
        }
        // The lesson waits for a tap: it and the ship would wait for each other.
        LockMap(false);
        BeginnerGuideManager.Instance.AddToTutorialEndCb(() =>
        {
            // The map may have been left by the time the lesson ends, and then there is nothing to
            // carry on with.
            if (this.Live() is null)
                return;
            LockMap(true);
            ShipCameraEndMove();
        });
    }

    void ShipCameraEndMove()
    {
        if (ShipBtnImg.Live() is not { } picture)
            return;
        var angles = GetOriginLocalAngle(ShipShopType);
        // The picture takes the opposite of the model's angles, as in Moor; the invalid marker
        // leaves it upright.
        picture.LocalAngles = angles == CommonDefine.Common.InvalidVector3 ? Vector3.Zero : -angles;
        if (ShipShopBeginType == 0)
            Ship.Live()?.Get<Canvas>()?.Layer = "DmBackgroundLayer";
        // Listeners are cleared right after the raise, so a subscription lasts for one voyage and
        // must be made again for the next.
        ShipMoveEndEventHandle.Raise(ShipShopType);
        ShipMoveEndEventHandle.Clear();
        IsCanMove = false;
        LastPos = CommonDefine.Common.InvalidVector2;
        var camera = CameraHandle.Instance.Live();
        if (IsFollowing)
            camera?.ResetCameraTarget();
        ShipRippleMoveORIdle(true);
        // Without a camera, or when the caller did not ask to go on to the level, nothing is left
        // to wait for and the voyage ends at once.
        if (!autoMoveToLevel || camera is null)
        {
            Finish();
            return;
        }
        if (ShipShopBeginType != 0 && MainSceneManager.instance.Live() is { } city)
            camera.UpdateScreenSize(city.StartSize, 1.5f);      // from afar, what appears now would be a speck
        // Same order as at the start: Finish is registered first, since a false from
        // CheckContentMove makes the next line report the finish immediately.
        camera.AddDisplayFinishedCB(Finish);
        if (!camera.CheckContentMove(1.5f))
            camera.DisplayFinshed();
    }

    void Finish()
    {
        IsStart = IsFollowing = isShipFirstMoveIn = false;
        if (ShipShopBeginType == 0)
            BeginnerGuideManager.Instance.CheckBeginYachtTutorial();
        MainSceneManager.instance.Live()?.OpenLastGoldsExchangeActivity();
        StartMoveEventHandle.Clear();
        ShipCameraEndMoveEventHandle.Raise();
        ShipCameraEndMoveEventHandle.Clear();
        LockMap(false);
        // The field is emptied before the call, and the flags, signals and map lock are already
        // reset. A callback may therefore start the next voyage without this method wiping out its
        // callback or lock afterwards.
        var calls = moveEndCallback;
        moveEndCallback = null;
        calls?.Invoke();
    }

    static void LockMap(bool on)
    {
        TouchEventsManager.SetMoveable(TouchEventsType.Map, Lock, !on);
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, Lock, !on, !on);    // a long voyage outlasts the reset
    }
}
