namespace Tobrellan.Game;

/// <summary>One lucky box in its soap bubble. It drifts around the place where it appeared.</summary>
public class AdsBubble : Component
{
    public const int radius = 400;
    public const int flyTime = 30;

    const int RestSeconds = 10;

    // So far from the map's middle it is still seen whole.
    static Vector3 Reach => new((MainSceneManager.instance.Live()?.MainBgObj?.Box?.Size ?? new Vector2(6000, 3000)) / 2 - new Vector2(200), 0);

    public int index;
    public Action<int>? callback;
    public Vector3 initPos;
    public Button btn = null!;

    Tween? tw;

    public void Init(int index, Action<int> callback)
    {
        (this.index, this.callback) = (index, callback);
        initPos = Object.LocalPosition;
        btn.Click.Add(OpenLuckyBox);
        AutoFlay();
    }

    public void AutoFlay()
    {
        var side = Rand.Int(0, 100);
        var along = 4 * Rand.Int(-100, 100);
        Vector3 way = side switch
        {
            < 25 => new(-radius, along, 0),
            < 50 => new(radius, along, 0),
            < 75 => new(along, radius, 0),
            _ => new(along, -radius, 0),
        };
        Object.MoveLocalTo(Vector3.Clamp(initPos + way, -Reach, Reach), flyTime).OnDone(() => tw = Tweens.Call(RestSeconds, AutoFlay).Owner(this));
    }

    public void RemoveSelf() => callback?.Invoke(index);

    public void CannelAllAni()
    {
        tw?.Kill();
        Tweens.Kill(Object);
    }

    public void Burst()
    {
        CannelAllAni();
        btn.Usable = false;
        Get<SoapBubble>()!.Burst();
    }

    void OpenLuckyBox()
    {
        VoiceManager.PlayTouch(true);
        UIManager.GetPanelByName<LuckyBoxDialog>("LuckyBoxDialog")?.SetCallBack(RemoveSelf);
        UIManager.OpenPanel("LuckyBoxDialog");
    }
}
