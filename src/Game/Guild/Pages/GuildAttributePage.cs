namespace Tobrellan.Game.GuildSystem;

/// <summary>The form with all that a guild's leader decides: its logo, name, words about it, and who may join.</summary>
public partial class GuildAttributePage : Component;
