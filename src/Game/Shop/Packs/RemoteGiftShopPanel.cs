/*
 * Shows a remote pack in a scene that is loaded anew for each filling. Fill takes the GiftInfo
 * from the parameters, and Dress must come before ShowPack because it supplies the Board and the
 * buttons. Clear destroys the scene again.
 */
namespace Tobrellan.Game;

/// <summary>A pack from the server, in the look that it names.</summary>
public class RemoteGiftShopPanel : SalePackPanel
{
    const string PlainLook = "WeekendOffer";

    protected override bool Bounces => true;

    protected override void Fill()
    {
        var gift = mParam?.GetParam(RemoteGiftManager.DataInfoStr) as RemoteGiftManager.GiftInfo;
        if (gift is null)
            Log.Info(NoParameters);
        // The object is shared with RemoteGiftManager, so this keeps the pack from being queued
        // again.
        gift?.HaveAutoShown = true;
        salePackData = gift?.SalePackData ?? default;
        Dress(salePackData.ActivityName);
        ReleaseMap();
        ShowPack(salePackData.ActivityName, salePackData.DuraSeconds == 0 ? null : () => salePackData.SecondsLeft());
        RemoteGiftManager.NoteShowing(salePackData);
    }

    protected override void Clear() => Scene.Live()?.Object.Destroy();

    void Dress(string? look)
    {
        Clear();
        // A look that is empty or has no prefab falls back to WeekendOffer. "HalloweenOffer" leads
        // to HalloweenOffer/HalloweenOfferComp.prefab.
        var path = PathOf(!string.IsNullOrEmpty(look) && Assets.Has(PathOf(look)) ? look : PlainLook);
        var root = AssetsManager.LoadInstance(path, mBaseBg)!;
        Scene = root.Get<OfferScene>()!;
        Board = root.GetBelow<PackBoard>(hidden: true)!;
        CloseBtn = Scene.CloseBtn;
        CloseBtn.Click.Add(static () => VoiceManager.PlayCloseDialog(true));
        CloseBtn.Click.Add(Close);
        Board.BuyBtn.Click.Add(OnBuyBtnClick);
    }

    static string PathOf(string look) => $"Assets/Prefabs/RemoteGift/{look}/{look}Comp.prefab";
}
