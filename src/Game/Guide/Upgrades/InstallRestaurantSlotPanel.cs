/*
 * Turns due deliveries into higher item levels and plays the unpacking. Open collects the item ids
 * from the panel's parameters, InstallArrived raises and saves them, and ShowBox lays out the
 * closed box. OpenBox then times the box's clips and the cards that ShowRows copies from the
 * template. Each way out goes through Close, which shrinks the panel; EndClosing follows when that
 * is done, runs the callback and may start the animation on the shelf. The list of ids and showAni
 * carry the state between these steps.
 */
using System.Globalization;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>
/// Unpacks deliveries. They count as soon as the panel opens; the box only shows them. It opens for one item, or on the map for
/// all that came while the player was away.
/// </summary>
public partial class InstallRestaurantSlotPanel : WinBase
{
    const string PanelFile = "InstallRestaurantSlotPanel";
    const float RowHeight = 268, SingleWidth = 248, MostWidth = 1034, Gap = 7;
    const float AloneZoom = 1.9f, RowZoom = 1.35f, FullRowZoom = 1.15f;
    const int RowsSeen = 4;
    const int DueInASecond = 1;   // the cards count whole seconds, rounded down

    /// <summary>
    /// Width of a card with its gap, so a row of n cards takes n * 255 less the last gap of 7.
    /// </summary>
    public static int cellWidth = 255;

    // From the template
    public InstallItem rewardItem = null!;
    public Button openBtn = null!;
    public Button installBtn = null!;
    public SceneObject contentTrans = null!;
    public ScrollBox rewardNode = null!;
    public SceneObject talkNode = null!;
    public Label talkText = null!;
    public ClipPlayer spa = null!;

    public bool isFirstEnterGame;   // all that have arrived
    public List<int> allItemList = [];
    public int shopID;
    public bool showAni;
    public Action? callback;

