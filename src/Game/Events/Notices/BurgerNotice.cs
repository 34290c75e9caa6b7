namespace Tobrellan.Game;

/// <summary>On the poster of the burger tower: the heights that bring a reward.</summary>
public sealed class BurgerNotice : Component
{
    // From the template
    public List<Label> valueList = [];

    public override void OnShow()
    {
        var points = DuvedeDevivDataMgr.Instance.PointReceivedStateDic.Keys;
        if (points.Count != valueList.Count)
            return;
        foreach (var (place, point) in points.Index())
            valueList[place].Text = $"{point}";
    }
}
