namespace Tobrellan.Game.GuildSystem;

/// <summary>A row of the guild's chat. It comes back with another message when it has left the window.</summary>
public abstract class GuildChatPageBase : Component
{
    protected const int ShortName = 8;

    // From the template
    public Fader canvasGroup = null!;
    public SceneObject? photoNode;
    public Label? nameTxt;

    public GuildChatAttributeBase? chatAttribute;
    public bool isInit;

    Color plainName;

    protected static GuildManager Guild => GuildManager.Instance;

    /// <summary>Only while it is open: it may have gone since the row was made.</summary>
    protected static GuildMainPanel? OpenedPanel =>
        UIManager.GetExistencePanelByName<GuildMainPanel>(nameof(GuildMainPanel)) is { IsOpened: true } panel ? panel : null;

    public Fader GetCanvasGroup() => canvasGroup;
    public GuildChatAttributeBase? GetChatAttribute() => chatAttribute;

    public void Refresh(GuildChatAttributeBase record)
    {
        if (chatAttribute is not null)
            chatAttribute.DisappearAction = null;
        if (!isInit)
        {
            isInit = true;
            plainName = nameTxt?.Tint ?? Color.White;
            OnInit();
        }
        Object.Shown = true;
        chatAttribute = record;
        OnRefresh();
        OnDisappear();
    }

    /// <summary>Once, before the first message.</summary>
    public virtual void OnInit() { }

    /// <summary>Shows <see cref="chatAttribute"/>.</summary>
    public abstract void OnRefresh();

    /// <summary>Fades with its message.</summary>
    public virtual void OnDisappear()
    {
        canvasGroup.Alpha = chatAttribute!.DisappearAlphe;
        chatAttribute.DisappearAction = Disappear;
    }

    public void Disappear(int mid, float value)
    {
        if (this.Live() is not null)
            canvasGroup.Alpha = chatAttribute?.MID == mid ? value : 1;
    }

    /// <summary>The message as the kind that the row shows; another one hides the row.</summary>
    protected T? Read<T>() where T : GuildChatAttributeBase
    {
        if (chatAttribute is T record)
            return record;
        Log.Error($"{GetType().Name} cannot show {chatAttribute?.GetType().Name}");
        Object.Shown = false;
        return null;
    }

    // The sender

    protected static GuildPlayerAttribute? Member(string? userId) => Guild.DataMember.DataMember?.Find(member => member.UID == userId);

    protected void SetPlayerHead(SceneObject? slot, string? userId)
    {
        if (slot is null)
            return;
        if (Member(userId) is { } member)
            Guild.SetPlayerIcon(slot, member.UID, member.AvatarURL, member.AvatarFrame);
        else
            CommonDefine.Common.SetPlayerPhotoIsNormalPic(slot);
    }

    protected void SetPlayerNameFit(Label text, float width)
    {
        text.Box.Size = text.Box.Size with { X = width };
        CommonDefine.Common.SetTextWithEllipsis(text, chatAttribute!.FromName ?? "");
    }

    /// <summary>Names of members with a frame shine; the others have the row's own colour.</summary>
    protected void SetPlayerNameColor(Label text, string? userId)
    {
        var frame = Member(userId)?.AvatarFrame ?? -1;
        CommonDefine.Common.CheckPlayerNameColor(text, frame, false);
        if (frame < 1)
            text.Tint = plainName;
        if (text.Get<Outline>() is { } line && plainName != Color.White)
            line.Enabled = frame >= 1;
    }

    /// <summary>Who has sent it: the picture and, unless the row writes the name itself, the name.</summary>
    protected void ShowSender(float nameWidth = 0)
    {
        SetPlayerHead(photoNode, chatAttribute!.FromUID);
        if (nameWidth <= 0 || nameTxt is not { } text)
            return;
        SetPlayerNameFit(text, nameWidth);
        SetPlayerNameColor(text, chatAttribute.FromUID);
    }

    /// <summary>The sender's name for a text with tags, shortened when a limit is told.</summary>
    protected string NameInText(int limit = 0)
    {
        var name = chatAttribute!.FromName ?? "";
        return TextTags.Escape(limit > 0 ? Guild.ManagerLimitPlayerName(name, limit)! : name);
    }

    protected static string Text(int id) => LanguageManager.Instance.GetText(id);

    protected static string Text(int id, params object[] values) => string.Format(Text(id), values);

    // Pictures

    /// <summary>Puts a message's word into the path of a picture. Words that could lead elsewhere, and those without a picture, answer null.</summary>
    protected static Sprite? Picture(string path, params object?[] words)
    {
        foreach (var word in words)
        {
            if (word is null || $"{word}" is not { Length: > 0 } text || !text.All(static sign => char.IsLetterOrDigit(sign) || sign is '_' or '-'))
                return null;
        }
        var file = string.Format(path, words);
        return AssetsManager.CheckAssetExist(file) ? AssetsManager.LoadSpriteFromSpriteAtlas(file) : null;
    }
}
