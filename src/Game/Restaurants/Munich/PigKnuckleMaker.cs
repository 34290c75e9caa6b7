namespace Tobrellan.Game;

/// <summary>The tiled oven: all its spits roast over one wood fire.</summary>
public class PigKnuckleMaker : WoodFire
{
    public enum EMachineState
    {
        EMS_Working = 0,
        EMS_Stop = 1,
    }

    const float fullTurn = 180, leftmost = 90;   // of the needle, in degrees
    const int feedTheFire = 2604;   // a hint

    // From the scene
    public SceneObject? loadBarArrow;

    public SinglePigKnuckleMaker[] makerArray = [];

    public EMachineState state => Strength > 0 ? EMachineState.EMS_Working : EMachineState.EMS_Stop;

    public void SetUp(float seconds, SinglePigKnuckleMaker[] spits, SceneObject? woodpile)
    {
        makerArray = spits;
        Light(seconds, woodpile, feedTheFire);
    }

    public void StopWrokIng() => StopWorking();

    public override void ChangeCurWorkScale(float workScale)
    {
        base.ChangeCurWorkScale(workScale);
        foreach (var spit in makerArray)
            spit.ChangeCurWorkScale(workScale);
    }

    protected override void ShowFuel() => loadBarArrow?.LocalAngles = new(0, 0, (fullTurn * Left) - leftmost);
}
