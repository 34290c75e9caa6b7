namespace Tobrellan.Game;

[Pending]
public partial class TellurionCtrl : Component
{
    public Button? tellurionBtn;

    public override void OnFirstFrame() => tellurionBtn?.Click.Add(ComingSoon.Tell);

    public void PlayTellurionAnimCtrl() { }
}
