namespace Tobrellan.Game;

/// <summary>A kitchen whose devices, places and slots are lists of its scene.</summary>
public partial class GameLogicManagerBaseNew : GameLogicManager
{
    public struct ContainerInfo
    {
        public List<DeviceGroup> DeviceGroupList;
    }

    public class DeviceGroup
    {
    }
}
