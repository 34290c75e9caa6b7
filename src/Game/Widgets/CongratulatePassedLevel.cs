namespace Tobrellan.Game;

[Pending]
public partial class CongratulatePassedLevel : WinBase;
