namespace Tobrellan.Game;

/// <summary>"DeleteTipsPanel": deletes the save and stops the game. All that is left is to quit.</summary>
public class DeleteTispPanel : TopPanel
{
    // From the template
    public Button ExitBtn = null!;

    protected override UIManager.EUIRootType Layer => UIManager.EUIRootType.EURT_Medium;

    public override void Init()
    {
        base.Init();
        ExitBtn.Click.Add(Exit);
    }

    public override void OnBackKey() { }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        DeleteSaveData();
        Global.Instance.SetBackSpaceEnable(false);
        // With the time stopped no lock would ever end.
        TouchEventsManager.SetTouchEnable(true, false);
    }

    public void DeleteSaveData()
    {
        if (CommonDefine.Common.PhotoFile(Global.FBPFmanager.GetLocalPlayFabID()) is { } photo)
            Files.Delete(photo);

        // Or the new player of the next start would be signed in, and have gifts that are not his.
        Global.FBPFmanager.LogOutFacebook(null);
        UserLogin.Instance.LogOutApple();
        LateGifts.Forget();

        PlayerRuntimeData.ForbidSaveData = true;
        PlayerRuntimeData.SaveDataRef = PlayerRuntimeData.ServerData = null;
        DmFileManager.Instance.DeleteSaveFile();
        DmFileManager.IsLoadedSave = false;
        Clock.Scale = 0;
    }

    public void Exit() => Platform.Quit();
}
