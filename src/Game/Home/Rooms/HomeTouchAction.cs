/*
 * Turns a press on the floor into an action. Take notes the item or pet place under the finger and
 * shows a hint if the item is locked; Hold leads to the skin or pet dialog once the press is long
 * enough; Release uses the item after a short tap. The two touch fields carry the target from Take
 * to the other steps, which ask Live for it before they act.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The player's finger on a floor: a tap uses an item, a long press changes it or a pet, and what is locked says so.</summary>
public partial class HomeTouchAction : HomeTouchBase
{
    const float TapSeconds = 0.15f;
    const float HintReach = 3;

    public static HomeTouchAction? Instance;

    /// <summary>A hint about something locked is on the screen.</summary>
    public static bool YachtHintTxtIsPlay;

    public static bool CanShowArrowImg = true;

    public YachtItem? TouchItemObj;
    public PetPosItem? TouchPetObj;
    public float DecDuration = 0.8f;
    public float decTime;

    SceneObject? hintPoint;

    protected override bool MayShowRing => CanShowArrowImg;

    /// <summary>
    /// The two flags are static, so a value left over from the last scene would otherwise go on
    /// blocking hints or hiding the ring.
    /// </summary>
    public override void OnCreate() => (Instance, YachtHintTxtIsPlay, CanShowArrowImg) = (this, false, true);

    /// <summary>
    /// Falls off evenly: 2 becomes 1.5 after 0.2 of 0.8 seconds. The check of decTime ends it at 0
    /// before the sign could turn.
    /// </summary>
    public float GetDampingValue(float value) => MathF.Abs(value) < 0.01f || decTime >= DecDuration ? 0 : value - value * decTime / DecDuration;

    protected override void Take(SceneObject? pressed)
    {
        (TouchItemObj, TouchPetObj) = (pressed?.Get<YachtItem>(), pressed?.Get<PetPosItem>());
        if (TouchItemObj is { } item)
            ShowRoomLockMes(item);
    }

    protected override void Hold()
    {
        if (TouchPetObj.Live() is { } place)
            HoldonPetItem(place);
        else if (TouchItemObj.Live() is { } item)
            HoldonHomeItem(item);
    }

    protected override void Release()
    {
        // CanChange turns the slot machine down, so a long press has no other meaning there and
        // uses it like a tap.
        if (TouchItemObj.Live() is { } item && (HoldonTime <= TapSeconds || item.ID == YachtItemManager.contSlotMachineID))
            YachtItemManager.Instance.OnTouchYachtItem(item.ID);
    }

    void HoldonHomeItem(YachtItem item)
    {
        var canChange = CanChange(item);
        if (!IsHeldLong(withRing: canChange))
            return;
        MoveEnd();
        if (!canChange)
        {
            ShowRoomLockMes(item);
            return;
        }
        item.Get<BathRoomFaucetAni>()?.YachtBeReplaceSkin();
        UIManager.GetPanelByName<HomeItemSkinDialog>("HomeItemSkinDialog")?.FillInfo(item.ID);
        UIManager.OpenPanel("HomeItemSkinDialog");
        VoiceManager.PlayReplaceSkin(true);
    }

    static bool CanChange(YachtItem item) =>
        item.Status == YachtStatus.Activated && item.ID != YachtItemManager.contSlotMachineID
        && CDManager.Data<YachtDecoInfoTable>().GetHomeItemSkinCount(item.ID) > 0
        && (item.ID != HomeSceneManager.ToggleItemID || HomeSceneManager.instance.Live()?.CheckRoom5AllActive() == true);

    void HoldonPetItem(PetPosItem place)
    {
        if (!IsHeldLong(withRing: true))
            return;
        MoveEnd();
        if (!place.CheckPosPetState())
            return;
        place.OpenPetDialog();
        VoiceManager.PlayReplaceSkin(true);
    }

    void ShowRoomLockMes(YachtItem item)
    {
        var isRoomOpen = YachtItemManager.Instance.IsRoomUnlocked(CDManager.Data<YachtDecoInfoTable>().GetRoomID(item.ID));
        // An item that is not locked, in an open room, needs no hint. In a locked room the hint is
        // about the room and stands near the finger; in an open one it is about the item and
        // stands on it.
        if (YachtHintTxtIsPlay || isRoomOpen && item.Status != YachtStatus.Locked)
            return;
        hintPoint ??= new SceneObject("HintPoint");
        hintPoint.Position = WellInView(FingerInWorld);
        UIManager.GetPanelByName<YachtItemLockHintPanel>("YachtItemLockHintPanel")?
            .FillInfo(isRoomOpen ? EHintType.YachtItemLock : EHintType.RoomLock, isRoomOpen ? item.Object : hintPoint);
        UIManager.OpenPanel("YachtItemLockHintPanel");
    }

    // The hint stands above its point, and must not be cut by the screen's edge.
    static Vector3 WellInView(Vector3 point)
    {
        var view = Camera.Main;
        // With the view's middle at 0, half width 5 and half height 9, the point stays between -2
        // and 2 across and between -9 and 6 in height.
        var (middle, room) = (view.Object.Position with { Z = 0 }, new Vector3(view.HalfWidth - HintReach, view.HalfHeight, 0));
        return Vector3.Clamp(point, middle - room, middle + room - new Vector3(0, HintReach, 0));
    }
}
