namespace Tobrellan.Game;

[Pending]
public partial class RateDialog : WinBase;
