namespace Tobrellan.Game;

/// <summary>The rules of the burger tower. Its burger is built while they appear.</summary>
public sealed class DuvedeDevivHelpPanel : HelpPage
{
    const float BuildSeconds = 1.5f;

    // From the template
    public SceneObject SecondTrans = null!;
    public UISpineAnimCtrl burgerAnim = null!;

    protected override void AfterStep(Line reveal, SceneObject step)
    {
        if (step == SecondTrans)
            reveal.Do(Build).Wait(BuildSeconds);
    }

    void Build()
    {
        burgerAnim.Object.Shown = true;
        burgerAnim.PlaySpineAnim("bangzhu");
    }

    public override void Close()
    {
        burgerAnim.Object.Shown = false;
        base.Close();
    }
}
