namespace Tobrellan.Game;

/// <summary>Under glass: the next gift that stays with the player for good, with its stage. Behind the last of them, the box.</summary>
public sealed class BattlePassDisplayItem : Component
{
    // From the template
    public Image Gift = null!;
    public SceneObject GiftTrans = null!;   // the last box
    public SceneObject LevelObj = null!;
    public Label ItemLevel = null!;
    public Button Tap = null!;

    int shown = -2;

    static BattlePassActivity Pass => BattlePassActivity.Instance;

    public override void OnCreate() => Tap.Click.Add(() => Object.GetAbove<PassScreen>()?.TreasureOnClick());

    public void ChangeShowSpecialGift(int nodeindex, int stage)
    {
        var prize = nodeindex >= 0 && nodeindex < Pass.specialGiftArray.Length - 1 && Pass.GetSeasonRewardInfoByID(stage) is { stage: > 0 } found
            ? BattlePassActivity.RewardOf(found, Pass.BestTrack)?.rewards?.Find(static item => BattlePassActivity.IsSpecial(item.type))
            : null;
        (Gift.Object.Shown, GiftTrans.Shown, LevelObj.Shown) = (prize is not null, prize is null, prize is not null);
        if (prize is not null)
        {
            Gift.Sprite = LevelIcons.BigProp(prize.id);
            ItemLevel.Text = $"{stage}";
        }
        if (shown != (shown = prize?.id ?? -1))
            Tweens.Steps(Object, null, (1.08f, 0.2f), (1, 0.2f));
    }
}
