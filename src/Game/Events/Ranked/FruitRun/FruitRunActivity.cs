namespace Tobrellan.Game;

[Pending]
public partial class FruitRunActivity : Singleton<FruitRunActivity>, IEventActivity
{
    public void ActLocalInit() { }
    public void CheckServerInfo() { }
    public bool CheckIfHaveQualificationConnectSever() => false;
    public void SeverInitGetEventData() { }
    public void ClearActLocalSaveData() => PlayerRuntimeData.SetFruitRunInfo(new() { eventId = -1 });
    public void RefreshSeverData() { }
    public void CheckIfNeedAutoShowPanel() { }
    public string GetActivityName() => "FruitRun";
    public bool CheckPlayEnterAnimation() => false;

    public void ClearNeedContinueShowState() { }
    public FruitRunActivityStatus GetActivityStatus() => default;
    public void AddSelfScore(int score) { }
    public bool IsHaveCharacterId() => false;

    // What the hub asks
    public bool CheckIfCanDisplayOnCityMapUI() => false;
    public long GetEndtimeRemainTime() => 0;
    public void ActivityUIIconBtnOnClick() { }
}
