/*
 * Leads from the tap on the play button to the first scene. LocalLogin either hands over to
 * BringStartContent, when content has to be downloaded, or lets a deep link choose the scene, and
 * failing that calls JumpGameMainScene. That picks the last active city, or for a new player
 * EnterFirstLevel, which prepares the level and runs ShowOpening, whose film ends in the jump to
 * the first restaurant.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

// From the play button into the game.
public partial class Global
{
    const int FirstLevel = 10010011;

    public async Task LocalLogin()
    {
        if (PlayerStatus.PlayerGS == PlayerStatus.EPlayerGameStatus.EPGS_Busyness)
        {
            HideLoginBtn(PlayBtn);
            return;
        }
        PlayerRuntimeData.SetShowFlag(EGameNoticeType.EGNT_FirstEnterGame, 1, 0);
        PlayerRuntimeData.Save();
        VoiceManager.PlayTouch(true);
        // Keeps a second tap from starting all this again while the download is awaited.
        // BringStartContent gives the button back when no download came about.
        PlayBtn!.Usable = false;
        DataAnalysis.RecordUIInteraction("TITLE_SCREEN", "StartUp", "StartUp", "TAP_PLAY");
        SilenceWaves();
        if (Loop.IsDrawn)
            _ = Assets.Prefetch("art/ui");   // no panel is to wait for its pictures

        if (AssetUpdateHelper.CheckGameStartAssetNeedDownload())
            await BringStartContent();
        else if (!DeepLinkHelper.TryJumpScene())
            JumpGameMainScene();
    }

    async Task BringStartContent()
    {
        await AssetUpdateHelper.TryUpdateGameStartAsset();
        // A downloader means that the download is under way, and the dialog takes over from here.
        // None means that it could not begin, so the player is told and may tap again.
        if (AssetUpdateHelper.GetDownLoader() is { } running)
        {
            UIManager.GetPanelByName<ForceDownloadDialog>("ForceDownloadDialog")?.ShowPanel(running, true);
            HideLoginBtn(PlayBtn);
            HideLoginBtn(FacebookBtn);
            InitPrivacyPolicyDialog();
            return;
        }
        UIManager.OpenPanel("NetOffLineDialog", null, null, false, true);
        if (PlayBtn.Live() is { } button)
            button.Usable = true;
    }

    /// <summary>To the city that was played last; the first time into the first restaurant.</summary>
    public static void JumpGameMainScene()
    {
        var city = PlayerRuntimeData.GetLastActiveCity();
        LoginAnimLoaded = false;
        PlayerRuntimeData.InitLiveTime();
        // After a return to the start scene with IsBackToStart set, the opening is skipped and the
        // selected level stays as it was.
        if (!IsBackToStart && PlayerRuntimeData.LastEnterMaxLevelByWorld(1, -1) == 0)
        {
            EnterFirstLevel();
        }
        else if (city > 0)
        {
            if (!IsBackToStart)
                PlayerRuntimeData.PlayerSelectedLevel = PlayerRuntimeData.PlayerLastChooseMaxLevel(city);
            JumpSceneAsync(GetCitySceneName(city), true);
        }
        IsFirstEnterGame = false;
    }

    static void EnterFirstLevel()
    {
        // Has to come before MakeShopInfoIfNull, since the region is worked out from the selected
        // level.
        PlayerRuntimeData.PlayerSelectedLevel = 1;
        PlayerRuntimeData.LevelInfo = CDManager.Data<LevelInfoTable>()?.GetLevelInfo(FirstLevel);
        PlayerRuntimeData.LastEnterMaxLevel(1, 1);
        PlayerRuntimeData.MakeShopInfoIfNull(PlayerRuntimeData.GetRegionId(PlayerRuntimeData.PlayerSelectedWorld, PlayerRuntimeData.PlayerSelectedLevel));
        setActive(Instance.Picture, false);
        setActive(Instance.GetVersionTextComponent(), false);
        setActive(Instance.PFIDText, false);
        Camera.Main.View = Area.Whole;
        VoiceManager.StopMusic();
        Instance.Run(ShowOpening());
    }

    /// <summary>A little film leads into the first restaurant.</summary>
    static IEnumerator<Wait> ShowOpening()
    {
        yield return Wait.Frame;
        var film = AssetsManager.LoadInstance(Login + "GameStartAnims.prefab", Instance.MainLogo)?.Get<GameStartAnimHandle>();
        // Without the film the jump is made directly, or the player would be left on a title
        // screen whose picture and texts are already hidden.
        if (film is null)
        {
            JumpSceneAsync(GameScene1Name, true);
            yield break;
        }
        film.Object.LocalScale = Vector3.One;
        film.SetMaskHeight(0);   // the view has the film's own shape
        film.PlayGameStartAnim(() => JumpSceneAsync(GameScene1Name, true));
    }
}
