namespace Tobrellan.Game;

[Pending]
public partial class DeleteTispPanel : WinBase;
