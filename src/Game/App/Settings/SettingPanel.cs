namespace Tobrellan.Game;

/// <summary>Music, sounds and the way to the languages. Account, profile, help and the social tab are not in it.</summary>
[Pending]
public partial class SettingPanel : WinBase
{
    public Toggle MusicCtrlToggle = null!;
    public Toggle SoundCtrlToggle = null!;
    public Button LanguageBtn = null!;
    public Label VersionTxt = null!;

    public override void Init()
    {
        base.Init();
        Object.SetParent(UIManager.getCanvasPartByIndex(UIManager.EUIRootType.EURT_Medium));
        MusicCtrlToggle.IsOn = PlayerRuntimeData.PlayerMusicSet() == 0;
        SoundCtrlToggle.IsOn = PlayerRuntimeData.PlayerSoundSet() == 0;
        MusicCtrlToggle.Changed.Add(OnMusicCtrlToggleChangeValue);
        SoundCtrlToggle.Changed.Add(OnSoundCtrlToggleChangeValue);
        LanguageBtn.Click.Add(OnLanguageBtnClick);
        CloseBtn?.Click.Add(Close);
        VersionTxt.Text = Platform.AppVersion;
    }

    public override void Open()
    {
        base.Open();
        PlayOpenAnimation();
    }

    public override void Close()
    {
        base.Close();
        PlayReviveAnimation();
    }

    public void OnMusicCtrlToggleChangeValue(bool on)
    {
        VoiceManager.ChangeMusicSet(on, true);
        PlayerRuntimeData.PlayerMusicSet(on ? 0 : 1);
    }

    public void OnSoundCtrlToggleChangeValue(bool on)
    {
        VoiceManager.ChangeSoundSet(on, true);
        PlayerRuntimeData.PlayerSoundSet(on ? 0 : 1);
    }

    public void OnLanguageBtnClick()
    {
        VoiceManager.PlayTouch(true);
        UIManager.OpenPanel(CommonDefine.Common.LanguagePanel);
    }

    /// <summary>The panel is hidden behind the languages, so a change passes its labels by.</summary>
    public void RefreshLanguage()
    {
        var labels = new List<UIText>();
        Object.AllBelow(labels, hidden: true);
        labels.ForEach(label => label.ChangeTxt());
    }
}
