/*
 * Explains the gifts for two and three keys and shows the portrait that comes with all four, with
 * a mark if the player owns it already. When the matching tutorial step is open, Fill also makes
 * the second close button the next thing to highlight.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

/// <summary>What the keys of a street bring together, and the portrait that all four win.</summary>
public class GeneralMapCollectVipKeyHelp : TopPanel
{
    const int describeLanguageId = 201115, ThisStep = 2689, AllKeys = 4;

    // From the template
    public Button? closeBtn_2;
    public Label node_1_DesText = null!, node_2_DesText = null!;
    public Image nodeAvatarImage = null!;
    public SceneObject ownedMark = null!;

    public override void Init()
    {
        base.Init();
        closeBtn_2?.Click.Add(Close);
    }

    protected override void Fill()
    {
        node_1_DesText.Text = string.Format(LanguageManager.Instance.GetText(describeLanguageId), 2);
        node_2_DesText.Text = string.Format(LanguageManager.Instance.GetText(describeLanguageId), 3);
        var portrait = GetHeadPropId();
        // An id of 0 means there is no portrait, and both the image and the mark stay hidden.
        nodeAvatarImage.Object.Shown = portrait > 0;
        if (portrait > 0)
            InitPropItemIcon(portrait, nodeAvatarImage);
        ownedMark.Shown = portrait > 0 && PropManager.HaveProp(portrait);
        if (BeginnerGuideManager.Instance.IsOptTutorialOpen(ThisStep))
            BeginnerGuideManager.Instance.NextHighLightGo = closeBtn_2?.Object;
    }

    /// <summary>
    /// Takes the first item of the four-key treasure. The list pattern fails on null and on an
    /// empty list, and both give 0.
    /// </summary>
    public int GetHeadPropId() =>
        CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(FestivalActivityData.Instance.GetGatherKeyTreasureID(AllKeys)) is [var first, ..] ? first.itemId : 0;
}
