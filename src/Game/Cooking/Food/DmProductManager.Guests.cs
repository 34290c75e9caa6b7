/*
 * Works out what guests order: how many dishes each one wants and which. MakeTowerDishList draws
 * dishes from GroupDishCountDict by group, and GetFinalDishList hands the finished towers to
 * guests and fills them up with drinks. GetCustomerDishsNum spreads the level's dishes over its
 * guests. Drawing uses the tables up: counts fall, and towers and entries are removed as they are
 * given out, so the order of calls changes the result.
 */
namespace Tobrellan.Game;

// Lists of dishes for single guests. Whoever wants them fills the tables first.
public partial class DmProductManager
{
    public List<CustomerDish> CustomerDishIds = [];
    public List<CustomerDish> BackDishGroup = [];
    /// <summary>
    /// By dish group. MakeTowerDish lowers the counts in here and removes a dish that has run out.
    /// </summary>
    public Dictionary<int, List<GroupDishCount>> GroupDishCountDict = [];

    public sealed class CustomerDish
    {
        /// <summary>
        /// 3 is the room set aside at first, not a limit; GetFinalDishList adds drinks to the same
        /// list.
        /// </summary>
        public List<int> DishList = new(3);

        public int Count => DishList.Count;

        public CustomerDish() { }
        public CustomerDish(List<int> list) => Add(list);
        public CustomerDish(int first, int second, int third) => Init(first, second, third);

        /// <summary>
        /// The first dish is taken unchecked; for the others 0 or less means none, so 5, 0, 7 gives
        /// [5, 7]. Adds to what is there and clears nothing.
        /// </summary>
        public void Init(int first, int second, int third)
        {
            Add(first);
            if (second > 0)
                Add(second);
            if (third > 0)
                Add(third);
        }

        public void Add(int id) => DishList.Add(id);
        public void Add(List<int> list) => DishList.AddRange(list);
    }

    public sealed class GroupDishCount(int groupId, int dishId, int count)
    {
        public int GroupId = groupId;
        public int DishId = dishId;
        public int Count = count;
    }

    public enum ERandomStatus
    {
        RS_Sub = 0,
        RS_Hold = 1,
        RS_Add = 2,
        RS_Num = 3,
    }

    /// <summary>
    /// The digits in these names are read by MakeTowerDishList as group numbers, so a renamed
    /// member makes other towers.
    /// </summary>
    public enum TowerType
    {
        TowerType_1 = 0,
        TowerType_2 = 1,
        TowerType_3 = 2,
        TowerType_21 = 3,
        TowerType_31 = 4,
        TowerType_32 = 5,
        TowerType_321 = 6,
    }

    /// <summary>Towers with a dish of each group that the name tells.</summary>
    public List<CustomerDish> MakeTowerDishList(TowerType towerType, int towerCount)
    {
        var towers = new List<CustomerDish>();
        for (var i = 0; i < towerCount; i++)
        {
            var tower = new CustomerDish();
            // TowerType_321 leaves "321", and each digit minus '0' is a group: a dish of group 3,
            // then of 2, then of 1.
            foreach (var group in towerType.ToString()["TowerType_".Length..])
                MakeTowerDish(ref tower, group - '0');
            // A group that has run out is left out, and a smaller tower still counts. If no group
            // gave a dish, further rounds would find none either, so the towers made so far are
            // returned.
            if (tower.Count == 0)
            {
                Log.Error($"Make TowerDishList Error! {towerType} {i}");
                break;
            }
            towers.Add(tower);
        }
        return towers;
    }

    public void MakeTowerDish(ref CustomerDish entry, int group)
    {
        if (!GroupDishCountDict.TryGetValue(group, out var left) || left.Count == 0)
        {
            Log.Info($"Dish group {group} has too few dishes for this guest");
            return;
        }
        // Each entry is equally likely, whatever its count. An entry with a count of 2 can be
        // drawn twice, and the second draw removes it.
        var drawn = left[Rand.Int(0, left.Count)];
        entry.Add(drawn.DishId);
        if (--drawn.Count <= 0)
            left.Remove(drawn);
    }

