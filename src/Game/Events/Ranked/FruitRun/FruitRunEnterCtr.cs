namespace Tobrellan.Game;

/// <summary>What the race's button in the hub has of its own. The hub counts the time and shows the metres that were won.</summary>
public class FruitRunEnterCtr : Component, IHubFace
{
    // From the template
    public SceneObject settlementTipTr = null!, _claimBubble = null!;

    static FruitRunActivity Race => FruitRunActivity.Instance;

    public override void OnShow() => Race.SetRefreshFruitRunEnterBtn(static () => ActivityPanelNew.OnMap?.CheckFruitRunActivityBtn());

    public override void OnDestroy() => Race.SetRefreshFruitRunEnterBtn(null);

    void IHubFace.RefreshUI() => ReFreshUI();

    public void ReFreshUI()
    {
        var status = Race.GetActivityStatus();
        settlementTipTr.Shown = status == FruitRunActivityStatus.IsPending;
        _claimBubble.Shown = status == FruitRunActivityStatus.IsCanGetReward;
    }

    public bool CheckPlayBtnAnim() => Race.CheckPlayEnterAnimation();
}
