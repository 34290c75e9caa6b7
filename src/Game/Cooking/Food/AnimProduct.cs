/*
 * Shows the "work" clip of the current level, waits for its length and changes to the "done" clip
 * of the same level; without a living player it does nothing.
 */
namespace Tobrellan.Game;

/// <summary>Plays a clip of its own when the food is done.</summary>
public partial class AnimProduct : Component
{
    public ProductSpineAnimHandle? spineAnimCtrl;

    public async Task PlayProductAnim(int productId, bool isDevice)
    {
        if (spineAnimCtrl.Live() is not { } player)
            return;
        var restaurant = PlayerRuntimeData.LevelRegion;
        var level = isDevice ? PlayerRuntimeData.PlayerDeviceLevel(restaurant, productId) : PlayerRuntimeData.PlayerIngredientLevel(restaurant, productId);
        player.Object.Shown = true;
        player.PlayDrangonAnimation("work" + level, 1);
        // A negative duration counts as no wait.
        await Next.Seconds(Math.Max(0, player.GetDuration("work" + level)), Life);
        player.PlayDrangonAnimation("done" + level, 1);
    }
}
