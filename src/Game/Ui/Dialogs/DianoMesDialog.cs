namespace Tobrellan.Game;

public partial class DianoMesDialog : WinBase
{
}
