namespace Tobrellan.Game;

public static class Framing
{
    /// <summary>As large as the room allows, in its own proportions. Without a picture nothing is drawn.</summary>
    public static void ShowWhole(this Image image, Sprite? picture, Vector2 room)
    {
        (image.Sprite, image.Enabled) = (picture, picture is not null);
        if (picture is not null)
            image.Box.Size = picture.Size * Math.Min(room.X / picture.Size.X, room.Y / picture.Size.Y);
    }
}
