namespace Tobrellan.Game.GuildSystem;

public partial class GuildAttributePage
{
    /// <summary>What the player chose for a guild.</summary>
    public struct GuildAttributeData
    {
        public int logoID;
        public int limit;            // stars that a newcomer needs
        public string? type;          // a name of GuildInfoLimitType
        public string? name;
        public string? description;
    }
}
