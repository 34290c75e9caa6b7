using Tobrellan.Game.VezGreenHouse;

namespace Tobrellan.Game;

/// <summary>A gift of the green house. While it is locked, a tap tells what it holds.</summary>
public sealed class GreenHouseGiftBoxCtr : Component
{
    public enum boxState
    {
        notCollectable,
        Available,
        Received,
    }

    // From the template
    public int GiftStageId;   // row of the table
    public int BoxId;
    public Button giftBoxBtn = null!;
    public Image Picture = null!;
    public Sprite Closed = null!, Opened = null!;
    public ClipPlayer Motion = null!;
    public SceneObject Light = null!, Check = null!;

    public RewardBubble? Tips;   // of the panel

    public boxState giftBoxState;

    // Numbers of the box that opens, which wears the same paper: green, blue, red, purple
    static readonly int[] papers = [2, 1, 0, 3];

    List<Goods> bonus = [];

    static GreenHouseManager House => GreenHouseManager.Instance;

    public override void OnCreate() => giftBoxBtn.Click.Add(GiftBoxOnClick);

    public void Init() => bonus = House.ContentsOf(GiftStageId);

    public void SetGiftBoxState(boxState state)
    {
        giftBoxState = state;
        Picture.Sprite = state == boxState.Received ? Opened : Closed;
        Light.Shown = state == boxState.Available;
        Check.Shown = state == boxState.Received;
        Motion.Play(state == boxState.Available ? "shake" : "rest");
    }

    public void GiftBoxOnClick()
    {
        if (giftBoxState == boxState.notCollectable)
            Tips?.Toggle(Object, bonus);
    }

    /// <summary>The player has it all, saved, before the box opens.</summary>
    public void GetGiftReward(System.Action PropFlyEndCb)
    {
        var gift = bonus;
        House.AddGreenHouseTreasureChestId(BoxId);
        Gift.Grant(gift, startsEnergy: true);
        Gift.Show(gift, Object, papers[BoxId], PropFlyEndCb);
        ActivityPanelNew.OnMap?.RefreshInfo();
    }
}
