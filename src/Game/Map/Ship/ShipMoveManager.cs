/*
 * Holds the ship's state and decides on entering a map whether it sails. Init must come first: it
 * reads the paths, finds the ship and its parts, moors it at the saved shop and then starts a
 * voyage or leaves it lying. Shop 0 stands for a ship that has not come in yet and goes through
 * Enter, which may hold it back for the tutorial. Moor, TurnModel and DrawInPlace place the ship
 * both here and during the voyage.
 */
namespace Tobrellan.Game;

/// <summary>The player's ship on a city's map: it lies before the newest restaurant and sails on when the next one can be opened.</summary>
[Order(Create = -5)]
public partial class ShipMoveManager : Component
{
    const string Lock = "Ship";
    const float SteepestTilt = 8;

    public static ShipMoveManager? Instance;

    public int CurrentCityID;
    public SceneObject? ShipModel;
    public SceneObject? Ship;
    public SceneObject? ShipBtnImg;
    public SceneObject? ShipIdleT;
    public SceneObject? ShipMoveT;
    public Dictionary<int, ShipPathItem> ShipPathDic = [];
    /// <summary>
    /// True from StartShipMove until Finish, including the camera's moves before and after the
    /// sailing.
    /// </summary>
    public bool IsStart;
    public bool IsCanMove;
    public bool IsFollowing;
    public bool isShipFirstMoveIn;
    public bool autoMoveToLevel;
    /// <summary>
    /// The shop that is left. ShipShopType equals it until CastOff, and from then on names the
    /// goal.
    /// </summary>
    public int ShipShopBeginType;
    public int ShipShopType;
    /// <summary>
    /// Heading in degrees: 0 is right, 90 is up.
    /// </summary>
    public float _angle;
    public Vector2 NowPos;
    public Vector2 LastPos = CommonDefine.Common.InvalidVector2;
    public Vector2 ShipStopPos;
    public Vector3 CurrentPos;
    public Action? moveEndCallback;
    public Signal<(int Begin, int End)> StartMoveEventHandle = new();
    public Signal<int> ShipMoveEndEventHandle = new();
    public Signal ShipCameraEndMoveEventHandle = new();

    public override void OnCreate() => Instance = this;

    public override void OnDestroy()
    {
        // A newer manager may already have put itself into Instance in OnCreate, and the old one
        // must not remove it.
        if (ReferenceEquals(Instance, this))
            Instance = null;
    }

    /// <summary>Puts the ship where it was left, and starts the voyage that is due on entering the map.</summary>
    public void Init(int currentCityID)
    {
        CurrentCityID = currentCityID;
        ReadPaths();
        Ship = World.Tagged("Ship");
        // A model that is still alive is kept; otherwise it is looked up below the ship.
        ShipModel = ShipModel.Live() ?? Ship?.Child("ShipModel");
        ShipBtnImg = Ship?.Child("ShipBtnImg");
        (ShipIdleT, ShipMoveT) = (ShipModel?.Child("ShipIdle"), ShipModel?.Child("ShipMove"));
        ShipRippleMoveORIdle(true);
        IsCanMove = false;
        if (Ship is null)
            return;

        var shop = PlayerRuntimeData.ShipShopType();
        // A saved shop without a path of its own has no further leg, so the ship lies at the end
        // position and no voyage starts.
        if (shop != 0 && GetShipPathItem(shop) is null)
        {
            Moor(GetShipEndPos(), GetShipEndAngle());
            return;
        }
        Moor(GetOriginPos(shop), GetOriginLocalAngle(shop));
        // Shop 0 brings the ship in. From a later shop it sails on just when the keys equal the
        // city's maximum and the shop lies before the last restaurant.
        if (shop == 0)
            Enter();
        else if (shop < ConfigureTable.CityInfoTable.LastRestaurant && PlayerRuntimeData.PlayerKeys() == PlayerRuntimeData.CurentCityMaxKey())
            StartShipMove(true, null);
    }

    /// <summary>
    /// Finish runs these once and drops them. Add them after StartShipMove, which overwrites the
    /// field.
    /// </summary>
    public void AddMoveEndCallback(Action cb) => moveEndCallback += cb;

    public void ShipRippleMoveORIdle(bool isIdle)
    {
        ShipIdleT.Live()?.Shown = isIdle;
        ShipMoveT.Live()?.Shown = !isIdle;
    }

    void Enter()
    {
        Global.LastCanSelectShopType = PlayerRuntimeData.GetRegionId(CurrentCityID, 1);
        if (BeginnerGuideManager.Instance.GetBeginYachtTutorial() > 0 && CurrentCityID == 1 && !TutorialLetsItIn())
            return;
        // Set before the start, because without a camera CastOff runs inside StartShipMove and
        // reads it to choose the canvas layer.
        isShipFirstMoveIn = true;
        StartShipMove(CurrentCityID != 1, static () =>
        {
            if (MainSceneManager.instance.Live() is { isFirstEnterMap: true } city)
                city.GetCityFirstRestauant().Live()?.ShowFirstRestauantLoadUnlockAnimHandle();
        });
    }

    // The yacht is part of the first lessons: it comes when the level is open that they speak of.
    bool TutorialLetsItIn()
    {
        var guide = BeginnerGuideManager.Instance.GetBeginYachtTutorial();
        // The tutorial's row gives a level id, and that level's row gives its number; a missing
        // table or row counts as 0. Below 11 the level must be usable. From 11 on the answer is
        // isShipFirstMoveIn, which Enter has not yet set at this point.
        var level = ConfigureTable.CDManager.Data<ConfigureTable.TutorialInfoTable>()?.TutorialInfo.Find(row => row.id == guide)?.triggerParameter ?? 0;
        var main = ConfigureTable.CDManager.Data<ConfigureTable.LevelInfoTable>()?.GetLevelInfo(level)?.lvl ?? 0;
        return main < 11 ? PlayerRuntimeData.GetCityLevelStatus(main) == (int)CommonDefine.Common.ELevelStatus.LS_Usable : isShipFirstMoveIn;
    }

    // The ripples lie on the water however the model turns.
    void TurnModel(Vector3 angles)
    {
        // The model turns first. The ripples are its children and would turn with it, so their
        // world angles are set back to zero afterwards.
        ShipModel.Live()?.LocalAngles = angles;
        ShipIdleT.Live()?.Angles = Vector3.Zero;
        ShipMoveT.Live()?.Angles = Vector3.Zero;
    }

    void Moor(Vector3 place, Vector3 angles)
    {
        // Needs Ship to be set. The position goes first because DrawInPlace reads it for the
        // drawing order.
        Ship!.LocalPosition = place;
        TurnModel(angles);
        ShipBtnImg.Live()?.LocalAngles = -angles;
        DrawInPlace();
    }
}
