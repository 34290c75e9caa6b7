/*
 * Loads older messages when the player pulls the list down past its first row or turns the wheel
 * there. ShowPull grows a hint with the pull, LetGo checks the distance, and AskForOlder starts
 * LoadOlder if nothing forbids it. While that routine runs, slideCor is set, which keeps a second
 * load from starting, and isLoadingOlder makes CollectRows put a loading row on top.
 */
namespace Tobrellan.Game.GuildSystem;

// Older messages come when the list is pulled down past its first one.
public partial class GuildChatPage
{
    const float slideInterval = 160;
    const string PullKey = "GuildChatPage_Slide_ScrollRefreshIE";

    // From the template
    public ScrollEvent slidePageEve = null!;
    public SceneObject slideTipsTra = null!;

    Routine? slideCor;
    bool isLoadingOlder;

    /// <summary>How far the list is pulled past its first message.</summary>
    float Pulled => -ListContent.Offset.Y;

    bool FirstIsShown => listPageScr.ShownRow(0) is { Index: 0 };

    void InitPulling()
    {
        slidePageEve.Moved.Add(_ => ShowPull());
        slidePageEve.actOnEndDrag = LetGo;
        slidePageEve.actOnWheelPastStart = AskForOlder;
    }

    void ShowPull()
    {
        if (slideCor is not null || DataChat.BanPullData)
            return;
        // The hint grows from 160 to 320: a pull of 240 gives (240 - 160) / 160 = 0.5, half its
        // size. At 320 it is full, which is where LetGo starts to load.
        var pull = Math.Clamp((Pulled - slideInterval) / slideInterval, 0, 1);
        slideTipsTra.Shown = pull > 0 && FirstIsShown;
        slideTipsTra.LocalScale = new Vector3(pull);
    }

    void LetGo()
    {
        if (Pulled >= 2 * slideInterval)
            AskForOlder();
    }

    void AskForOlder()
    {
        // The network check comes last because it can open a dialog, which should not happen for a
        // pull that would be ignored anyway.
        if (FirstIsShown && !DataChat.BanPullData && slideCor is null && !CommonDefine.Common.OpenCommNetErrorDialog())
            slideCor = Run(LoadOlder());
    }

    public override void OnHide()
    {
        // If hiding cuts LoadOlder short, its last steps do not run; a field left set would make
        // AskForOlder refuse later pulls.
        slideCor = null;
        isLoadingOlder = false;
    }

    IEnumerator<Wait> LoadOlder()
    {
        // Null while the answer is awaited, then true or false.
        bool? hasCome = null;
        Guild.ServerChatDataAcquisition(DataChat.MessageIDMin, false,
        [
            new() { Type = DataLoadingParameterType.Success, Key = PullKey, Callback = () => hasCome = true },
            new() { Type = DataLoadingParameterType.Failure, Key = PullKey, Callback = () => hasCome = false },
        ]);
        // The rows are not changed while the player still holds the list beyond its edge.
        while (Pulled > slideInterval && slidePageEve.Dragging)
            yield return Wait.Frame;
        slideTipsTra.Shown = false;
        isLoadingOlder = true;
        ShowMessages();
        listPageScr.GoTo(0);
        while (hasCome is null)
            yield return Wait.Frame;
        // Measured while the old rows still stand, so that the message being read can be put back
        // once older ones lie above it.
        RememberPosition();
        listPositionBottom = false;
        isLoadingOlder = false;
        slideCor = null;
        CollectRows();
        listPageScr.SetCount(listData.Count);
        listPageScr.Refresh();
        if (listPositionAttribute is { } message && PlaceOf(message) is >= 0 and var place)
            listPageScr.GoTo(place, listPositionOffset);
        if (hasCome == false)
            ShowTip(FailedTip);
    }
}
