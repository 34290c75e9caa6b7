namespace Tobrellan.Game;

/// <summary>Vez comes in from the left with a panel, and leaves the same way.</summary>
public sealed class HeroineEntrance : Component
{
    Vector3? girlEndPos;

    Vector3 GirlStartPos => girlEndPos!.Value - new Vector3(Screen.Width, 0, 0);

    public void Enter()
    {
        Tweens.Kill(Object);
        girlEndPos ??= Object.LocalPosition;
        Object.LocalPosition = GirlStartPos;
        Object.Shown = true;
        Object.MoveLocalTo(girlEndPos.Value, 1).Ease(Ease.OutQuint);
    }

    public void Leave()
    {
        if (girlEndPos is null)
            return;
        Tweens.Kill(Object);
        Object.MoveLocalTo(GirlStartPos, 0.5).Ease(Ease.InQuad).OnDone(() => Object.Shown = false);
    }
}
