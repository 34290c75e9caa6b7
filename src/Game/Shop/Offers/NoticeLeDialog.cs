namespace Tobrellan.Game;

[Pending]
public partial class NoticeLeDialog : WinBase;
