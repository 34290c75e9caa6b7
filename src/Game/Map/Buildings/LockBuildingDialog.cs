/*
 * Shows a locked building's picture, the keys held of those needed, and the contents of its reward
 * box. Init finds the widgets and wires the buttons, and FileInfo then fills them for one
 * building. The find-key button closes the dialog, sends the camera to whatever CheckContentMove
 * picks, and half a second later may open a level panel.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>What a locked building asks for and gives, and the way to the next key.</summary>
public partial class LockBuildingDialog : WinBase
{
    const string normalBuildingSprName = "landmark";
    const string Pictures = "Assets/Cities/City{0}/Texture/LockBuildingDialog/{1}.png";
    const string Item = "Assets/Common/Prefab/Rewards/LockBuildRewardItem.prefab";

    public SceneObject? BG;
    public Label? TitleTxt;
    public Image? BuildingImg;
    public Slider? KeySlider;
    public Label? KeyNumTxt;
    public Button? FindKeyBtn;
    public SceneObject? Content;
    SceneObject? buildRewardItem;

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        BG = mBaseBg;
        TitleTxt = BG?.Child("TitleImg/TitleTxt")?.Get<Label>();
        BuildingImg = BG?.Child("BuildingImg")?.Get<Image>();
        KeySlider = BG?.Child("KeySlider")?.Get<Slider>();
        KeyNumTxt = BG?.Child("KeySlider/KeyNumTxt")?.Get<Label>();
        FindKeyBtn = BG?.Child("FindKeyBtn")?.Get<Button>();
        CloseBtn = BG?.Child("CloseBtn")?.Get<Button>();
        Content = BG?.Child("ShowReward/ScrollView/Viewport/Content");
        buildRewardItem = AssetsManager.Load(Item);
        FindKeyBtn?.Click.Add(OnFindKeyBtnClick);
        CloseBtn?.Click.Add(OnCloseBtnClick);
        // A tap on the dialog's own button closes it just as CloseBtn does.
        Get<Button>()?.Click.Add(OnCloseBtnClick);
    }

    public override void Open()
    {
        base.Open();
        PlayOpenAnimation();
    }

    public override void Close()
    {
        base.Close();
        PlayDialogReviveAnimation();
        BuildingImg?.Child("ItemSparkleYellow")?.Shown = false;
    }

    public void FileInfo(int type, int shopType, int unlockLevel, int awardsId)
    {
        var kind = (CityBuilding.BuildingType)type;
        // For None the title and picture keep their last content, but the keys and rewards below
        // are still filled in.
        if (kind != CityBuilding.BuildingType.None)
        {
            var isSight = kind == CityBuilding.BuildingType.BT_Building;
            TitleTxt?.Text = LanguageManager.Instance.GetText(isSight ? 200287 : 200285);
            BuildingImg?.Sprite = PictureOf(isSight, shopType, unlockLevel);
            BuildingImg?.Child("ItemSparkleYellow")?.Shown = isSight;
            BuildingImg?.Child("lockedImg")?.Shown = isSight;
            if (!isSight)
                Log.Info("Clicked the building " + shopType);
        }
        SetKeyNum(PlayerRuntimeData.PlayerKeys(), unlockLevel);
        InitReward(awardsId);
    }

    public void SetKeyNum(int curNum, int maxNum)
    {
        KeyNumTxt?.Text = $"{curNum}/{maxNum}";
        // The tuple assigns from left to right, so Max is new before Value arrives; in the other
        // order a slider that caps its value would measure it against the previous building's
        // maximum.
        if (KeySlider is not null)
            (KeySlider.Max, KeySlider.Value) = (maxNum, curNum);
    }

    public void InitReward(int awardsId)
    {
        if (Content is null)
            return;
        // Runs backwards, so that a child that goes does not shift the ones still to be visited.
        for (var i = Content.Count - 1; i >= 0; i--)
            Content[i].Destroy();
        // A missing table or an unknown box that yields null gives an empty list, not a failure.
        foreach (var prize in CDManager.Data<DailyBonusInfoTable>()?.GetBonusItemsByTreasureID(awardsId) ?? [])
            buildRewardItem?.Copy(Content).Get<LockBuildRewardItem>()?.FillInfo(prize.itemId, prize.param);
    }

    public void OnFindKeyBtnClick()
    {
        Close();
        CameraHandle.Instance.Live()?.CheckContentMove(0.5f);
        // While the first restaurant is closed, the camera check tries that building first, and no
        // level panel is opened over it.
        if (MainSceneManager.instance.Live()?.CheckFirstRestauantUnlocked() == true)
            After(0.5, nameof(OpenLevelSelcetPanel));
    }

    public void OpenLevelSelcetPanel()
    {
        MainSceneManager.instance.Live()?.FindMoveToKeyLevel();
        var level = PlayerRuntimeData.PlayerBlueBtnLevel;
        Log.Info("Chose level " + level);
        // An invalid level opens nothing; the player is left on the map.
        if (PlayerRuntimeData.IsVaildLevel(level))
            UIManager.CheckOpenLevelPanel(level, false);
    }

    /// <summary>The first open level that shows a key; 0 without one.</summary>
    public int CheckKeyFirstLevel()
    {
        // Goes upward from 1, so the lowest level with a key wins. Levels without a live button
        // are passed over, and a last level of 0 skips the loop.
        var last = PlayerRuntimeData.PlayerCanSelectedMaxLevel(-1, true);
        for (var level = 1; level <= last; level++)
        {
            if (MainSceneManager.instance.Live()?.levelBtns.GetValueOrDefault(level).Live()?.ContainsLevelKey() == true)
                return level;
        }
        return 0;
    }

    public void OnCloseBtnClick() => Close();

    // Without a picture of its own, the building looks as on the map.
    static Sprite? PictureOf(bool isSight, int shopType, int unlockLevel)
    {
        // Sights share one picture, while a restaurant has its own by city and type: city 2 with
        // shopType 7 looks for City2/Texture/LockBuildingDialog/7.png.
        var path = isSight
            ? $"Assets/CommonPanel/Texture/LockBuildingDialog/Common/{normalBuildingSprName}.png"
            : string.Format(Pictures, PlayerRuntimeData.GetLastActiveCity(), shopType);
        // The fallback finds the building through whole-number division: unlockLevel 25 gives 25 /
        // 10 + 1 = 3. The result is null when that building is not there.
        return Assets.Has(path)
            ? AssetsManager.LoadSpriteFromSpriteAtlas(path)
            : MainSceneManager.instance.Live()?.GetCityBuilding(unlockLevel / 10 + 1).Live()?.NomaleBuildingSpr;
    }
}
