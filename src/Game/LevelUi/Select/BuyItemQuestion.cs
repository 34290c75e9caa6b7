/*
 * Runs a purchase question from opening to closing, while a subclass decides what the buy button
 * does. FillInfo must come before Open, which builds the sentence and picture from the four
 * fields. Close hands over to the subclass's PlayReviveAnimation, which can call Shrink; only when
 * the shrinking ends is the object hidden and ReviveAnimFinishCallback called.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Asks whether to buy some of a booster for diamonds. Fill it before it opens.</summary>
public abstract class BuyItemQuestion : WinBase
{
    const int QuestionText = 200187;

    // From the template
    public SceneObject EnterBuyItemBgImg = null!;
    public Image PropImg = null!;
    public Label InfoTxt = null!;
    public Button EnterBuyBtn = null!;

    public int StoreID, ItemID, ItemCount, ItemCost;

    public void FillInfo(int StoreID, int ItemID, int ItemCount, int ItemCost) =>
        (this.StoreID, this.ItemID, this.ItemCount, this.ItemCost) = (StoreID, ItemID, ItemCount, ItemCost);

    public abstract void EnterBuyBtnClick();

    public override void Init()
    {
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Top"));
        CloseBtn!.Click.Add(Close);
        EnterBuyBtn.Click.Add(() =>
        {
            // A second tap while the dialog shrinks would pay twice.
            if (IsOpened)
                EnterBuyBtnClick();
        });
    }

    public override void Open()
    {
        base.Open();
        var words = LanguageManager.Instance;
        // The text gets cost, count and booster name in that order, so {0} is the price in each
        // translation.
        InfoTxt.Text = string.Format(words.GetText(QuestionText), ItemCost, ItemCount, words.GetText(CDManager.Data<BoosterInfoTable>().GetPropNameID(ItemID)));
        // Item 0 clears the picture instead of looking up a sprite for it.
        PropImg.Sprite = ItemID == 0 ? null : LevelIcons.BigProp(ItemID);
        PlayOpenAnimation();
    }

    public override void PlayOpenAnimation()
    {
        Object.Shown = true;
        PanelOpening();
        Shade.FadeIn(mPanelImg, 0.45);
        // A shrink still running would pull the scale back to 0, and its callback would hide the
        // dialog that has just opened.
        Tweens.Kill(EnterBuyItemBgImg);
        EnterBuyItemBgImg.LocalScale = Vector3.Zero;
        EnterBuyItemBgImg.ScaleTo(1, 0.3).Ease(Ease.OutBack).OnDone(OpenAnimFinishCallback);
    }

    public override void Close()
    {
        if (!IsOpened)
            return;
        base.Close();
        // Brings an unfinished opening to its end, so that the shrink does not start against a
        // growing picture.
        Tweens.Kill(EnterBuyItemBgImg, complete: true);
        PlayReviveAnimation();
    }

    protected void Shrink(double seconds, Ease ease)
    {
        Shade.FadeOut(mPanelImg, seconds);
        EnterBuyItemBgImg.ScaleTo(0, seconds).Ease(ease).OnDone(() =>
        {
            Object.Shown = false;
            ReviveAnimFinishCallback();
        });
    }

    /// <summary>Tells the prompt what is missing, and the shop what to buy once the diamonds are there.</summary>
    protected void PreparePrompt()
    {
        // With a cost of 30 and 12 diamonds, 18 are missing. The callback below keeps this number,
        // but reads the store, item, count and cost fields only when it runs.
        var missing = ItemCost - PlayerRuntimeData.PlayerDiamons();
        UIManager.GetPanelByName<PromptPanel>("PromptPanel")?.SetInfo(PromptType.NotEnoughDiamonds, missing, ItemID, () =>
        {
            Log.Info($" Want Buy item:{StoreID}");
            UIManager.GetPanelByName<ShopPanel>("ShopPanel")?.SetWantBuyDiamonds(StoreID, ItemID, ItemCount, ItemCost, missing, true);
        });
    }
}
