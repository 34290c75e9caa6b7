namespace Tobrellan.Game.GuildSystem;

[Pending]
public partial class GuildWebSocketHandle : Component;
