/*
 * Shows one item's icon and count and follows the changes that PropManager reports. Initialized
 * must come first: it notes the resting height, fills the counter and subscribes; OnDestroy
 * unsubscribes. A later change of item goes through ReplayCurrencyID, which fills the counter
 * again without a second subscription.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>An item of the player with its count, on the general currency bar.</summary>
public class CurrencyItem : Component
{
    const string Icons = "Assets/Common/Textures/PropIcons/Icons/Prop/Normal/";
    const float Away = 200;
    const int WithoutHelp = 101907;

    public Label countText = null!;
    public Button nodeBtn = null!;
    public SceneObject? addBtn;
    public SceneObject rootTrans = null!;       // slides out of sight
    public Image? iconImg;

    int itemID;
    /// <summary>
    /// The count last taken over, from which the next rolling change starts.
    /// </summary>
    int itemCount;
    float initPosY;

    /// <summary>Off: the count stays as it is shown.</summary>
    public bool CanRefreshCount { get; set; } = true;

    public void Initialized(int id)
    {
        // Read before any slide, since ChangeTransState takes it as the height to come back to.
        initPosY = Object.LocalPosition.Y;
        InitializedCurrency(id);
        PropManager.AddCurrencyCustomDelegate(ReFreshCurrencyCount);
    }

    /// <summary>
    /// PropManager would otherwise keep calling a counter whose object is gone.
    /// </summary>
    public override void OnDestroy() => PropManager.RemoveCurrencyCustomDelegate(ReFreshCurrencyCount);

    public void InitializedCurrency(int id)
    {
        itemID = id;
        iconImg = Object.FindComponentInPath<Image>("Node/Icon");
        // Without an icon the button and picture are left alone, but the count below is still
        // shown.
        if (iconImg is null)
            Log.Error($"You are creating a currency [item id is :{id}] without resources");
        else
            ShowItem(iconImg);
        itemCount = PropManager.GetPropCount(id);
        countText.Text = $"{itemCount}";
    }

    public void ReplayCurrencyID(int id) => InitializedCurrency(id);

    void ShowItem(Image icon)
    {
        // The counter may have shown another item before, whose handler must not stay or be added
        // twice.
        nodeBtn.Click.Clear();
        if (FestivalActivityData.Instance.CheckIsActivityCurrency(itemID))
            nodeBtn.Click.Add(OnTempHUDInfoBtmClick);
        if (addBtn is not null)
            addBtn.Shown = FestivalActivityData.Instance.CheckShowMultiHUDAddImage();
        icon.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"{Icons}{CDManager.Data<BoosterInfoTable>()?.GetPropUseImgByID(itemID, true)}.png");
        icon.NativeSize();
    }

    public void ReFreshCurrencyCount(int id) => ReFreshCurrencyCount(id, false);

    public void ReFreshCurrencyCount(int id, bool skipJump)
    {
        // The notice comes with an item's id, and those for other items are passed over. A frozen
        // counter also keeps itemCount, so a later refresh rolls from the old number.
        if (!CanRefreshCount || id != itemID)
            return;
        var count = PropManager.GetPropCount(itemID);
        // Stops a roll still under way, which would write over the new text.
        Tweens.Kill(countText);
        if (skipJump)
            countText.Text = $"{count}";
        else
            CDoTween.Common.DynamicChangeValue(countText, itemCount, count, 1);
        itemCount = count;
    }

    /// <summary>Slides it in or out.</summary>
    public void ChangeTransState(bool state) => rootTrans.MoveLocalYTo(state ? initPosY : initPosY + Away, 0.3);

    public void DisplayNode() => ChangeTransState(true);

    /// <summary>Another icon of this kind in the same place, to be flown.</summary>
    public SceneObject? GetCurrencyItem(SceneObject parent)
    {
        if (iconImg.Live() is not { } icon)
            return null;
        var copy = icon.Object.Copy(parent);
        // The copy has a new parent, so its world position is set to lie exactly over the icon.
        copy.Position = icon.Object.Position;
        return copy;
    }

    public void OnTempHUDInfoBtmClick()
    {
        if (itemID != WithoutHelp)
            ActivityCurrencyGetNavigation.Tell(itemID);
    }
}
