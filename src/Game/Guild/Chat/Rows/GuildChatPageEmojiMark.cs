/*
 * Shows one group of emojis as a tab and reports a tap on it to the open panel. Refresh works out
 * the tab's mode from its group and the chosen one, and the tap obeys that mode.
 */
namespace Tobrellan.Game.GuildSystem;

/// <summary>A tab of the emojis. The last one only tells that there will be more.</summary>
public class GuildChatPageEmojiMark : Component
{
    const int Selectable = 0, Selected = 1, Placeholder = 2;
    const string Picture = "emoji_{0}00";

    // From the template
    public Label comingTxt = null!;
    public Image emojiImg = null!;
    public SceneObject On = null!;
    public Button Self = null!;

    public bool isInit;
    public int group;
    public int markMode;

    public void Refresh(int groupIndex, int highIndex)
    {
        if (!isInit)
        {
            isInit = true;
            Self.Click.Add(OnTap);
        }
        group = groupIndex;
        // The placeholder is tested first, so it can never appear selected, even if its group is
        // the chosen one.
        markMode = group == GuildChatPage.MoreToCome ? Placeholder : group == highIndex ? Selected : Selectable;
        emojiImg.Object.Shown = markMode != Placeholder;
        comingTxt.Object.Shown = markMode == Placeholder;
        On.Shown = markMode == Selected;
        // The tab's picture is the group's emoji ending in 00: group 2 gives emoji_200.
        if (markMode != Placeholder)
            emojiImg.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(string.Format(GuildDefine.Chat_User_Message_Emoji_Image, string.Format(Picture, group)));
    }

    void OnTap()
    {
        // Taps on the selected tab and on the placeholder do nothing.
        if (markMode == Selectable && UIManager.GetExistencePanelByName<GuildMainPanel>(nameof(GuildMainPanel)) is { IsOpened: true } panel)
            panel.ChatEmojiMark(group);
    }
}
