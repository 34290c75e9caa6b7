/*
 * Holds the parts of a guest's interface and drives the gauge, the red warning, the body's clips,
 * the face and the voice. BuildUi copies the prefab and looks up its parts, so it must run before
 * anything else here touches them; ResetUi then brings them back to their starting state. The
 * slider is the source for the gauge: its listener passes the value to the fill, and colour and
 * marker are worked out from it. A guest has either a moving rig or a set of single faces, and the
 * methods for the one do nothing for the other.
 */
using Action = System.Action;

namespace Tobrellan.Game;

// What is seen and heard of a guest: gauge, hearts, face and voice.
public partial class Customer
{
    const string gaugePath = "Assets/Common/Textures/CustomerMenu/Textures/";

    /// <summary>
    /// Colours come in pairs, one for the effect's "_ReplaceColor" and one for its "_DownColor".
    /// </summary>
    public static readonly Color contGreen = new(0.6f, 1, 0);
    public static readonly Color contGreenDown = new(0.04f, 200 / 255f, 6 / 255f);
    public static readonly Color contYellow = new(1, 222 / 255f, 0);
    public static readonly Color contYellowDown = new(1, 190 / 255f, 9 / 255f);
    public static readonly Color contRed = new(1, 134 / 255f, 0);
    public static readonly Color contRedDown = new(1, 34 / 255f, 8 / 255f);
    static readonly Color farShade = new(0.88f, 0.86f, 0.94f);   // darker ones make blond hair brown

    // The interface of a guest on the mirrored side
    public Vector3 ChangeSide_UIPos = new(-4.4f, 3.5f, 0);
    public Vector3 ChangeSide_RotaV3 = new(0, 180, 0);
    public Vector2 ChangeSide_SatisPos = new(113, 5.8f);
    public Vector2 ChangeSide_MenuPos = new(20, 2.5014f);

    public SceneObject ui = null!;
    public SceneObject PayGold = null!;
    public SceneObject? canvasRoot;
    public SceneObject MenuBGImg = null!;
    public SceneObject Menu = null!;   // holds the icons, one for each dish in order
    public SceneObject RedImg = null!;
    public ClipPlayer? RedImgAni;
    public SceneObject SatisfactionBg = null!;
    public Slider SatisfactionSlider = null!;
    public Image SatisfactionFillImg = null!;
    public SceneObject SatisImg = null!;
    public Image IngotImg = null!;
    public Image GoodImg = null!;
    public bool IsGetIngot;
    public bool IsShowMenu { get; set; }
    public bool IsShowMenuOver;
    /// <summary>
    /// True while a happy clip with an end callback runs; BeHappy starts no other until then.
    /// </summary>
    public bool IsPlayAni;
    /// <summary>
    /// The colour set last, by value or by force; asking for it again leaves the effect alone.
    /// </summary>
    public ESatisColorType mCurSatisColorType;

    /// <summary>The body of a guest that moves; null for those drawn as single faces.</summary>
    public Rig? skeletonAnimation;

    /// <summary>
    /// The rig's own scale, or one for guests without a rig.
    /// </summary>
    Vector3 bodyScale;

    void BuildUi()
    {
        skeletonAnimation = Object.GetBelow<Rig>(true);
        bodyScale = skeletonAnimation?.Object.LocalScale ?? Vector3.One;
        canvasRoot = World.Tagged("UICanvas")?.Child("Top");
        ui = UIPrefab.Copy(Object);
        PayGold = ui.Child("MenuCanvas/PayGold")!;
        MenuBGImg = ui.Child("MenuCanvas/MenuBGImg")!;
        RedImgAni = MenuBGImg.Get<ClipPlayer>();
        Menu = MenuBGImg.Child("Menu")!;
        RedImg = MenuBGImg.Child("RedImg")!;
        SatisfactionBg = ui.Child("SatisfactionCanvas/SatisfactionBg")!;
        SatisfactionSlider = SatisfactionBg.Get<Slider>()!;
        SatisfactionFillImg = SatisfactionBg.Child("SatisfactionFillImg")!.Get<Image>()!;
        SatisImg = SatisfactionFillImg.Object.Child("Image")!;
        IngotImg = SatisfactionBg.Child("IngotImg")!.Get<Image>()!;
        GoodImg = SatisfactionBg.Child("GoodImg")!.Get<Image>()!;
        musicPlayerNote = SatisfactionBg.Child("Handle Slide Area/Handle/MusicPlayerNote");
        // Whoever sets the slider moves the fill with it, so no other code here has to.
        SatisfactionSlider.Changed.Add(value => SatisfactionFillImg.Fill = SatisfactionSlider.Shown);
    }

