namespace Tobrellan.Game;

/// <summary>Tells once that double diamonds have begun. A tap anywhere leads on to their panel.</summary>
public class DoubleDiamondIntroducePanel : TopPanel
{
    public SceneObject itemPs = null!;   // from the template

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
    }

    protected override void Fill() => itemPs.Shown = CloseBtn!.Usable = false;

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        itemPs.Shown = CloseBtn!.Usable = true;
        DoubleDiamondDataMgr.Instance.SetIsShowedIntroducePanel();
    }

    public override void Close()
    {
        if (!IsOpened)
            return;
        MultiPanelCtrl.Instance.AddOneUncontrolledAutoOpenData("DoubleDiamondPanel", null, null, -1);
        itemPs.Shown = false;
        base.Close();
    }
}
