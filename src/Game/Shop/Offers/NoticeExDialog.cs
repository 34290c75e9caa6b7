namespace Tobrellan.Game;

[Pending]
public partial class NoticeExDialog : WinBase;
