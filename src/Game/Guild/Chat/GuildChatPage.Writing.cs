using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.GuildSystem;

// What the player says. Enter sends, and the line is ready for the next words.
public partial class GuildChatPage
{
    // From the template
    public InputField buttonChatIpt = null!;
    public Button ChatBtn = null!;

    void InitWriting()
    {
        buttonChatIpt.Done.Add(_ =>
        {
            if (!buttonChatIpt.WasEntered)
                return;
            Button_ChatButtonEditorListener();
            buttonChatIpt.Begin();
        });
        ChatBtn.Click.Add(() =>
        {
            Button_ChatButtonEditorListener();
            buttonChatIpt.Begin();
        });
    }

    /// <summary>Sends what stands in the line.</summary>
    public void Button_ChatButtonEditorListener()
    {
        EmojiClose();
        VoiceManager.PlayTouch(true);
        // Without a network the words stay, to be sent later.
        if (string.IsNullOrWhiteSpace(buttonChatIpt.Text) || CommonDefine.Common.OpenCommNetErrorDialog())
            return;
        SendText(buttonChatIpt.Text);
        buttonChatIpt.Text = "";
    }

    void SendText(string written)
    {
        var message = OwnMessage<GuildChatAttributeUserMessageText>(GuildChatAttributeContentType.User_Message_Text_Player);
        message.text = BadWordFilter.Replace(written.Trim());
        Guild.ServerChatMessageTextSend(message.text, id => message.MID = id, _ => TakeBack(message));
        Say(message);
        GoToNewest();
    }

    /// <summary>A message of the player that the server has not numbered yet.</summary>
    public static T OwnMessage<T>(GuildChatAttributeContentType content, GuildChatAttributeMessageType type = GuildChatAttributeMessageType.USER_MSG) where T : GuildChatAttributeBase, new() => new()
    {
        MID = -1,
        FromUID = Global.FBPFmanager.GetLocalPlayFabID(),
        FromName = PlayerRuntimeData.PlayerLocalName(),
        SendTimestamp = Global.GetServerUTcTimeStamp(),
        Type = $"{type}",
        MessageType = type,
        ContentType = content,
    };

    /// <summary>Shows it at once, before the server has answered.</summary>
    public static void Say(GuildChatAttributeBase message)
    {
        Guild.HandleChatAdditionMessage(message);
        DailyTaskManager.Instance.CheckDailyTask(EDailyTaskType.EDTT_Guild_Speaking, 1);
        PuzzleActivityManager.Instance.AddProgressByComplateType(PuzzleTaskType.SpeechesOfTheGuild, 1);
    }

    /// <summary>Nobody else has seen it: it must not stand there as if it were sent.</summary>
    public static void TakeBack(GuildChatAttributeBase message)
    {
        DataChat.ChatAttributeList.Remove(message);
        DataChat.RefreshPanel(message);
        ShowTip(FailedTip);
    }
}
