/*
 * Shows running water for two seconds after a tap. FaucetGetPoint picks the clip for the current
 * level and starts waterPlay, unless the water runs already. Hiding the component, replacing the
 * skin or setting a valid level ends it early through SetFaucetNormalAni.
 */
namespace Tobrellan.Game;

/// <summary>The water that runs for a moment when the washstand is tapped.</summary>
public sealed class BathRoomFaucetAni : Component
{
    const double RunSeconds = 2;

    public SceneObject AniObj = null!;
    public List<Vector3> AniPosOffset = [];   // where the water hangs, for each skin
    public int level = 1;
    public string waterName = "";

    bool isRunning;

    public ClipPlayer? WaterDragon => AniObj.Get<ClipPlayer>();

    public override void OnHide() => SetFaucetNormalAni();

    public void YachtBeReplaceSkin() => SetFaucetNormalAni();

    public void SetFaucetNormalAni()
    {
        Stop(nameof(waterPlay));
        AniObj.Live()?.Shown = isRunning = false;
    }

    public void SetLevel(int i)
    {
        // Levels count from 1: with three offsets, level 3 takes AniPosOffset[2], while 0 or 4
        // leaves everything as it was.
        if (i < 1 || i > AniPosOffset.Count)
            return;
        level = i;
        AniObj.LocalPosition = AniPosOffset[i - 1];
        SetFaucetNormalAni();
    }

    public void FaucetGetPoint()
    {
        waterName = $"0{level}shui";
        if (!isRunning)
            Run(waterPlay(), nameof(waterPlay));
    }

    public IEnumerator<Wait> waterPlay()
    {
        AniObj.Shown = isRunning = true;
        WaterDragon?.Play(waterName);
        yield return Wait.Seconds(RunSeconds);
        AniObj.Shown = isRunning = false;
    }
}
