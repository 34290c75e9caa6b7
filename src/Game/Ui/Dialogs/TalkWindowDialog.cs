/*
 * Shows a list of text ids one by one. Open takes the list from the panel's parameter and shows
 * the first line, each tap on the pad moves on by one, and the tap after the last line closes the
 * window.
 */
namespace Tobrellan.Game;

/// <summary>A conversation, a line for each tap.</summary>
public class TalkWindowDialog : WinBase
{
    public Label talkText = null!;
    public Button touchPad = null!;

    List<int>? talkList;
    int talkIndex = -1;

    public override void Init()
    {
        Object.SetParent(World.Tagged("UICanvas")?.Child("Top"));
        touchPad.Click.Add(checkNextTalk);
    }

    public override void Open()
    {
        base.Open();
        PlayOpenAnimation();
        if (mParam is null)
        {
            Log.Error("mParam  is wrong , please check");
            return;
        }
        talkList = mParam.GetParam("talkList") as List<int>;
        talkIndex = -1;
        checkNextTalk();
    }

    public void checkNextTalk()
    {
        // The index is raised before it is read, hence the start at -1. With three lines the third
        // tap makes it 3 and closes; a missing or empty list closes at once.
        if (++talkIndex >= (talkList?.Count ?? 0))
            Close();
        else
            talkText.Text = LanguageManager.Instance.GetText(talkList![talkIndex]);
    }

    public override void PlayOpenAnimation()
    {
        Object.Shown = true;
        // No animation is played, so the callback that would follow one is called directly.
        base.OpenAnimFinishCallback();
    }

    public override void Close()
    {
        base.Close();
        PlayReviveAnimation();
    }

    public override void PlayReviveAnimation()
    {
        Object.Shown = false;
        ReviveAnimFinishCallback();
    }
}
