/*
 * Shows a new avatar or frame on the player's portrait and lets the player wear it. Fill reads the
 * item and shows the offer; onConfirm puts it on and switches to the second state, where only the
 * OK button is left. Close lets waiting touch events go on and then runs the static closeAction,
 * which callers set beforehand.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>Announces an avatar or frame that the player has got, and offers to put it on.</summary>
public class NewAvatarNoticePanel : TopPanel
{
    const int OfferText = 206309, WornText = 206310;
    const int OrderInKitchens = 170;

    /// <summary>Runs once, when the next notice closes.</summary>
    public static Action? closeAction;

    // From the template
    public SceneObject avatarNode = null!, selectNode = null!;
    public Label descriptionText = null!;
    public Button changeBtn = null!, oKBtn = null!;

    public int avatarID;
    public bool isFrame;

    /// <summary>
    /// A new frame is shown around the worn photo. For a new avatar the item number is translated
    /// into a photo number by the table.
    /// </summary>
    int Photo => isFrame ? PersonalInfoMgr.WornPhoto : CDManager.Data<HeadImageInfoTable>().GetHeadIDByItemID(avatarID);

    public override void Init()
    {
        base.Init();
        changeBtn.Click.Add(onConfirm);
        oKBtn.Click.Add(onClose);
        // In the kitchen scenes the panel gets its own sorting, with order 170 on the UI layer,
        // instead of its parent's.
        if (Scenes.Active.Name.Contains(Common.GameScenePreName))
            RiseAboveKitchen();
    }

    void RiseAboveKitchen()
    {
        var canvas = Object.Add<Canvas>();
        canvas.OwnSorting = true;
        canvas.Layer = Common.SortLayerUI;
        canvas.Order = OrderInKitchens;
        Object.Add<HitTester>();
    }

    protected override void Fill()
    {
        avatarID = mParam?.GetParam("avatarID") as int? ?? 0;
        isFrame = mParam?.GetParam("isFrame") is bool;
        // Photo depends on isFrame and avatarID, so both are set first. The part that is not new
        // comes from what the player wears.
        PersonalInfoMgr.Show(avatarNode, Photo, isFrame ? avatarID : PersonalInfoMgr.WornFrame);
        ShowState(isWorn: false);
    }

    void ShowState(bool isWorn)
    {
        changeBtn.Object.Shown = !isWorn;
        oKBtn.Object.Shown = selectNode.Shown = isWorn;
        descriptionText.Text = Words.Of(isWorn ? WornText : OfferText);
    }

    public void onConfirm()
    {
        VoiceManager.PlayTouch(true);
        // An avatar without a photo in the table changes nothing, yet the panel still goes on to
        // the worn state.
        if (isFrame)
            PersonalInfoMgr.WearFrame(avatarID);
        else if (Photo != PersonalItem.None)
            PersonalInfoMgr.WearPhoto(Photo);
        ShowState(isWorn: true);
        // Both were just made visible at full size; they start from zero so that they can grow in.
        selectNode.LocalScale = oKBtn.Object.LocalScale = Vector3.Zero;
        selectNode.ScaleTo(1, 0.3).Ease(Ease.OutBack);
        oKBtn.Object.ScaleTo(1, 0.3);
    }

    public void onClose()
    {
        VoiceManager.PlayCloseDialog(true);
        Close();
    }

    public override void Close()
    {
        base.Close();
        TouchEventsManager.CheckEventsAfterTutorialEnd();
        var call = closeAction;
        // The field is static and would outlive this panel. Emptied before the call, it runs once,
        // and the callback may set the next one.
        closeAction = null;
        call?.Invoke();
    }
}
