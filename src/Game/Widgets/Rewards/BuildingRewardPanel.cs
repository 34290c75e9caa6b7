/*
 * Shows the reward of a building and then passes the caller's callback on. Open reads the
 * parameters, and ShowBuildRewardsPanelAnim sets picture, name and title and lets the panel
 * appear. Close plays the way out and then takes one of two roads: Tell sends the callback and
 * lets the prizes fly, or OfferMore hands prize and callback to the advertisement dialog. The
 * choice is made once, before the panel appears, and kept in offersMore, so that what was shown
 * and what follows agree. Both roads end in HidePanel.
 */
namespace Tobrellan.Game;

/// <summary>What a building gave that has just been opened. The map goes on when it closes.</summary>
public partial class BuildingRewardPanel : MilestonePanel
{
    static readonly Vector2 pictureRoom = new(1000, 680);

    public Image? buildingImg;
    public UIText? buildingNameTxt;
    public int CityID = -1;
    public int region = -1;
    public int buildingId;
    public int buildingType;
    public int buildingNameTxtId;
    public SceneObject? callbackObj;
    public string? callbackStr;

    bool offersMore;   // an advertisement, in a dialog that shows the reward itself

    public override void Init()
    {
        base.Init();
        // Read once here, so the pictures belong to the world that was selected when Init ran.
        CityID = PlayerRuntimeData.PlayerSelectedWorld;
        buildingImg = bg.Child("BuildingImg")?.Get<Image>();
        buildingNameTxt = bg.Child("BuildingImg/buildingNameTxt")?.Get<UIText>();
    }

    public override void Open()
    {
        base.Open();
        if (mParam is not { } told)
        {
            // The base version is called because there is nothing on show that would need the
            // animated way out.
            base.Close();
            HidePanel();
            return;
        }
        buildingId = told.GetParamWithType<int>("bid");
        buildingType = told.GetParamWithType<int>("btype");
        region = told.GetParamWithType<int>("region");
        buildingNameTxtId = told.GetParamWithType<int>("nameId");
        // A missing list, or a value of another type, counts as no prizes.
        propIds = told.GetParam("ids") as List<int> ?? [];
        propCounts = told.GetParam("counts") as List<int> ?? [];
        callbackObj = told.GetParam("callback_obj") as SceneObject;
        callbackStr = told.GetParam("callback") as string;
        ShowBuildRewardsPanelAnim();
    }

    public void ShowBuildRewardsPanelAnim()
    {
        if (buildingImg is not null)
        {
            buildingImg.ShowWhole(Picture(), pictureRoom);
            buildingImg.Object.LocalScale = Vector3.One;
        }
        buildingNameTxt?.Object.Shown = buildingNameTxtId > 0;
        if (buildingNameTxtId > 0)
            buildingNameTxt?.ChangeKey(buildingNameTxtId, true);
        var isSight = buildingType == (int)CityBuilding.BuildingType.BT_Building;
        title.GetBelow<UIText>(hidden: true)?.ChangeKey(isSight ? 200287 : 200285, true);
        offersMore = CheckIsNeedShowAdsPanel();
        // With an offer to come, Settle gets no icon maker, since the dialog shows the reward.
        Appear(() => Settle(offersMore ? null : GetBuildRewardImgBig));
    }

    public void GetBuildRewardImgBig(int PropID, int Count, SceneObject parent, float duration, float delay) => AddIcon(PropID, Count, parent, duration, delay);

    public override void Close()
    {
        if (!IsOpened)
            return;
        // Cleared before the way out begins, so a second tap during it returns above and the
        // callback is not sent twice.
        IsOpened = false;
        Leave(buildingImg?.Object, () =>
        {
            base.Close();
            Object.ToBack();
            if (offersMore)
            {
                OfferMore();
                HidePanel();
                return;
            }
            Tell();
            After(0.5, HidePanel);
        });
    }

    /// <summary>
    /// The check for a prize comes first, and OfferMore relies on it when it takes propIds[0].
    /// </summary>
    public bool CheckIsNeedShowAdsPanel() =>
        propIds.Count > 0
        && Assets.Has("UIWindow/UnlockBuildingAdsDialog")
        && AdvertisingData.Instance.CheckNeedShowAdsNodeByRestaurantID(region, AdvertisingData.EAdsRewardType.EART_UnLockNewRest);

    public void HidePanel()
    {
        Object.Shown = false;
        ReviveAnimFinishCallback();
    }

    void Tell()
    {
        // Both fields are emptied before the message goes out, so it can't be sent again, not even
        // by a call that the target makes in return.
        var (target, operation) = (callbackObj.Live(), callbackStr);
        (callbackObj, callbackStr) = (null, null);
        if (target is not null && !string.IsNullOrEmpty(operation))
        {
            Log.Info($"BuildingRewardPanel {target.Name} {operation}");
            target.Send(operation);
        }
        PropManager.SuperHeartCtl(true, 0, 0);
        FlyOut();
    }

    /// <summary>
    /// Only the first prize is handed over, with a count of 0 if the counts are empty. The callback
    /// goes along, as Tell is not called on this road.
    /// </summary>
    void OfferMore()
    {
        var told = new UIParam();
        told.SetParam(new Dictionary<string, object?>
        {
            ["cityID"] = CityID,
            ["id"] = propIds[0],
            ["count"] = propCounts.FirstOrDefault(),
            ["buildingType"] = buildingType,
            ["callback_obj"] = callbackObj,
            ["callback"] = callbackStr,
        });
        UIManager.OpenPanel("UnlockBuildingAdsDialog", told);
        // No prize flies on this road, and only a landing would start its counter.
        Global.BeginJumpNum(RewardType.Gold);
        Global.BeginJumpNum(RewardType.Diamond);
    }

    /// <summary>
    /// City 3 and building 12 give "Building_Reward_3_12.png". Without that asset the building's
    /// own sprite on the map is used, and null if there is no map or building.
    /// </summary>
    Sprite? Picture()
    {
        var path = $"Assets/Cities/City{CityID}/Texture/Map/Reward/Building_Reward_{CityID}_{buildingId}.png";
        return Assets.Has(path) ? AssetsManager.LoadSpriteFromSpriteAtlas(path) : MainSceneManager.instance.Live()?.GetCityBuilding(buildingId).Live()?.NomaleBuildingSpr;
    }
}
