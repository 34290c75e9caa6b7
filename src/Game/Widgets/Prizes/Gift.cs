namespace Tobrellan.Game;

/// <summary>The way of an event's gift: to the player and into the save first, then onto the screen.</summary>
public static class Gift
{
    const int OverPanels = 170;   // order of the box

    /// <summary>Each item once, in the order in which they first come.</summary>
    public static List<Goods> Sum(IEnumerable<Goods> contents) => [.. from goods in contents group goods.Count by goods.Id into same select new Goods(same.Key, same.Sum())];

    /// <summary>Unlimited energy begins at once if wished.</summary>
    public static void Grant(IEnumerable<Goods> contents, bool startsEnergy = false)
    {
        foreach (var (id, count) in contents)
            PropManager.AddProp(id, count, startsEnergy);
    }

    /// <summary>A box jumps out of a place and opens. <paramref name="done"/> comes when the player has seen it all.</summary>
    public static void Show(IReadOnlyList<Goods> contents, SceneObject from, int look, Action? done = null, string box = CommonDefine.Common.GiftBoxAnimObjName.General) =>
        AnimationHelp.ShowGiftRewardsAnimByTargetPos([.. contents.Select(static goods => goods.Id)], [.. contents.Select(static goods => goods.Count)],
            from.Position, OverPanels, box, look, done, null, null);
}
