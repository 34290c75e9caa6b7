/*
 * Holds the draft of a guild's attributes while they are edited and hands it over on request.
 * After Init and Open, the page or dialog around it works through messages: a Refresh message
 * fills the form, Input reports the two texts, and Data asks for the whole draft. Both ways of
 * filling it go through Fill, and the buttons then change the same temp fields that Fill has set.
 * Deliver checks the name and builds the result from those fields and the inputs; what is done
 * with it is up to the callback it was given.
 */
namespace Tobrellan.Game.GuildSystem;

/// <summary>
/// The form with all that a guild's leader decides: its logo, name, words about it, and who may join. The page or dialog that it
/// stands on opens and closes it, and gets what was chosen.
/// </summary>
public partial class GuildAttributePage : Component
{
    const string Messages = nameof(GuildAttributePage);
    const int OpenText = 211517, CloseText = 200715;
    const int StarStep = 10;
    const float StepsASecond = 2;

    /// <summary>
    /// Multiples of StarStep for one step, picked by how long the arrow has been held. From two
    /// seconds on it is the last one.
    /// </summary>
    static readonly int[] attributeLimitRate = [1, 3, 5, 7, 10];

    // From the template
    public GuildLogoItem logoItem = null!;
    public Button ChangeBtn = null!;
    public InputField inputNameIpt = null!, inputDescriptionIpt = null!;
    public Label attributeTypeTxt = null!, attributeLimitTxt = null!;
    public Button limitTypeLeftBtn = null!, attributeTypeRightBtn = null!, attributeLimitLeftBtn = null!, attributeLimitRightBtn = null!;
    public UIBubbleHandle Warning = null!;

    /// <summary>
    /// Null while Fill writes the texts, and after RefreshInfo, whose sender gets no word of later
    /// typing.
    /// </summary>
    Action<string, string>? inputCallback;
    Action? buttonChangeAct;
    int logoTempID;
    int attributeTempLimit;
    int attributeLimitMax;
    GuildInfoLimitType attributeTempType;
    bool isInit;

    static GuildManager Guild => GuildManager.Instance;

    public void Init()
    {
        // A second run would add the listeners again, and one tap on a type arrow would then
        // switch the type and switch it back.
        if (isInit)
            return;
        isInit = true;
        inputNameIpt.Filter = Guild.CheckInputCharSpace;
        inputNameIpt.Changed.Add(_ => TellInput(inputCallback));
        inputNameIpt.Done.Add(_ => GoOnToDescription());
        inputDescriptionIpt.Changed.Add(_ => TellInput(inputCallback));
        ChangeBtn.Click.Add(ChangeLogo);
        limitTypeLeftBtn.Click.Add(ChangeType);
        attributeTypeRightBtn.Click.Add(ChangeType);
        Step(attributeLimitLeftBtn, -1);
        Step(attributeLimitRightBtn, 1);
    }

    public void Open()
    {
        var messages = MessageManager.Instance;
        // The key is the same for every form of this class, so handlers left under it are dropped
        // first and only the form opened last answers.
        messages.RemoveMessage(Messages);
        messages.RegisterMessage<Action<string, string>>(Messages, "Refresh_None", RefreshNone);
        messages.RegisterMessage<GuildInfoAttribute>(Messages, "Refresh_Info", RefreshInfo);
        messages.RegisterMessage<int>(Messages, "Refresh_Logo", RefreshLogo);
        messages.RegisterMessage<Action<string, string>>(Messages, "Input", TellInput);
        messages.RegisterMessage<Action<GuildAttributeData>, Action?>(Messages, "Data", Deliver);
    }

    public void Close()
    {
        MessageManager.Instance.RemoveMessage(Messages);
        TipsReset();
    }

    /// <summary>What else happens when the logo editor has opened.</summary>
    public void SetChangeButtonListener(Action action) => buttonChangeAct = action;

    public void TipsReset() => Warning.Clear();

    // Filling

    void RefreshNone(Action<string, string> callback) => Fill(Guild.GetLogoRandomValue(), "", "", callback, GuildInfoLimitType.Open, 0);

    // Those that neither open nor close are closed: nobody comes in unasked.
    void RefreshInfo(GuildInfoAttribute guild) => Fill(guild.Logo, guild.Name, guild.Description, null,
        Enum.TryParse<GuildInfoLimitType>(guild.LimitType, out var type) ? type : GuildInfoLimitType.Close, guild.LimitStars);

