namespace Tobrellan.Game;

/// <summary>Gives its device a glow of its own colour.</summary>
public partial class DevicesGlowHandle : Component
{
    public Color glowColer;

    public override void OnCreate()
    {
        if (Get<SceneSprite>()?.Effect is { } glow)
            glow["_GlowColor"] = glowColer;
    }
}
