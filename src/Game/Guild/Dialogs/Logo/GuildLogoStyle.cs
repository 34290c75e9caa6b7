namespace Tobrellan.Game.GuildSystem;

/// <summary>A sign or a frame, without its colours.</summary>
public class GuildLogoStyle : GuildLogoChoice
{
    // From the template
    public Image inImg = null!, outImg = null!, signImg = null!, lightImg = null!, shadowImg = null!;

    // The editor begins with the signs that are painted.
    protected override int Value => IsSign ? GuildManager.Instance.DataLogoConvertForward.GetValueOrDefault(Index, Index) : Index;

    bool IsSign => Part == GuildInfoLogoElement.Sign_Image;

    protected override void Draw()
    {
        signImg.Object.Shown = IsSign;
        foreach (var layer in (Image[])[inImg, outImg, lightImg, shadowImg])
            layer.Object.Shown = !IsSign;
        if (IsSign)
            signImg.Sprite = GuildLogoItem.SignPicture(Value);
        else
            GuildLogoItem.ShowFrame(Value, inImg, outImg, lightImg, shadowImg);
    }
}
