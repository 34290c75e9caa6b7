namespace Tobrellan.Game;

/// <summary>Shows sea and hull as one small picture each while the whole ship is in view, and else in squares.</summary>
public sealed class YachtDistance : Component
{
    const float ComesUp = 14, Begins = 18;   // half the height of the view

    public List<SceneObject> Squares = [];
    public List<SceneSprite> Far = [];

    Task? reading;
    bool? isFar;

    public SceneObject Near(string name)
    {
        var squares = new SceneObject(name, Object);
        Squares.Add(squares);
        return squares;
    }

    public override void OnFrame()
    {
        var height = Camera.Main.HalfHeight;
        reading = height < ComesUp ? null : reading ?? Assets.Prefetch(Far.Select(static picture => picture.Sprite));
        var far = height >= Begins && reading?.IsCompleted == true;
        if (far == isFar)
            return;
        isFar = far;
        Squares.ForEach(squares => squares.Shown = !far);
        Far.ForEach(picture => picture.Object.Shown = far);
    }
}
