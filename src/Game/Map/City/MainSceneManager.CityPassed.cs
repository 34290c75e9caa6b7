/*
 * Gives the reward for a city with all its keys and celebrates it. Both the ship's leaving and
 * PlayCityPassedAnimation come to GiveCityReward, where isCityRewardGiven lets only the first
 * through. The show goes on through PlayOpenPanelAnim to ShowCityReward, which hands EndCityPassed
 * to the panel as its last step. The map is locked from the panel's appearance until its prizes
 * are shown.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// Every key of the city is won.
public partial class MainSceneManager
{
    const string CityPassLock = "CityPass";
    const int CityPassedBox = 8100225;
    const int MoreCitiesSoon = 200259;
    const int FirstCityName = 310001;

    bool isCityRewardGiven;     // on this visit

    bool IsLastCity => !WorldTour.IsBuilt(CurrentCityID + 1);

    bool HasAllKeys => PlayerRuntimeData.PlayerKeys() == Levels.GetCurrentCityMaxKey(CurrentCityID);

    bool CityIsPassedNow()
    {
        var (level, before) = (PlayerRuntimeData.PlayerSelectedLevel, GameModeBase.PrevLevelState);
        // A reward given on this visit is enough alone. Otherwise the level must have risen from a
        // state above 0, say from 2 to 3, with all keys won and at least one golden card due for
        // that step.
        return isCityRewardGiven
            || before > 0 && before < PlayerRuntimeData.GetCityLevelStatus(level) && HasAllKeys && Levels.GetRewardGoldenCard(CurrentCityID, level, before) >= 1;
    }

    // The record knows of the reward only that the ship has left the city. Both are written together, so that a game that is
    // closed between the last key and the celebration neither loses the reward nor gives it again.
    void RewardWhenShipLeaves((int Begin, int End) voyage)
    {
        // A voyage that begins at 0 gives nothing. An end without a building in this city means
        // that the ship sails out of it.
        if (voyage.Begin != 0 && HasAllKeys && GetCityBuildingByShopId(voyage.End) is null)
            GiveCityReward();
    }

    void GiveCityReward()
    {
        if (isCityRewardGiven)
            return;
        // Set before the bonus is given, so that a second call on the way finds it done.
        isCityRewardGiven = true;
        PlayerRuntimeData.GetBonusItem(CityPassedBox);
        PlayerRuntimeData.Save();
    }

    public void PlayCityPassedAnimation()
    {
        // Comes before the panel is fetched: if that fails, the player misses the show but not the
        // reward.
        GiveCityReward();
        if (UIManager.GetPanelByName<CityPassRewardPanel>("CityPassRewardPanel") is not { } panel)
        {
            EndCityPassed();
            return;
        }
        LockForCityPassed(true);
        panel.Object.SetParent(UIManager.getCanvasPartByIndex(UIManager.EUIRootType.EURT_Top));
        panel.Object.LocalScale = Vector3.One;
        panel.Object.Shown = true;
        PlayOpenPanelAnim(panel.Object);
    }

    public void PlayOpenPanelAnim(SceneObject obj)
    {
        if (obj.Get<CityPassRewardPanel>() is not { } panel)
            return;
        // Without the handle or the clip no end callback would come and the map would stay locked,
        // so the prizes are shown at once.
        if (obj.Get<SimpleAnimHandle>() is not { } intro || obj.Get<StateClips>()?.Play("citypassed2") != true)
        {
            ShowCityReward(panel);
            return;
        }
        intro.SetIconSprite(GetNextCitySprite());
        intro.SetEndCallback(() => ShowCityReward(panel), true);
    }

    void ShowCityReward(CityPassRewardPanel panel)
    {
        // Read for display only, as GiveCityReward has already handed the prizes out. A missing
        // entry shows none.
        var prizes = CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(CityPassedBox) ?? [];
        var title = IsLastCity ? MoreCitiesSoon : FirstCityName + CurrentCityID;
        panel.FillInfo(prizes.ConvertAll(static prize => prize.itemId), prizes.ConvertAll(static prize => prize.param), title, GetNextCitySprite(), EndCityPassed);
        panel.Open();
        panel.FireworkPsStop();
        LockForCityPassed(false);
    }

    void EndCityPassed()
    {
        TellurionGo?.GetBelow<TellurionCtrl>()?.PlayTellurionAnimCtrl();
        Guide.CheckTutorial(TriggerType.CityPassed, CurrentCityID);
        // BeginPanels holds the queue back while this is true, so it is cleared before the queue
        // is asked.
        isShowCityBox = false;
        MultiPanelCtrl.Instance.CheckAutoOpenPanel();
    }

    public Sprite? GetNextCitySprite()
    {
        var path = IsLastCity
            ? "Assets/Common/Textures/Icons/City/Common/comeSoon.png"
            : $"Assets/Extend/Texture/UnlockCityIcons/Textures/BigIcon_{CurrentCityID + 1}.png";
        // Null when there is no such picture, so both users of the sprite have to accept null.
        return Assets.Has(path) ? AssetsManager.LoadSpriteFromSpriteAtlas(path) : null;
    }

    static void LockForCityPassed(bool on)
    {
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, CityPassLock, !on, true);
        TouchEventsManager.SetMoveable(TouchEventsType.Map, CityPassLock, !on);
    }
}
