using Tobrellan.Services;

namespace Tobrellan.Game;

/// <summary>What follows every login, whichever provider made it.</summary>
public partial class LoginPlayFabDelegate(Component scriptObject)
{
    readonly Component _scriptObject = scriptObject;

    public IEnumerator<Wait> OnLoginPlayFabCompleted(BackendLoginResult loginResult)
    {
        UserLogin.Instance.NewlyCreated = loginResult.NewlyCreated;
        SavePlayFab(loginResult);
        _scriptObject.Run(UpdateUserProfile(loginResult));
        yield return Through(SynchronizeSave());
        Global.FBPFmanager?.AskPlayFabServerForSth(true);
        EventStateManager.Instance.ESManagerSeverInit(ActivityEventType.actTotalCount);
        GetLinkedAccounts(loginResult);
    }

    public void SavePlayFab(BackendLoginResult result)
    {
        DmFacebookPlayFabManager.IsLoginPF = true;
        DmFacebookPlayFabManager.PlayFabEntity = result.Entity;
        DmFacebookPlayFabManager.SetPlayFabSessionTicket(result.SessionTicket);
        DmFacebookPlayFabManager.LocalPlayFabID = result.PlayFabId;

        var before = PlayerRuntimeData.GetPrePlayFabID();
        PlayerRuntimeData.SetPrePlayFabID(result.PlayFabId);
        if (string.IsNullOrEmpty(before) || before == result.PlayFabId)
            return;
        // Ranks and guild were the other account's.
        EventStateManager.Instance.ClearActivitySaveAndTempData();
        GuildSystem.GuildManager.Instance.ResetData();
        GuildTournamentSystem.GuildTournamentManager.Instance.ManagerDataInit();
    }

    public void GetLinkedAccounts(BackendLoginResult result)
    {
        var linked = result.Profile?.LinkedAccounts ?? [];
        UserLogin.Instance.HasLinkedFacebookAccount = linked.Contains(BackendIdentity.Facebook);
        UserLogin.Instance.HasLinkedAppleAccount = linked.Contains(BackendIdentity.Apple);
    }

    public IEnumerator<Wait> SynchronizeSave() => new SaveFileSynchronizer().Synchronize();

    Wait Through(IEnumerator<Wait> steps) => Wait.For(_scriptObject.Run(steps));
}
