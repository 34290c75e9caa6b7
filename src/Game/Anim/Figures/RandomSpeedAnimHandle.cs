namespace Tobrellan.Game;

/// <summary>Plays a little faster or slower than its neighbours.</summary>
public partial class RandomSpeedAnimHandle : Component
{
    public float MaxSpeed;
    public float MinSpeed;

    public override void OnFirstFrame()
    {
        if (Get<StateClips>() is { } clips)
            clips.Speed = Rand.Float(MinSpeed, MaxSpeed);
    }
}
