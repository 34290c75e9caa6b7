/*
 * Adds members to partial classes of the cooking level: fields that hold state, and methods that
 * mostly do nothing or answer with a fixed 0, null or false. A few answers come from the fields
 * instead, such as IsEmpty from IngredientGroup. The booster switches in PropManager are static
 * and shared by the whole level; BlackTeaAniCtrl, for one, reads IsUseCutDownCookTime on each
 * frame of a pour.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.Item;
using Action = System.Action;

namespace Tobrellan.Game;

// Members that the level engine asks for. Delete each line here as soon as its class has it.

public partial class DmProductManager
{
    public void Initialize() { }
    public int GetProductIDByIngredients(List<int> ingredients) => 0;
    /// <summary>
    /// Gives null for every id, so a caller must check before it places the product.
    /// </summary>
    public SceneObject? MakeProduct(int id, SceneObject parent, bool useMultiIngredients, bool IsMenu) => null;
    public void CookFreshFood(int dish, DmProductContainer parent) { }
    public SceneObject? CreateMenu(int dish, SceneObject parent) => null;
    public bool CouldAddSlot(int dishGroup, int slotId, List<int> containsList) => false;
    public bool checkUseingMulityList(List<int>? list, DmProductContainer? slot) => false;
}

public partial class DmProductContainer
{
    /// <summary>
    /// Decides both IsEmpty and GetIngredientGroup. Assigning it is what fills the container;
    /// SetIngredientGroup returns false and leaves it as it was.
    /// </summary>
    public IngredientGroup? IngredientGroup;
    public ESnackDeviceType DeviceType;
    public int DeviceID;
    public bool Working;
    /// <summary>
    /// Starts as an empty list, not null. SetFreshProductIDList and ResetFreshProductInfo do not
    /// change it.
    /// </summary>
    public List<int> FreshIngredientList = [];
    public int GetIngredientGroupID() => 0;
    public SceneObject? GetIngredientGroup() => IngredientGroup?.Object;
    public List<int>? GetIngredientIDs() => null;
    public List<int>? GetIngredientFoodList() => null;
    public bool IsEmpty() => IngredientGroup == null;
    public bool ProductIsBurned() => false;
    public bool CheckContainsIngredient(int id) => false;
    public bool HaveIngredient(int itemId, bool isGameId) => false;
    public bool SetIngredientGroup(IngredientGroup plate) => false;
    /// <summary>
    /// Refuses every product, and IsForce makes no difference.
    /// </summary>
    public bool AddProduct(SceneObject product, int dishId, bool IsForce) => false;
    public void AddFreshProduct(SceneObject product, int ingredientId) { }
    public void SetFreshProductIDList(List<int> ids) { }
    public void ResetFreshProductInfo(bool IsFresh) { }
    public void DestroyCurrentProduct(bool IsDouble) { }
    public void UsePropReturnGame() { }
    public void HandleContainerPause() { }
    public void HandleContainerRRuning() { }
    /// <summary>
    /// The link id is the DeviceID itself, so it is 0 until that is set.
    /// </summary>
    public int GetPosNumLinkId() => DeviceID;
}

public partial class IngredientGroup
{
    public bool IsCanPresent;
    public void Init() { }
    public void ReCheckSortOrder(int Offset) { }
    public void PresentProductToCusAnim(SceneObject target) { }
}

public partial class DmProduct
{
    public int IngredientGameID;
    public int order = -1;
    public void ResetAddGoOrder() { }
}

public partial class DmDevice
{
    public bool HideImgOnWork;
    public int DeviceGameID;
    public int IngredientGameID;
    public void HideDevImg() { }
    public void ShowDevImg() { }
    public void ShowNonStickPanEffect() { }
}

public partial class TrashBinContrl
{
    public void ChangeTrashBinSkin() { }
}

public partial class PropEffectForSatAllBou
{
    public bool status;
    public float Rate = 1;
    /// <summary>
    /// Null while nobody listens, so raise it with a null check.
    /// </summary>
    public Action<bool, float>? eventList;
}

public partial class PropManager
{
    /// <summary>
    /// These switches start false and, being static, keep their value from one level to the next
    /// until some code sets them again.
    /// </summary>
    public static bool IsUseNoBurn;
    public static bool IsUseAutoServer;
    public static bool IsUseOnlyDrink;
    public static bool IsUseTip;
    public static bool IsUseDoubleGolds;
    public static bool IsUseCutDownCookTime;
    public static bool IsUseAddMoreChance;
    public static bool IsUseDelayCurCustomers;
    public static bool IsCanTrash;
    /// <summary>
    /// Static as well: a listener stays attached, and is kept alive, until it is removed from the
    /// delegate.
    /// </summary>
    public static Action? IsUsingProp_NoBurn;
    public static Action? IsUsingProp_AddMoreVistors;
    public static Action? IsUsingProp_FreezeCombo;
    public static void Init() { }
    public static void ClearAllUsePropDelegate() { }
    public static void UseProp(int PropID, BoostUsedLocation location, int count, bool force) { }
    /// <summary>
    /// Null for every effect type, so callers need a path for having no handle.
    /// </summary>
    public static T? GetPropEffectHandle<T>(PropEffectDefine.PropEffectType type) where T : class => null;
}

public partial class DmDevice
{
    public Type My_Type;
}

public partial class DmIngredient
{
    public bool IsUseMulity;
    public bool IsNotElastic;
    public bool IsNeedTargetEmpty;
    public int TargetItemLinkCount = -1;
    public int SlotId => 0;
}

public partial class BaseProductManager
{
    public bool IsIdle() => false;
    /// <summary>
    /// Returns false without calling the callback, so nothing may wait for that call.
    /// </summary>
    public bool AddSlotToTarget(ProductMakeDelegate callback) => false;
}
