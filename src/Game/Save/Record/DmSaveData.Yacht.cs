namespace Tobrellan.Game.DremloFile;

public sealed partial class DmSaveData
{
    /// <summary>The skins chosen for the decorations of events; -1: none.</summary>
    public sealed class DMActivityYachtItemInfo
    {
        public Dictionary<int, int> activityYachtItemDic { get; set; } = [];
    }
}
