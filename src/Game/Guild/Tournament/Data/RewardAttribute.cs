/*
 * One item and its amount, compared by value as a record struct.
 */
namespace Tobrellan.Game.GuildTournamentSystem;

public readonly record struct RewardAttribute(int ID, int Count);
