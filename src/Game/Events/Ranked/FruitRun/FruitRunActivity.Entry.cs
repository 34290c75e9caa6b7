/*
 * Leads the player from the map button to the race panel. A claimed result opens straight away
 * through IsJustShow; otherwise the way goes over the network check, the introduction and the
 * choice of a name. CheckOpenFruitRunPanel comes last and fetches the group where needed before
 * the panel opens.
 */
using Tobrellan.Game.DmNetwork;

namespace Tobrellan.Game;

// The way from the map to the race.
public partial class FruitRunActivity
{
    const string Offline = "NetOffLineDialog", Introduction = "FruitRunIntroductionPanel";

    /// <summary>
    /// A claimed run passes without further tests. Before the claim it takes a button that can be
    /// clicked, a network, and either a chosen fruit or a race still running.
    /// </summary>
    public bool CheckPlayEnterAnimation()
    {
        if (GetLocalActivityInfo()?.hasRecivedRewards == true)
            return true;
        return IsCanClickActivityBtn() && CheckNetwork.Check() && (IsHaveCharacterId() || EActivityStatus == FruitRunActivityStatus.IsAcitve);
    }

    /// <summary>From the button on the map, or from the introduction.</summary>
    public void ActivityUIIconBtnOnClick(bool isEnterBtn = true)
    {
        // IsJustShow opens the panel itself when it returns true, so nothing more is to be done.
        // It has to come before the network check, or a claimed result could not be seen offline.
        if (IsJustShow(isEnterBtn) || !IsCanClickActivityBtn())
            return;
        VoiceManager.PlayTouch(true);
        if (!IsHaveNetwork())
            return;
        // Only the map button leads here. A call with isEnterBtn false skips the introduction and
        // goes on to the name.
        if (isEnterBtn && !isShowedIntroductionPanel && !IsHaveCharacterId())
        {
            UIManager.OpenPanel(Introduction, new UIParam().SetSingParam("justForNotice", false));
            return;
        }
        if (PlayerRuntimeData.CheckIsDefaultName())
            UIManager.OpenPanel("ModifyNameDialog", new UIParam().SetSingParam("CloseCallBack", (Action)CheckOpenFruitRunPanel));
        else
            CheckOpenFruitRunPanel();
    }

    /// <summary>The result can be looked at again until its time is over, also without a network.</summary>
    public bool IsJustShow(bool isEnterBtn)
    {
        // The group must already be loaded, since nothing is fetched on this path.
        if (!isEnterBtn || !IsHaveCharacterId() || playerDataList.Count == 0 || GetLocalActivityInfo()?.hasRecivedRewards != true)
            return false;
        isNeedContinueShow = true;
        CheckActivityStatus();
        UIManager.OpenPanel(Panel);
        return true;
    }

    public void CheckOpenFruitRunPanel()
    {
        // Open serves success and failure alike, so a failed request can still show a group loaded
        // earlier. A player with a record but no fruit goes without a request, and only while the
        // race is running.
        if (GetLocalActivityInfo() is null || IsHaveCharacterId())
            GetEventUserData(false, Open, Open, true);
        else if (GetActivityStatus() == FruitRunActivityStatus.IsAcitve)
            UIManager.OpenPanel(Panel);

        void Open()
        {
            if (IsCanShowPanel())
                UIManager.OpenPanel(Panel);
        }
    }

    public bool IsCanShowPanel()
    {
        // With a group but another status, such as waiting for the results, it returns false and
        // opens nothing. The offline dialog is only for an empty group.
        if (playerDataList.Count > 0)
            return GetActivityStatus() is FruitRunActivityStatus.IsAcitve or FruitRunActivityStatus.IsCanGetReward or FruitRunActivityStatus.IsJustShow;
        UIManager.OpenPanel(Offline);
        return false;
    }

    public bool IsHaveNetwork()
    {
        if (CheckNetwork.Check())
            return true;
        UIManager.OpenPanel(Offline);
        return false;
    }
}
