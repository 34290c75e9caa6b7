/*
 * Moves the camera by moving its target object, either to a point or by hanging it under another
 * object that it then follows. The level, building and ship methods look up a child of the map and
 * end in MoveToTarget or MoveToTargetParent. Moves take the target through TakeTarget, which stops
 * the tween that still runs on it. Global.IsCityCameraMoving goes up when a move starts and down
 * in DisplayFinshed, which shows the city panels and then runs the waiting callbacks. A false
 * result means that no move began, so the callbacks stay queued.
 */
namespace Tobrellan.Game;

public partial class CameraHandle
{
    const string LevelsPath = "MainCity/MainCityLongBg/LevelBtns/";
    const string BuildingsPath = "MainCity/MainCityLongBg/Buildings";
    const string ShipPath = "MainCity/MainCityLongBg/StarShipBtn";
    const int FirstEventWorld = 70;

    static SceneObject? Map => World.Tagged("MapCanvas");

    /// <summary>Moves to a point of the map. A move that was under way never tells of its end.</summary>
    public bool MoveToPos(Vector3 point, float duration)
    {
        Log.Info($"[CameraHandle] MoveToPos {point}");
        if (TakeTarget() is not { } target)
            return false;
        Global.IsCityCameraMoving = true;
        if (duration > 0)
        {
            target.MoveTo(point, duration).OnDone(DisplayFinshed);
        }
        else
        {
            target.Position = point;
            // Without a duration the view is centred at once and the end is told before this
            // method returns, so a callback meant for this move must be added before the call.
            Camera2D!.CenterNow();
            DisplayFinshed();
        }
        return true;
    }

    public bool MoveToTarget(SceneObject target, float duration, float delay = 0)
    {
        MoveTarget = target;
        var point = target.Position;
        if (delay <= 0)
            return MoveToPos(point, duration);
        // The point was read before the wait, so a target that moves meanwhile is not chased. True
        // means here only that the move is scheduled.
        Run(MoveLater(point, duration, delay));
        return true;
    }

    IEnumerator<Wait> MoveLater(Vector3 point, float duration, float delay)
    {
        yield return Wait.Seconds(delay);
        MoveToPos(point, duration);
    }

    /// <summary>Follows a thing wherever it goes, until <see cref="ResetCameraTarget"/>.</summary>
    public bool MoveToTargetParent(SceneObject targetParent, float duration, float finishedTime)
    {
        Log.Info($"[CameraHandle]MoveToTransform {targetParent.Name}");
        MoveTarget = targetParent;
        if (TakeTarget() is not { } target)
            return false;
        target.SetParent(targetParent, keepWorld: true);
        if (duration > 0)
            target.MoveLocalTo(Vector3.Zero, duration);
        else
            target.LocalPosition = Vector3.Zero;
        // A timer left by an earlier follow would end this one too soon. The end depends on
        // finishedTime and not on duration: with 1 and 3 the camera arrives after one second and
        // tells of it two seconds later.
        Cancel(nameof(DisplayFinshed));
        Global.IsCityCameraMoving = true;
        if (finishedTime > 0)
            After(finishedTime, nameof(DisplayFinshed));
        else
            DisplayFinshed();
        return true;
    }

    public void ResetCameraTarget()
    {
        if (Camera2D.Live()?.Target is not { Parent: not null } target)
            return;
        Tweens.Kill(target);
        target.SetParent(null, keepWorld: true);
        target.LocalScale = Vector3.One;
        // Back over this component's own object in x and y, while the target keeps its depth.
        target.Position = Object.Position with { Z = target.Position.Z };
    }

    public bool MoveToLevel(int levelId, float duration) =>
        MoveToButton(levelId, $"SelBtn-{PlayerRuntimeData.PlayerSelectedWorld}-{levelId}", duration);

    /// <summary>
    /// Button names count event worlds from FirstEventWorld: world 72 and level 3 give ActBtn-2-3.
    /// </summary>
    public bool MoveToActivityLevel(int levelId, float duration) =>
        MoveToButton(levelId, $"ActBtn-{PlayerRuntimeData.PlayerSelectedWorld - FirstEventWorld}-{levelId}", duration);

    public bool MoveToBuilding(int idx, float duration) =>
        Map?.Child($"{BuildingsPath}/Building{idx}") is { } building && MoveToTarget(building, duration);

    public bool MoveToShipBtn(float duration, float finishedTime, bool isFollow) =>
        MoveToFirstEnterMapCameraPos(Map?.Child(ShipPath), duration, finishedTime, isFollow);

    public bool MoveToFirstEnterMapCameraPos(SceneObject? trans, float duration, float finishedTime, bool isFollow) =>
        trans.Live() is { } target && (isFollow ? MoveToTargetParent(target, duration, finishedTime) : MoveToTarget(target, duration));

    bool MoveToButton(int levelId, string name, float duration)
    {
        if (levelId <= 0 || Map is not { } map)
            return false;
        if (map.Child(LevelsPath + name) is { } button)
            return MoveToTarget(button, duration);
        Log.Warn($"[CameraHandle] MoveToLevel: Miss levelBtn! {name}");
        return false;
    }

    SceneObject? TakeTarget()
    {
        if (Camera2D.Live() is not { } camera)
        {
            Log.Warn("The camera has nowhere to go: its target is gone");
            return null;
        }
        Tweens.Kill(camera.Target);
        return camera.Target;
    }

    public void DisplayFinshed()
    {
        Global.IsCityCameraMoving = false;
        UIManager.ShowPanelsInCity();
        // The list is emptied before the calls, so a callback may queue another or start a new
        // move without the present ones running twice.
        var calls = DisplayFinishedCB;
        DisplayFinishedCB = null;
        foreach (var call in calls?.GetInvocationList() ?? [])
            Guard.Run((Action)call);
    }
}
