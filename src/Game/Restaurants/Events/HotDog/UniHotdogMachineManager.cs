namespace Tobrellan.Game;

/// <summary>The body of the sausage grill: each level of the device opens one more of its bays.</summary>
public class UniHotdogMachineManager : Component
{
    public int DeviceGameID;
    public SceneObject[] SprObjs = [];   // covers of the second bay and the third

    public int DeviceLevel;

    public override void OnCreate()
    {
        DeviceLevel = PlayerRuntimeData.PlayerDeviceLevel(PlayerRuntimeData.LevelRegion, DeviceGameID);
        for (var cover = 0; cover < SprObjs.Length; cover++)
            if (DeviceLevel >= cover + 2)
                SprObjs[cover].Shown = false;
    }
}
