/*
 * Fills a help page for one restaurant's pass: its picture, the score badges, and the season's
 * parts, which show only while the battle pass activity has not timed out.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

/// <summary>What the pass of a restaurant brings, on one page.</summary>
public class GeneralMapCityVipHelp : TopPanel
{
    // From the template
    public List<Image> node_2IconImage = [];
    public List<Image> battlePassScoreImage = [];
    public List<SceneObject> seasonNodes = [];

    protected int restaurantId = -1;

    protected override bool ClosesOnBackdrop => false;

    protected override void Fill()
    {
        // Opened without parameters, the panel keeps the restaurant it had before, or -1 at first.
        // Derived panels read restaurantId, so they must call this Fill before they use it.
        restaurantId = mParam?.GetParamWithType<int>("restaurantId") ?? restaurantId;
        foreach (var picture in node_2IconImage)
            picture.Sprite = PassPictures.Restaurant(restaurantId) ?? picture.Sprite;
        foreach (var badge in battlePassScoreImage)
            InitPropItemIcon((int)EProp.EP_BattlePassScore, badge);
        foreach (var node in seasonNodes)
            node.Shown = BattlePassActivity.Instance.CheckIfActivityNotTimeOut();
    }
}
