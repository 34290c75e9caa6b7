namespace Tobrellan.Game;

/// <summary>Shows that a text goes on, and how far it has been read.</summary>
public class ScrollThumb : Component
{
    public ScrollBox Scroll = null!;
    public Box Thumb = null!;

    public override void OnLateFrame()
    {
        var goesOn = Scroll.Content.Size.Y > Scroll.Object.Box!.Size.Y;
        Get<Image>()!.Enabled = Thumb.Object.Shown = goesOn;
        var way = Object.Box!.Size.Y - Thumb.Size.Y;
        Thumb.Offset = new(0, (Math.Clamp(Scroll.Position.Y, 0, 1) - 0.5f) * way);
    }
}
