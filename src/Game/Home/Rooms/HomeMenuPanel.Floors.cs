/*
 * Moves the player between the floors and the view of the whole ship. ChangeFloorScene goes to a
 * floor of the tray, OnTopBtnClick out to the whole ship and OnTier_1BtnClick back inside. Change
 * IsFlexible through Fold and ShipIsTop through SetShipIsTop, as these also bring the buttons into
 * line.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

// The tray of floors, and the view of the whole ship.
public partial class HomeMenuPanel
{
    const int FestivalFloor = 4, LevelForFestivalFloor = 10020111;
    const int TopViewCode = 10;
    const int FloorLockedText = 209153, HallLockedText = 209154;

    public SceneObject Flexible = null!, FlexibleOpenImg = null!, FlexibleCloseImg = null!, BackInsideBtn = null!;
    public Button FlexibleBtn = null!, mMediateMaskBtn = null!;
    public bool IsFlexible;
    public bool ShipIsTop;

    /// <summary>
    /// The festival floor needs a passed level and an existing scene. The others follow the rooms:
    /// if the last unlocked one is on floor 2, floors 1 and 2 are open.
    /// </summary>
    static bool IsOpen(int floor) => floor == FestivalFloor
        ? PlayerRuntimeData.CheckHavePassedLevelByLevelUID(LevelForFestivalFloor) && Scenes.Exists(YachtSceneName + FestivalFloor)
        : floor <= GetFloorIndexByRoomId(HomeSceneManager.LastUnlockedRoom);

    public void RefreshTierBtn()
    {
        for (var floor = 1; floor <= FestivalFloor; floor++)
        {
            var button = Flexible.Child($"Tier{floor}Btn")!;
            // The floor the player is on has no button. Without a home the comparison is with
            // null, so all of them show.
            button.Shown = floor != Home?.CurFloorIndex;
            button.Child("Lock")!.Shown = !IsOpen(floor);
            var grey = button.Child("Icon")!.Get<Image>()!.Effect = IsOpen(floor) ? null : InstantiateMaterial(ESpecialMaterialType.ESMT_Grey);
            grey?["_Strength"] = 1;
        }
        Flexible.Child("TopBtn")!.Shown = !ShipIsTop;
    }

    public void ChangeFloorScene(int n)
    {
        if (!IsOneFinger || Home is not { } home || n == home.CurFloorIndex)
            return;
        VoiceManager.PlayTouch(true);
        // A locked floor only explains itself, and the tray stays open for another choice.
        if (!IsOpen(n))
        {
            LockBubble.Tell(n == FestivalFloor ? HallLockedText : FloorLockedText);
            return;
        }
        home.ChangeFloor(n);
        // This toggles, so it folds the tray from which the floor was picked.
        OnFlexibleBtnClick();
    }

    public void OnFlexibleBtnClick()
    {
        PlayerRuntimeData.SetShowFlag(EGameNoticeType.EGNT_Home, 0, 0);
        mLevelNotice.Shown = false;
        VoiceManager.PlayOpenMenu(true);
        Fold(!IsFlexible);
    }

    // The open tray lies where the bubble is.
    void ShowShopBubble() => _shopBubbleGO.Shown = !IsFlexible && AdsGiftBoxInfoTable.CheckNeedShowNotice();

    void Fold(bool open)
    {
        // Set before ShowShopBubble, which reads IsFlexible.
        IsFlexible = FlexibleCloseImg.Shown = mMediateMaskBtn.Object.Shown = open;
        FlexibleOpenImg.Shown = !open;
        ShowShopBubble();
        // A quick second press turns the tray round at its present size instead of leaving two
        // tweens to compete.
        Tweens.Kill(Flexible);
        Flexible.ScaleTo(open ? 1 : 0, 0.2);
    }

    public void OnTopBtnClick()
    {
        if (!IsOneFinger)
            return;
        Home?.ChangeFloor(HomeSceneManager.TopView);
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.ShipChangeTier, TopViewCode);
        Fold(false);
        VoiceManager.PlayTouch(true);
        // Follows ChangeFloor, because RefreshTierBtn asks the home for its current floor.
        SetShipIsTop(true);
    }

    /// <summary>From the view of the whole ship back into its rooms.</summary>
    public void OnTier_1BtnClick()
    {
        if (!IsOneFinger)
            return;
        Home?.LeaveTopView();
        VoiceManager.PlayTouch(true);
        SetShipIsTop(false);
        SpecialOpen();
    }

    /// <summary>Esc: false when the player is inside and no tray is open.</summary>
    public bool GoBack()
    {
        // The tray goes first: with it open over the whole ship, one Esc folds it and the next
        // leads back inside.
        if (IsFlexible)
            OnFlexibleBtnClick();
        else if (ShipIsTop)
            OnTier_1BtnClick();
        else
            return false;
        return true;
    }

    void SetShipIsTop(bool b)
    {
        ShipIsTop = BackInsideBtn.Shown = b;
        // Tasks can be opened only from inside, on the floor the home reports as its highest
        // active one; without a home the button is hidden.
        HomeTaskBtn.Object.Shown = !b && Home?.isActiveHightestFloor() == true;
        RefreshTierBtn();
    }
}
