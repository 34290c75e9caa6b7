/*
 * Shows one chest as a row and opens it. SetData stores the contents and draws the row, and
 * UpdateRewardItemObj draws it again whenever keys or state have changed. A claim passes the
 * ticket check, marks the chest through ExplorerChestDataMgr, grants the goods and then redraws.
 * The row reads keys and claimed state from that manager, so the city must be loaded there first.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>A chest of the list: its contents, and how many keys it still takes.</summary>
public sealed class ExplorerChestItem : Component
{
    const float PulseScale = 1.1f, PulseSeconds = 0.5f;

    // From the template
    public int TitleTextID;
    public RewardSlots Rewards = null!;
    public Button GoBtn = null!, ClaimBtn = null!;
    public Slider ProgressSlider = null!;
    public Image Chest = null!;
    public Label ProgressText = null!, ItemTitle = null!;
    public SceneObject unClaimedState = null!, canClamiedState = null!, hasClamiedState = null!;

    int itemId, targetScore;
    /// <summary>
    /// Both the picture of the contents and the grant use this list, so the player gets what the
    /// row shows.
    /// </summary>
    List<Goods> rewardList = [];
    Action? goAction, buyAction;

    static ExplorerChestDataMgr Data => ExplorerChestDataMgr.Instance;

    public int GetRewardId() => itemId;
    public int TargetScore() => targetScore;

    public void SetData(int itemId, int targetScore, List<ExplorerReward> rewardList)
    {
        (this.itemId, this.targetScore) = (itemId, targetScore);
        this.rewardList = rewardList.ConvertAll(static reward => new Goods(reward.id, reward.number));
        UpdateRewardItemObj();
    }

    /// <summary>
    /// Adds the click handlers without clearing, so a second call would make one tap act twice.
    /// </summary>
    public void SetHandler(Action? goHandler, Action? buyHandler)
    {
        (goAction, buyAction) = (goHandler, buyHandler);
        GoBtn.Click.Add(OnGoBtnClick);
        ClaimBtn.Click.Add(OnClaimBtnClick);
    }

    public void UpdateRewardItemObj()
    {
        Rewards.Show(rewardList.ConvertAll(static goods => new BonusItem { itemId = goods.Id, param = goods.Count }), Data.CurrentCity);
        ItemTitle.Text = string.Format(LanguageManager.Instance.GetText(TitleTextID), targetScore, "");
        var keys = Data.GetCurrentCityLeftKey(-1);
        var isClaimed = Data.GetRewardStateById(itemId);
        var isFull = keys >= targetScore;
        (hasClamiedState.Shown, canClamiedState.Shown, unClaimedState.Shown) = (isClaimed, !isClaimed && isFull, !isClaimed && !isFull);
        Chest.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(isClaimed ? "art/ui/chest-plum-open" : isFull ? "art/ui/chest-plum" : "art/ui/chest-wood");
        // With a target of 10, 7 keys give 0.7 and "7/10"; 12 keys fill the bar and read "12/10".
        ProgressSlider.Value = Math.Clamp(keys / (float)targetScore, 0, 1);
        ProgressText.Text = $"{Math.Max(0, keys)}/{targetScore}";
        DisplayChestItem(canClamiedState.Shown);
    }

    public void DisplayChestItem(bool active)
    {
        // The row is redrawn often. Ending the old pulse and resetting the scale keeps pulses from
        // piling up or starting from a half-grown size.
        Tweens.Kill(canClamiedState);
        canClamiedState.LocalScale = Vector3.One;
        if (active)
            canClamiedState.ScaleTo(PulseScale, PulseSeconds).Loops(0, backAndForth: true);
    }

    public void OnGoBtnClick() => goAction?.Invoke();

    /// <summary>Without the city's ticket it leads to the page that sells it.</summary>
    public void OnClaimBtnClick()
    {
        VoiceManager.PlayTouch(true);
        if (!Data.GetCurrentCityBoxUnLockState())
        {
            buyAction?.Invoke();
            return;
        }
        // Marking comes before granting, so a second tap on the same chest ends here and grants
        // nothing.
        if (!Data.SetCurrentCityBoxState(itemId))
            return;
        // The goods are given before the animation starts, so they do not depend on its being
        // watched to the end.
        Grant();
        AnimationHelp.ShowChestRewardsAnim(rewardList.ConvertAll(static goods => goods.Id), rewardList.ConvertAll(static goods => goods.Count), chest: 2, null);
        AfterGetReward();
    }

    public void AfterGetReward()
    {
        // By now the chest is marked, so the row changes to its opened look, and the red dot is
        // then worked out for the chests that are left.
        UpdateRewardItemObj();
        Data.NotifyExplorerRewardState();
    }

    // Gold stays in the city whose keys have earned it.
    void Grant()
    {
        foreach (var (id, count) in rewardList)
        {
            // Gold is booked to the city by its own call; other goods go through AddProp.
            if (id == (int)EProp.EP_PropGolds)
                PropManager.AddCurrentCityGolds(count, Data.CurrentCity);
            else
                PropManager.AddProp(id, count, false);
        }
        // One save after the loop covers the whole chest.
        PlayerRuntimeData.Save();
    }
}
