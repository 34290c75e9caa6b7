namespace Tobrellan.Game;

/// <summary>A button that stays down while its shape is chosen.</summary>
public sealed class CandyLandCottonCandySlotCtrl : MovingPart
{
    bool isDown;

    public override void OnFirstFrame() => Motion?.Tells = () => isDown ? MachineMotion.Stage.Working : MachineMotion.Stage.Idle;

    public void OnUp() => isDown = false;
    public void OnDown() => isDown = true;
}
