/*
 * Gives the rows for players one shared way to draw a player. A derived row calls ShowPlayer from
 * its own Refresh and adds the rest, such as a rank or an answer.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game.GuildSystem;

/// <summary>What all lists tell of a player: picture, name, how far he has come, and his stars.</summary>
public abstract class GuildPlayerRow : Component
{
    static readonly Color cocoa = Color.Parse("#4E2D26");

    // From the template
    public SceneObject headPhotoNode = null!;
    public Label infoNameTxt = null!, infoLevelTxt = null!, scoreText = null!;

    protected static string? OwnId => Global.FBPFmanager.GetLocalPlayFabID();

    protected void ShowPlayer(GuildPlayerAttribute role)
    {
        GuildManager.Instance.SetPlayerIcon(headPhotoNode, role.UID, role.AvatarURL, role.AvatarFrame);
        infoNameTxt.Text = GuildWords.Decent(role.Name);
        Common.CheckPlayerNameColor(infoNameTxt, role.AvatarFrame, false);
        // A frame of 1 or more gets the outline; with 0 the name goes back to cocoa, so a reused
        // row keeps no earlier tint.
        var shines = role.AvatarFrame >= 1;
        infoNameTxt.Get<Outline>()!.Enabled = shines;
        if (!shines)
            infoNameTxt.Tint = cocoa;
        // The level stays empty when its place has no city above 0.
        infoLevelTxt.Text = PlayerRuntimeData.PlaceOfMaxLevel(role.Level).City > 0 ? PlayerRuntimeData.PlayerStatisticsMaxLevelToString(role.Level) : "";
        scoreText.Text = $"{role.Stars}";
    }
}
