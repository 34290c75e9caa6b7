/*
 * Fills two rows with icons, one for the goals and one for the rules of the current level. Both
 * work alike: copies from an earlier level are removed, then the row's template is copied once for
 * each value that applies. Each copy is handed to LimitItem.Explain with its picture.
 */
namespace Tobrellan.Game;

// What must be reached and what must not happen. Each icon explains itself when tapped.
public partial class LevelSelectFillInfo
{
    public Label? TarGetTxt;   // the last goal's number

    public void InitGoals()
    {
        var goals = CurLevelInfo!.goals;
        RemoveCopies(TargetPanel, "TargetObj");
        // The picture of the gold goal depends on the city; the others are the same everywhere.
        AddGoal($"Gold/{CurLevelInfo.cityId}", goals.gold);
        AddGoal("Target/target_good", goals.likes);
        AddGoal("Target/target_product", goals.dishes);
        AddGoal("Target/target_combocoin", goals.combo);
        AddGoal("Target/target_combo1", goals.maxCombo);
        AddGoal("Target/target_time", goals.time);
        AddGoal("Target/target_rainbowheart", goals.rainbowHeart);
        // A fruit kind without a picture gives an empty name, and AddGoal then drops the goal even
        // if its number is not 0.
        AddGoal(LevelIcons.Fruit("Target", goals.fruitType), goals.fruit);
    }

    void AddGoal(string picture, int number)
    {
        if (number == 0 || picture == "")
            return;
        var goal = AddCopy(TargetPanel.Child("TargetObj")!, picture);
        LimitItem.Explain(goal.Child("TargetImg")!, picture, number);
        // Overwritten by each goal added, so the order of the calls in InitGoals decides which
        // label stays here.
        TarGetTxt = goal.Child("TargetTxt")!.Get<Label>()!;
        TarGetTxt.Text = number.ToString();
    }

    /// <summary>Without rules the goals have the whole width.</summary>
    public void InitLimit()
    {
        var limits = CurLevelInfo!.limits;
        RemoveCopies(LimitBgPanel, "LimitsBgTemplate");
        LimitBgPanel.Shown = limits.timer != 0 || limits.noTrash || limits.noBurn || limits.noAwayVistors;
        // The timer is the only rule with a number; the flags below need only their picture.
        if (limits.timer != 0)
            AddLimit(LevelIcons.Time).InitTimeNum(limits.timer);
        if (limits.noTrash)
            AddLimit(LevelIcons.NoTrash);
        if (limits.noBurn)
            AddLimit(LevelIcons.NoBurn);
        if (limits.noAwayVistors)
            AddLimit(LevelIcons.NoLostGuest);
    }

    LimitItem AddLimit(string picture) => LimitItem.Explain(AddCopy(LimitBgPanel.Child("LimitsBgTemplate")!, picture), picture);

    static SceneObject AddCopy(SceneObject template, string picture)
    {
        var copy = template.Copy(template.Parent);
        // The copy must not keep the template's name, because RemoveCopies stops at the first
        // child that has it.
        copy.Name = LevelIcons.NameOf(picture);
        copy.Shown = true;
        return copy;
    }

    static void RemoveCopies(SceneObject row, string template)
    {
        // Works from the end: template, a, b loses b, then a. The template must be in the row with
        // the copies after it, and Destroy has to take the child out of the row at once, or the
        // loop would meet the same one again.
        while (row[row.Count - 1] is var last && last.Name != template)
            last.Destroy();
    }
}
