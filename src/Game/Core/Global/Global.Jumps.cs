/*
 * Moves the player between scenes, with JumpSceneAsync as the gate that the other jumps here pass
 * through. It refuses while a jump runs, notes where the player comes from and goes to, and opens
 * the loading scene instead of the target. For restaurants it first asks CheckIfHaveRestAb, which
 * offers a download when content is missing. The methods further down only work out the scene's
 * name and the world or level that goes with it.
 */
using static Tobrellan.Game.CommonDefine.Common;
using static Tobrellan.Game.PlayerRuntimeData;
using Action = System.Action;

namespace Tobrellan.Game;

// The ways from scene to scene. All of them lead through the loading scene.
public partial class Global
{
    /// <summary>Leaves for another scene, unless a jump already runs or the restaurant's content is missing.</summary>
    public static void JumpSceneAsync(string SceneName, bool isAdditive)
    {
        // The restaurant check stands last because it has effects of its own: it may start a login
        // and open a dialog. A repeated call during a jump must not get that far.
        if (IsJumpingScene || AsyncLoadPanel.IsEntering || !IsRestaurantThere(SceneName))
            return;
        if (SceneName.Contains(CityScenePreName) || SceneName.Contains(YachtSceneName))
            FBPFmanager.AskPlayFabServerForSth(false);

        // Set before the work below, so that a jump asked for by anything called from here is
        // turned away by the check above.
        IsJumpingScene = true;
        VoiceManager.StopAll();
        TouchEventsManager.SetEventsEnable(TouchEventsType.JumpScene, SceneName, false, true);
        (NextSceneName, PreSceneName) = (SceneName, Scenes.Active.Name);
        if (GameInitialized)
            DailyTaskManager.Instance.Update();
        // This and Silence read PreSceneName, so both must follow its assignment.
        NoteResult();
        Silence();
        // The flag only decides how the loading scene is opened. The target itself is kept in
        // NextSceneName.
        if (isAdditive)
            Scenes.Add(GameLoadingScene);
        else
            Scenes.Replace(GameLoadingScene);

        // Listeners belong to the scene that is left.
        RedPointEventSystem.Instance.Release();
        MessageManager.Instance.RemoveMessage();
        GuildSystem.GuildManager.Instance.ServerGuildDataAcquisition();
        GuildTournamentSystem.GuildTournamentManager.Instance.ServerLineDataAcquisition(false);
        Go(InviteFriendsMgr.Instance.UpdateInviteFriendInfo());
    }

    static bool IsRestaurantThere(string scene)
    {
        if (!scene.Contains(GameScenePreName))
            return true;
        // The login is started but not waited for; the answer below depends on the content alone.
        if (!UserLogin.Instance.IsPlayFabLoggedIn)
            Instance.Run(UserLogin.Instance.Login());
        // The number is cut off by the prefix's length, so the prefix must begin the name. With
        // the prefix GameScene, GameScene12 gives 12.
        return CheckIfHaveRestAb(SubString.ToInt(scene[GameScenePreName.Length..]));
    }

    /// <summary>
    /// Leaving a restaurant without a win counts as failed, also when the player walks out. From
    /// other scenes the result is None.
    /// </summary>
    static void NoteResult() => PlayerRuntimeData.SetGameResult(
        !PreSceneName!.StartsWith(GameScenePreName, StringComparison.Ordinal) ? EGameResult.None
        : GameModeBase.GameWin ? EGameResult.GameWin
        : EGameResult.GameFailed);

    static void Silence()
    {
        if (PreSceneName!.Contains(CityScenePreName))
            MainSceneManager.Instance.Live()?.StopAllGroundSound();
    }

    // Restaurants whose content is missing

    /// <summary>Tells the player when it is not there, and offers to bring it.</summary>
    public static bool CheckIfHaveRestAb(int shopidx)
    {
        if (AssetsManager.IsExistGameSceneRes(shopidx))
            return true;
        var words = LanguageManager.Instance;
        // The answer is false at once, while the download starts only when the dialog calls back.
        // Nothing here takes the refused jump up again.
        UIManager.OpenPanel(
            "CommonSmallDialog",
            new UIParam()
                .SetSingParam("title", words.GetText(200211))
                .SetSingParam("info", words.GetText(200174))
                .SetSingParam("btntext", words.GetText(200028))
                .SetSingParam("callback", (Action)(() => Go(BringRestaurant(shopidx)))),
            null, false, true);
        return false;
    }

    static async Task BringRestaurant(int restaurant)
    {
        if (OpenCommNetErrorDialog())
            return;
        // While another download runs no second one is started, but the progress dialog opens
        // either way.
        if (!AssetUpdateHelper.IsHaveAssetDownloading)
            await AssetUpdateHelper.CheckUpdateAsset(AssetsManager.GetRestaurantLabels(restaurant), true);
        UIManager.OpenPanel("BackstageUpdateDialog", null, null, false, true);
    }

