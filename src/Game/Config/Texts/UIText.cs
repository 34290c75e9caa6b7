namespace Tobrellan.Game;

/// <summary>Writes a text of the current language into the label on its object.</summary>
public class UIText : Component
{
    public int Key;
    public Label? Txt;
    public bool isNoPlace;   // no line ends between words

    public override void OnCreate() => ChangeTxt();

    public void ChangeTxt()
    {
        Txt = Txt.Live() ?? Object.Get<Label>();
        if (Txt is null)
        {
            Object.Shown = false;
            Log.Error(Object.Name + " can't find the Text.");
            return;
        }
        if (Key == 0)
            return;   // code writes it
        var text = LanguageManager.Instance.GetText(Key);
        Txt.Text = isNoPlace ? text.Replace(' ', '\u00A0') : text;
    }

    public void ChangeKey(int newKey, bool isNow)
    {
        Key = newKey;
        if (isNow)
            ChangeTxt();
    }

    public int GetKey() => Key;
}
