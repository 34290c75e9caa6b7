/*
 * Holds a drink machine's scene settings: its type, product, slots, offsets and pictures. The
 * calls to start, serve and reset have empty bodies, so they leave these settings as they are.
 */
namespace Tobrellan.Game;

[Pending]
public partial class DrinkInTurnAniCtrl : Component
{
    public DrinkMachineType drinkmachinetype;
    public bool NeedAutoStart;
    public int ProductID;
    public Vector3[] ProductLevelOffSet = [];
    public Sprite[] AniSpriteArr = [];
    public SceneObject[] SlotTarget = [];
    public Vector3[] SlotPosOffSet = [];
    public Vector3[] waterPosArr = [];
    public SceneObject[] MachinePort = [];
    public SceneObject[] CoffeeWaterGo = [];
    public SceneObject? AniGo;
    public SceneSprite? animRender;
    public SceneObject? BottleT;
    public SceneSprite? water;
    /// <summary>
    /// Static, so one value holds for all machines of this class.
    /// </summary>
    public static bool IsPause;

    public void StopWaterSound() { }
    public void DrinkMachineDoSth(int count) { }
    public void ResetAll() { }
    public void CleanAll() { }
    public void StartWork() { }
}
