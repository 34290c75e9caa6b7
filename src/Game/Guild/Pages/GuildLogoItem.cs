using static Tobrellan.Game.GuildSystem.GuildInfoLogoElement;

namespace Tobrellan.Game.GuildSystem;

/// <summary>A guild's logo: a sign in a frame, each part in a colour of its own.</summary>
public class GuildLogoItem : Component
{
    // From the template
    public Image inImg = null!, outImg = null!, signImg = null!, lightImg = null!, shadowImg = null!;

    static GuildManager Guild => GuildManager.Instance;

    public void Refresh(int logoId)
    {
        var sign = Guild.GetLogoPassValue(logoId, Sign_Image);
        signImg.Sprite = SignPicture(sign);
        signImg.Tint = Guild.GetLogoNoColorList().Contains(sign) ? Color.White : ColorOf(logoId, Sign_Color_Have);
        ShowFrame(Guild.GetLogoPassValue(logoId, Frame_Image), inImg, outImg, lightImg, shadowImg);
        inImg.Tint = ColorOf(logoId, Frame_Color_In);
        outImg.Tint = ColorOf(logoId, Frame_Color_Out);
    }

    // A number may come from anywhere: beyond the last picture it is the last one, as with the colours.

    public static Sprite? SignPicture(int sign) =>
        AssetsManager.LoadSpriteFromSpriteAtlas($"{GuildDefine.ImgPrefix_Logo_Sign}{Math.Clamp(sign, 0, GuildDefine.GuildLogoSignCount - 1)}.png");

    public static void ShowFrame(int frame, Image inImg, Image outImg, Image lightImg, Image shadowImg)
    {
        frame = Math.Clamp(frame, 0, GuildDefine.GuildLogoFrameCount - 1);
        inImg.Sprite = Layer(GuildDefine.ImgSuffix_Logo_Frame_In);
        outImg.Sprite = Layer(GuildDefine.ImgSuffix_Logo_Frame_Out);
        lightImg.Sprite = Layer(GuildDefine.ImgSuffix_Logo_Frame_Light);
        shadowImg.Sprite = Layer(GuildDefine.ImgSuffix_Logo_Frame_Shadow);

        Sprite? Layer(string suffix) => AssetsManager.LoadSpriteFromSpriteAtlas($"{GuildDefine.ImgPrefix_Logo_Frame}{frame}{suffix}");
    }

    /// <summary>Numbers beyond the table are its last colour.</summary>
    public static Color TableColor(int index)
    {
        var colors = Guild.GetLogoColorArray();
        return colors[Math.Clamp(index, 0, colors.Count - 1)];
    }

    static Color ColorOf(int logoId, GuildInfoLogoElement part) => TableColor(Guild.GetLogoPassValue(logoId, part));
}
