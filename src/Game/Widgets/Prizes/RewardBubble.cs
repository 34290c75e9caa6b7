namespace Tobrellan.Game;

/// <summary>Tells what a gift holds ("pieces/reward-bubble"). The next tap closes it, or three seconds.</summary>
public class RewardBubble : Component
{
    const int Room = 6;

    // From the template
    public LimitBoardAni Board = null!;
    public RewardSlots Rewards = null!;
    public Button Around = null!;   // the whole screen

    SceneObject? gift;

    public bool IsOpen => Board.isOpened;

    public override void OnCreate() => Around.Click.Add(Close);

    /// <summary>Above a gift, or closed if it is there already. Items without a number, such as pictures of players, are single.</summary>
    public void Toggle(SceneObject gift, IReadOnlyList<Goods> contents, int withoutNumber = -1)
    {
        var isSame = IsOpen && this.gift == gift;
        CloseAtOnce();
        if (isSame || contents.Count == 0)
            return;
        this.gift = gift;
        Fill(Rewards, contents, withoutNumber);
        Object.Position = gift.Position;
        Around.Object.Shown = true;
        Board.SetCloseCallback(() => Around.Object.Shown = false);
        Board.DisplayBoard(autoClose: true);
    }

    public static void Fill(RewardSlots rewards, IReadOnlyList<Goods> contents, int withoutNumber = -1)
    {
        rewards.Show([.. contents.Take(Room).Select(static goods => new ConfigureTable.BonusItem { itemId = goods.Id, param = goods.Count })]);
        for (var i = 0; i < Math.Min(contents.Count, Room); i++)
        {
            if (contents[i].Id == withoutNumber)
                rewards.Object[i].Get<NormalItem>()!.ItemCount.Text = "";
        }
    }

    public void Close() => Board.CloseBoard(doCloseCallback: true);

    public void CloseAtOnce()
    {
        Board.CloseSoonBoard(doCloseCallback: false);
        Around.Object.Shown = false;
    }
}
