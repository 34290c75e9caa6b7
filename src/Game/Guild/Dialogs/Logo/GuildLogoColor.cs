namespace Tobrellan.Game.GuildSystem;

/// <summary>A colour for a part of the logo.</summary>
public class GuildLogoColor : GuildLogoChoice
{
    public Image colorBaseImg = null!;   // from the template

    protected override void Draw() => colorBaseImg.Tint = GuildLogoItem.TableColor(Index);
}
