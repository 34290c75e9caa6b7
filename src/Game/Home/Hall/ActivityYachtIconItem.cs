/*
 * Shows one decoration on the sheet and reports a press on it through onClickCallback.
 * ChangeDecorationNode copies it from a template and calls Init, which takes the data before
 * InitUI draws from it. The icon does not select itself: the callback has the room try the look
 * on, and the sheet then calls ChangeSelectState.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>One decoration of an item, on the sheet.</summary>
public sealed class ActivityYachtIconItem : Component
{
    public Image iconImage = null!, label = null!;
    public SceneObject selectNode = null!, Lock = null!;
    public Button clickBtn = null!;
    public Typeactivity baseInfo = new();
    public bool isSelect;
    public int itemIndex;
    public int eventId;

    /// <summary>Tells whether the item wears this decoration already.</summary>
    public Action<bool>? onClickCallback;

    public bool isHave { get; private set; }

    public void Init(Typeactivity baseInfo, int itemIndex, int eventId, Action<bool> callback)
    {
        InitData(baseInfo, itemIndex, eventId, callback);
        InitUI();
    }

    public void InitData(Typeactivity baseInfo, int itemIndex, int eventId, Action<bool> callback)
    {
        (this.baseInfo, this.itemIndex, this.eventId, onClickCallback) = (baseInfo, itemIndex, eventId, callback);
        // Read once; the sheet makes new icons each time it lists, and so asks again.
        isHave = PropManager.HaveProp(baseInfo.itemId);
    }

    public void InitUI()
    {
        iconImage.Sprite = ActivityYachtData.IconOf(baseInfo);
        label.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"{CommonDefine.Common.ActivityYachtEventIconPath}event_{eventId}.png");
        Lock.Shown = !isHave;
        clickBtn.Click.Add(OnClickCallBack);
        Object.Shown = true;
    }

    public void OnClickCallBack()
    {
        // This look is on already, and a second press would only send the camera and the item
        // through the change again.
        if (isSelect)
            return;
        VoiceManager.PlayTouch(true);
        onClickCallback?.Invoke(eventId == GetItemUsedID());
    }

    public void ChangeSelectState(bool state) => selectNode.Shown = isSelect = state;
    /// <summary>
    /// The saved look, not the one being tried on. itemIndex is the item's id, counted from 1.
    /// </summary>
    public int GetItemUsedID() => ActivityYachtData.GetItemUseSkinIndexByID(itemIndex);
    public int GetCostValue() => baseInfo.quantity;
}
