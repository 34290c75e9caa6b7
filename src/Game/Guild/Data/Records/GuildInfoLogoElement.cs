namespace Tobrellan.Game.GuildSystem;

/// <summary>The parts that are packed into a logo's number, five bits each.</summary>
public enum GuildInfoLogoElement
{
    None = -1,
    Sign_Color_None = -1,
    Sign_Image = 0,
    Frame_Image = 1,
    Sign_Color_Have = 2,
    Frame_Color_In = 3,
    Frame_Color_Out = 4,
}
