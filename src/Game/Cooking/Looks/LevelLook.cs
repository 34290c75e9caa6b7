namespace Tobrellan.Game;

/// <summary>Gives the picture on its object the restaurant's colour, and the trims of the device that it belongs to.</summary>
public sealed class LevelLook : Component
{
    public string Drawing = "";   // "device/oven-door", or one of the restaurant's own
    public int Device;   // where nothing above it says which

    public override void OnCreate()
    {
        var level = Device != 0 ? PlayerRuntimeData.PlayerDeviceLevel(PlayerRuntimeData.LevelRegion, Device)
            : Object.GetAbove<DmDevice>()?.GetItemLevel() ?? Object.GetAbove<DmProductContainer>()?.GetDeviceLevel() ?? 1;
        Get<SceneSprite>()?.Sprite = Looks.Now?.Picture(Drawing, level);
    }
}
