namespace Tobrellan.Game;

public partial class SpineAnimCtrlBase : Component;
