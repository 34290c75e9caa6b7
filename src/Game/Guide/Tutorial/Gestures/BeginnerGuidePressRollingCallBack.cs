namespace Tobrellan.Game;

/// <summary>Hands the pointer's strokes to a rolling pin. The machine itself ends the step.</summary>
public class BeginnerGuidePressRollingCallBack : LessonGesture
{
    Vector2 from;
    Task? rolling;

    protected override void OnDown() => from = Pointer.Position;

    protected override void OnHeld()
    {
        if (rolling is { IsCompleted: false } || GameInstance.LevelCurrentStatus == EGameStatus.EGSPaused)
            return;
        rolling = Get<MeatFlaser>()?.CheckStartRolling(from, Pointer.Position);
        from = Pointer.Position;
    }
}
