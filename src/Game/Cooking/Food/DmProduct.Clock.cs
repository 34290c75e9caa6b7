/*
 * Runs the countdown of a piece of food and draws it as a dial with a filling ring. SetUpClock
 * finds the parts and hides the clock, SetCountDown sets the time, and OnFrame takes it down
 * through StartCountDown while CanCountDown allows it. At zero the clock just shrinks; nothing
 * here calls OnCompletion or OnBurn. Once IsCompleted is set, the same fields count the time to
 * burning, with another face and the signs of Warn.
 */
namespace Tobrellan.Game;

// The little clock over the food: first until it is done, then until it burns.
public partial class DmProduct
{
    /// <summary>
    /// Shares of the burning time that must have passed: of 10 seconds at normal speed, the glow
    /// starts after 4 and the shaking after 7.5.
    /// </summary>
    const float glowFrom = 0.4f, shakeFrom = 0.75f;
    const float tenth = 0.1f;

    static readonly Color hot = new(0.6313726f, 0.39607844f, 0.39607844f);
    static readonly Color ember = new(1, 0.08235294f, 0);

    public Sprite?[] WorkClockSpriteList = [];   // dial and ring
    public Sprite?[] BurnClockSpriteList = [];
    public Vector3 relativePos;
    public bool showCountDown = true;
    public bool changeBurnSpriteColor = true;

    public float RateCircle;
    public float CountDown;   // seconds left
    public float MaxCountDown;
    public bool CanCountDown;   // the place lets it run
    public bool IsActiveCountDown;
    public bool IsChangeBurnSprite;
    public bool IsBurnGlow;
    public bool shakeCountNode;
    public float workSpeed = 1;

    public Image? Clock_Di_Img, Clock_Load_Img, Clock_Fire_Img;
    SceneObject? tick;   // until the fire gets dangerous
    public SceneObject? CountDownObj;
    public Vector3 CountDownScale;
    public SceneObject? ChangeSideTrans;

    public SceneObject? Clock_Load_Trans => Clock_Load_Img?.Object;

    void SetUpClock()
    {
        if (CountDownObj is not null || Child("CountDown") is not { } clock)
            return;
        clock.Angles = Vector3.Zero;
        // An offset of practically zero means that the clock stays where the template has it.
        if (relativePos.LengthSquared() >= 1e-10f)
            clock.Position = Object.Position + relativePos;
        Clock_Di_Img = clock.Child("Clock_Di_Img")?.Get<Image>();
        Clock_Load_Img = clock.Child("Clock_Load_Img")?.Get<Image>();
        Clock_Fire_Img = clock.Child("Clock_Fire_Img")?.Get<Image>();
        tick = clock.Child("Clock_Done_Img");
        foreach (var unused in (string[])["Clock_Biaopan_Img", "Clock_Zhizhen_Img", "Clock_Flash_Img"])
        {
            if (clock.Child(unused) is { } part)
                part.Shown = false;
        }
        ShowFace(WorkClockSpriteList);
        if (Clock_Fire_Img is { } fire)
        {
            fire.Object.LocalScale = new(0.8f);
            fire.Tint = ember;
            fire.Object.Shown = false;
        }
        CountDownObj = clock;
        // Must be read before the scale goes to zero, for StartCountDown grows the clock back to
        // this size. The check at the top keeps a second call from storing zero.
        CountDownScale = clock.LocalScale;
        clock.LocalScale = Vector3.Zero;
    }

    void ShowFace(Sprite?[] face)
    {
        // Fewer than two pictures leave the old face and the fill of its ring.
        if (face is not [var dial, var ring, ..] || Clock_Di_Img is null || Clock_Load_Img is null)
            return;
        Clock_Di_Img.Sprite = dial;
        Clock_Di_Img.NativeSize();
        Clock_Load_Img.Sprite = ring;
        Clock_Load_Img.NativeSize();
        Clock_Load_Img.Fill = 0;
    }

    public void SetCountDown(float seconds) => CountDown = MaxCountDown = seconds;
    public void ChangeCountDown(bool canCountDown) => CanCountDown = canCountDown;
    public void ChangeWorkSpeed(float speed) => workSpeed = speed;
    /// <summary>
    /// The share that has passed: 4 of 10 seconds left give 0.6. Without a maximum it is 0, which
    /// avoids dividing by zero.
    /// </summary>
    public float GetRateCicle() => RateCircle = MaxCountDown > 0 ? 1 - (CountDown / MaxCountDown) : 0;

    public override void OnFrame()
    {
        if (GameInstance.LevelCurrentStatus is EGameStatus.EGSPaused or EGameStatus.EGSWaitFinish or EGameStatus.EGSFinish)
            return;
        if (IsCompleted)
        {
            // A clock left running on food that can't burn is put away once; PutClockAway clears
            // IsActiveCountDown, so later frames leave here.
            if (CountDownObj is null || (!IsCanBurn && !IsActiveCountDown))
                return;
            if (!IsCanBurn)
            {
                PutClockAway();
                return;
            }
            if (!IsChangeBurnSprite)
                ShowBurnFace();
        }
        StartCountDown();
    }

    void ShowBurnFace()
    {
        IsChangeBurnSprite = true;
        ShowFace(BurnClockSpriteList);
        if (tick is null)
        {
            ShowFlame();
            return;
        }
        tick.Shown = true;
        tick.LocalScale = Vector3.Zero;
        Tweens.Steps(tick, null, (1.4f, 0.14f), (0.85f, 0.08f), (1, 0.08f));
    }

