namespace Tobrellan.Game;

[Pending]
public partial class HallowenSpiderCtrl : Component;
