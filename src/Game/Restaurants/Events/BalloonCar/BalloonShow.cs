namespace Tobrellan.Game;

/// <summary>The long balloon on the table, before it becomes a figure.</summary>
public sealed class BalloonShow : Component
{
    const float turns = 5, widest = 26, slimmest = 0.3f;   // degrees; part of its length

    public SceneObject[] balloonSprite = [];   // by colour

    public void showSprite(int spriteId)
    {
        var balloon = balloonSprite[spriteId];
        (balloon.Shown, balloon.LocalScale, balloon.LocalAngles) = (true, Vector3.One, Vector3.Zero);
    }

    public int getShowingSpriteIndex() => Array.FindIndex(balloonSprite, balloon => balloon.Shown);

    public void hideSprite()
    {
        foreach (var balloon in balloonSprite)
            balloon.Shown = false;
    }

    /// <summary>From 0, long, to 1, all wound up.</summary>
    public void Twist(float share)
    {
        if (getShowingSpriteIndex() is not -1 and var shown)
            (balloonSprite[shown].LocalScale, balloonSprite[shown].LocalAngles) =
                (new(1 + (share * (1 - slimmest)), 1 - (share * (1 - slimmest)), 1), new(0, 0, widest * MathF.Sin(share * turns * MathF.Tau)));
    }
}
