namespace Tobrellan.Game;

/// <summary>Things that were won or bought pop up in a row, and fly to the top bar. The player has them already.</summary>
public sealed class RewardReveal : Component
{
    const int FlightOrder = 161;

    List<Goods> goods = [];

    /// <summary>Calls when all stand there.</summary>
    public void Show(List<Goods> goods, Action done)
    {
        this.goods = goods;
        Clear();
        VoiceManager.PlayGameWin(true);
        Object.Shown = true;
        Object.LocalScale = Vector3.Zero;
        foreach (var (id, count) in goods)
        {
            var place = new SceneObject("Place", Object);
            place.Add<Box>().Size = new Vector2(300, 300);
            AnimationHelp.GetRewardImgBig(id, count, place, 0.1f, 0);
        }
        Object.ScaleTo(1, 0.55).Delay(0.2).Ease(Ease.OutBack).OnDone(done);
    }

    /// <summary>Calls half a second after they have left.</summary>
    public void Fly(Action done) => Object.ScaleTo(0, 0.3).OnDone(() =>
    {
        var starts = new List<Vector3>();
        for (var i = 0; i < Object.Count; i++)
            starts.Add(Object.Position);
        Clear();
        if (UIManager.GetPanelByName<PlayerInfoPanel>("PlayerInfoPanel")?.GetTargetTransform() is { Count: > 0 } targets && UIManager.getCanvasPartByIndex(UIManager.EUIRootType.EURT_Top) is { } top)
        {
            AnimationHelp.ShowTaskRewardsAnim(top, targets, goods.ConvertAll(static one => one.Id), goods.ConvertAll(static one => one.Count),
                new AnimationHelp.FlyItemData { propsPos = starts, isBuildAward = true, startOrder = FlightOrder });
        }
        PropManager.SuperHeartCtl(true, 0, 0);
        Tweens.Call(0.5, done).Owner(this);
    });

    public void Clear()
    {
        Tweens.Kill(Object);
        for (var i = Object.Count - 1; i >= 0; i--)
            Object[i].Destroy();
    }
}
