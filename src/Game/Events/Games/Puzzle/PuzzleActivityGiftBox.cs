namespace Tobrellan.Game;

/// <summary>The gift of a column or a row. A tap tells which pieces open it, or what it held.</summary>
public sealed class PuzzleActivityGiftBox : Component
{
    // From the template
    public int BoxId;
    public Button BoxButton = null!;
    public Image BoxImage = null!;
    public Sprite Closed = null!, Opened = null!;
    public ClipPlayer Motion = null!;
    public SceneObject Light = null!, Check = null!, Badge = null!;
    public Label TextBoxProgress = null!;

    public bool IsClaiming { get; private set; }

    static PuzzleActivityManager Puzzle => PuzzleActivityManager.Instance;

    public bool BoxIsClaimed => Puzzle.GetAllClaimedBoxs().Contains(BoxId);
    public bool CheckIsWaitClaim => Puzzle.CheckChestIsWaitClaim(BoxId);

    public void RefershBoxItem()
    {
        var pieces = Puzzle.GetBoxTargetTasksByBoxId(BoxId);
        TextBoxProgress.Text = $"{Puzzle.GetComplateTaskNumWithList(pieces)}/{pieces.Count}";
        BoxImage.Sprite = BoxIsClaimed ? Opened : Closed;
        Check.Shown = BoxIsClaimed;
        Badge.Shown = !BoxIsClaimed;
        Light.Shown = CheckIsWaitClaim;
        Motion.Play(CheckIsWaitClaim ? "shake" : "rest");
    }

    /// <summary>The player has it all, saved, before the box opens.</summary>
    public void ClaimBoxGift()
    {
        if (!Puzzle.ClaimBox(BoxId))
            return;
        IsClaiming = true;
        Gift.Show(Puzzle.BoxRewards(BoxId), Object, 1, () => IsClaiming = false, string.Format(CommonDefine.Common.GiftBoxAnimObjName.PuzzleActivity, Puzzle.GetPuzzleActivityEventType()));
        RefershBoxItem();
    }

    // Its routine has ended with the panel.
    public override void OnHide() => IsClaiming = false;
}
