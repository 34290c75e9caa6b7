/*
 * Answers the ship manager's calls without sailing. Init notes the city, while StartShipMove and
 * AddMoveEndCallback run the callback before they return, so callers that wait for the end of a
 * voyage still go on. No method touches IsStart or raises a signal.
 */
namespace Tobrellan.Game;

[Pending]
public partial class ShipMoveManager : Component
{
    public int CurrentCityID;
    public SceneObject? ShipModel;
    public SceneObject? Ship;
    public Dictionary<int, ShipPathItem> ShipPathDic = [];
    public bool IsCanMove;
    public bool IsFollowing;
    public bool isShipFirstMoveIn;
    public int ShipShopBeginType;
    public int ShipShopType;
    public Signal<int> ShipMoveEndEventHandle = new();
    public Signal ShipCameraEndMoveEventHandle = new();
    public static ShipMoveManager? Instance;
    public bool IsStart;
    public void Init(int currentCityID) => CurrentCityID = currentCityID;
    public void StartShipMove(bool moveToLevel, Action? moveEndCb) => moveEndCb?.Invoke();
    public void AddMoveEndCallback(Action cb) => cb();
    public void PlayShipAnimation(int shopId) { }
    public void ShipRippleMoveORIdle(bool isIdle) { }
}
