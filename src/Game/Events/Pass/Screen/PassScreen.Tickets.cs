/*
 * Sells the ticket of a track and plays what follows a purchase or a gift. ShowTicket opens the
 * purchase dialog and leaves it a callback; once the ticket is bought, that redraws the tags and
 * runs ReFreshItemList, which moves the list while taps and scrolling are off. ItemGetRewardCB
 * picks the panel or scene that comes next and closes the screen, and TreasureOnClick glides to
 * the stage of the showcase. They work on the rows, Content and ScrollComp that InitUI has set up.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmNetwork;

namespace Tobrellan.Game;

// Buying a ticket, and what follows a gift.
public abstract partial class PassScreen
{
    const int DoubleDiamonds = 27;

    /// <summary>The free tag tells how points are won, the others sell their ticket.</summary>
    void TapTag(PassTag tag)
    {
        if (tag.Track == PassTrack.Free || Pass.Owns(tag.Track))
            ShowIntegralView();
        else
            ShowTicket(tag.Track);
    }

    public void ShowTicket(PassTrack track)
    {
        if (isShowUnLockEffect || Pass.Owns(track))
            return;
        if (CheckNetwork.CheckNetError(true))
            return;
        var name = Pass.GetPurchaseDialogName();
        // The Silver dialog's name is made from the Golden one; a name without "Golden" stays as
        // it is.
        if (track == PassTrack.Silver)
            name = name.Replace("Golden", "Silver", StringComparison.Ordinal);
        (UIManager.OpenPanel(name) as PassTicketDialog)?.GetTicketCallBack = isBought => FreshTicksStateView(track, isBought);
    }

    void FreshTicksStateView(PassTrack track, bool isBought)
    {
        // The answer comes later, when the screen may have been destroyed or closed.
        if (!isBought || this.Live() is null || !IsOpened)
            return;
        FreshTicksState();
        Run(ReFreshItemList(track), nameof(ReFreshItemList));
    }

    void FreshTicksState()
    {
        foreach (var tag in Tags)
            tag.Refresh();
    }

    /// <summary>All padlocks of the track open, one after the other, and the first gift is there.</summary>
    IEnumerator<Wait> ReFreshItemList(PassTrack track)
    {
        TouchEventsManager.SetEventsEnable(TouchEventsType.ShowAnimation, "BattlePass", false, true);
        ScrollComp.Enabled = false;
        // The way back takes 0.3 seconds for each 3000 units: from an offset of -6000 it is 0.6
        // seconds.
        var back = MathF.Abs(Content.Offset.X) / 3000 * 0.3f;
        Glide(0, back, Ease.OutCubic);
        yield return Wait.Seconds(back + 0.3);
        // Keeps pace with the loop below, which waits 0.1 seconds before it and 0.1 after each
        // row: both take 4.1 seconds for 40 rows.
        Glide(-HiddenWidth, 0.1f + 0.1f * rows.Count, Ease.InQuad);
        yield return Wait.Seconds(0.1);
        foreach (var row in rows)
        {
            row.ReFreshTicksState(track);
            yield return Wait.Seconds(0.1);
        }
        yield return Wait.Seconds(0.3);
        // The last box belongs to the best track, so another ticket leaves it locked.
        if (track == Pass.BestTrack)
        {
            BoxItem.Unlock();
            yield return Wait.Seconds(1.4);
            FreshTreasureAnimation();
        }
        Glide(0, 0.2f, Ease.OutCubic);
        yield return Wait.Seconds(0.3);
        ScrollComp.Enabled = true;
        TouchEventsManager.SetEventsEnable(TouchEventsType.ShowAnimation, "BattlePass", true, true);
        rows[0].OnClickGetReward(track, justShowTips: false);
    }

    /// <summary>After a gift was shown: what lives on the yacht is looked at there, a new picture is offered at once.</summary>
    public void ItemGetRewardCB(List<int> ids)
    {
        if (this.Live() is null || !IsOpened)
            return;
        InviteFriendsWindow.ShowCounters();
        FreshTreasureAnimation();
        var table = CDManager.Data<BoosterInfoTable>();
        // Keeps the order of ids, so that an index found in kinds also fits ids.
        var kinds = ids.ConvertAll(table.GetType);
        if (kinds.Exists(static kind => BattlePassActivity.IsPet(kind) || BattlePassActivity.IsForHome(kind)))
        {
            if (kinds.Exists(BattlePassActivity.IsPet))
                PlayerRuntimeData.SetAutoOpenRateUs(DremloFile.DmSaveData.RateUsType.BuyBattlePassClaimPets, false);
            // Set before Close, because ReviveAnimFinishCallback reads it to jump home.
            isNeedJumpHome = true;
            Close();
            return;
        }
        var first = kinds.FindIndex(static kind => BoosterInfoTable.IsAvatar(kind) || kind == DoubleDiamonds);
        if (first < 0)
            return;
        if (kinds[first] == DoubleDiamonds)
            MultiPanelCtrl.Instance.SetNextOpenPanelForce("DoubleDiamondPanel", null);
        else
            MultiPanelCtrl.Instance.SetNextOpenPanelForce("NewAvatarNoticeDialog", new UIParam().SetSingParam("avatarID", ids[first]));
        Close();
    }

    public void FreshTreasureAnimation()
    {
        var reached = Pass.GetBattlePassLevelAndCurExp(false).Reached;
        BattlePassDisplayItem.ChangeShowSpecialGift(Pass.GetCurTreasureAnimationIndex(reached), Pass.GetCurTreasureIndex(reached));
        BoxItem.Refresh();
    }

    /// <summary>A tap on the showcase leads to its stage.</summary>
    public void TreasureOnClick()
    {
        // Scrolling is off while an animation moves the list.
        if (isShowUnLockEffect || !ScrollComp.Enabled)
            return;
        // The index can lie past the last row, which means the last box; the glide then goes to
        // the last row.
        var stage = Math.Min(Pass.GetCurTreasureIndex(Pass.GetBattlePassCurLevel()), rows.Count - 1);
        // Leaves two stages before the target: stage 10 with a pitch of 331 gives -2648, while
        // stages 0 to 2 give 0.
        Glide(Math.Clamp(-Pitch * (stage - 2), -HiddenWidth, 0), 0.3f, Ease.OutCubic).OnDone(() =>
        {
            // Shows the target row now, without waiting for the next late frame.
            HideFarRows();
            // Asks for the index again, since the capped stage can't tell the last box from the
            // last row.
            if (Pass.GetCurTreasureIndex(Pass.GetBattlePassCurLevel()) >= rows.Count)
                BoxItem.ShowContents();
            else
                rows[stage].OnClickGetReward(Pass.BestTrack, justShowTips: true);
        });
    }
}
