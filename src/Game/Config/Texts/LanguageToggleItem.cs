/*
 * Turns the switching on of a toggle into a change of language. LanguagePanel adds the listener
 * after it has set the toggles itself and removes it again later. A pick goes through the panel,
 * which writes and saves, and then on to the mail and a delayed refresh of the scene.
 */
namespace Tobrellan.Game;

/// <summary>One language in the language panel.</summary>
public class LanguageToggleItem : Component
{
    public LanguageType Language;
    public LanguagePanel? languagePanel;

    Toggle Toggle => Object.Get<Toggle>()!;

    public void AddListener() => Toggle.Changed.Add(ToggleIsOn);
    public void RemoveListener() => Toggle.Changed.Clear();

    public void ToggleIsOn(bool isOn)
    {
        // A toggle that goes off reports too, and must not bring its own language back.
        if (!isOn)
            return;
        // Has to come before ChangeLanguage, which reads it both for the texts and for the save.
        LanguageManager.Instance.CurrentLanguage = Language;
        languagePanel = UIManager.GetPanelByName<LanguagePanel>("LanguagePanel");
        languagePanel?.ChangeLanguage();
        MailInfoManager.Instance.ResetMail();
        Global.Instance.Live()?.After(0.1f, nameof(Global.RefreshScene));   // builds texts and pictures anew
        VoiceManager.PlayTouch(true);
    }

    /// <summary>
    /// Without a background picture the grey is skipped, but the toggle is still disabled.
    /// </summary>
    public void EnableGrey()
    {
        if (Object.Child("Background")?.Get<Image>() is { } background)
        {
            background.Effect = Effects.New("Assets/Materials/SpriteGrey.mat");
            background.Effect["_Strength"] = 1;
        }
        Toggle.Usable = false;
    }
}
