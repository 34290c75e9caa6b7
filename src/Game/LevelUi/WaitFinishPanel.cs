namespace Tobrellan.Game;

/// <summary>Offers to go on after a failing result.</summary>
[Pending]
public partial class WaitFinishPanel : WinBase
{
    public void FillInfo(bool IsLimit, ECheckResult Result) { }

    public override void Open()
    {
        base.Open();
        Object.Shown = true;
        After(0.5, GiveUp);
    }

    void GiveUp()
    {
        Object.Shown = false;
        Close();
        World.Find(GameLogicManager.ScenePath)?.Send("ComfirmGameFinish");
    }
}
