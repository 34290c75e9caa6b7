namespace Tobrellan.Game.GuildSystem;

/// <summary>What the guild's letters have in common. Rows that are no letters have -1 or -2.</summary>
public interface IGuildMessage
{
    int MID { get; }
}
