/*
 * Edits a logo whose parts are all packed into one number, LogoTempID. The style toggles set
 * stylePart, from which ShowColors derives colorPart, and the rows of both lists draw themselves
 * for these parts. A clicked tile sends "Part" to Pick, which writes the value into the number and
 * redraws through ShowLogo, as RandomLogo does. Confirm sends the number on to the attribute page.
 */
using static Tobrellan.Game.GuildSystem.GuildInfoLogoElement;

namespace Tobrellan.Game.GuildSystem;

/// <summary>The logo editor: a frame, a sign, and a colour for each of their parts.</summary>
public class GuildLogoPanel : GuildDialog
{
    // From the template
    public GuildLogoItem logoItemScript = null!;
    public Toggle styleSignTge = null!, styleFrameTge = null!;
    public ScrollList stylePageScr = null!;
    public SceneObject styleModelTra = null!;
    public SceneObject colorMarkTra = null!, colorPageTra = null!, OwnColors = null!;
    public Toggle colorInTge = null!, colorOutTge = null!;
    public ScrollList colorScr = null!;
    public SceneObject colorModelTra = null!;
    public Button RandomBtn = null!, ConfirmBtn = null!;

    GuildInfoLogoElement stylePart = None, colorPart = None;

    public int LogoTempID { get; private set; }

    public override void Init()
    {
        base.Init();
        styleModelTra.Shown = colorModelTra.Shown = false;
        OnPick(styleSignTge, () => ShowStyles(Sign_Image));
        OnPick(styleFrameTge, () => ShowStyles(Frame_Image));
        OnPick(colorInTge, ShowColors);
        OnPick(colorOutTge, ShowColors);
        RandomBtn.Click.Add(RandomLogo);
        ConfirmBtn.Click.Add(Confirm);
        // The row callback reads colorPart and LogoTempID when it runs, so after a change of
        // either RefreshViewItem is enough and the list need not be built again.
        colorScr.InitScrollList(colorModelTra, Guild.GetLogoColorArray().Count, (index, row) => row.Get<GuildLogoColor>()!.Refresh(index, ValueOf(colorPart), (int)colorPart), -1);

        static void OnPick(Toggle toggle, Action show) => toggle.Changed.Add(isOn =>
        {
            // Changed also fires for the toggle that goes off, which must not show its page.
            if (isOn)
                show();
        });
    }

    protected override void Listen()
    {
        On<int>("Setup", Setup);
        MessageManager.Instance.RegisterMessage<int, int>(Object.Name, "Part", Pick);
    }

    /// <summary>Always begins with the frames and the colour of their rim.</summary>
    public void Setup(int logoID)
    {
        LogoTempID = logoID;
        // None lets the frames pass the guard in ShowStyles even if they were the last page shown.
        stylePart = colorPart = None;
        colorOutTge.IsOn = styleFrameTge.IsOn = true;
        // Makes sure that the frames appear whether or not the toggles above have called for them;
        // if they have, the guard in ShowStyles drops this repeat.
        ShowStyles(Frame_Image);
        ShowLogo();
    }

    void ShowStyles(GuildInfoLogoElement part)
    {
        if (stylePart == part)
            return;
        stylePart = part;
        VoiceManager.PlayTurnOver(true);
        var count = part == Sign_Image ? GuildDefine.GuildLogoSignCount : GuildDefine.GuildLogoFrameCount;
        stylePageScr.InitScrollList(styleModelTra, count, (index, row) => row.Get<GuildLogoStyle>()!.Refresh(index, ChosenStyle, (int)stylePart), -1);
        ShowColors();
    }

    // Some signs are painted and take no colour.
    void ShowColors()
    {
        var isPainted = stylePart == Sign_Image && Guild.GetLogoNoColorList().Contains(ValueOf(Sign_Image));
        // A painted sign gives None and hides the colour page. Other signs have one colour,
        // Sign_Color_Have. For a frame, colorInTge decides between Frame_Color_In and
        // Frame_Color_Out.
        colorPart = isPainted ? None : stylePart == Sign_Image ? Sign_Color_Have : colorInTge.IsOn ? Frame_Color_In : Frame_Color_Out;
        colorMarkTra.Shown = stylePart == Frame_Image;
        (colorPageTra.Shown, OwnColors.Shown) = (!isPainted, isPainted);
        colorScr.RefreshViewItem();
    }

    void Pick(int value, int part)
    {
        LogoTempID = Guild.SetLogoPassValue(LogoTempID, (GuildInfoLogoElement)part, value);
        ShowLogo();
    }

    void RandomLogo()
    {
        VoiceManager.PlayTouch(true);
        LogoTempID = Guild.GetLogoRandomValue();
        ShowLogo();
    }

    void ShowLogo()
    {
        logoItemScript.Refresh(LogoTempID);
        Tweens.Kill(logoItemScript.Object);
        // A pulse that was cut short leaves the scale somewhere in between, so it goes back to one
        // before the next pulse to 1.08 and back.
        logoItemScript.Object.LocalScale = Vector3.One;
        Tweens.Steps(logoItemScript.Object, done: null, (1.08f, 0.1f), (1, 0.12f));
        stylePageScr.RefreshViewItem();
        // Needed after each change of the logo, because a new sign may be painted where the former
        // one was not, or the other way round.
        ShowColors();
    }

    void Confirm()
    {
        VoiceManager.PlayTouch(true);
        Leave();
        Send("GuildAttributePage", "Refresh_Logo", LogoTempID);
    }

    int ValueOf(GuildInfoLogoElement part) => Guild.GetLogoPassValue(LogoTempID, part);

    /// <summary>
    /// Turns the logo's sign into its place in the list, the reverse of what GuildLogoStyle.Value
    /// does. If the table maps sign 7 to place 0, sign 7 marks the first tile; a sign without an
    /// entry is its own place, as is each frame. The pattern with var always matches and only names
    /// the value.
    /// </summary>
    int ChosenStyle => stylePart == Sign_Image && ValueOf(Sign_Image) is var sign ? Guild.DataLogoConvertBackward.GetValueOrDefault(sign, sign) : ValueOf(stylePart);
}
