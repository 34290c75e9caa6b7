namespace Tobrellan.Game;

/// <summary>Hangs at a level of a festival's land and holds what the pass pays for the levels won so far. A lock leads to the pass; its owner claims.</summary>
public class FestivalMapVipBubble : ActivityMapVipBubbleBase
{
    const float Swollen = 1.1f;

    // From the template
    public Button? vipLockBtn, vipClaimBtn;
    public List<SceneObject> directionObj = [];   // a pointer for each side
    public SceneObject body = null!;

    /// <summary>Where it hangs: above right, above left, below right, below left, right, left.</summary>
    public virtual List<Vector3> position { get; } = [new(180, 205, 0), new(-170, 205, 0), new(180, -250, 0), new(-170, -250, 0), new(270, -10, 0), new(-270, -10, 0)];

    public Action<int>? unlockAction;
    public Action? claimAction;

    Tween? sequence, sequence2;

    public override void OnCreate()
    {
        base.OnCreate();
        vipLockBtn?.Click.Add(OnLockBtnClick);
        vipClaimBtn?.Click.Add(OnClaimBtnClick);
    }

    public void Init(int city)
    {
        this.city = city;
        Refresh();
    }

    public void SetHandler(Action<int>? unlockAction, Action? claimAction) => (this.unlockAction, this.claimAction) = (unlockAction, claimAction);

    public void Refresh()
    {
        var hasPass = Festival.GetActivityVipState(-1);
        vipLockBtn?.Object.Shown = !hasPass;
        vipClaimBtn?.Object.Shown = hasPass;
        ShowRewards();
    }

    public void CheckRefresh()
    {
        Refresh();
        if (RewardDict.Count == 0)
            Hide();
    }

    public void Show(int direction, bool animation)
    {
        for (var i = 0; i < directionObj.Count; i++)
            directionObj[i].Shown = i == direction - 1;
        Object.LocalPosition = position[direction - 1];
        if (!animation)
            return;
        Stop();
        Object.Shown = true;
        body.LocalScale = Vector3.Zero;
        sequence = Tweens.Steps(body, JumpAnim, (1, 0.22f), (0.95f, 0.1f), (1.02f, 0.1f), (1, 0.1f));
    }

    public void Hide()
    {
        Stop();
        sequence = Tweens.Steps(body, () => Object.Shown = false, (body.LocalScale.X * 1.02f, 0.1f), (0, 0.22f));
    }

    /// <summary>Now and then it and its button ask to be noticed.</summary>
    public void JumpAnim()
    {
        Stop();
        body.LocalScale = Vector3.One;
        sequence = Pulse(body, 3, 0, Swollen, 0.96f, 1.03f, 0.99f, 1);
        if ((Festival.GetActivityVipState(-1) ? vipClaimBtn : vipLockBtn) is { } button)
            sequence2 = Pulse(button.Object, 1.5, 1.5, 1.2f, 0.9f, 1.08f, 0.93f, 1);
    }

    static Tween Pulse(SceneObject thing, double before, double after, params ReadOnlySpan<float> sizes)
    {
        var line = Tweens.Line(thing).Wait(before);
        foreach (var size in sizes)
            line.Then(thing.ScaleTo(size, 0.12).Ease(Ease.Linear));
        return line.Wait(after).Loops(0);
    }

    void Stop()
    {
        sequence?.Kill();
        sequence2?.Kill();
    }

    public void Claim() => Festival.SetActivityRestaurantReceivedVIPRewardLevels(city, -1);

    public void OnLockBtnClick() => unlockAction?.Invoke(1);
    public void OnClaimBtnClick() => claimAction?.Invoke();
}
