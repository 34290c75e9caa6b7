namespace Tobrellan.Game;

// The level's tips, one after the other. Long ones run through.
public partial class TargetLodingPanel
{
    const float TipGapTime = 5;
    const float ScrollTime = 10;

    public int TipIndex;
    public bool TipScroll;

    void InitTips()
    {
        var tips = GameModeBase.TipIds;
        Show("TipBG", tips is { Count: > 0 });
        if (tips is { Count: > 0 } && Object.ShownInTree)
            Run(TellTips(tips));
    }

    IEnumerator<Wait> TellTips(List<int> tips)
    {
        var ground = root.Child("TipBG")!;
        var text = ground.Child("TipText")!.Get<Label>()!;
        while (true)
        {
            var words = LanguageManager.Instance.GetText(tips[TipIndex %= tips.Count]);
            Tweens.Kill(text.Object);
            text.Text = words;
            text.Object.LocalPosition = Vector3.Zero;
            TipScroll = text.PreferredWidth > ground.Box!.Size.X;
            if (TipScroll)
                Scroll(text, words, ground);
            TipIndex++;
            if (tips.Count == 1)
                yield break;
            yield return Wait.Seconds(TipGapTime);
        }
    }

    static void Scroll(Label text, string words, SceneObject ground)
    {
        const string gap = "        ";
        text.Text = words + gap + words + gap + words;
        var far = (ground.Box!.Size.X + text.PreferredWidth + text.Size) / 2;
        text.Object.LocalPosition = new(far, 0, 0);
        text.Object.MoveLocalTo(new(-far, 0, 0), ScrollTime).Ease(Ease.Linear).Delay(1).OnDone(() => ground.Shown = false);
    }
}
