namespace Tobrellan.Game;

/// <summary>Shows goods of any shape as large as its box allows.</summary>
public sealed class GoodsPicture : Component
{
    public Vector2 Room;

    public void Show(Sprite? sprite)
    {
        Get<Image>()!.Sprite = sprite;
        Get<Image>()!.Enabled = sprite is not null;
        if (sprite is not null)
            Object.Box!.Size = sprite.Size * Math.Min(Room.X / sprite.Size.X, Room.Y / sprite.Size.Y);
    }
}
