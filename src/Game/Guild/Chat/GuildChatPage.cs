/*
 * Ties the chat page together: its life as the guild's panel directs it, and the switch between
 * the chat and the collected hearts. Init connects the buttons once, Setup brings both tabs to a
 * known state, and Refresh then fills the tab that is on. A tab's Changed event leads to
 * SwitchChat or SwitchCollection, which show the content and call the matching On or Off method.
 * ChatOn fills the messages and the request button, and listens for changes to the player's
 * request until ChatOff.
 */
namespace Tobrellan.Game.GuildSystem;

/// <summary>What the guild says, and the hearts that its members have sent. The guild's panel says when the page comes and goes.</summary>
public partial class GuildChatPage : Component
{
    public enum ChatMark
    {
        Chat,
        Collection,
    }

    public const int FailedTip = 300107;

    const int Lesson = 21;
    const float LessonDelay = 0.02f;

    // From the template
    public SceneObject chatTra = null!, collectionTra = null!;
    public Toggle chatTge = null!, collectionTge = null!;
    public SceneObject maskChat = null!, maskCollection = null!;

    public bool isInit;

    static GuildManager Guild => GuildManager.Instance;
    static GuildChatServer DataChat => Guild.DataChat;

    /// <summary>
    /// Both are needed: a toggle stays on while the whole panel is hidden.
    /// </summary>
    bool ChatIsShown => chatTge.IsOn && chatTra.ShownInTree;
    bool CollectionIsShown => collectionTge.IsOn && collectionTra.ShownInTree;

    // What the panel calls

    public void Init()
    {
        // A second run would add the click handlers again, and one press would then act twice.
        if (isInit)
            return;
        isInit = true;
        InitWriting();
        InitAsking();
        InitPulling();
        InitEmojis();
    }

    /// <summary>Begins anew, with the newest message.</summary>
    public void Setup()
    {
        SetupTab(chatTge, SwitchChat);
        // Switched on before the handler is added, so no sound is played and nothing is filled
        // yet. That is why chatTra is shown by hand below, and why Refresh has to follow.
        chatTge.IsOn = true;
        chatTge.Changed.Add(SwitchChat);
        chatTra.Shown = true;
        ForgetPosition();
        SetupEmojis();
        SetupTab(collectionTge, SwitchCollection);
        collectionTge.Changed.Add(SwitchCollection);
    }

    public void Refresh()
    {
        if (ChatIsShown)
            ChatOn();
        if (CollectionIsShown)
            CollectionOn();
    }

    public void Close()
    {
        if (!isInit)
            return;
        if (ChatIsShown)
            ChatOff();
        EmojiClose();
        if (CollectionIsShown)
            CollectionOff();
    }

    public void MarkJump(ChatMark mark)
    {
        // Setting the toggle is enough, as its Changed event runs the switch; a tab that is on
        // already stays as it is.
        if (mark == ChatMark.Collection)
            collectionTge.IsOn = true;
        else if (mark == ChatMark.Chat)
            chatTge.IsOn = true;
    }

    public void MessageRefresh(GuildChatAttributeBase? value)
    {
        if (ChatIsShown)
            ChatOn();
    }

    // The tabs

    static void SetupTab(Toggle tab, Action<bool> changed)
    {
        // Taken off first, so that switching the tab off below does not call it, and so that
        // repeated Setups do not add it twice.
        tab.Changed.Remove(changed);
        var group = tab.Choice;
        // A group that insists on a choice would not let its last tab go off, so none is allowed
        // for a moment.
        if (group is not null)
            group.AllowNone = true;
        tab.IsOn = false;
        if (group is not null)
            group.AllowNone = false;
        // Called by hand, as the handler is off: this hides the content and runs the tab's Off
        // method.
        changed(false);
    }

    void SwitchChat(bool isOn)
    {
        // Only a repeated on is dropped. A repeated off must go through, because SetupTab relies
        // on it to clean up a tab that may be hidden already.
        if (chatTra.Shown == isOn && isOn)
            return;
        // Shown before ChatOn, since the list and the button draw nothing while they are out of
        // sight.
        chatTra.Shown = isOn;
        if (isOn)
        {
            VoiceManager.PlayTurnOver(true);
            ChatOn();
        }
        else
        {
            EmojiClose();
            ChatOff();
        }
    }

    void SwitchCollection(bool isOn)
    {
        if (collectionTra.Shown == isOn && isOn)
            return;
        collectionTra.Shown = isOn;
        if (isOn)
        {
            VoiceManager.PlayTurnOver(true);
            CollectionOn();
        }
        else
        {
            CollectionOff();
        }
    }

    void ChatOn()
    {
        if (slideCor is null)
            StopWaiting();
        FillMessages();
        ButtonRefresh();
        // ChatOn also runs for each refresh while the tab is open. Removing before adding keeps it
        // to one subscription, which the single removal in ChatOff can undo.
        DataChat.ChatPlayerRequestAction -= PlayerRequestNewly;
        DataChat.ChatPlayerRequestAction += PlayerRequestNewly;
        CDoTween.Common.delayCallLinkObj(Object, LessonDelay, static () => BeginnerGuideManager.Instance.CheckTutorial(ConfigureTable.TriggerType.EnterPanel, Lesson));
        maskChat.Shown = false;
    }

    void ChatOff()
    {
        StopWaiting();
        DataChat.ChatPlayerRequestAction -= PlayerRequestNewly;
        maskChat.Shown = true;
    }

    /// <summary>A line over the guild's panel.</summary>
    public static void ShowTip(int text) =>
        MessageManager.Instance.DispatchMessage(nameof(GuildMainPanel), "Tips", 1, LanguageManager.Instance.GetText(text));
}
