namespace Tobrellan.Game;

public partial class LevelSelectFillInfo
{
    static readonly Dictionary<int, string> fruits = new()
    {
        [1] = "mihoutao", [2] = "pingguo", [3] = "caomei", [4] = "yingtao", [5] = "juzi", [6] = "ningmeng", [7] = "shiliu",
        [8] = "putao", [30] = "qishui", [31] = "guojiu", [32] = "guozhi", [33] = "jiweijiu",
    };

    public Label? TarGetTxt;

    /// <summary>What must be reached: a picture and a number each.</summary>
    public void InitGoals()
    {
        if (TargetPanel is not { } row || CurLevelInfo?.goals is not { } goals)
            return;
        for (var i = row.Count - 1; i >= 1; i--)
        {
            if (row[i].Name != "TargetTxt")
                row[i].Destroy();
        }
        AddGoal(row, $"Gold/{CurLevelInfo.cityId}", goals.gold);
        AddGoal(row, "Target/target_good", goals.likes);
        AddGoal(row, "Target/target_product", goals.dishes);
        AddGoal(row, "Target/target_combocoin", goals.combo);
        AddGoal(row, "Target/target_combo1", goals.maxCombo);
        AddGoal(row, "Target/target_time", goals.time);
        AddGoal(row, "Target/target_rainbowheart", goals.rainbowHeart);
        if (fruits.TryGetValue(goals.fruitType, out var fruit))
            AddGoal(row, $"Target/target_{fruit}", goals.fruit);
    }

    void AddGoal(SceneObject row, string icon, int number)
    {
        if (number == 0 || row.Child("TargetObj") is not { } template)
            return;
        var goal = template.Copy(row);
        goal.Name = icon[(icon.LastIndexOf('/') + 1)..];
        if (goal.Child("TargetImg")?.Get<Image>() is { } picture)
            picture.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"{Icons}{icon}.png");
        if (goal.Child("TargetTxt")?.Get<Label>() is { } text)
        {
            TarGetTxt = text;
            text.Text = number.ToString("N0");
        }
        goal.Shown = true;
    }

    /// <summary>What the level forbids, behind the goals.</summary>
    public void InitLimit()
    {
        if (LimitBgPanel is not { } row || CurLevelInfo?.limits is not { } limits)
            return;
        for (var i = row.Count - 1; i >= 1; i--)
            row[i].Destroy();
        if (limits.timer != 0)
            AddLimit(row, "Remain/remain_time", $"{limits.timer}s");
        if (limits.noTrash)
            AddLimit(row, "LimitIcon/bunengrengdiao");
        if (limits.noBurn)
            AddLimit(row, "LimitIcon/bunengzuohu");
        if (limits.noAwayVistors)
            AddLimit(row, "LimitIcon/bunengshiquguke");
    }

    void AddLimit(SceneObject row, string icon, string number = "")
    {
        if (row.Child("LimitsBgTemplate") is not { } template)
            return;
        var limit = template.Copy(row);
        limit.Name = icon[(icon.LastIndexOf('/') + 1)..];
        if (limit.Child("Image")?.Get<Image>() is { } picture)
            picture.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"{Icons}{icon}.png");
        if (limit.Child("Text")?.Get<Label>() is { } text)
        {
            text.Text = number;
            text.Object.Shown = number != "";
        }
        limit.Shown = true;
    }
}
