/*
 * Shows the words of the current step, spoken by Vez or in a bubble, away from the lit target.
 * ShowWords picks the way: LetVezSay takes a side and height from FreePlace, brings her in and
 * fades out the Vez of other panels, while SetBubbleDialog sets a bubble above or below the light.
 * KeepOutOfTheLight and Speak need repeated calls: one moves her after the light has come to rest
 * elsewhere, the other turns her greeting into explaining. Rectangles have y up, so the Bottom of
 * an SKRect is its upper edge.
 */
using SkiaSharp;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// Vez and her words keep out of the light.
public partial class BeginnerGuidePanel
{
    const float VezAt = 1075, VezHidden = 1750, WordsAt = 350, Strayed = 40;
    const string Greeting = "xinshouyindao_chuxian2", Explaining = "xinshouyindao2";

    /// <summary>
    /// Heights of the plate, lowest first: FreePlace charges 20 for each unit above the first, so
    /// 0, 8300 and 20500.
    /// </summary>
    static readonly float[] heights = [-555, -140, 470];

    // From the template
    public SceneObject GirlPos = null!;
    public VezAnimCtrl GirlAnim = null!;
    public Fader TextBG = null!;
    public Label BottomDialogTxt = null!;
    public SceneObject NameTag = null!;
    public SceneObject SkipHint = null!;
    public SceneObject GoOn = null!;
    public SceneObject Bubble = null!;
    public Label BubbleText = null!;
    public SceneObject BubbleGoOn = null!;

    readonly List<Rig> others = [];   // of the panels below: one Vez at a time

    int side;   // of the screen that she stands on; 0 while she is away
    double explainsAt = double.MaxValue;
    /// <summary>
    /// lightThen is the light at the last look, placeFor the one that her place was chosen for.
    /// </summary>
    SKRect lightThen, placeFor;

    static bool IsForBubble(int step) => Steps.GetActionType(step) is TriggerAction.BubbleDialog or TriggerAction.LongPressTipsForBubble;
    static bool IsForVez(int step) => step > 0 && Steps.GetDialogueContentID(step) > 0 && !IsForBubble(step);

    void ShowWords()
    {
        var words = Steps.GetDialogueContentID(CurrentID) is > 0 and var text ? setFormatTxt(LanguageManager.Instance.GetText(text)) : "";
        var isBubble = IsForBubble(CurrentID);
        if (words == "" || isBubble)
            PlayHideGirlAnim();
        if (words == "")
            return;
        if (isBubble)
            SetBubbleDialog(words);
        else
            LetVezSay(words);
    }

    void LetVezSay(string words)
    {
        // Comes before BringVez, because the cost of a place depends on the side where she stands
        // now.
        var (to, height) = FreePlace();
        (lightThen, placeFor) = (light, light);
        if (to != side)
            BringVez(to);
        SendOthersAside();
        BottomDialogTxt.Text = words;
        BottomDialogTxt.Box.Offset = BottomDialogTxt.Box.Offset with { X = -to * 50 };
        NameTag.Box!.Offset = NameTag.Box.Offset with { X = -to * 400 };
        SkipHint.Box!.Offset = SkipHint.Box.Offset with { X = to * 220 };
        GoOn.Shown = Finish == FinishCondition.ClickWin;
        GoOn.Box!.Offset = GoOn.Box.Offset with { X = -to * 50 };

        var plate = TextBG.Object;
        plate.Shown = true;
        plate.Box!.Offset = new(to * WordsAt, height);
        Tweens.Kill(plate);
        (TextBG.Alpha, plate.LocalScale) = (0, new(0.88f));
        TextBG.FadeTo(1, 0.15);
        plate.ScaleTo(1, 0.25).Ease(Ease.OutBack);
    }

    // What is lit may still have been coming in when she chose her place.
    void KeepOutOfTheLight()
    {
        // Two looks in a row must find the same light, so she does not chase one that still moves.
        var rests = light == lightThen;
        lightThen = light;
        if (!rests || !TextBG.Object.Shown || !IsForVez(CurrentID) || (Math.Abs(light.MidX - placeFor.MidX) < Strayed && Math.Abs(light.MidY - placeFor.MidY) < Strayed))
            return;
        placeFor = light;
        if (FreePlace() is var (to, height) && (to != side || height != TextBG.Object.Box!.Offset.Y))
            LetVezSay(BottomDialogTxt.Text);
    }

    // Low and where she stands already is best; what would cover the light or the hand costs far more.
    (int Side, float Height) FreePlace() =>
        ((int[])[1, -1]).SelectMany(to => heights.Select(height => (Side: to, Height: height)))
            .MinBy(place => Covered(place.Side * VezAt, -310, 250, 460) + Covered(place.Side * WordsAt, place.Height, 620, 200)
                + ((place.Height - heights[0]) * 20) + (place.Side == side ? 0 : 1500) + (place.Side * light.MidX));

    /// <summary>
    /// Cost of a box around x, y: 4 for each square unit of light it covers, 1 where an animation
    /// plays, a tenth for the hand. Covering 100 by 100 of light costs 40000, more than the highest
    /// plate and a change of side together (20500 + 1500); as much of the hand costs only 1000.
    /// </summary>
    float Covered(float x, float y, float halfWidth, float halfHeight)
    {
        var area = new SKRect(x - halfWidth, y - halfHeight, x + halfWidth, y + halfHeight);
        var hand = HandsRoot.Shown ? BGMaskImg.AreaOf(Hand1.Child("Hand")!) : SKRect.Empty;
        // A round light leaves the corners of its square dark, so a seventh comes off each side:
        // 140 wide counts as 100.
        var core = isRound ? SKRect.Inflate(light, -light.Width / 7, -light.Height / 7) : light;
        return (Shared(core) * 4) + (Shared(otherLight) * 4) + (Shared(hand) / 10) + Shared(Animations.Shown ? new SKRect(-600, -100, 600, 500) : SKRect.Empty);

        float Shared(SKRect other) => SKRect.Intersect(area, other) is var both ? both.Width * both.Height : 0;
    }

