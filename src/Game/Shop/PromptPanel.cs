/*
 * Accepts a prompt's details without keeping them or running the callback.
 */
namespace Tobrellan.Game;

[Pending]
public partial class PromptPanel : WinBase
{
    public void SetInfo(PromptType promptType, int absentNum, int propId = 0, Action? wantBuyItemCb = null) { }
}