    void Fill(int logo, string? name, string? description, Action<string, string>? callback, GuildInfoLimitType type, int limit)
    {
        TipsReset();
        // Setting the texts below can raise Changed. Without a callback nobody is told of a name
        // that is new beside a description that is still the old one.
        inputCallback = null;
        RefreshLogo(logo);
        inputNameIpt.Text = name ?? "";
        inputDescriptionIpt.Text = description ?? "";
        inputCallback = callback;
        // The one report of the finished filling, so that the receiver starts from the right state
        // before anybody types.
        TellInput(callback);
        // Whole division cuts the player's own stars down to a full step: 47 stars allow a limit
        // of 40, and 7 stars allow only 0. It must be set before RefreshLimit, which compares with
        // it.
        attributeLimitMax = PlayerRuntimeData.PlayerGetTotalStars() / StarStep * StarStep;
        RefreshLimit(limit);
        RefreshType(type);
    }

    void RefreshLogo(int logo)
    {
        logoTempID = logo;
        logoItem.Refresh(logo);
    }

    /// <summary>
    /// Takes the limit as it is, without clamping. A guild's limit of 60 where the player may set
    /// only 40 stays at 60 with the right arrow off, until a step to the left brings it into range.
    /// </summary>
    void RefreshLimit(int limit)
    {
        attributeTempLimit = limit;
        attributeLimitTxt.Text = $"{limit}";
        attributeLimitLeftBtn.Usable = limit > 0;
        attributeLimitRightBtn.Usable = limit < attributeLimitMax;
    }

    /// <summary>
    /// Whatever is not Open is worded as closed, in keeping with ChangeType, which turns all but
    /// Open into Open.
    /// </summary>
    void RefreshType(GuildInfoLimitType type)
    {
        attributeTempType = type;
        attributeTypeTxt.Text = GuildWords.Of(type == GuildInfoLimitType.Open ? OpenText : CloseText);
    }

    void TellInput(Action<string, string>? callback) => callback?.Invoke(inputNameIpt.Text, inputDescriptionIpt.Text);

    // Choosing

    void GoOnToDescription()
    {
        // Only a name that was entered leads on; when editing ends in another way, the description
        // is left alone.
        if (inputNameIpt.WasEntered)
            inputDescriptionIpt.Begin();
    }

    void ChangeLogo()
    {
        VoiceManager.PlayTouch(true);
        UIManager.OpenPanel(CommonDefine.Common.GuildLogoPanel);
        // Sends the logo of the draft, so the editor starts from the last choice even if it was
        // never saved. The panel is opened first so that it can receive this.
        MessageManager.Instance.DispatchMessage(CommonDefine.Common.GuildLogoPanel, "Setup", logoTempID);
        buttonChangeAct?.Invoke();
    }

    // There are two.
    void ChangeType() => RefreshType(attributeTempType == GuildInfoLimitType.Open ? GuildInfoLimitType.Close : GuildInfoLimitType.Open);

    // Held down, an arrow goes faster and faster.
    void Step(Button arrow, int way)
    {
        arrow.Click.Add(static () => VoiceManager.PlayTouch(true));
        arrow.Get<LongPressHandle>()!.SetPressDownEvent(seconds =>
        {
            // Held for 1.2 seconds, the pace is (int)2.4 = 2 and the rate 5, so one step is 50
            // stars. The clamp keeps longer presses on the last rate.
            var pace = Math.Clamp((int)(StepsASecond * seconds), 0, attributeLimitRate.Length - 1);
            // A step that would pass an end stops there: from 30 with a maximum of 40, a step of
            // 50 gives 40.
            RefreshLimit(Math.Clamp(attributeTempLimit + way * attributeLimitRate[pace] * StarStep, 0, attributeLimitMax));
        });
    }

    // Handing over

    void Deliver(Action<GuildAttributeData> success, Action? error)
    {
        // Trimmed for the check, so spaces alone count as no name.
        var fault = FaultOf(inputNameIpt.Text.Trim());
        if (fault == 0)
        {
            success(new()
            {
                logoID = logoTempID,
                limit = attributeTempLimit,
                type = $"{attributeTempType}",
                name = inputNameIpt.Text,
                description = inputDescriptionIpt.Text,
            });
            return;
        }
        Warning.Clear();
        Warning.Setup(GuildWords.Of(fault), inputNameIpt.Object);
        error?.Invoke();
    }

    /// <summary>
    /// The text key of the first fault found, or 0 for none. Emptiness comes first, then
    /// punctuation, then bad words, so a name with several faults gets one warning.
    /// </summary>
    static int FaultOf(string name) =>
        name.Length == 0 ? ModifyNameDialog.Empty_RemindTxtKey
        : BadWordFilter.HasPunctuation(name) ? ModifyNameDialog.Character_RemindTxtKey
        : BadWordFilter.HasBadWord(name) ? ModifyNameDialog.BadWord_RemindTxtKey
        : 0;
}
