/*
 * Extends WinBase with a public field for the box type.
 */
namespace Tobrellan.Game;

[Pending]
public partial class MessageBox : WinBase
{
    public EMessageBoxType type;
    public void SetText(string title, string btnName, string message) { }
    public void RegisterBtn() { }
}
