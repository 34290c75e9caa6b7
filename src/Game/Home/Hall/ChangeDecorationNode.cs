/*
 * Slides a sheet up for one item and lets the player try decorations on, then keep or drop them.
 * Both forms start in Begin: Init(int) lists icons, the other Init sells one decoration. The looks
 * are changed through the signals ChangeYachtItemSkin and SaveYachtItemSkin, which OnCreate ties
 * to Room. Confirming or cancelling ends in Reset, which gives dragging and the menu back. The
 * sheet knows items by id from 1, the room by place from 0.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The sheet of the festival hall. It lists the decorations that an item may wear, or sells one.</summary>
public sealed partial class ChangeDecorationNode : Component
{
    const float Up = 250;

    public SceneObject changeNode = null!, buyNode = null!, decorationContent = null!, changeItem = null!;
    public Button confirmBtn = null!, cancelBtn = null!;
    public ActivityYachtIconItem? curSelectItem;
    public bool isBuy;
    public int itemIndex;
    public List<Typeactivity> decorationInfoList = [];
    public int eventID;
    public Vector2 normalVec = new(0, -300);

    /// <summary>Who hears the two signals.</summary>
    public ActivityRoomManager Room = null!;

    readonly List<SceneObject> icons = [];

    /// <summary>The player is choosing.</summary>
    public bool isUp { get; private set; }

    /// <summary>An item, by its place in the room's list, is to try on a festival's decoration.</summary>
    public Signal<(int Item, int Skin)> ChangeYachtItemSkin { get; } = new();

    /// <summary>It keeps what it has on, or goes back to what it wore.</summary>
    public Signal<bool> SaveYachtItemSkin { get; } = new();

    static FestivalActivityData Festival => FestivalActivityData.Instance;
    static ActivityYachtDecoInfoTable Table => CDManager.Data<ActivityYachtDecoInfoTable>();
    static ActivityHomeManager? Hall => ActivityHomeManager.instance.Live();

    public override void OnCreate()
    {
        ChangeYachtItemSkin.Add(trial => Room.ChangeYachtItemSkin(trial.Item, trial.Skin));
        SaveYachtItemSkin.Add(Room.SaveYachtItemSkin);
        confirmBtn.Click.Add(ConfirmCallBack);
        cancelBtn.Click.Add(CancelCallBack);
    }

    /// <summary>There is something to list for this item.</summary>
    public bool IsHaveSkin(int itemIndex)
    {
        // Refills decorationInfoList as well, so this is more than a question.
        decorationInfoList = Table.GetYachtInfoListBItemIndex(itemIndex) ?? [];
        // Where hands IsListed the place in the list too, which is the festival's number.
        return decorationInfoList.Where(IsListed).Any();
    }

    // What the running festival sells can be tried on before it is owned.
    static bool IsListed(Typeactivity decoration, int festival) => decoration.itemId > 0
        && (PropManager.HaveProp(decoration.itemId) || festival == Festival.GetFestivalID() && !Festival.CheckIfMapTimeOut() && !Festival.CheckYachtDecoShopTimeOut());

    public void Init(int itemIndex)
    {
        Begin(itemIndex, buying: false);
        foreach (var (festival, decoration) in decorationInfoList.Index())
        {
            // With festival 2 running and its shop open, its decoration is listed even when not
            // owned, while that of festival 1 must be owned. An entry with itemId 0 is passed over
            // but still counts, which keeps the later numbers right.
            if (IsListed(decoration, festival))
                AddIcon(decoration, festival);
        }
    }

    void Begin(int item, bool buying)
    {
        if (isUp)
            SaveYachtItemSkin.Raise(false);   // what was being tried on
        (itemIndex, isBuy, eventID, curSelectItem) = (item, buying, Festival.GetFestivalID(), null);
        decorationInfoList = Table.GetYachtInfoListBItemIndex(item) ?? [];
        // curSelectItem is emptied above, as it would point at an icon destroyed here.
        icons.ForEach(static icon => icon.Destroy());
        icons.Clear();
        (changeNode.Shown, buyNode.Shown, confirmBtn.Object.Shown) = (!buying, buying, buying);
        Object.Shown = isUp = true;
        Hall?.SetTouchState(false);
        Hall?.homeMenuPanel.Object.Shown = false;
        // The slide down in Reset ends by hiding the sheet, so it is stopped before the slide up.
        Tweens.Kill(Object);
        Object.Box!.Offset = normalVec;
        Object.OffsetYTo(Up, 0.4);
    }

    void AddIcon(Typeactivity decoration, int festival)
    {
        var icon = changeItem.Copy(decorationContent).Get<ActivityYachtIconItem>()!;
        icon.Object.Name = $"Festival_{festival}";
        icons.Add(icon.Object);
        icon.Init(decoration, itemIndex, festival, isInUse => Choose(icon, isInUse));
        // The saved look is chosen at once, which also moves the camera to the item. The everyday
        // look, -1, matches no icon: nothing is chosen and confirm stays hidden.
        if (festival == icon.GetItemUsedID())
            Choose(icon, isInUse: true);
    }

    void Choose(ActivityYachtIconItem icon, bool isInUse)
    {
        if (!isUp)
            return;
        curSelectItem?.ChangeSelectState(false);
        ChangeYachtItemSkin.Raise((itemIndex - 1, icon.eventId));
        curSelectItem = icon;
        // A locked decoration can be tried on but not confirmed.
        confirmBtn.Object.Shown = isInUse || icon.isHave;
        icon.ChangeSelectState(true);
    }

    public void ConfirmCallBack()
    {
        if (!isUp || isPaying)
            return;
        VoiceManager.PlayTouch(true);
        if (isBuy)
        {
            // Pay closes the sheet after the purchase; without enough currency it stays up.
            BuyYachtDeco();
            return;
        }
        if (curSelectItem is not null)
            SaveYachtItemSkin.Raise(true);
        Reset();
    }

    public void CancelCallBack()
    {
        if (!isUp || isPaying)
            return;
        VoiceManager.PlayCloseDialog(true);
        // A sale has put something on already; a list has done so only after a choice.
        if (isBuy || curSelectItem is not null)
            SaveYachtItemSkin.Raise(false);
        Reset();
        // Comes after Reset, which frees dragging, because the shop shuts it off again. Reset
        // leaves isBuy as it was.
        if (isBuy)
            Hall?.OpenDecoShopPanel();
    }

    public void Reset()
    {
        // Lowered before the slide, so that presses on the sheet during its 0.2 seconds do
        // nothing.
        isUp = false;
        Tweens.Kill(Object);
        Object.OffsetYTo(normalVec.Y, 0.2).OnDone(() => Object.Shown = false);
        Hall?.SetTouchState(true);
        Hall?.homeMenuPanel.Object.Shown = true;
    }
}
