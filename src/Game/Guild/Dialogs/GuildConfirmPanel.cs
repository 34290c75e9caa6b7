namespace Tobrellan.Game.GuildSystem;

[Pending]
public partial class GuildConfirmPanel : WinBase
{
    /// <summary>A missing action hides its button.</summary>
    public struct GuildConfirmPanel_Data
    {
        public string? titleTxt, ContentTxt, cancelTxt, confirmTxt;
        public Action? cancelAct, confirmAct, closeAct;
    }
}
