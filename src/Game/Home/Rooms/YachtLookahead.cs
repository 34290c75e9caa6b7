namespace Tobrellan.Game;

/// <summary>Reads the pictures around the view before they are dragged into it. A whole floor would not fit the memory.</summary>
public sealed class YachtLookahead : Component
{
    const float Step = 4;   // of the camera, between two looks

    static readonly Vector2 around = new(14, 9);

    readonly List<SceneSprite> pictures = [];
    Vector3 lookedFrom = CommonDefine.Common.InvalidVector3;

    public override void OnFrame()
    {
        var view = Camera.Main;
        if (Vector3.Distance(view.Object.Position, lookedFrom) < Step)
            return;
        lookedFrom = view.Object.Position;
        ReadAhead(new Vector2(view.HalfWidth, view.HalfHeight) + around);
    }

    void ReadAhead(Vector2 reach)
    {
        pictures.Clear();
        Object.AllBelow(pictures);
        pictures.RemoveAll(picture => Vector3.Abs(picture.Object.Position - lookedFrom) is var way && (way.X > reach.X || way.Y > reach.Y));
        _ = Assets.Prefetch(pictures.Select(static picture => picture.Sprite));
    }
}
