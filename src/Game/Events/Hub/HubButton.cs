namespace Tobrellan.Game;

/// <summary>A button of the hub. Its emblem breathes, and hops while the red dot tells of news.</summary>
public sealed class HubButton : Component
{
    const float BreathSeconds = 3;
    const float Breath = 0.02f;
    const float HopEvery = 4;
    const float HopSeconds = 0.7f;
    const float HopHeight = 14;
    const float FirstScale = 0.6f;   // from nothing, the whole rail would stand empty when a map begins

    public SceneObject Toy = null!;
    public Image Emblem = null!;
    public SceneObject SpaNode = null!;
    public Label Time = null!;

    RedPoint.RedPointNode? dot;
    Vector2 rest;
    double phase;

    public override void OnCreate()
    {
        dot = Object.GetBelow<RedPoint.RedPointNode>();
        rest = Toy.Box!.Offset;
        phase = Object.Index * 0.37;
    }

    public override void OnShow()
    {
        Object.LocalScale = new Vector3(FirstScale);
        Object.ScaleTo(1, 0.35).Ease(Ease.OutBack);
    }

    public override void OnHide() => Tweens.Kill(Object, complete: true);

    public override void OnFrame()
    {
        var now = Clock.Now + phase;
        Toy.LocalScale = new Vector3(1 + Breath * (float)Math.Sin(now * Math.Tau / BreathSeconds));
        var hop = dot is { isNotice: true } ? now % HopEvery / HopSeconds : 1;
        var height = hop < 1 ? HopHeight * Math.Abs(Math.Sin(hop * Math.Tau)) * (1.25 - hop) : 0;
        Toy.Box!.Offset = rest + new Vector2(0, (float)height);
    }

    /// <summary>A feature may bring an icon of its own. Until it does, the emblem stays.</summary>
    public void Wear(string? icon)
    {
        if (icon is null || SpaNode.Count > 0 || !AssetsManager.CheckAssetExist(icon))
            return;
        Emblem.Object.Shown = AssetsManager.LoadInstance(icon, SpaNode) is null;
    }
}
