/*
 * Plays the opening cartoon and calls the given action once when it is over. PlayGameStartAnim
 * stores that action and starts pictures, sound and text; UpdateAnim hears of each finished scene
 * and JumpAnim of the skip button, and both end in Finish. SetMaskHeight finds the skip button and
 * hides it, so it must run before SetDebugBtnActive can show it.
 */
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>The cartoon before the very first level, with its text lines and a button to skip it.</summary>
public partial class GameStartAnimHandle : Component
{
    public List<int> AnimTextIds = [];
    public MulitiSpAni? multiAnimHandle;
    public SoundSource? animAudio;
    public ClipPlayer? textAnim;
    public Label? animText;
    public Button? debugBtn;
    public SceneObject? RightPanel;
    public Action? completedCb;
    public int textIdx;
    public SceneObject? ChiftPsTop;

    public void PlayGameStartAnim(Action? cb)
    {
        DataAnalysis.StartCartoonStarted();
        // Stored before the cartoon starts, because Finish may come within this same call when
        // there are no scenes.
        completedCb = cb;
        multiAnimHandle ??= Get<MulitiSpAni>();
        if (multiAnimHandle is { } cartoon)
        {
            // Set before playing, so that the end of the first scene is not missed.
            cartoon.AnimChangeCallback = UpdateAnim;
            cartoon.PlayAniList();
        }
        (animAudio ??= Get<SoundSource>())?.Play();
        Camera.Main.Object?.Get<SoundSource>()?.Stop();
        animText = Object.GetBelow<Label>(true);
        (textAnim ??= Get<ClipPlayer>())?.Play("GameStartTextAnim");
        ChiftPsTop ??= Child("Anim4BG/ChiftPSTop");

        // Without scenes to play there is nothing to wait for.
        if (multiAnimHandle is not { SpAniList.Count: > 0 })
            Finish();
    }

    /// <summary>Fits the bars to a taller screen.</summary>
    public void SetMaskHeight(float maskHeight)
    {
        if (Child("TopMask")?.Box is { } top && Child("BottomMask")?.Box is { } bottom)
        {
            // Both bars take the top bar's width. A maskHeight of 100 moves the top bar to -50 and
            // the bottom bar to 50, half a bar each way.
            top.Size = bottom.Size = new(top.Size.X, maskHeight);
            top.Offset = new(top.Offset.X, -0.5f * maskHeight);
            bottom.Offset = new(top.Offset.X, 0.5f * maskHeight);
        }
        RightPanel = Child("RightPanel");
        debugBtn = RightPanel?.Child("DebugBtn")?.Get<Button>();
        if (debugBtn is null)
            return;
        // Moved by the full bar height to stay in line with the picture, and hidden until a clip
        // calls SetDebugBtnActive.
        debugBtn.Object.Box!.Offset = new(0, -maskHeight);
        debugBtn.Object.Shown = false;
        debugBtn.Click.Add(JumpAnim);
    }

    public void JumpAnim()
    {
        Finish();
        DataAnalysis.StartCartoonSkipped();
    }

    public void UpdateAnim(int animIdx)
    {
        Log.Info("Finish anim: " + animIdx);
        // Indexes start at 0, so of 4 scenes only index 3 ends the cartoon. Without a cartoon the
        // comparison with null is unequal, and it returns as well.
        if (animIdx + 1 != multiAnimHandle?.SpAniList.Count)
            return;
        Finish();
        DataAnalysis.StartCartoonCompleted();
    }

    // The end and the skip may both come; the game starts once.
    void Finish()
    {
        // Taken out and cleared before it is called, so a second Finish, even one from inside the
        // action, finds null and starts nothing.
        var start = completedCb;
        completedCb = null;
        animAudio?.Stop();
        textAnim?.Stop();
        start?.Invoke();
    }

    // Called by the cartoon's clips

    public void SwitchNextText() => SwitchText(textIdx + 1);

    public void SwitchText(int i)
    {
        if (AnimTextIds.Count == 0 || animText is null || i < 0)
            return;
        textIdx = i < AnimTextIds.Count ? i : 0;
        var text = LanguageManager.Instance.GetText(AnimTextIds[textIdx]);
        var bar = text.IndexOf('|');
        // Only the first bar sign is taken out, so "ab|cd" shows as "abcd" and a second one would
        // stay visible.
        animText.Text = bar < 0 ? text : text.Remove(bar, 1);
    }

    public void SetDebugBtnActive()
    {
        if (debugBtn is not null)
            debugBtn.Object.Shown = true;
    }

    public void ShowChiftDBAnim()
    {
        if (ChiftPsTop is not null)
            ChiftPsTop.Shown = true;
    }

    public void StopFireAudio()
    {
        var sounds = new List<SoundPlayTime>();
        Object.AllBelow(sounds, true);
        // Each sound below this object loses its loop check; nothing is stopped directly here.
        foreach (var sound in sounds)
            sound.loopCheck = false;
    }
}
