namespace Tobrellan.Game;

/// <summary>A gift that bursts in, waits for a tap, opens and is gone.</summary>
public partial class GiftShowEffect : Component
{
    const float LeaveAfter = 2.75f;   // seconds

    public DBAnimLoadHandle? giftDBAnim;
    public Button? Bgbtn;
    public SceneObject? ColorBelt;
    public Fader? giftCanvasGroup;
    public Particles? bgEffect;
    public int giftId;
    public Action? showGiftCallback;

    string? lockKey;

    public override void OnCreate()
    {
        lockKey = Name;
        TouchEventsManager.SetEventsEnable(TouchEventsType.OpenPanel, lockKey, false, true);
        Bgbtn = Child("BgImg")?.Get<Button>();
        SetUsable(false);
        if (Child("AnimPos") is { } box)
        {
            box.LocalScale = default;
            box.ScaleTo(1, 0.5).Ease(Ease.OutBack);
        }
        ColorBelt = Object.Below("ColorBelt");
        bgEffect = Object.Below("ItemSparkleYellow")?.Get<Particles>();
        giftDBAnim = Object.Below("GiftDBAnim")?.Get<DBAnimLoadHandle>();
        giftCanvasGroup = giftDBAnim?.Get<Fader>();
        Bgbtn?.Click.Add(OnClickGiftBox);
    }

    public override void OnDestroy() => Unlock();

    void Unlock()
    {
        if (lockKey is not null)
            TouchEventsManager.SetEventsEnable(TouchEventsType.OpenPanel, lockKey, true, true);
        lockKey = null;
    }

    void SetUsable(bool on)
    {
        if (Bgbtn.Live() is { } button)
            button.Usable = on;
    }

    public void PlayGiftAnim(int id)
    {
        giftId = id;
        if (giftDBAnim.Live() is { } box)
            box.SetDBAnimation($"lihe{id}_bengchu", false, AniLoopStep, 0.2f);
        else
            AniLoopStep();
    }

    public void AniLoopStep()
    {
        giftDBAnim.Live()?.SetDBAnimationFadeIn($"lihe{giftId}_daiji", true);
        Unlock();
        SetUsable(true);
    }

    public void OnClickGiftBox()
    {
        if (Bgbtn.Live() is { Usable: false })
            return;
        SetUsable(false);
        bgEffect.Live()?.Stop();
        After(LeaveAfter, Object.Destroy);
        if (giftDBAnim.Live() is { } box)
            box.SetDBAnimationFadeIn($"lihe{giftId}_dakai", false, OnShowGift);
        else
            OnShowGift();
    }

    public void OnShowGift()
    {
        if (this == null)
            return;
        if (ColorBelt.Live() is { } belt)
            belt.Shown = true;
        if (giftCanvasGroup.Live() is { } box)
            box.FadeTo(0, 0.5).OnDone(() => box.Object.Shown = false);
        showGiftCallback?.Invoke();
    }

    public void SetShowGiftCallback(Action? callback) => showGiftCallback = callback;

    public void OnClickJumpGiftAnim() { }
}
