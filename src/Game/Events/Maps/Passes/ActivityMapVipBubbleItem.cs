using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>One kind of reward in a pass bubble. After a won level its count grows by what that level adds.</summary>
public class ActivityMapVipBubbleItem : Component
{
    // From the template
    public Image image = null!;
    public Label text = null!;

    public int id;
    public int count;
    public int oldCount;

    public virtual void SetData(int id, int count, bool playShowAnim, int maxPasslevel, int city)
    {
        (this.id, this.count, oldCount) = (id, count, count);
        Object.Name = $"{id}";
        StopAll();
        image.Sprite = MapTemplates.PropIcon(CDManager.Data<BoosterInfoTable>().GetPropUseImgByID(id, true));
        // Hearts for a while have their minutes in the picture, where a lone 1 would lie over them.
        text.Object.Shown = count > 1 || CDManager.Data<BoosterInfoTable>().GetImmortality(id) <= 0;
        text.Text = $"{count}";
        if (playShowAnim && maxPasslevel > 0 && CDManager.Data<LevelInfoTable>().GetLevelInfo(city, maxPasslevel, 0) is { } level)
            Run(PlayJumpAnim(level.vipReward));
    }

    IEnumerator<Wait> PlayJumpAnim(int treasure)
    {
        var added = (CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(treasure) ?? []).Where(item => item.itemId == id).Sum(static item => item.param);
        oldCount = Math.Max(0, count - added);
        text.Text = $"{oldCount}";
        yield return Wait.Seconds(0.6);
        Tweens.Kill(Object);
        Tweens.Steps(Object, null, (1.3f, 0.1f), (1, 0.1f));
        yield return Wait.Seconds(0.2);
        if (oldCount < count)
            Tweens.Value(oldCount, count, 0.7, shown => text.Text = $"{(int)shown}").Owner(this).OnDone(() => text.Text = $"{count}");
    }
}
