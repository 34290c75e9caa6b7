/*
 * Shows one prop with its picture, description and, for extra hearts, a climbing number. The owner
 * calls SetData first, then PlayShowAnimtion, and PlayFlyAnimtion when the next item is due; both
 * stop the item's running coroutines and return a length in seconds by which the owner can time
 * its waits.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>One of the season pass's special props: it takes the middle of the screen, then makes room for the next.</summary>
public partial class SpecialRewardsItem : Component
{
    public const string animLeft_1 = "SpecialRewardLeft";
    public const string animLeft_2 = "SpecialRewardLeft_2";
    public const string animRight_1 = "SpecialRewardRight";
    public const string animRight_2 = "SpecialRewardRight_2";
    public const string animMiddle_1 = "SpecialRewardMiddle";

    const int MoreHearts = 101601;
    const int UsualHearts = 5, PassHearts = 8;
    const int SeasonalType = 24;
    const string Pictures = "Assets/Common/Textures/PropIcons/Icons/Prop/SpecialProp/special_prop_";

    // From the template
    public ClipPlayer anim = null!;
    public Image iconImage = null!;
    public Image lightImage = null!;
    public Label nameText = null!;
    public Label countText = null!;
    public Label describeText = null!;

    public int index;
    public int propId;
    public int propCount;
    public BoosterInfo? boosterInfo;

    public void SetData(int propId, int propCount, int index)
    {
        (this.propId, this.propCount, this.index) = (propId, propCount, index);
        boosterInfo = CDManager.Data<BoosterInfoTable>().GetInfoItem(propId);
        // A seasonal prop has a picture per event, with the event's ID after its own. A prop
        // without an entry in the table uses the plain path, and a path without an asset gives way
        // to the big icon.
        var path = boosterInfo?.type == SeasonalType ? $"{Pictures}{propId}_{BattlePassActivity.Instance.localEventId}.png" : $"{Pictures}{propId}.png";
        iconImage.Sprite = lightImage.Sprite = Assets.Has(path) ? AssetsManager.LoadSpriteFromSpriteAtlas(path) : LevelIcons.BigProp(propId);
        nameText.Text = "";
        // Starts at the usual 5, from which ChangeCount climbs; for other props the label stays
        // empty.
        countText.Text = propId == MoreHearts ? $"{UsualHearts}" : "";
    }

    /// <summary>Tells its seconds.</summary>
    public float PlayShowAnimtion()
    {
        StopAll();
        describeText.Text = boosterInfo is null ? "" : LanguageManager.Instance.GetText(boosterInfo.desTextId);
        if (propId == MoreHearts)
            Run(ChangeCount(), nameof(ChangeCount));
        return Play(propId == MoreHearts ? animMiddle_1 : animLeft_1);
    }

    /// <summary>The first goes to the left, the second to the right, the third stays. Tells its seconds.</summary>
    public float PlayFlyAnimtion()
    {
        StopAll();
        // The third has no clip to play, so it gives a short fixed time.
        return index == 2 ? 0.1f : Play(index == 0 ? animLeft_2 : animRight_2);
    }

    float Play(string clip)
    {
        if (anim.Play(clip))
            anim.Advance(0);
        // Keeps a negative length from reaching the caller's waits.
        return Math.Max(0, anim.Length(clip));
    }

    /// <summary>
    /// Runs beside the clip: 6 appears after about 1.17 s, 7 after 1.41 s and 8 after 1.64 s.
    /// </summary>
    IEnumerator<Wait> ChangeCount()
    {
        yield return Wait.Seconds(0.94);
        for (var hearts = UsualHearts + 1; hearts <= PassHearts; hearts++)
        {
            yield return Wait.Seconds(0.1);
            VoiceManager.PlaySpecialRewardNumChange(true);
            yield return Wait.Seconds(0.133);
            countText.Text = $"{hearts}";
        }
    }
}
