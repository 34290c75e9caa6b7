namespace Tobrellan.Game;

/// <summary>The clock over a machine. It has a face for cooking and one for burning; the machine fills their rings.</summary>
public partial class CountDownItem : Component
{
    static readonly Color ember = new(1, 21 / 255f, 0);

    public SceneObject? NormalTrans;
    public SceneObject? BurnTrans;
    public bool IsNormal;
    public Image? Clock_Load_Img;
    public Image? Clock_FireCircle_Img;
    public Image? Clock_Fire_Img;

    SceneObject? tick;   // in place of the flame, while there is no danger yet
    bool isFound;

    public void Init()
    {
        FindParts();
        ResetAllInfo();
    }

    void FindParts()
    {
        if (isFound)
            return;
        isFound = true;
        (NormalTrans, BurnTrans) = (Child("Normal"), Child("Burn"));
        Clock_Load_Img = NormalTrans?.Child("Clock_Load_Img")?.Get<Image>();
        Clock_FireCircle_Img = BurnTrans?.Child("Clock_FireCircle_Img")?.Get<Image>();
        Clock_Fire_Img = BurnTrans?.Child("Clock_Fire_Img")?.Get<Image>();
        tick = BurnTrans?.Child("Clock_Done_Img");
    }

    public void ResetAllInfo()
    {
        StopFireImgTween();
        Clock_Load_Img?.Fill = 0;
        Clock_FireCircle_Img?.Fill = 0;
        Clock_Fire_Img?.Tint = ember;
        Clock_Fire_Img?.Object.LocalScale = new(0.8f);
        ShowTick(false);
    }

    /// <summary>Shows one of the faces, empty, and answers its ring.</summary>
    public Image? GetCountDownStateCircleImg(bool isnormal)
    {
        Init();
        IsNormal = isnormal;
        ShowFace(isnormal);
        return isnormal ? Clock_Load_Img : Clock_FireCircle_Img;
    }

    /// <summary>On the burning face: the food is done.</summary>
    public void SetDone()
    {
        if (tick is null)
        {
            SetBurned();
            return;
        }
        ShowTick(true);
        tick.LocalScale = Vector3.Zero;
        Tweens.Steps(tick, null, (1.4f, 0.14f), (0.85f, 0.08f), (1, 0.08f));
    }

    /// <summary>The flame flickers.</summary>
    public void SetBurned()
    {
        FindParts();
        ShowFace(false);
        ShowTick(false);
        StopFireImgTween();
        if (Clock_Fire_Img is not { } fire)
            return;
        fire.Tint = ember;
        fire.Object.LocalScale = new(0.8f);
        fire.TintTo(Color.White, 0.5).Loops(backAndForth: true);
        fire.Object.ScaleTo(0.9f, 0.7).Loops(backAndForth: true);
    }

    public void StopFireImgTween()
    {
        Tweens.Kill(Clock_Fire_Img);
        Tweens.Kill(Clock_Fire_Img?.Object);
    }

    public override void OnHide() => StopFireImgTween();

    void ShowFace(bool normal)
    {
        NormalTrans?.Shown = normal;
        BurnTrans?.Shown = !normal;
    }

    void ShowTick(bool on)
    {
        tick?.Shown = on;
        Clock_Fire_Img?.Object.Shown = !on;
    }
}
