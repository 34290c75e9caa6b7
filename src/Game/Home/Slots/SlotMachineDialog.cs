namespace Tobrellan.Game;

[Pending]
public partial class SlotMachineDialog : WinBase
{
    public void AndriodBackBtnCheckSlotStatus() { }
}
