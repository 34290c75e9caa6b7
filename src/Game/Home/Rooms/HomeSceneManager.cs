/*
 * Holds one floor: OnCreate gathers its rooms, files them by id in RoomDic, opens the panels and
 * places the camera, and OnLateFrame looks out for finished achievements. Requests about an item
 * find its room through the deco table and go on to that RoomManager. ChangeFloor loads another
 * floor's scene, except for the top view, which stays in this scene and puts YachtMask in place of
 * the rooms until LeaveTopView. PlayUnlockRoomAnimation and HomeTouchAction reach the living scene
 * through instance.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>A floor of the yacht: its rooms and items, the way to the other floors, and the view of the whole ship.</summary>
[Order(Create = 10)]
public partial class HomeSceneManager : Component
{
    public const int FloorMaxNum = 1;
    public const int MaxHomeItemCount = 1000;
    public const float TopCameraSize = 24;
    public const int ToggleItemID = 7005017;
    /// <summary>
    /// Stands in CurFloorIndex in place of a floor number while the whole ship is shown.
    /// </summary>
    public const int TopView = 99;

    const float WholeShipSize = 28.5f;   // from bow to stern
    const int PartyRoom = 5, PartyTask = 4005034;

    /// <summary>
    /// How far LookAt may leave the room's centre: 1 to either side and 2.2 down.
    /// </summary>
    static readonly Vector2 towardsItem = new(1, 2.2f);
    static readonly Vector3 middleOfShip = new(2.8f, 7, 0);

    public static HomeSceneManager? instance { get; private set; }

    /// <summary>Runs once, when the next floor has shown itself.</summary>
    public static Action? initCallBcak;

    public SceneObject Rooms = null!;
    public SceneObject YachtMask = null!;
    /// <summary>
    /// The same object as PetRootMgr; OnCreate sets both in one go.
    /// </summary>
    public PetRootManager? PetManager;
    public PetRootManager? PetRootMgr;
    public ReplaceSkinAnimHandle? ReplaceSkinAH;
    public HomeMenuPanel? HomeMenuPanel;
    public List<RoomManager> RoomList = [];
    public Dictionary<int, RoomManager> RoomDic = [];

    // How far the camera may go among the rooms, and above the whole ship
    public Area NearEdges, FarEdges;

    public int CurFloorIndex { get; private set; }

    /// <summary>The floor of this scene, also in the top view.</summary>
    public int OwnFloor => RoomList is [var first, ..] ? GetFloorIndexByRoomId(first.RoomId) : 1;

    public static int LastUnlockedRoom => PlayerRuntimeData.SaveDataRef?.YachtInfo.LastUnlockedRoom() ?? 1;

    static CameraHandle? Eye => CameraHandle.Instance;

    public override void OnCreate()
    {
        instance = this;
        World.Tagged("UICanvas")?.Get<Canvas>()?.Camera = World.Tagged(UICameraTag)?.Get<Camera>();
        MultiPanelCtrl.Instance.ResetPanelList();
        MultiPanelCtrl.Instance.CheckScene();
        Rooms.AllBelow(RoomList, hidden: true);
        // OwnFloor reads the first room of RoomList, so the list must be filled before.
        CurFloorIndex = OwnFloor;
        YachtItemManager.Instance.InitializeRooms();
        // InitializeUI and PlaceCamera both depend on this answer.
        isFirstInHome = GetIsFirstInHome();
        PetManager = PetRootMgr = Rooms.Parent!.GetBelow<PetRootManager>();
        InitializeUI();
        // Fills RoomDic, without which PlaceCamera would find no starting room on a later visit
        // and go to the zero point.
        BeganLoadRoom();
        PlaceCamera();
        if (DifferentDeviceTool.IsIphoneX)
            DifferentDeviceTool.SetMainCameraRectForX();
        LetTouch(false);
    }

    public override void OnDestroy()
    {
        // The next floor's manager may have taken the place before this one is destroyed, and must
        // not be wiped out.
        if (ReferenceEquals(instance, this))
            instance = null;
        Global.GiveBackUnspentTickets();
    }

    public override void OnLateFrame() => NoticeAchievementCompleted();

    void InitializeUI()
    {
        if (!isFirstInHome)
            ShowNormalUI();
        ReplaceSkinAH = Child("ReplaceSkinAnim")?.Get<ReplaceSkinAnimHandle>();
    }

    public void ShowNormalUI()
    {
        UIManager.OpenPanel("HomePlayerInfoPanel");
        HomeMenuPanel = UIManager.OpenPanel("HomeMenuPanel") as HomeMenuPanel;
        ChangeTheCameraScale(isNormal: true);
    }

    void BeganLoadRoom()
    {
        foreach (var room in RoomList)
        {
            room.InitRoomNode();
            RoomDic[room.RoomId] = room;
        }
    }

    void NoticeAchievementCompleted()
    {
        // A task in mid-flight has shut the input, and a lesson wants the screen to itself.
        if (mScaling || PlayerRuntimeData.sIsNoticeAchi || !UiInput.Enabled || BeginnerGuideManager.IsTutorialOpening
            || MultiPanelCtrl.Instance.IsNeedAddQueue() || !PlayerRuntimeData.IsHaveWaitNoticeAchi())
            return;
        // The check runs once a frame; the flag goes up before the dialog opens, so the next frame
        // does not open a second.
        PlayerRuntimeData.sIsNoticeAchi = true;
        UIManager.OpenPanel("AchievementShowDialog");
    }

    // Items

    public YachtItem? GetYachtItemByItemID(int ItemID)
    {
        // The table knows the room of an item, while RoomDic holds this floor's rooms alone, so an
        // item of another floor gives null and a warning.
        var roomId = CDManager.Data<YachtDecoInfoTable>().GetRoomID(ItemID);
        if (!RoomDic.TryGetValue(roomId, out var room))
            Log.Warn($"Can not Find Room: {roomId} ,When Find YachtItem: {ItemID} ");
        return room?.GetYachtItemByItemID(ItemID);
    }

    public Vector2 GetYachtItemWorldPosition(int ItemID) => GetYachtItemByItemID(ItemID)?.GetWorldPosition() ?? default;
    public void ActiveYachtItem(int ItemID) => GetYachtItemByItemID(ItemID)?.Activate();
    public void ReplaceYachtItemSkin(int ItemID, int index) => GetYachtItemByItemID(ItemID)?.UseSkin(index);
    public void PlayReplaceSkinAnim(SceneObject item) => ReplaceSkinAH?.PlayReplaceSkinAnim(item);
    public void SetSkinInfo(int HomeItemID, string SkinName) { }

    /// <summary>Turns the camera towards an item in a second, as far as its room still fills the view.</summary>
    public void LookAt(YachtItem item, bool aboveSheet)
    {
        var centre = GetRoomWorldPosition(CDManager.Data<YachtDecoInfoTable>().GetRoomID(item.ID));
        // An item 3 to the right and 4 below the centre moves the view by (1, -2.2); one above the
        // centre moves it sideways at most, since Y stops at 0. Without aboveSheet the centre
        // itself is shown.
        var way = aboveSheet ? Vector2.Clamp(item.GetWorldPosition() - centre, -towardsItem, towardsItem with { Y = 0 }) : default;
        Eye?.MoveToPos(new Vector3(centre + way, 0), 1);
    }

    /// <summary>The dance hall's switch works once there is a mirror ball to switch.</summary>
    public bool CheckRoom5AllActive() => RoomDic.ContainsKey(PartyRoom)
        && (YachtTaskManager.Instance.IsHadCompletedTheTask(PartyTask) || YachtTaskManager.Instance.GetTaskStatus(PartyTask) == Yacht.Task.ETaskStatus.ETS_WaitFinish);

    public void CheckRoomToggle(int skinID)
    {
        if (CheckRoom5AllActive())
            RoomDic[PartyRoom].ChangeDesToggle(skinID);
    }

    // Rooms

    public Vector2 GetRoomWorldPosition(int roomID) => RoomDic.GetValueOrDefault(roomID)?.CenterPos?.Position is { } centre ? new(centre.X, centre.Y) : default;
    public Vector2 GetLastRoomWorldPosition() => PlayerRuntimeData.SaveDataRef is null ? default : GetRoomWorldPosition(LastUnlockedRoom);
    public Vector2 CheckCameraPos() => GetLastRoomWorldPosition();

    public void SetRoomState(int RoomId, bool State)
    {
        // Unlocking is written to the save, even for a room that is not on this floor; locking
        // leaves the save as it is.
        if (State && PlayerRuntimeData.SaveDataRef is { } save)
        {
            save.YachtInfo.UnlockRoom(RoomId);
            PlayerRuntimeData.PlayerNeedSave = true;
        }
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.UnlockHome, RoomId);
        PetManager.Live()?.SetRoomState(RoomId, State);
        if (RoomDic.TryGetValue(RoomId, out var room))
            room.SetRoomState(State);
        else
            Log.Warn($"Can not Find Room: {RoomId} ,When Change RoomState: {State} ");
    }

    public static void PlayUnlockRoomAnimation(int roomID)
    {
        // Room 1 gets no celebration, and a missing scene or panel ends it quietly.
        if (roomID < 2 || instance.Live() is not { } home || UIManager.GetPanelByName<HomeRoomUnlockPanel>("HomeRoomUnlockPanel") is not { } panel)
            return;
        Eye?.MoveToPos(new Vector3(home.GetRoomWorldPosition(roomID), 0), 1);
        var icon = AssetsManager.LoadSpriteFromSpriteAtlas($"Assets/Extend/Texture/RoomPassIcon/RoomPassIcon/{roomID}.png");
        // Must come before OpenPanel, because the panel's Init reads the picture it is given here.
        panel.FillInfo(CDManager.Data<YachtRewardsPhaseInfoTable>().GetRoomNameIDByRoom(roomID), icon, BackToRooms);
        // BackToRooms, the panel's callback, frees the drag again.
        LetDrag(false);
        UIManager.OpenPanel("HomeRoomUnlockPanel");
    }

    static void BackToRooms()
    {
        UIManager.GetPanelByName("HomePlayerInfoPanel")?.Get<HiddenTopUI>()?.PanelNameToHidde2("Home");   // opens the menu too
        LetDrag(true);
    }

    public static void ShowTalkDialog(List<int> talkList) => UIManager.OpenPanel("TalkWindowDialog", new UIParam().SetSingParam("talkList", talkList));

    // Floors

    public bool isActiveHightestFloor() => CurFloorIndex == GetFloorIndexByRoomId(LastUnlockedRoom);

    public void ChangeFloor(int Floor)
    {
        if (Floor == CurFloorIndex)
            return;
        CurFloorIndex = Floor;
        // Another floor is another scene, so nothing in this one needs to change.
        if (Floor != TopView)
        {
            Global.JumpSceneToHome(Floor);
            return;
        }
        // The view jumps to 24 at once and, as the last step, grows to 28.5 in 0.6 seconds.
        Eye?.UpdateScreenSize(TopCameraSize, 0);
        ChangeTheCameraScale(isNormal: false);
        Eye?.MoveToPos(middleOfShip, 0);
        ShowYachtTop(true);
        Eye?.UpdateScreenSize(WholeShipSize, 0.6f);
    }

    /// <summary>Back from the top view into the rooms of this floor.</summary>
    public void LeaveTopView()
    {
        // Puts the floor's number back in place of 99; otherwise ChangeFloor would take the next
        // request for the top view as no change.
        CurFloorIndex = OwnFloor;
        Eye?.UpdateScreenSize(EnteringSize, 0);
        ChangeTheCameraScale(isNormal: true);
        Eye?.MoveToPos(new Vector3(StartingPoint, 0), 0);
        ShowYachtTop(false);
    }

    public void ShowYachtTop(bool state)
    {
        YachtMask.Shown = state;
        SetHomeObjActive(!state);
    }

    public void SetHomeObjActive(bool state)
    {
        RoomList.ForEach(room => room.SetRoomActiveState(state));
        PetRootMgr?.Object.Shown = state;
    }

    public void ChangeTheCameraScale(bool isNormal)
    {
        // Sizes run from 4.85 to 8.96 among the rooms and from 13.8 to 30 above the ship. The
        // first visit's 11 is outside the near range, but such a visit sets these limits only in
        // Arrive, when the zoom has come down to 5.5.
        Eye?.SetScreenSizeLimite(isNormal ? 8.96f : 30, isNormal ? 4.85f : 13.8f);
        Eye?.Camera2D?.Edges = isNormal ? NearEdges : FarEdges;
    }
}