    void BringVez(int to)
    {
        // Read before side changes: if she was away she greets once and explains after 0.9
        // seconds; if she only changes sides she explains at once.
        var isNew = side == 0;
        side = to;
        GirlPos.Shown = true;
        Tweens.Kill(GirlPos);
        GirlPos.LocalScale = new(-to, 1, 1);
        GirlPos.LocalPosition = GirlPos.LocalPosition with { X = to * VezHidden };
        GirlPos.MoveLocalTo(GirlPos.LocalPosition with { X = to * VezAt }, 0.3).Ease(Ease.OutBack);
        GirlAnim.PlayVezAnim(isNew ? Greeting : Explaining, loop: !isNew);
        explainsAt = isNew ? Clock.Now + 0.9 : double.MaxValue;
    }

    void SendOthersAside()
    {
        var rigs = new List<Rig>();
        World.All(rigs);
        foreach (var rig in rigs)
        {
            // Rigs under no panel, under this one or already faded are left alone.
            if (!rig.File.StartsWith(VezAnimCtrl.RigFile, StringComparison.Ordinal) || others.Contains(rig) || rig.Object.GetAbove<WinBase>() is not { } panel || panel == this)
                continue;
            others.Add(rig);
            FadeOther(rig, 0);
        }
    }

    void BringOthersBack()
    {
        foreach (var rig in others)
            if (rig.Live() is { } other)
                FadeOther(other, 1);
        others.Clear();
    }

    // What she says there goes with her, where one fader holds both.
    static void FadeOther(Rig rig, float alpha)
    {
        if (rig.Object.GetAbove<VezAnimCtrl>()?.Object.Parent?.Get<Fader>() is { } both)
            both.FadeTo(alpha, 0.15);
        else
            rig.FadeTo(alpha, 0.15);
    }

    void Speak()
    {
        if (Clock.Now < explainsAt)
            return;
        // Back to MaxValue, so that the change happens once for each greeting.
        explainsAt = double.MaxValue;
        GirlAnim.PlayVezAnim(Explaining, loop: true);
    }

    /// <summary>
    /// With side at 0, her next words bring her in anew, with a greeting.
    /// </summary>
    public void PlayHideGirlAnim()
    {
        (side, explainsAt) = (0, double.MaxValue);
        GirlPos.Shown = false;
        BringOthersBack();
    }

    void SetBubbleDialog(string words)
    {
        BubbleText.Text = words;
        Bubble.Shown = true;
        BubbleGoOn.Shown = Finish == FinishCondition.ClickWin;
        var half = Bubble.Box!.Size / 2;
        var isAbove = light.Bottom + Bubble.Box.Height + 80 < Screen.Height / 2;
        // Leaves 40 free at either edge of the screen; Clamp throws if the bubble is wider than
        // the screen less 80.
        var x = Math.Clamp(light.MidX, half.X + 40 - (Screen.Width / 2), (Screen.Width / 2) - half.X - 40);
        var gap = HandsRoot.Shown && Hand1.Object.LocalScale.Y < 0 ? 190 : 80;   // room for a hand that comes from above
        Bubble.Box.Offset = new(x, isAbove ? light.Bottom + half.Y + gap : light.Top - half.Y - 180);
        var tail = Bubble.Child("Tail")!;
        tail.Shown = isAbove;
        // The tail points at the middle of the light but stays 120 inside the bubble's ends: with
        // half.X at 300 and the light 250 to the right of the bubble's middle, it stops at 180.
        tail.Box!.Offset = tail.Box.Offset with { X = Math.Clamp(light.MidX - x, 120 - half.X, half.X - 120) };
        Arrow.Shown = false;
    }

    string setFormatTxt(string text)
    {
        var festival = FestivalActivityData.Instance;
        return CurrentID switch
        {
            2682 => festival.GetActivityEnterBtnTutorialFormatTxt(),
            2683 => festival.GetEnterActivitySceneTutorialFormatTxt(),
            2815 => festival.GetRestaurantUnlockTutorialFormatTxt(),
            _ => text.Contains("{0}") ? text.Replace("{0}", Filling()) : text,
        };
    }

    /// <summary>
    /// Asked only for texts that hold a {0}. The player's name is escaped, so that tags in it are
    /// not read as tags.
    /// </summary>
    string Filling() => CurrentID switch
    {
        2220 => $"{CDManager.Data<BoosterInfoTable>().GetImmortality(Guide.CurrentTextParam) / 60}",
        2247 => $"{Guide.CurrentTextParam}",
        2688 => FestivalActivityData.Instance.GetVipTutorialFormatTxt(),
        4380 => LanguageManager.Instance.GetText(BattlePassActivity.Instance.TitleText),
        4396 => LanguageManager.Instance.GetText(PuzzleActivityManager.Instance.GetPuzzleActivityTitleKeyID()),
        _ => TextTags.Escape(PlayerRuntimeData.PlayerLocalName()),
    };
}
