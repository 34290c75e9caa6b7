namespace Tobrellan.Game;

/// <summary>Makes grass jelly by itself, and waits with it until some bowl takes it.</summary>
public class KhaoSoiChaokuaiManager : BaseProductManager
{
    public override void OnFirstFrame()
    {
        base.OnFirstFrame();
        AutoWork();
    }

    public void AutoWork() => Run(StartMaking());

    public override void WorkDone() => VoiceManager.PlayFoodComplete(true);

    /// <summary>The jelly was taken.</summary>
    public void Restart()
    {
        Work.Take();
        AutoWork();
    }
}
