using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game.GuildSystem;

// The sign-in's tab, and its introduction for a new member
public partial class GuildMainPanel
{
    const int SignLesson = 2969;
    const float SignLessonDelay = 0.3f;
    const string SignLessonPrefab = "Assets/Guild/Prefabs/AssetBundle/GuildSignTutorialPanel.prefab";

    bool awaitsLesson;   // it begins when the page has its data

    static bool IsSignLessonDue => BeginnerGuideManager.Instance.CanTeach && !BeginnerGuideManager.IsTutorialOpening && !PlayerRuntimeData.IsOptionalBegginerGuideFinished(SignLesson);

    void SetupSignIn()
    {
        Guild.GetTeamCheckInData(OwnId, PlayerRuntimeData.GetGuildID());
        // Whoever came for another page is not led away from it.
        if (DataMarkInit is GuildPanelMark.Default or GuildPanelMark.GuildSign)
            CDoTween.Common.delayCallLinkObj(Object, SignLessonDelay, TryPlayGuildSignTotorial);
    }

    void TryPlayGuildSignTotorial()
    {
        if (IsOpened && IsSignLessonDue && !UIManager.CheckPanelOpeningByName("RewardsPanel"))
            guildSignTge.IsOn = true;
    }

    // Another lesson may have come first: then this one waits until the player finds the page himself.
    void OpenSignIn()
    {
        guildSignPage.Open();
        Send("GuildSignPage", "Refresh");
        if (!IsSignLessonDue)
            return;
        awaitsLesson = true;
        BeginnerGuideManager.SetTutorialOpening(true);
        MessageManager.Instance.RegisterMessage<bool>(Common.GuildMainPanel, "GuildSignTotorial", PlayGuildSignTotorial);
    }

    void CloseSignIn()
    {
        guildSignPage.Close();
        if (awaitsLesson)
            PlayGuildSignTotorial(isLoaded: false);
    }

    public void PlayGuildSignTotorial(bool isLoaded)
    {
        awaitsLesson = false;
        MessageManager.Instance.RemoveMessage(Common.GuildMainPanel, "GuildSignTotorial");
        if (isLoaded && IsOpened && AssetsManager.LoadInstance(SignLessonPrefab, Object)?.Get<GuildSignTutorialPanel>() is { } lesson)
            lesson.ShowTutorial(guildSignTge.Object);
        else
            BeginnerGuideManager.SetTutorialOpening(false);
    }
}
