/*
 * Shows one line of text for three seconds, then closes and calls back. FillInfo has to come
 * before Open, which copies the text to the label.
 */
namespace Tobrellan.Game;

/// <summary>One line about a booster at the foot of the screen. It goes by itself.</summary>
public class SelectBtnShowPropPanel : WinBase
{
    const double Seconds = 3;

    public SceneObject? Bottom;
    public Label? BottomDialogTxt;
    public string PropTxt = "";
    public Action? SelBtnCb;

    public void FillInfo(string propTxt, Action? Cb) => (PropTxt, SelBtnCb) = (propTxt, Cb);

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        Bottom = Child("Bottom");
        BottomDialogTxt = Bottom?.Child("TextBG/DialogTxt")?.Get<Label>();
    }

    public override void Open()
    {
        base.Open();
        Object.Shown = true;
        BottomDialogTxt?.Text = PropTxt;
        Bottom?.LocalScale = new(0.7f);
        Bottom?.ScaleTo(1, 0.2).Ease(Ease.OutBack);
        After(Seconds, nameof(Close));
    }

    /// <summary>The next notice is a new panel.</summary>
    public override void Close()
    {
        base.Close();
        // Drops the timed Close when something else closed the panel earlier.
        CancelAll();
        Object.Shown = false;
        // Taken out first, so a second Close finds none; called last, when this panel is already
        // out of the way.
        var done = SelBtnCb;
        SelBtnCb = null;
        Object.Destroy();
        done?.Invoke();
    }
}
