namespace Tobrellan.Game;

/// <summary>A figure in the scene.</summary>
public partial class SpineAnimCtrl : SpineAnimCtrlBase
{
    public bool IsStartOver;

    public override void OnFirstFrame() => IsStartOver = true;

    public override void SetSortingOrder(string orderName, int sortingOrder)
    {
        if (Figure.Live() is { } figure)
            (figure.Layer, figure.Order) = (orderName, sortingOrder);
    }

    public Tween DoSkeletonAlpha(float endValue, float duration)
    {
        var colour = Figure.Live()?.Tint ?? Color.White;
        return Tweens.Value(colour.A, endValue, duration, alpha => SetSkeletonColor(colour.WithAlpha(alpha))).Owner(this);
    }

    public void SetSkeletonAlpha(float a) => SetSkeletonColor(Color.White.WithAlpha(a));

    public void SetSkeletonColor(Color c)
    {
        if (Figure.Live() is { } figure)
            figure.Tint = c;
    }
}
