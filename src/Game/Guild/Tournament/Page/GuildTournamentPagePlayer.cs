/*
 * Fills one row of a member list with place, portrait, name, leader mark and score. Show takes a
 * position from 0, picks the member at that position in the manager's PlayerAttributeList and
 * hands both to Refresh. Refresh draws all parts anew and keeps the member for GetData, which
 * gives it out only while the row is shown.
 */
using Tobrellan.Game.GuildSystem;

namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>A member of the player's guild, and what he has won for it.</summary>
public class GuildTournamentPagePlayer : Component, ITournamentRow
{
    static readonly Color cocoa = new(0x4E / 255f, 0x2D / 255f, 0x26 / 255f);

    // From the template
    public UIEffectGroup modeGroup = null!;
    public Label rankTxt = null!, infoNameTxt = null!, infoLeaderTxt = null!, scoreText = null!;
    public Image rankImg = null!, scoreImage = null!;
    public SceneObject headPhotoNode = null!;

    public GuildTournamentPlayerAttribute? dataInfo;

    public GuildTournamentPlayerAttribute? GetData() => Object.Shown ? dataInfo : null;

    void ITournamentRow.Show(int place) => Refresh(place, GuildTournamentManager.Instance.DataPlayer.PlayerAttributeList[place]);

    /// <summary>Place -1 is one that nobody knows.</summary>
    public void Refresh(int index, GuildTournamentPlayerAttribute info)
    {
        dataInfo = info;
        // Mode 1 is the player's own row, 0 another member's.
        modeGroup.Refresh(info.UID == Global.FBPFmanager.GetLocalPlayFabID() ? 1 : 0);
        TournamentPictures.ShowRank(index, rankImg, rankTxt);
        GuildManager.Instance.SetPlayerIcon(headPhotoNode, info.UID, info.AvatarURL, info.AvatarFrame);
        infoNameTxt.Text = GuildWords.Decent(info.Name);
        CommonDefine.Common.CheckPlayerNameColor(infoNameTxt, info.AvatarFrame, false);
        infoNameTxt.Get<Outline>()!.Enabled = info.AvatarFrame > 0;
        // Comes after CheckPlayerNameColor, so that this tint is the one that stays.
        if (info.AvatarFrame < 1)
            infoNameTxt.Tint = cocoa;   // white is for dark rows
        // Without guild data the leader mark stays hidden.
        infoLeaderTxt.Object.Shown = GuildManager.Instance.DataGuild.DataGuild is { } guild && guild.LeaderID == info.UID;
        scoreText.Text = $"{info.TournamentScore}";
        scoreImage.Sprite = TournamentPictures.Aim;
    }
}