    /// <summary>
    /// Undoes what the last visit left, above all the flat and hidden bubble of FoldBubble.
    /// </summary>
    void ResetUi()
    {
        ui.Shown = true;
        ui.LocalPosition = new(UIPositon, 0);
        ui.LocalScale = new(UIScale);
        IsGetIngot = ActivityFlipCardDataMgr.Instance.CheckShowGiftCoin();
        IngotImg.Object.Shown = IsGetIngot;
        GoodImg.Object.Shown = IsDemandGood;
        // Takes effect if Satisfaction is at least at the warning limit, so it has to be refilled
        // before this call.
        UIRedImgWarningAni(false);
        MenuBGImg.Shown = SatisfactionBg.Shown = PayGold.Shown = false;
        SatisfactionSlider.Shown = 1;
        ResetSatisImg();
    }

    // The gauge

    public void ReplaceSatisfactionColor(ESatisColorType forceCType)
    {
        if (SatisfactionFillImg.Effect is not { } effect)
            return;
        // ESCT_Invaild means that the slider decides. Both limits belong to yellow: exactly
        // goodFrom is not yet green, and exactly warnBelow is not yet red.
        var type = forceCType != ESatisColorType.ESCT_Invaild ? forceCType : SatisfactionSlider.Shown switch
        {
            > goodFrom => ESatisColorType.ESCT_Green,
            >= warnBelow => ESatisColorType.ESCT_Yellow,
            _ => ESatisColorType.ESCT_Red,
        };
        if (type == mCurSatisColorType)
            return;
        mCurSatisColorType = type;
        (effect["_ReplaceColor"], effect["_DownColor"]) = type switch
        {
            ESatisColorType.ESCT_Green => (contGreen, contGreenDown),
            ESatisColorType.ESCT_Yellow => (contYellow, contYellowDown),
            _ => (contRed, contRedDown),
        };
    }

    void PlaceMarker()
    {
        // Read anew each time, because Lengthen changes it with the order. At a height of 200 a
        // full gauge puts the marker at 100, a quarter at -50.
        var height = SatisfactionFillImg.Box.Size.Y;
        SatisImg.LocalPosition = new(0, (SatisfactionSlider.Shown - 0.5f) * height, 0);
    }

    public void ResetSatisImg() => SatisImg.Shown = false;

    /// <summary>
    /// Asking again while the warning shows does not restart its clip. Asking to stop is ignored as
    /// long as Satisfaction is below the limit.
    /// </summary>
    public void UIRedImgWarningAni(bool settoPlay)
    {
        if (settoPlay)
        {
            if (RedImg.Shown)
                return;
            RedImg.Shown = true;
            RedImgAni?.Play("warning", 0);
        }
        else if (Satisfaction >= warnBelow * MaxSatisfaction)
        {
            RedImg.Shown = false;
            RedImgAni?.Stop();
        }
    }

    // Body and voice

    /// <summary>Once for each new object of a pool.</summary>
    public void InitAnim()
    {
        // Keeps the rig that BuildUi has found and searches just when there is none.
        skeletonAnimation ??= Object.GetBelow<Rig>(true);
        bodyScale = skeletonAnimation?.Object.LocalScale ?? Vector3.One;
        if (skeletonAnimation is null)
            return;
        skeletonAnimation.Layer = "DmCustomerLayer";
        skeletonAnimation.Order = 0;
    }

    public void SetCustomerAnimation(string animationName, bool loop, Action? cb)
    {
        if (skeletonAnimation is not { } body)
            return;
        // Set for each clip, so starting any other one, or a happy one without a callback, clears
        // the flag. ThankYou relies on the latter.
        IsPlayAni = animationName == HappyAnimationClipName && cb is not null;   // a clip that is cut short never tells its end
        body.Speed = 1;
        // A count of 0 repeats without end, 1 plays once.
        body.Play(animationName, loop ? 0 : 1, cb);
    }

    void ShowFace(int mood)
    {
        // A mood without a picture leaves the face as it is.
        if (mood < Expression.Count && Object.Get<SceneSprite>() is { } face)
            face.Sprite = Expression[mood];
    }

    public void PlayCustomerSound(ECustomerSoundState state)
    {
        // Guests with the ID 0 have no voice.
        if (CustomerId != 0)
            VoiceManager.PlayCustomerSound(CustomerId, (int)state, true);
    }
}
