/*
 * Shows the languages as toggles and applies the one that is picked. Opening marks the current
 * language through RefreshInfo. A toggle that the player switches on is handled by its
 * LanguageToggleItem, which sets LanguageManager's CurrentLanguage and then calls ChangeLanguage
 * here to rewrite the texts and save. The toggles stop listening when the closing animation has
 * finished.
 */
namespace Tobrellan.Game;

/// <summary>Where the player picks a language.</summary>
public partial class LanguagePanel : WinBase
{
    public SceneObject BG = null!;
    public SceneObject Content = null!;
    public Toggle[] Toggles = [];

    public override void Init()
    {
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Top"), keepWorld: false);
        BG = Object.Child("BG")!;
        CloseBtn = BG.Child("CloseBtn")!.Get<Button>()!;
        Content = BG.Child("ItemBG/Scroll View/Viewport/Content")!;
        CloseBtn.Click.Add(OnCloseBtnClick);
        // The close button has both handlers, so closing also applies and saves the current
        // language, even when nothing was picked.
        CloseBtn.Click.Add(OnOkBtnClick);

        var toggles = new List<Toggle>();
        // Hidden toggles are left out. Those found need a LanguageToggleItem on the same object,
        // since RefreshInfo and StopListening use it without a check.
        Content.AllBelow(toggles, hidden: false);
        Toggles = [.. toggles];
        BG.LocalScale = Vector3.Zero;
    }

    public override void Open()
    {
        base.Open();
        RefreshInfo();
        PlayOpenAnimation();
    }

    /// <summary>Shows the current language. Only then do the toggles listen, so that nothing changes by opening.</summary>
    public void RefreshInfo()
    {
        // AddListener below adds without looking for an earlier one, so without this a second
        // opening would make one tap change the language twice.
        StopListening();
        // Reads the saved choice again, so a current language that was not saved is dropped here.
        LanguageManager.Instance.LoadLanguageConfig();

        foreach (var toggle in Toggles)
            toggle.IsOn = toggle.Object.Get<LanguageToggleItem>()!.Language == LanguageManager.Instance.CurrentLanguage;
        foreach (var toggle in Toggles)
            toggle.Object.Get<LanguageToggleItem>()!.AddListener();
    }

    public override void Close()
    {
        base.Close();
        PlayReviveAnimation();
    }

    public void OnCloseBtnClick() => Close();
    public void OnOkBtnClick() => ChangeLanguage();

    public override void ReviveAnimFinishCallback()
    {
        base.ReviveAnimFinishCallback();
        StopListening();
    }

    void StopListening()
    {
        foreach (var toggle in Toggles)
            toggle.Object.Get<LanguageToggleItem>()!.RemoveListener();
    }

    /// <summary>Applies the current language and saves it as the player's choice.</summary>
    public void ChangeLanguage()
    {
        // Works from CurrentLanguage, which must therefore be set before this method is called.
        LanguageManager.Instance.ChangeAllActiveTxt();
        UIManager.GetExistencePanelByName<SettingPanel>("SettingPanel")?.RefreshLanguage();
        PlayerRuntimeData.PlayerLanguage((int)LanguageManager.Instance.CurrentLanguage);
    }
}
