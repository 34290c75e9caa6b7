/*
 * Holds the slots, bottle nodes and offsets of a drink machine; its calls leave them unchanged.
 */
namespace Tobrellan.Game;

[Pending]
public partial class DrinkInTurnSpineAniCtrl : Component
{
    public int DeviceGameID;
    public int DrinkProductID;
    public bool NeedAutoStart;
    public SceneObject? AnimTrans;
    public AddSpriteNode[] BottleAddNode = [];
    public Vector3[] ProductLevelOffSet = [];
    public SceneObject[] SlotTarget = [];
    public Vector3[] SlotPosOffSet = [];
    /// <summary>
    /// Shared by all instances, but separate from the flag of the same name in DrinkInTurnAniCtrl.
    /// </summary>
    public static bool IsPause;

    public void PlayPourWaterInTurnAni(int count) { }
    public void ChangeBottleNodeController(BottleDTType type) { }
    public void ResetAll() { }
    public void CleanAll() { }
    public void StopWaterSound() { }
}
