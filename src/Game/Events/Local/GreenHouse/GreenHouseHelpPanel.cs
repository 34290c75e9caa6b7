using Tobrellan.Game.VezGreenHouse;

namespace Tobrellan.Game;

/// <summary>The rules of the green house. Its plant grows while they appear.</summary>
public sealed class GreenHouseHelpPanel : HelpPage
{
    const float GrowSeconds = 1.7f;

    // From the template
    public SceneObject SecondTrans = null!;
    public UISpineAnimCtrl Plant = null!;
    public SceneObject Bubble = null!;   // tells of the flower lamp, to who lacks it

    protected override void AfterStep(Line reveal, SceneObject step)
    {
        if (step == SecondTrans)
            reveal.Do(Grow).Wait(GrowSeconds);
    }

    void Grow()
    {
        Plant.Object.Shown = true;
        Plant.PlaySpineAnim("chang");
    }

    public override void Close()
    {
        Plant.Object.Shown = false;
        Bubble.Shown = !PropManager.HaveProp(GreenHouseManager.FinalFlower);
        base.Close();
    }
}
