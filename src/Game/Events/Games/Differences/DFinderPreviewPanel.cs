/*
 * Offers the next pictures with their prizes, to be played, skipped or left for later. Fill raises
 * a flag in the manager and Close lowers it; in between, OpenMiniGame returns without opening or
 * queueing another invitation.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Invites to a game of differences, in place of the next level.</summary>
public sealed class DFinderPreviewPanel : OfferPanel
{
    // From the template
    public Button BtnClose = null!, BtnPlay = null!, BtnSkip = null!;
    public SceneObject RewardItemBase = null!, RewardItem = null!;

    static DFinderManager Finder => DFinderManager.Instance;

    protected override bool Bounces => true;
    protected override bool Shrinks => true;

    public override void Init()
    {
        // Assigned before base.Init, so the base class already has the button when it sets itself
        // up.
        CloseBtn = BtnClose;
        base.Init();
        BtnPlay.Click.Add(Play);
        BtnSkip.Click.Add(Skip);
    }

    protected override void Fill()
    {
        Finder.SetIsShowIngPreviewWindow(true);
        for (var i = RewardItemBase.Count - 1; i >= 0; i--)
            RewardItemBase[i].Destroy();
        // Reading Pictures also chooses the next game if none is chosen yet. It is null when all
        // were played, and then no prizes are listed.
        foreach (var prize in Finder.Pictures?.FindDiffReward ?? [])
            MakeItem(prize);
    }

    void MakeItem(FindDiffReward prize)
    {
        var item = RewardItem.Copy(RewardItemBase);
        item.Child("Icon")!.Get<Image>()!.Sprite = PropIcon.ById(prize.ItemId, PropIcon.GoldCity);
        item.Child("Text")!.Get<Label>()!.Text = $"+{prize.ItemCount}";
        item.Shown = true;
    }

    void Play()
    {
        VoiceManager.PlayTouch(true);
        UIManager.OpenPanel("DFinderPanel");
        Close();
    }

    void Skip()
    {
        VoiceManager.PlayTouch(true);
        // Finish marks the chosen pictures as played and resets the choice, so the next read of
        // Pictures draws others.
        Finder.Finish();
        Close();
    }

    public override void Close()
    {
        base.Close();
        Finder.SetIsShowIngPreviewWindow(false);
    }
}