    /// <summary>Opens for one item.</summary>
    public static void Show(bool isDevice, int shop, int tableId)
    {
        // Neither isFirstEnterGame nor callback is set here; Open takes an opening without the
        // flag as one for a single item.
        var param = new UIParam();
        param.SetParam("isDevice", isDevice);
        param.SetParam("shopID", shop);
        param.SetParam("slotID", tableId);
        param.SetParam("slotIndex", tableId % 100);
        UIManager.OpenPanel(PanelFile, param, NeedCtrl: false);
        VoiceManager.PlayUpdateSound(true);
    }

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        CloseBtn = mBaseBg!.Child("CloseBtn")!.Get<Button>()!;
        CloseBtn.Click.Add(Close);
        openBtn.Click.Add(OpenBox);
        installBtn.Click.Add(Install);
        // The template stays in the tree, hidden; ShowRows copies it.
        rewardItem.Object.Shown = false;
    }

    public override void Open()
    {
        base.Open();
        Object.ToFront();
        CancelAll();
        // Cards of the last opening go first, or ShowRows would add to them. Counting down keeps
        // the indexes still to come valid while children are removed.
        for (var i = contentTrans.Count - 1; i >= 0; i--)
            contentTrans[i].Destroy();
        callback = mParam?.GetParamWithType<Action>("callback");
        isFirstEnterGame = mParam?.GetParamWithType<bool>("isFirstEnterGame") == true;
        shopID = mParam?.GetParamWithType<int>("shopID") ?? 0;
        allItemList = isFirstEnterGame ? Arrived() : [mParam?.GetParamWithType<int>("slotID") ?? 0];
        // Before ShowBox and the cards: InstallItem.Init reads the present level, which must
        // already be the raised one.
        InstallArrived();
        ShowBox();
        PlayOpenAnimation();
    }

    /// <summary>
    /// Keeps the orders with 0 or 1 second left; one with 2 seconds left stays on its way. Without
    /// any deliveries the list is empty.
    /// </summary>
    static List<int> Arrived() => [.. (PlayerRuntimeData.GetDeviceDeliveryDic() ?? []).Keys.Where(IsHere)];

    // An item without a delivery that is due was unpacked before: a second tap must not raise it again.
    static bool IsHere(int tableId) => PlayerRuntimeData.GetSingleRestaurantSlotIsDeliveryLeftSec(tableId) is >= 0 and <= DueInASecond;

    void InstallArrived()
    {
        // Picked out in full before the first install, because IsHere reads the same deliveries
        // that the loop settles.
        foreach (var id in allItemList.Where(IsHere).ToList())
        {
            var wares = Wares.Of(id);
            // An id holds the item's number within its shop in its last two digits, so 1203 gives
            // 3. The level rises before the delivery is struck off, and one save after the loop
            // covers both.
            wares.Raise(wares.Shop(id), id % 100);
            PlayerRuntimeData.InstallRestaurantSlot(id);
        }
        PlayerRuntimeData.PlayerNeedSave = true;
        PlayerRuntimeData.Save();
    }

    void ShowBox()
    {
        spa.Play("idle", times: 0);
        // Set here too, so that leaving by the close button also starts the shelf's animation for
        // a single item.
        showAni = !isFirstEnterGame;
        talkText.Text = isFirstEnterGame
            ? LanguageManager.Instance.GetText(200688)
            : string.Format(CultureInfo.InvariantCulture, LanguageManager.Instance.GetText(200687), LanguageManager.Instance.GetText(Wares.Of(allItemList[0]).NameId(allItemList[0])));
        rewardNode.Horizontal = allItemList.Count > RowsSeen;
        // Three cards give 3 * 255 - 7 = 758 and four give 1013. Five would need 1268, so the
        // width stops at 1034 and the row scrolls instead.
        rewardNode.Object.Box!.Size = new(isFirstEnterGame ? Math.Min((allItemList.Count * cellWidth) - Gap, MostWidth) : SingleWidth, RowHeight);
        talkNode.Shown = openBtn.Object.Shown = true;
        installBtn.Object.Shown = rewardNode.Object.Shown = false;
    }

    public void OpenBox()
    {
        spa.Play("open", times: 1);
        talkNode.Shown = openBtn.Object.Shown = false;
        installBtn.Object.Shown = true;
        // The cards wait until the opening clip has run for a second; the "done" clip takes over
        // at 1.667 seconds.
        After(1, ShowRows);
        After(1.667, () => spa.Play("done", times: 0));
    }

    void ShowRows()
    {
        rewardNode.Object.Shown = true;
        rewardNode.Object.LocalScale = Vector3.Zero;
        // One card is enlarged 1.9 times, two or three 1.35 times, four or more 1.15 times. It
        // grows from zero, hence the scale set just before.
        rewardNode.Object.ScaleTo(allItemList.Count == 1 ? AloneZoom : allItemList.Count < RowsSeen ? RowZoom : FullRowZoom, 0.35).Ease(Ease.OutBack);
        contentTrans.Box!.Offset = Vector2.Zero;
        foreach (var id in allItemList)
        {
            var row = rewardItem.Object.Copy(contentTrans);
            // The copy comes from a hidden template and has to be shown itself.
            row.Shown = true;
            row.Get<InstallItem>()!.Init(id);
        }
    }

    void Install()
    {
        if (isFirstEnterGame)
            InstallAllItem();
        else
            InstallItem();
    }

    public void InstallItem() => EndWith(true);
    public void InstallAllItem() => EndWith(false);

    void EndWith(bool showOnCard)
    {
        // Decides whether EndClosing looks for the shelf of shopID; after a collective unpacking
        // there is no single card to animate.
        showAni = showOnCard;
        VoiceManager.PlayUpdateSound(true);
        Close();
    }

    public void onClose()
    {
        VoiceManager.PlayCloseDialog(true);
        Close();
    }

    public override void Close()
    {
        // Only an open panel closes, so the steps below do not start for one that is already shut.
        if (!IsOpened)
            return;
        base.Close();
        TouchEventsManager.CheckEventsAfterTutorialEnd();
        mPanelImg.Live()?.FadeTo(0, 0.3).Ease(Ease.Linear);
        mBaseBg!.ScaleTo(0, 0.3).Ease(Ease.InBack).OnDone(EndClosing);
    }

    void EndClosing()
    {
        // Taken out of the field before it is called, so one opening runs it at most once.
        var call = callback;
        callback = null;
        call?.Invoke();
        Object.Shown = false;
        // The shelf's panel may not exist, and then nothing is animated; the level was raised at
        // opening in any case.
        if (showAni)
            UIManager.GetExistencePanelByName<DeviceUpgradePanel>("DeviceUpgradePanel_" + shopID)?.ShowUpgradAnim();
        ReviveAnimFinishCallback();
    }
}
