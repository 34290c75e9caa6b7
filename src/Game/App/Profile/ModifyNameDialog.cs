namespace Tobrellan.Game;

[Pending]
public partial class ModifyNameDialog : WinBase;
