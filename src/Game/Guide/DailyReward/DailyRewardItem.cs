/*
 * Draws one day's cell of the daily gifts. The panel calls the Init for a coming day or the one
 * for a day with a gift; both go through the plain Init, which removes old icons, and then
 * ShowState. After that the panel calls OpenItem to lay out the icons or ClosItem to show the box.
 * A tap is handed back to the panel, which describes the gift.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A day of the week of gifts: still wrapped, today's, or taken.</summary>
public partial class DailyRewardItem : Component
{
    const string Icon = "Assets/Common/Prefab/Rewards/RewardImg.prefab";

    // From the template
    public SceneObject Box = null!;
    public SceneObject Caption = null!, Today = null!, Effect = null!, Bg1 = null!, Bg2 = null!, Checkmark = null!;
    public Button ItemBtn = null!;
    public SceneObject RewardArea = null!;

    public int RewardID;
    public bool IsRewarded;
    public bool IsOpen;   // it shows today's gift
    public List<BonusItem> BonusItems = [];

    readonly List<SceneObject> icons = [];

    public void Init()
    {
        // Init runs at each filling of the panel. Without the clearing, one tap would be handled
        // several times, and the description would open and close at once.
        ItemBtn.Click.Clear();
        ItemBtn.Click.Add(OnClickItem);
        ClearChild();
    }

    /// <summary>A day that is still to come.</summary>
    public void Init(int ID, int Num, bool IsRewarded)
    {
        (RewardID, this.IsRewarded, IsOpen, BonusItems) = (ID, IsRewarded, false, []);
        Init();
        Box.Shown = ID == -1;
        ShowState();
    }

    /// <summary>
    /// For today's gift or one already taken. Entries with the item id -1 are left out, and IsOpen
    /// is the reverse of IsRewarded, so an untaken gift counts as today's.
    /// </summary>
    public void Init(List<BonusItem> BonusItems, bool IsRewarded)
    {
        (this.BonusItems, this.IsRewarded, IsOpen) = (BonusItems.FindAll(static item => item.itemId != -1), IsRewarded, !IsRewarded);
        Init();
        ShowState();
    }

    void ShowState()
    {
        Today.Shown = Bg1.Shown = Effect.Shown = IsOpen;
        Caption.Shown = !IsOpen;
        Bg2.Shown = Checkmark.Shown = IsRewarded;
    }

    public void OpenItem()
    {
        Box.Shown = false;
        foreach (var item in BonusItems)
            OpenItem(item.itemId, item.param, RewardArea);
    }

    public void OpenItem(int itemid, int param, SceneObject parent)
    {
        // An icon that can't be loaded is skipped, and the others still appear.
        if (AssetsManager.LoadInstance(Icon, parent) is not { } made)
            return;
        icons.Add(made);
        made.LocalPosition = Vector3.Zero;
        var icon = made.Add<RewardItem>();
        icon.FillInfo(itemid, param, isShowCheckmark: false, isJump: true, isFromSave: IsRewarded);
        // Only today's icons get the entrance; those of taken days are simply there.
        if (!IsRewarded)
            icon.Show(0.5f, 0.5f, 1);
    }

    public void ClosItem() => Box.Shown = true;

    public void ClearChild()
    {
        // An icon may have been destroyed already, so only live ones are.
        foreach (var icon in icons)
            icon.Live()?.Destroy();
        icons.Clear();
    }

    /// <summary>The tick comes down on today's gift.</summary>
    public void Stamp()
    {
        Checkmark.Shown = true;
        // Starts at three times its size and shrinks to 1.
        Checkmark.LocalScale = new(3);
        Checkmark.ScaleTo(1, 0.35).Ease(Ease.OutBack);
    }

    public void OnClickItem() => UIManager.GetExistencePanelByName<DailyRewardPanel>("DailyRewardPanel")?.OnDailyRewardItemClick(this);
}
