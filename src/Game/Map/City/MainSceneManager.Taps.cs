/*
 * Answers taps on the map and finds its buildings. A tap on a level goes through
 * OnLevelSelectCallback, which checks that the level is open, lets the button hop and then has
 * OpenLevel show the panel or a lesson first. Levels of restaurants that do not exist yet get the
 * hint bubble instead. The lookups search the list of buildings and give null when none fits.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

public partial class MainSceneManager
{
    /// <summary>
    /// One bubble serves all places: it moves from parent to parent and is made anew when it was
    /// destroyed.
    /// </summary>
    SceneObject? HintBubbleAnimGo;

    /// <summary>A level's button was tapped: it hops, then its panel opens.</summary>
    public void OnLevelSelectCallback()
    {
        GameModeBase.PrevLevelState = 0;
        if (UiInput.Selected is not { } button || NumberOf(button) is not { } level)
            return;
        var status = PlayerRuntimeData.GetCityLevelStatus(level);
        // Only a status from 1 to 3 can be played, so other levels ignore the tap.
        if (status is < 1 or > 3)
            return;
        if (Levels.GetRestaurantFromMainLevel(CurrentCityID, level) > CityInfoTable.LastRestaurant)
        {
            PlayHintBubbleAnim(button);
            return;
        }
        VoiceManager.PlayTouch(true);
        // Ends a hop that is still running, so that a quick second tap does not leave two of them
        // working on one button.
        Tweens.Kill(button);
        button.LocalScale = new Vector3(0.5f, 0.5f, 0);
        button.ScaleTo(Vector3.One, 0.2).Ease(Ease.OutBounce).OnDone(() => OpenLevel(level, status));
    }

    public void OnClickStarShip()
    {
        // && binds before ||: a second finger refuses the tap in any case, a moving ship only
        // while no lesson is open.
        if (Touches.All.Count > 1 || ShipIsMoving && !BeginnerGuideManager.IsTutorialOpening)
            return;
        Global.JumpSceneToHome(-1);
    }

    /// <summary>"Soon": shown over what is not open yet.</summary>
    public void PlayHintBubbleAnim(SceneObject parent)
    {
        HintBubbleAnimGo = HintBubbleAnimGo.Live() ?? MapTemplates.Make(MapTemplates.Folder + "HintBubbleAnim.prefab", parent);
        if (HintBubbleAnimGo is not { } bubble)
            return;
        // Needed for a bubble used again, which still hangs on its last parent. Scale and place
        // are then set afresh for the new one.
        bubble.SetParent(parent);
        (bubble.LocalScale, bubble.LocalPosition) = (Vector3.One, Vector3.Zero);
        if (bubble.Get<ClipPlayer>() is { Playing: false } clip)
            clip.Play("hint");
    }

    public void OnCloseUIClick() => World.First<HiddenTopUI>()?.PanelNameToHidde2("AchievementPanel");

    public CityBuilding? GetCityBuildingByShopId(int shopId) => buildings.Find(building => building.shopType == shopId);

    public CityBuilding? GetCityBuilding(int buildingId) => buildings.Find(building => building.Id == buildingId);

    public CityBuilding? GetCityFirstRestauant() => buildings.Count > 0 ? buildings[0] : null;

    public int GetBuildingsCount() => buildings.Count;

    public void RefreshBuildTipText()
    {
        foreach (var building in buildings)
            building.RefreshTipText();
    }

    public void RefreshVezPos()
    {
        if (Vez == null)
            return;
        // Goes down from the highest shop that can be selected to the nearest one in this city:
        // with shop 12 selectable and buildings up to 10 here, Vez goes to 10.
        for (var shop = PlayerRuntimeData.PlayerCanSelectShopType(); shop >= 1; shop--)
        {
            if (GetCityBuildingByShopId(shop) is { } building)
            {
                building.ChangeVezPos(true);
                return;
            }
        }
    }

    static void OpenLevel(int level, int status)
    {
        UIManager.GetPanelByName("LevelSelectPanel");
        // From the second star on, a lesson may come first, and its callback opens the panel.
        if (status > 1)
            Guide.CheckTutorial(TriggerType.SelectLevel2and3, status, null, () => UIManager.CheckOpenLevelPanel(level, false));
        // While that lesson is open the panel is left to the callback, or it would be opened
        // twice.
        if (!Guide.IsOptTutorialOpen(TriggerType.SelectLevel2and3))
            UIManager.CheckOpenLevelPanel(level, false);
    }
}
