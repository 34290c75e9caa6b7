/*
 * Shows a reward's picture and count, looking up both children at each call and skipping a missing
 * one.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>One of the things that a locked building will give.</summary>
public partial class LockBuildRewardItem : Component
{
    public void FillInfo(int PropID, int Count)
    {
        if (Child("Img")?.Get<Image>() is { } picture)
        {
            // The file is named by the booster table, not by PropID itself.
            var name = CDManager.Data<BoosterInfoTable>()?.GetPropUseImgByID(PropID, true);
            picture.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"Assets/Common/Textures/PropIcons/Icons/Prop/Normal/{name}.png");
        }
        Child("Txt")?.Get<Label>()?.Text = $"x{Count}";
    }
}
