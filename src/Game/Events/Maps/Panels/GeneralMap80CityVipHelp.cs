namespace Tobrellan.Game;

/// <summary>The same with a second page for restaurants that open later: their pass can be had before.</summary>
public class GeneralMap80CityVipHelp : GeneralMapCityVipHelp
{
    const float LeastSwipe = 100;

    // From the template
    public Toggle toggle1 = null!, toggle2 = null!;
    public SceneObject content1Trans = null!, content2Trans = null!;
    public GeneralMap80CityVipHelpDrag dragArea = null!;

    int lastShowContentIndex = -1;
    float beginDragX;

    public override void Init()
    {
        base.Init();
        dragArea.onBeginDrag = pointer => beginDragX = pointer.Point.X;
        dragArea.onEndDrag = OnEndDrag;
        dragArea.onPointerClick = _ => Turn(2);
        toggle1.Changed.Add(isOn => CheckContentShow(isOn ? 1 : lastShowContentIndex));
        toggle2.Changed.Add(isOn => CheckContentShow(isOn ? 2 : lastShowContentIndex));
    }

    protected override void Fill()
    {
        base.Fill();
        toggle1.Object.Shown = toggle2.Object.Shown = CheckPreSaleCanShow();
        lastShowContentIndex = -1;
        toggle1.IsOn = true;
        CheckContentShow(1);
    }

    public bool CheckPreSaleCanShow() => FestivalActivityData.Instance.GetActivityRestaurantIndex(restaurantId) != 0;

    /// <summary>A help of two pages is closed from the second one.</summary>
    public void CheckContentShow(int index)
    {
        if (index == lastShowContentIndex)
            return;
        lastShowContentIndex = index;
        (content1Trans.Shown, content2Trans.Shown) = (index == 1, index == 2);
        CloseBtn?.Object.Shown = index == 2 || !CheckPreSaleCanShow();
    }

    /// <summary>The first page has no cross, but who knows the help need not turn it.</summary>
    public override void OnBackKey() => Close();

    void OnEndDrag(PointerData pointer)
    {
        var way = pointer.Point.X - beginDragX;
        if (MathF.Abs(way) >= LeastSwipe)
            Turn(way < 0 ? 2 : 1);
    }

    void Turn(int page)
    {
        if (CheckPreSaleCanShow())
            (page == 1 ? toggle1 : toggle2).IsOn = true;
    }
}
