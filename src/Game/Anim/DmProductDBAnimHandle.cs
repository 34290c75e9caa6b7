namespace Tobrellan.Game;

public partial class DmProductDBAnimHandle : Component;
