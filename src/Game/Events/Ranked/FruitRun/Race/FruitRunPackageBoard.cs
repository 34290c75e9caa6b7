/*
 * Opens the board at the gift that was tapped, filled with the rewards of its rank; a second tap
 * on that gift only closes it.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The one board on which all gifts of the race show what they hold.</summary>
public class FruitRunPackageBoard : Component
{
    // From the template
    public LimitBoardAni board = null!;
    public RewardSlots slots = null!;

    SceneObject? gift;

    public void Toggle(SceneObject gift, int rank)
    {
        // Has to be read before CloseAtOnce, since it asks whether the board is still open.
        var isSame = this.gift == gift && board.isOpened;
        CloseAtOnce();
        if (isSame || FruitRunActivity.Instance.GetActiveTempRewardsByRank(rank) is not { Count: > 0 } rewards)
            return;
        this.gift = gift;
        slots.Show(ItemsOf(rewards));
        Object.Position = gift.Position;
        board.DisplayBoard(autoClose: true);
    }

    public void Close() => board.CloseBoard(doCloseCallback: false);
    public void CloseAtOnce() => board.CloseSoonBoard(doCloseCallback: false);

    /// <summary>
    /// Keys that are not whole numbers are left out: "100401" becomes an item, "coins" does not.
    /// </summary>
    public static List<BonusItem> ItemsOf(Dictionary<string, int> rewards) =>
        [.. from reward in rewards where int.TryParse(reward.Key, out _) select new BonusItem { itemId = int.Parse(reward.Key), param = reward.Value }];
}
