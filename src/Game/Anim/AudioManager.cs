namespace Tobrellan.Game;

[Pending]
public partial class AudioManager : Component;
