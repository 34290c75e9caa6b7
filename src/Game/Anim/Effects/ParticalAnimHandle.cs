namespace Tobrellan.Game;

/// <summary>Switches all particles below it.</summary>
public partial class ParticalAnimHandle : Component
{
    readonly List<Particles> fogPs = [];

    public override void OnFirstFrame() => Object.AllBelow(fogPs, hidden: true);

    public void OpenPartical() => fogPs.ForEach(static fog => fog.Live()?.Play());

    public void ClosePartical() => fogPs.ForEach(static fog => fog.Live()?.Stop());
}
