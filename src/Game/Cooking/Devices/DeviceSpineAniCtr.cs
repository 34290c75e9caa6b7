namespace Tobrellan.Game;

/// <summary>A device that moves all the time, as its level has it.</summary>
public partial class DeviceSpineAniCtr : SpineAnimCtrl
{
    public int deviceID;
    public int IngredientID;
    public bool ctrByDevice = true;

    public override void OnCreate()
    {
        base.OnCreate();
        var restaurant = PlayerRuntimeData.LevelRegion;
        var level = ctrByDevice ? PlayerRuntimeData.PlayerDeviceLevel(restaurant, deviceID) : PlayerRuntimeData.PlayerIngredientLevel(restaurant, IngredientID);
        PlaySpineAnim("work" + level, true);
    }
}