    /// <summary>For each guest the largest tower that is left, topped up with drinks.</summary>
    public List<CustomerDish> GetFinalDishList(int dishNum, int cDishSum, Dictionary<int, List<CustomerDish>> towerDic, List<int> allDrinkIds)
    {
        var final = new List<CustomerDish>();
        for (var guest = 0; guest < cDishSum; guest++)
        {
            // Towers are kept by size. If 3 dishes are wanted and the largest size left is 2, the
            // guest gets that tower and 3 - 2 = 1 drink.
            var size = dishNum;
            while (size > 0 && !towerDic.ContainsKey(size))
                size--;
            if (size > 0)
            {
                var towers = towerDic[size];
                var tower = towers[0];
                towers.RemoveAt(0);
                // An empty list must not stay, because the search above takes a key as proof that
                // towers[0] exists. The caller's dictionary is used up by this.
                if (towers.Count == 0)
                    towerDic.Remove(size);
                tower.Add(GetDrinkIds(dishNum - size, allDrinkIds));
                final.Add(tower);
            }
            else if (final.Count == 0)
            {
                // Once the towers are gone, a guest gets drinks alone only if the result is still
                // empty, so it can be shorter than cDishSum.
                final.Add(new(GetDrinkIds(dishNum, allDrinkIds)));
            }
        }
        return final;
    }

    /// <summary>
    /// The same drink may come more than once. A negative number counts as 0, and without drinks
    /// the list is empty.
    /// </summary>
    public List<int> GetDrinkIds(int num, List<int> allDrinkIds) =>
        allDrinkIds.Count == 0 ? [] : [.. Enumerable.Range(0, Math.Max(0, num)).Select(_ => allDrinkIds[Rand.Int(0, allDrinkIds.Count)])];

    /// <summary>How many dishes each guest wants, so that all of them together want what the level asks for.</summary>
    public List<int> GetCustomerDishsNum(bool IsCustomerWeight)
    {
        var (guests, dishes) = (GameModeBase.MaxCustomerNum, GameModeBase.OrderNum);
        var (fewest, most) = (GameModeBase.OrderMinNumPerCus, GameModeBase.OrderMaxNumPerCus);
        // Whole numbers: 7 dishes for 3 guests average 2. An average of at least the minimum also
        // means that the dishes left over below cannot be negative.
        var average = guests == 0 ? 0 : dishes / guests;
        if (average < fewest || average > most)
        {
            Log.Error("The level asks for fewer dishes at most than at least");
            return [];
        }

        var counts = Enumerable.Repeat(fewest, guests).ToList();
        if (fewest == most)
            return counts;
        var left = dishes - (guests * fewest);
        for (var guest = 0; guest < guests; guest++)
        {
            // Later guests are likelier to get one more: with 3 guests the first never does, the
            // second in one of three cases, the third in two.
            if (left > 0 && Rand.Int(0, guests) < guest)
            {
                counts[guest]++;
                left--;
            }
        }
        while (left > 0)
        {
            // What is left goes round from the last guest backwards, past those who have the most
            // allowed. With 3 guests, 7 dishes and 2 to 3 each, [2, 2, 2] becomes [2, 2, 3] if the
            // draw above gave nothing.
            for (var guest = guests - 1; guest >= 0 && left > 0; guest--)
            {
                if (counts[guest] >= most)
                    continue;
                counts[guest]++;
                left--;
            }
        }
        return counts;
    }

    /// <summary>
    /// Takes the oldest list first; null when none is left.
    /// </summary>
    public List<int>? PopDish() => Pop(CustomerDishIds, 0)?.DishList;

    /// <summary>Keeps a list for reuse; an empty one is replaced by one that was kept.</summary>
    public void GetBackDishs(ref List<int>? dishes)
    {
        // Stores a copy, so the caller may go on changing its list. The list given out below is
        // the stored one and stays in the store, so it can be given out again.
        if (dishes is { Count: > 0 })
            BackDishGroup.Add(new(dishes));
        else if (BackDishGroup.Count > 0)
            dishes = BackDishGroup[Rand.Int(0, BackDishGroup.Count)].DishList;
    }

    public int PopRandomCanDemandCount() => CustomerSumDemandCList.Count == 0 ? -1 : Pop(CustomerSumDemandCList, Rand.Int(0, CustomerSumDemandCList.Count));
    public int PopFixDemandCount() => GameModeBase.FixedProducts?[GameInstance.CustomerPresentCount].Count ?? 0;

    static T? Pop<T>(List<T> list, int index)
    {
        // For numbers default would be 0 and look like a real count, so PopRandomCanDemandCount
        // asks for an empty list itself and answers -1.
        if (index >= list.Count)
            return default;
        var taken = list[index];
        list.RemoveAt(index);
        return taken;
    }

    /// <summary>
    /// The end is left out: RS_Sub to RS_Num gives -1, 0 or 1, and RS_Hold to RS_Num gives 0 or 1.
    /// </summary>
    public int MakeRandomOffset(ERandomStatus begin, ERandomStatus end) => (ERandomStatus)Rand.Int((int)begin, (int)end) switch
    {
        ERandomStatus.RS_Sub => -1,
        ERandomStatus.RS_Add => 1,
        _ => 0,
    };
}
