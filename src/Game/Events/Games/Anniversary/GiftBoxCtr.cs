/*
 * Draws one gift box as locked, available or received, and answers its tap. The state is not kept
 * here: IsReceived and IsAvailable ask the logic manager's lists by boxId on each read, and Init
 * redraws the box from the answers. After a change in those lists the box therefore looks old
 * until Init runs again.
 */
namespace Tobrellan.Game.Anniversary2nd;

/// <summary>A gift of the anniversary. While it is locked, a tap tells what it holds.</summary>
public sealed class GiftBoxCtr : Component
{
    // From the template
    public int boxId;
    public Button giftBoxBtn = null!;
    public Image Picture = null!;
    public Sprite Closed = null!, Opened = null!;
    public ClipPlayer Motion = null!;
    public SceneObject Light = null!, Check = null!;
    public Label Pieces = null!;

    public int giftId;   // treasure
    public Anniversary2ndPanel? Owner;

    static Anniversary2ndLogicManager Jubilee => Anniversary2ndLogicManager.Instance;

    List<Goods> Bonus => Gift.Sum(PackSale.ContentsOf(giftId));

    /// <summary>
    /// A missing list counts as not received, since null compared with true gives false.
    /// </summary>
    bool IsReceived => Jubilee.GetReceivedGiftBoxList()?.Contains(boxId) == true;
    bool IsAvailable => Jubilee.GetAvailableGiftBoxList()?.Contains(boxId) == true;

    public override void OnCreate()
    {
        giftId = Anniversary2ndLogicManager.TreasureOf(boxId);
        giftBoxBtn.Click.Add(GiftBoxOnClick);
    }

    public void Init()
    {
        Picture.Sprite = IsReceived ? Opened : Closed;
        Light.Shown = IsAvailable;
        Check.Shown = IsReceived;
        Pieces.Text = $"{Jubilee.PiecesFor(boxId)}";
        Motion.Play(IsAvailable ? "shake" : "rest");
    }

    /// <summary>Marked and granted at once, then shown.</summary>
    public void GiftBoxOnClick()
    {
        if (Owner?.TouchBlock == true)
            return;
        if (!IsAvailable)
        {
            // A box that was already received ignores the tap.
            if (!IsReceived)
                Owner?.Bubble.Toggle(Object, Bonus);
            return;
        }
        // The box is marked before Init runs below, because Init reads the lists again to choose
        // the picture, the light and the motion.
        Jubilee.GetTreasureChest(boxId);
        Gift.Grant(Bonus, startsEnergy: true);
        Gift.Show(Bonus, Object, boxId == Jubilee.giftBoxNum - 1 ? 4 : 1);
        Init();
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_AnniversaryNotice);
        DataAnalysis.RecordSecondAnniversaryGetReward("getRewards", Jubilee.GetAnniversaryExistingID()?.Count ?? 0);
    }
}
