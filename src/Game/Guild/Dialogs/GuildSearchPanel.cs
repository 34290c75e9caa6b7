/*
 * Finds guilds by name and lists them. Setup empties the input, the banner and the list; typing
 * makes the button usable while the text is not empty, and Enter presses that button, whose click
 * runs Search. Both the good and the bad answer first pass HasAnswer, which stops the loading sign
 * and tells whether the result may still be shown.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game.GuildSystem;

/// <summary>Looks for guilds by their names.</summary>
public class GuildSearchPanel : GuildDialog
{
    // From the template
    public InputField inputIpt = null!;
    public Button inputSearchBtn = null!;
    public ScrollList listPageScr = null!;
    public SceneObject listModelScript = null!, listLoadImg = null!;

    public override void Init()
    {
        base.Init();
        listModelScript.Shown = false;
        inputIpt.Filter = Guild.CheckInputCharSpace;
        inputIpt.Changed.Add(name => Input_SearchButtonRefresh(name.Length > 0));
        inputIpt.Done.Add(_ => OnTypingDone());
        inputSearchBtn.Click.Add(Search);
    }

    protected override void Listen() => On("Setup", Setup);

    public void Setup()
    {
        InputReset();
        TipsReset();
        ListReset();
    }

    public void InputReset()
    {
        inputIpt.Text = "";
        Input_SearchButtonRefresh(false);
    }

    public void TipsReset() => Banner!.Hide();

    public void ListReset()
    {
        listPageScr.StopMovement();
        listPageScr.ResetChildren();
        Guild.PanelGeneralAnimation_Load(listLoadImg, false);
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        // The panel may have been closed by the time its animation ends; only an open one starts
        // the typing.
        if (IsOpened)
            inputIpt.Begin();
    }

    void OnTypingDone()
    {
        if (inputIpt.WasEntered)
            inputSearchBtn.Press();
        else if (inputIpt.WasCancelled)
            OnBackKey();
    }

    void Input_SearchButtonRefresh(bool active) => inputSearchBtn.Usable = active;

    void Search()
    {
        VoiceManager.PlayTouch(true);
        // Old rows go before the network check, so even a failed check does not leave the results
        // of an earlier name.
        ListReset();
        if (Common.OpenCommNetErrorDialog())
            return;
        Guild.PanelGeneralAnimation_Load(listLoadImg, true);
        Guild.SearchGuild(inputIpt.Text.Trim(), guilds =>
        {
            if (!HasAnswer())
                return;
            // No guilds, or no list at all, leaves the page empty. Otherwise row 0 shows
            // guilds[0], and so on.
            if (guilds is { Count: > 0 })
                listPageScr.Unfold(listModelScript, guilds.Count, (index, row) => row.Get<GuildSearchInfo>()!.Refresh(guilds[index]));
        }, code =>
        {
            if (HasAnswer())
                Banner!.Show(GuildBanner.Refusal, GuildWords.Refusal(code));
        });
    }

    // False when nobody looks any more.
    bool HasAnswer()
    {
        // Without an Object there is no loading sign to touch, so this test comes first. A panel
        // that is merely hidden still has its sign stopped, but gets false.
        if (Object == null)
            return false;
        Guild.PanelGeneralAnimation_Load(listLoadImg, false);
        return Object.ShownInTree;
    }
}
