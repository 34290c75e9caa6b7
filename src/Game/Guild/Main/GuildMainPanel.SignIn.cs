using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game.GuildSystem;

// The sign-in's tab, and its introduction for a new member
public partial class GuildMainPanel
{
    const int SignLesson = 2969;
    const float SignLessonDelay = 0.3f;
    const string SignLessonPrefab = "Assets/Guild/Prefabs/AssetBundle/GuildSignTutorialPanel.prefab";

    void SetupSignIn()
    {
        Guild.GetTeamCheckInData(OwnId, PlayerRuntimeData.GetGuildID());
        // Whoever came for another page is not led away from it.
        if (DataMarkInit is GuildPanelMark.Default or GuildPanelMark.GuildSign && BeginnerGuideManager.Instance.CanTeach && !PlayerRuntimeData.IsOptionalBegginerGuideFinished(SignLesson))
            CDoTween.Common.delayCallLinkObj(Object, SignLessonDelay, TryPlayGuildSignTotorial);
    }

    void TryPlayGuildSignTotorial()
    {
        if (!IsOpened || BeginnerGuideManager.IsTutorialOpening || UIManager.CheckPanelOpeningByName("RewardsPanel"))
            return;
        guildSignTge.IsOn = true;
        BeginnerGuideManager.SetTutorialOpening(true);
        MessageManager.Instance.RegisterMessage<bool>(Common.GuildMainPanel, "GuildSignTotorial", PlayGuildSignTotorial);
    }

    public void PlayGuildSignTotorial(bool isLoaded)
    {
        MessageManager.Instance.RemoveMessage(Common.GuildMainPanel, "GuildSignTotorial");
        if (isLoaded && IsOpened && AssetsManager.LoadInstance(SignLessonPrefab, Object)?.Get<GuildSignTutorialPanel>() is { } lesson)
            lesson.ShowTutorial(guildSignTge.Object);
        else
            BeginnerGuideManager.SetTutorialOpening(false);
    }
}
