/*
 * Fills the row of skins and shows the price of the chosen one. InitSkinItem rebuilds the row for
 * an item through AddSlot, and a tap on a slot leads to SelectSkin, which marks it, shows its tip
 * and lets the item try it on. SkinItems and SkinTipObjList run in parallel: the same index must
 * mean the same skin in both.
 */
using Tobrellan.Game.GameAds;

namespace Tobrellan.Game;

// The row of skins and their prices.
public partial class HomeItemSkinDialog
{
    /// <summary>
    /// The picture's number, counted from 1, is added to these: picture 3 gives 207213, or 207220
    /// for the toggle item.
    /// </summary>
    const int StyleNames = 207211, SwitchNames = 207218;   // of the first picture
    const int SlotsInView = 3;

    static readonly Color affordable = new(1, 235 / 255f, 4 / 255f, 1);

    public SkinSlot mTemplateSkinItem = null!;
    public SceneObject mContent = null!;
    public SceneObject AdTip = null!;
    public List<SkinSlot> SkinItems = [];
    public List<SceneObject> SkinTipObjList = [];
    public SceneObject? CurTipsObj;
    public int SelectSkinIndex = -1;
    public int SelectSpecialSkinIndex;   // its picture

    void InitSkinItem(YachtItem item)
    {
        SkinItems.ForEach(static slot => slot.Object.Destroy());
        SkinItems.Clear();
        SkinTipObjList.Clear();
        var count = Table.GetHomeItemSkinCount(item.ID);
        mContent.Box!.Offset = default;
        mContent.Get<Row>()!.Spacing = count <= SlotsInView ? 30 : 15;
        // The button looks dimmed until SelectSkin sets it back to 1, which happens at once if the
        // item already wears a skin.
        PurchaseSkinBtn.Get<Image>()!.Alpha = 0.45f;
        for (var skin = 1; skin <= count; skin++)
            AddSlot(item, skin);
        if (item.UsingSkinIndex > 0)
            SelectSkin(null, item.UsingSkinIndex, showAudio: false, item.PictureOf(item.UsingSkinIndex));
    }

    void AddSlot(YachtItem item, int skin)
    {
        var picture = item.PictureOf(skin);
        // A skin without an icon gets no slot, so a slot's place in the list can differ from skin
        // - 1.
        if (YachtItem.IconOf(item.ID, picture) is not { } icon)
            return;
        var slot = mTemplateSkinItem.Object.Copy(mContent).Get<SkinSlot>()!;
        (slot.Object.Name, slot.Object.Shown) = ($"SkinBgTemplate{skin - 1}", true);
        (slot.Skin, slot.Icon.Sprite, slot.Owned.Shown) = (skin, icon, item.Owns(skin));
        slot.Style.ChangeKey((item.ID == HomeSceneManager.ToggleItemID ? SwitchNames : StyleNames) + picture - 1, true);
        slot.CostText.Text = $"{Table.GetSkinCost(item.ID, skin)}";
        slot.Get<Button>()!.Click.Add(() => SelectSkin(slot.Object, skin, showAudio: true, picture));
        SkinItems.Add(slot);
        // In video mode all slots share the one AdTip; otherwise each has its own price.
        SkinTipObjList.Add(IsOnLine ? AdTip : slot.PriceTip);
    }

    public void SelectSkin(SceneObject? obj, int index, bool showAudio, int flowerIndex)
    {
        if (showAudio)
            VoiceManager.PlayTouch(true);
        SkinItems.ForEach(slot => slot.Mark(slot.Skin == index));
        PurchaseSkinBtn.Get<Image>()!.Alpha = 1;
        ShowSkinInfTips(index);
        (SelectSkinIndex, SelectSpecialSkinIndex) = (index, flowerIndex);
        CurYachtItem!.PlaySelectAnima(index);
    }

    public void HideTips()
    {
        foreach (var tip in SkinTipObjList)
        {
            Tweens.Kill(tip);
            tip.Shown = false;
        }
    }

    void ShowSkinInfTips(int Index)
    {
        HideTips();
        // Searched by skin number because skipped skins shift the places; -1 means that the skin
        // has no slot.
        var place = SkinItems.FindIndex(slot => slot.Skin == Index);
        var price = Table.GetSkinCost(CurYachtItemID, Index);
        // A tip appears only for a skin that still has to be paid for: it has a slot and a price,
        // is not owned, and the task is not free.
        if (place < 0 || price <= 0 || CurYachtItem!.Owns(Index) || YachtItemManager.IsFree(TaskID))
            return;
        if (IsOnLine)
            DataAnalysis.RecordAdPlacementImpression(AdPlacement.RewardedVideoYachtUnlockItem, AdType.REWARDED_VIDEO);
        else
            SkinItems[place].CostText.Tint = PlayerRuntimeData.PlayerDiamons() >= price ? affordable : Global.NotEnoughMoney();
        CurTipsObj = SkinTipObjList[place];
        CurTipsObj.Shown = true;
        // The tip bounces through five sizes of 0.1 seconds each and ends at its normal size.
        // HideTips has already killed an earlier bounce, which matters where slots share one tip.
        Tweens.Steps(CurTipsObj, done: null, (1.3f, 0.1f), (0.8f, 0.1f), (1.1f, 0.1f), (0.9f, 0.1f), (1, 0.1f));
    }
}
