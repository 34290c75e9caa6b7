namespace Tobrellan.Game;

/// <summary>Gives its image the sign of the festival that runs.</summary>
public sealed class FestivalEmblem : Component
{
    public override void OnShow() => Get<Image>()?.Sprite = Assets.Load<Sprite>($"art/event/emblem-{Math.Max(0, FestivalActivityData.Instance.GetFestivalID())}");
}
