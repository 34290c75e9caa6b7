namespace Tobrellan.Game;

public partial class LimitItemAni : Component;
