/*
 * Runs the emoji picker, a panel that grows and fades in over the chat. SetupEmojis puts it in its
 * closed state and gathers the player's emojis by group into emojiTempDict. EmojiOpen then shows
 * the first group, and Emoji_MarkRefresh fills the tabs and the grid from that dictionary. The
 * flag emojiStatus says whether the panel is open or closing, ahead of the animation.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.GuildSystem;

// The emojis to choose from: everybody's, and those of the pictures that the player owns.
public partial class GuildChatPage
{
    /// <summary>The tab behind all others.</summary>
    public const int MoreToCome = -1;

    const int FirstGroup = 1;
    /// <summary>
    /// An itemID and not a group: it has the same value as MoreToCome but is never compared with
    /// it.
    /// </summary>
    const int FreeForAll = -1;

    // From the template
    public Fader emojiTra = null!;
    public ScrollList emojiMarkScr = null!, emojiItemScr = null!;
    public SceneObject emojiMarkChild = null!, emojiItemChild = null!;
    public Button EmojiBtn = null!, EmojiExitBtn = null!;

    public bool emojiStatus;
    public int emojiMarkID;
    public float emojiMarkIndex;
    public List<int> emojiTemoList = [];
    public Dictionary<int, List<GuildEmojiInfo>?> emojiTempDict = [];

    void InitEmojis()
    {
        EmojiBtn.Click.Add(() =>
        {
            VoiceManager.PlayTouch(true);
            EmojiOpen();
        });
        EmojiExitBtn.Click.Add(EmojiShut);
    }

    void SetupEmojis()
    {
        emojiStatus = false;
        emojiTra.Object.Shown = false;
        emojiTra.Alpha = 0;
        emojiTra.Object.LocalScale = new Vector3(0, 0, 1);
        emojiMarkID = 0;
        emojiMarkIndex = 0;
        FindOwnedEmojis();
    }

    /// <summary>
    /// Ownership is read here and kept, so an emoji gained later appears after the next Setup.
    /// </summary>
    void FindOwnedEmojis()
    {
        emojiTempDict.Clear();
        var table = CDManager.Data<GuildEmojiInfoTable>();
        foreach (var group in table.GetMarkList())
        {
            List<GuildEmojiInfo> owned = [.. (table.GetUnLockItemList(group) ?? []).Where(static emoji => emoji.itemID == FreeForAll || PropManager.HaveProp(emoji.itemID)).OrderBy(static emoji => emoji.id)];
            // A group of which the player owns nothing gets no tab.
            if (owned.Count > 0)
                emojiTempDict[group] = owned;
        }
        emojiTempDict[MoreToCome] = null;
    }

    public void EmojiOpen()
    {
        if (emojiStatus)
        {
            EmojiShut();
            return;
        }
        emojiStatus = true;
        emojiTra.Object.Shown = true;
        // A closing animation may still be running, and its end would hide the panel that has just
        // been opened.
        StopEmojis();
        emojiTra.ScaleTo(1, 0.3).Ease(Ease.OutBack);
        emojiTra.FadeTo(1, 0.2).Delay(0.1);
        Emoji_MarkRefresh(FirstGroup);
        PlayerRuntimeData.SetShowFlag(EGameNoticeType.EGNT_FirstCheckEmoji, 1, 0);
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_GuildChatEmojiNotice);
    }

    public void EmojiClose() => EmojiShut();

    public void EmojiShut()
    {
        // Callers such as Ask and Close do not check whether the panel is open, so a second call
        // must do nothing.
        if (!emojiStatus)
            return;
        emojiStatus = false;
        StopEmojis();
        emojiTra.FadeTo(0, 0.1);
        emojiTra.ScaleTo(new Vector3(0, 0, 1), 0.2).OnDone(() => emojiTra.Object.Shown = false);
    }

    /// <summary>Shows a group.</summary>
    public void Emoji_MarkRefresh(int group)
    {
        emojiMarkID = group;
        emojiTemoList.Clear();
        // MoreToCome is -1 and would sort to the front, so it is left out and added last: keys 2,
        // -1, 1 become 1, 2, -1.
        emojiTemoList.AddRange(emojiTempDict.Keys.Where(static key => key != MoreToCome).Order());
        emojiTemoList.Add(MoreToCome);
        emojiMarkScr.InitScrollList(emojiMarkChild, emojiTemoList.Count, (index, row) => row.Get<GuildChatPageEmojiMark>()!.Refresh(emojiTemoList[index], emojiMarkID), emojiMarkIndex);
        // MoreToCome holds null and a group without owned emojis is missing; both give an empty
        // grid.
        var emojis = emojiTempDict.GetValueOrDefault(group) ?? [];
        emojiItemScr.InitScrollList(emojiItemChild, emojis.Count, (index, row) => row.Get<GuildChatPageEmojiItem>()!.Refresh(emojis[index]), 0);
    }

    /// <summary>One was sent.</summary>
    public void EmojiSend()
    {
        EmojiShut();
        GoToNewest();
    }

    void StopEmojis()
    {
        Tweens.Kill(emojiTra);
        Tweens.Kill(emojiTra.Object);
    }
}
