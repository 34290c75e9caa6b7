using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

/// <summary>One thing that a stage gives: drawn, and counted out.</summary>
public static class PassPrize
{
    /// <summary>Two ends of a range are drawn from the lower one up to, but not with, the upper one.</summary>
    public static int Draw(this StageRewardItem item) => item.range is [var least, var most, ..] && most > least ? Rand.Int(least, most) : item.range?[0] ?? 1;

    const int EndlessHearts = 5;   // the picture tells their time

    /// <summary>"X5", or "2-5" where luck decides. What there is one of for good has no count.</summary>
    public static string CountText(this StageRewardItem item) =>
        item.range is [var least, var most, ..] && most > least ? $"{least}-{most}"
        : BattlePassActivity.IsSpecial(item.type) || item.range?[0] is null or 0 || (item.type == EndlessHearts && item.range[0] == 1) ? ""
        : $"X{item.range[0]}";

    public static List<Goods> Draw(IEnumerable<StageRewardItem> items) => Gift.Sum(items.Select(static item => PropManager.NewOrDiamonds(new(item.id, item.Draw()))));

    public static (List<int> Ids, List<int> Counts) DrawAll(IEnumerable<StageRewardItem> items)
    {
        var prizes = Draw(items);
        return (prizes.ConvertAll(static prize => prize.Id), prizes.ConvertAll(static prize => prize.Count));
    }

    public static void ShowOn(this StageRewardItem item, Image icon) => Common.InitPropItemIcon(item.id, icon);
}
