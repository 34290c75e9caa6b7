/*
 * Runs the arrival on a floor as a chain of timed steps. PlaceCamera sets the starting view;
 * OnFirstFrame then starts Initialize, on a first visit after the flight of PlayFirstEnterShow.
 * Zoom and cover fade run side by side: one ends in Arrive, which frees the input and starts the
 * lessons, the other runs and forgets initCallBcak. Touch and mScaling are released only in
 * Arrive, so a break in the chain would leave the floor locked.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

// Coming aboard: the camera's show, and what waits for its end.
public partial class HomeSceneManager
{
    const float FirstVisitSize = 11, EnteringSize = 7.68f, RoomSize = 5.5f;
    const int AboardCode = 2;
    const int Pets = 14, Houses = 15, MoreHouses = 51;   // effect types of props
    const int LastListedPet = 101431, LastListedHouse = 101534;

    // Pets and houses that a lesson may show, in that order; the first have codes of their own.
    static readonly (int Prop, int Code)[] codedPets = [(101503, 6), (101506, 7), (101404, 8), (101509, 9), (101405, 10), (101510, 11), (101406, 12)];

    /// <summary>
    /// For these the prop's id is itself the lesson code.
    /// </summary>
    static readonly int[] listedPets =
    [
        101511, 101407, 101512, 101409, 101513, 101410, 101514, 101411, 101515, 101412, 101516, 101413, 101517, 101414, 101518, 101415,
        101519, 101416, 101522, 101419, 101520, 101417, 101521, 101418, 101420, 101523, 101421, 101524, 101422, 101525, 101423, 101526,
        101425, 101528, 101424, 101527, 101426, 101529, 101427, 101530, 101428, 101531, 101429, 101532, 101430, 101533, 101431, 101534,
    ];

    public float CameraBeginScaleInterval;
    /// <summary>
    /// Used as a duration by the zoom, the fade and the wait for the fade's end; fade and wait must
    /// stay equal, or the cover would go before it is clear.
    /// </summary>
    public float CameraScaleDelay;
    public bool mScaling = true;
    public bool isFirstInHome;
    public Vector2 CameraShipAssPos = new(25, 18.5f);
    public Vector2 CameraShipHeadPos = new(-24, -10);

    /// <summary>The room that was opened last, or on a lower floor its first one.</summary>
    Vector2 StartingPoint => GetRoomWorldPosition(RoomDic.ContainsKey(LastUnlockedRoom) ? LastUnlockedRoom : RoomDic.Keys.FirstOrDefault());

    /// <summary>
    /// The field is static and so outlives a change of scene; a second call replaces a callback
    /// that has not run yet.
    /// </summary>
    public static void SetInitCallBack(Action? callback) => initCallBcak = callback;

    /// <summary>
    /// No save, no list and an empty list all count as a first visit.
    /// </summary>
    public bool GetIsFirstInHome() => PlayerRuntimeData.SaveDataRef?.YachtInfo.ActivatedYachtItems is not { Count: > 0 };

    static void LetTouch(bool free) => TouchEventsManager.SetEventsEnable(TouchEventsType.Home, "Home", free, true);

    static void LetDrag(bool free) => HomeTouchAction.Instance.Live()?.SetIsCanDrag(free);

    void PlaceCamera()
    {
        Eye?.UpdateScreenSize(isFirstInHome ? FirstVisitSize : EnteringSize, 0);
        Eye?.MoveToPos(new Vector3(isFirstInHome ? CameraShipAssPos : StartingPoint, 0), 0);
        if (!isFirstInHome)
            return;
        Global.IsNeedOpenLevelPanel = true;
        var newest = PlayerRuntimeData.PlayerCanSelectedMaxLevel(PlayerRuntimeData.PlayerSelectedWorld, false);
        if (PlayerRuntimeData.IsVaildLevel(newest))
            PlayerRuntimeData.PlayerSelectedLevel = newest;
    }

    public override void OnFirstFrame()
    {
        YachtItemManager.Instance.Initialize();
        PlayerStatus.ChangeGameStatus(PlayerStatus.EPlayerGameStatus.EPGS_Idle);
        VoiceManager.StopAll();
        VoiceManager.PlayCityBg(true);
        LetTouch(false);   // the loading screen has freed everything since
        if (isFirstInHome)
            PlayFirstEnterShow(Initialize);
        else
            Initialize();
    }

    public void PlayFirstEnterShow(Action callback)
    {
        mScaling = true;
        LetDrag(false);
        var target = Eye!.Camera2D!.Target;
        target.Position = new Vector3(CameraShipAssPos, 0);
        Tweens.Line(target)
            .Wait(CameraBeginScaleInterval)
            .Then(target.MoveTo(new Vector3(CameraShipHeadPos, 0), 3).Ease(Ease.InOutSine))
            .Then(target.MoveTo(new Vector3(StartingPoint, 0), 1).Ease(Ease.InOutSine))
            .OnDone(callback);
    }

    public void Initialize()
    {
        // Set here too, because a later visit comes straight from OnFirstFrame.
        mScaling = true;
        LetDrag(false);
        After(CameraBeginScaleInterval, initNormalCameraState);
    }

    void initNormalCameraState() => After(0.2, () =>
    {
        Eye?.UpdateScreenSize(RoomSize, CameraScaleDelay, _ => Arrive());
        ShowYachtMaskHide();
    });

    void ShowYachtMaskHide()
    {
        var cover = new List<SceneSprite>();
        YachtMask.AllBelow(cover);
        foreach (var tile in cover)
        {
            tile.IsTrimmed = true;
            tile.FadeTo(0, CameraScaleDelay);
        }
        After(CameraScaleDelay, () =>
        {
            foreach (var tile in cover)
            {
                // A fade still running would change the tint again after it is restored, and
                // ShowYachtTop needs these tiles once more for the top view.
                Tweens.Kill(tile);
                (tile.Tint, tile.IsTrimmed) = (YachtItem.LightColor, false);
            }
            YachtMask.Shown = false;
            // Taken out before the call, so a callback that sets a new one through SetInitCallBack
            // does not lose it.
            var waiting = initCallBcak;
            initCallBcak = null;
            waiting?.Invoke();
            HomeMenuPanel.Live()?.RefreshTierBtn();
        });
    }

    void Arrive()
    {
        Global.IsCityCameraScale = false;
        if (isFirstInHome)
            ShowNormalUI();
        mScaling = false;
        Teach(AboardCode);
        // A room celebration that is still open keeps the drag shut; BackToRooms frees it at the
        // end.
        LetDrag(!UIManager.CheckPanelOpeningByName("HomeRoomUnlockPanel"));
        LetTouch(true);
        CountVisit();
        GetSlotGameCallBack();
        if (PetRootMgr is { } pets)
            After(0.6, pets.BeforeCameraMove);
        CheckPetTutorial();
    }

    // 0 before the first visit, 1 after it, -1 from then on.
    static void CountVisit()
    {
        if (PlayerRuntimeData.GetEnterHomeCount() is 0 or 1)
            PlayerRuntimeData.SetEnterHomeCount(PlayerRuntimeData.GetEnterHomeCount() == 0 ? 1 : -1);
    }

    /// <summary>A daily task may have sent the player to the slot machine. Its trip ends here, whatever comes of it.</summary>
    public void GetSlotGameCallBack()
    {
        var menu = UIManager.GetExistencePanelByName<HomeMenuPanel>("HomeMenuPanel");
        // Without a menu nothing is in the way; with one, its slot button must be visible and the
        // task dialog closed.
        var isInReach = menu is null || menu.tigerTaskBtn.ShownInTree && !UIManager.CheckPanelOpeningByName("TaskDialog");
        if (isInReach)
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.FirstTigerMachine);
        // The tutorial check above may open a lesson, which then keeps the slot machine shut. The
        // order of the conditions matters, since OpenPanel runs only if the first two hold;
        // GotoSucessed is told the outcome either way.
        if (DailyTaskManager.Instance.IsNeedOpenSlotInYatch())
            DailyTaskManager.Instance.GotoSucessed(isInReach && !BeginnerGuideManager.IsTutorialOpening && UIManager.OpenPanel("SlotMachineDialog") is not null);
    }

    void CheckPetTutorial()
    {
        // The top view counts as floor 99, so it gets no pet lessons either.
        if (CurFloorIndex != 1)
            return;
        if (PropManager.HaveProp(101501) && (PropManager.HaveProp(101401) || PropManager.HaveProp(101402)))
            Teach(4);
        foreach (var (_, code) in codedPets.Where(static pet => PropManager.HaveProp(pet.Prop)))
            Teach(code);
        foreach (var prop in listedPets.Where(PropManager.HaveProp).Concat(Owned(Pets, LastListedPet)).Concat(Owned(Houses, LastListedHouse)).Concat(Owned(MoreHouses, LastListedHouse)))
            Teach(prop);
    }

    /// <summary>
    /// Keeps out what listedPets already covers: for pets 101431 drops out and 101432 passes. Such
    /// a later prop is taught under its own id and needs no entry in the list.
    /// </summary>
    static IEnumerable<int> Owned(int effectType, int above) => PropManager.GetPropByType(effectType).Where(id => id > above);

    static void Teach(int code) => BeginnerGuideManager.Instance.CheckTutorial(TriggerType.EnterHomeScene, code);
}