    // Where to

    public static void JumpActivitySceneAsync(EActivityCityType SceneType, bool isAdditive) => JumpActivitySceneAsync((int)SceneType, isAdditive);

    public static void JumpActivitySceneAsync(int SceneType, bool isAdditive)
    {
        if (GetActivityMapName(SceneType) is { } scene)
            JumpSceneAsync(scene, true);
        // Set after the call, and also when there was no map for the type or the jump was refused.
        PlayerRuntimeData.PlayerSelectedWorld = SceneType;
    }

    /// <summary>-1: the floor of the room that was opened last.</summary>
    public static void JumpSceneToHome(int floorIndex)
    {
        // With a pet waiting, -1 stays as it is and leads to the lowest floor below. Otherwise the
        // last unlocked room decides, or room 1 when there is no save data.
        if (floorIndex == -1 && !CheckShowHomeScenePetTutorial())
            floorIndex = GetFloorIndexByRoomId(SaveDataRef?.YachtInfo.LastUnlockedRoom() ?? 1);
        // Floors below 2 share the scene name without a number; floor 3 gets a 3 at its end.
        JumpSceneAsync(floorIndex < 2 ? YachtSceneName : $"{YachtSceneName}{floorIndex}", true);
    }

    /// <summary>The map's camera sails there first. What else was begun on the way would be torn away.</summary>
    public static void SailToHome()
    {
        // Without a camera, or when it will not move, there is no arrival to wait for, so the jump
        // is made at once.
        if (CameraHandle.Instance.Live() is not { } camera || !camera.MoveToShipBtn(2, 2, false))
        {
            JumpSceneToHome(-1);
            return;
        }
        HoldMap(true);
        camera.AddDisplayFinishedCB(static () =>
        {
            // The map must be let go before leaving, as HoldMap blocked both its events and its
            // movement.
            HoldMap(false);
            JumpSceneToHome(-1);
        });

        static void HoldMap(bool on)
        {
            TouchEventsManager.SetEventsEnable(TouchEventsType.CameraMove, YachtSceneName, !on, autoReset: true);
            TouchEventsManager.SetMoveable(TouchEventsType.CameraMove, YachtSceneName, !on);
        }
    }

    public static void JumpToLastSelectCity(bool normalMap)
    {
        JumpSceneAsync(PlayerRuntimeData.GetReturnCityName(normalMap), true);
        PlayerRuntimeData.PlayerSelectedWorld = PlayerRuntimeData.GetReturnCityID(normalMap);
        // Reads the world that was set just above, so the two cannot change places.
        if (normalMap)
            PlayerRuntimeData.PlayerSelectedLevel = PlayerRuntimeData.PlayerCanSelectedMaxLevel(PlayerRuntimeData.PlayerSelectedWorld, false);
    }

    public void RefreshScene() => JumpSceneAsync(Scenes.Active.Name, true);

    public static void ReturnToGameStartupScene()
    {
        // With the flag cleared, JumpGameMainScene chooses the level anew the next time instead of
        // keeping the selected one.
        IsBackToStart = false;
        JumpSceneAsync(GameStartupScene, true);
    }

    /// <summary>The player took his progress from the cloud.</summary>
    public void UseServeDataJumpScene()
    {
        // Progress from the cloud may name a city whose content is not on this device. The start
        // scene leads through LocalLogin, which checks for downloads before it goes on.
        if (AssetUpdateHelper.CheckCityAssetNeedUpdate(PlayerRuntimeData.PlayerSelectedWorld, true))
            ReturnToGameStartupScene();
        else
            JumpGameMainScene();
    }

    public static bool IsSceneNeedLoadAsset(string SceneName) => true;

    /// <summary>A pet waits on the lowest floor to be shown around.</summary>
    public static bool CheckShowHomeScenePetTutorial() =>
        PropManager.HaveProp(101501) && (PropManager.HaveProp(101401) || PropManager.HaveProp(101402)) && !PlayerRuntimeData.IsOptionalBegginerGuideFinished(2357)
        || PropManager.HaveProp(101503) && !PlayerRuntimeData.IsOptionalBegginerGuideFinished(2542);

    /// <summary>On wide screens a camera of its own paints the sides.</summary>
    public void CheckCacheAsset()
    {
        // Loading stands last in the condition, so nothing is created on other screens or once
        // Object has a child.
        if (!DifferentDeviceTool.IsIphoneX || Object.Count > 0
            || AssetsManager.LoadInstance("Assets/CommonPanel/Prefab/UI/BGCamera.prefab", Object) is not { } camera)
            return;
        camera.LocalScale = Vector3.One;
        camera.Position = new Vector3(0, 0, 1000);
    }
}