    void ShowFlame()
    {
        if (tick is not null)
            tick.Shown = false;
        if (Clock_Fire_Img is not { } fire)
            return;
        fire.Object.Shown = true;
        fire.TintTo(Color.White, 0.5).Loops(backAndForth: true);
        if (PropManager.IsUseCutDownCookTime)
            fire.Object.ScaleTo(0.9f, 0.7).Loops(backAndForth: true);
    }

    /// <summary>
    /// Called every frame, not just at the start: the first call of a run brings the clock up, and
    /// each call takes off the time of one frame.
    /// </summary>
    public void StartCountDown()
    {
        if (!showCountDown || !CanCountDown || CountDown <= 0 || CountDownObj is not { } clock)
            return;
        if (!IsActiveCountDown)
        {
            IsActiveCountDown = true;
            Tweens.Kill(clock);
            clock.Shown = true;
            clock.ScaleTo(CountDownScale, 0.2);
        }
        CountDown -= Clock.Delta * workSpeed;
        // The last step may take CountDown below zero, which would push the share over 1.
        var share = Math.Min(1, GetRateCicle());
        if (Clock_Load_Img is { } ring)
            ring.Fill = share;
        if (IsChangeBurnSprite)
            Warn(clock, share);
        if (share >= 1)
            EndCountDown(clock);
    }

    /// <summary>
    /// Both signs are latched by their flags, so the endless tweens start once and not on every
    /// frame.
    /// </summary>
    void Warn(SceneObject clock, float share)
    {
        if (changeBurnSpriteColor && !IsBurnGlow && share >= glowFrom)
        {
            IsBurnGlow = true;
            Glow();
            // With a tick, ShowBurnFace held the flame back until now; without one it already
            // shows.
            if (tick is not null)
                ShowFlame();
            Clock_Fire_Img?.Object.ScaleTo(0.9f, 0.5).Loops(backAndForth: true);
        }
        if (!shakeCountNode && share >= shakeFrom)
        {
            shakeCountNode = true;
            clock.ScaleTo(CountDownScale * 0.9f, 0.5).Loops(backAndForth: true);
        }
    }

    void EndCountDown(SceneObject clock)
    {
        // The shaking loops without end and would work against the shrinking below.
        Tweens.Kill(clock);
        CountDown = 0;
        IsActiveCountDown = false;
        clock.ScaleTo(0, 0.2);
        if (ownPicture is not null)
            Tweens.Kill(ownPicture);
    }

    void PutClockAway()
    {
        // Clearing the flag lets a later countdown grow the clock again. The time left isn't
        // touched, unlike in HideCountDown.
        IsActiveCountDown = false;
        if (CountDownObj is not { } clock)
            return;
        Tweens.Kill(clock);
        clock.LocalScale = Vector3.Zero;
    }

    public void HideCountDown()
    {
        // With the booster the clock isn't hidden here: OnFrame puts it away for finished food, as
        // IsCanBurn is now false.
        if (PropManager.IsUseNoBurn)
        {
            IsCanBurn = false;
            return;
        }
        IsActiveCountDown = false;
        CountDown = 0;
        if (CountDownObj is { } clock)
            clock.Shown = false;
    }

    void Glow()
    {
        ownPicture?.TintTo(hot, 0.5).Loops(backAndForth: true);
    }

    /// <summary>Lets the food flash as a warning, or ends that.</summary>
    public void ShakeProductSprite(bool state)
    {
        if (state)
        {
            Glow();
            return;
        }
        if (ownPicture is not { } picture)
            return;
        // A killed tween leaves the tint wherever it was, hence the white afterwards.
        Tweens.Kill(picture);
        picture.Tint = Color.White;
    }

    /// <summary>The booster came into play. What is burnt stays burnt.</summary>
    public void UseNoBurnProp()
    {
        if (IsBurn)
            return;
        IsCanBurn = false;
        // Food still cooking keeps its clock; with IsCanBurn off, OnCompletion will set no burning
        // time.
        if (!IsCompleted)
            return;
        PutClockAway();
        if (PropManager.IsUseNoBurn)
            ShakeProductSprite(false);
    }

    /// <summary>The lost level goes on: food about to burn gets this share of its time back. Answers the seconds.</summary>
    public float SetOvertimePercent(float secs)
    {
        if (!IsCanBurn)
            return 0;
        if (!GameModeBase.IsCanBurned && IsBurn && !CheckIfIsNeedChangeSide())
            UseBoostFlag = true;
        // Just food within the last tenth of its time gets more. With 10 seconds in all, 0.8 left
        // and a share of 0.3, it goes to 3.8 and the answer is 3; with 2 left the answer is 0.
        if (!IsCompleted || !IsActiveCountDown || CountDown > MaxCountDown * tenth)
            return 0;
        CountDown += MaxCountDown * secs;
        return MaxCountDown * secs;
    }

    /// <summary>The arrow over food that waits to be turned.</summary>
    public void ShowChangeSideImg(bool show)
    {
        // Hiding the arrow is what marks the food as turned: CheckIfIsNeedChangeSide then says no,
        // and the next cooking plays "turned".
        HaveChangeSide = !show;
        if ((ChangeSideTrans ??= Child("ChangeSide")) is { } hint)
        {
            Tweens.Kill(hint);
            hint.Shown = show;
            hint.LocalScale = Vector3.One;
            if (show)
                hint.ScaleTo(1.15f, 0.25).Loops(backAndForth: true);
        }
        if (!show)
            IsActiveCountDown = false;
    }
}
