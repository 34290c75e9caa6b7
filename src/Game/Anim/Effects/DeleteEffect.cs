namespace Tobrellan.Game;

/// <summary>Removes its object after a while.</summary>
public partial class DeleteEffect : Component
{
    public float _aliveTime;   // seconds

    public override void OnFirstFrame() => After(_aliveTime, Object.Destroy);
}
