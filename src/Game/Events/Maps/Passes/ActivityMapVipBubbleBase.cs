
/*
 * Holds what the pass bubbles share. SetData stores the restaurant and calls InitUI, which is
 * empty here for subclasses to fill. ShowRewards hides the old items, fetches the rewards into
 * RewardDict and has LayOut place one item for each kind. RewardDict maps a reward id to its
 * count, and its size alone decides which of the two shelves is used and how large it is drawn.
 */
namespace Tobrellan.Game;

/// <summary>Floats beside a restaurant or on the win panel and shows what its pass would pay for the levels won so far.</summary>
public partial class ActivityMapVipBubbleBase : Component
{
    const int SmallTable = 4;
    const float ScaleForOne = 1.5f, ScaleForTwo = 1.3f;

    // From the template
    public Button? vipButton;
    public SceneObject itemObj = null!;
    public SceneObject list4Obj = null!;   // for exactly four kinds
    public SceneObject list6Obj = null!;
    public bool isNeedSetUIWithRestaurantId;
    public Image? backgroundImage, buttonImage, keyImage;
    public List<Sprite> backgroundSpriteArray = [], buttonImageSpriteArray = [], keyImageSpriteArray = [];
    public List<SceneObject> titleArray = [];

    public Dictionary<int, int> RewardDict { get; set; } = [];

    public int city;
    public int restaurantId = -1;
    public int restaurantIndex = -1;

    protected static FestivalActivityData Festival => FestivalActivityData.Instance;

    /// <summary>
    /// Follows RewardDict, so it has to be read after InitRewardDict; a new dictionary can switch
    /// the shelf.
    /// </summary>
    protected SceneObject Shelf => RewardDict.Count == SmallTable ? list4Obj : list6Obj;

    public override void OnCreate() => vipButton?.Click.Add(OnVipButtonClick);

    public virtual void SetData(int restaurantId)
    {
        this.restaurantId = restaurantId;
        city = PlayerRuntimeData.PlayerSelectedWorld;
        restaurantIndex = Festival.GetActivityRestaurantIndex(restaurantId);
        InitUI();
    }

    public virtual void InitUI() { }

    /// <summary>Each restaurant of a street has a key of its own colour.</summary>
    public virtual void SetUIShowWithRestaurantId()
    {
        if (!isNeedSetUIWithRestaurantId)
            return;
        restaurantIndex = Festival.GetActivityRestaurantIndex(restaurantId);
        Dress(backgroundImage, backgroundSpriteArray);
        Dress(buttonImage, buttonImageSpriteArray);
        Dress(keyImage, keyImageSpriteArray);
        // Titles change only when the index fits the list; otherwise they stay as they were
        // instead of all being hidden.
        for (var i = 0; restaurantIndex >= 0 && restaurantIndex < titleArray.Count && i < titleArray.Count; i++)
            titleArray[i].Shown = i == restaurantIndex;

        void Dress(Image? image, List<Sprite> looks)
        {
            if (restaurantIndex >= 0 && restaurantIndex < looks.Count)
                image?.Sprite = looks[restaurantIndex];
        }
    }

    public virtual void InitRewardDict() => RewardDict = Festival.GetCanReceivedVipRewards(city, restaurantId);

    /// <summary>
    /// The scale is written even when it is 1, so that a shelf used before for a single reward at
    /// 1.5 goes back to normal size.
    /// </summary>
    public virtual void SetRewardScale() => Shelf.LocalScale = new Vector3(RewardDict.Count switch { 1 => ScaleForOne, 2 => ScaleForTwo, _ => 1 });

    public virtual void HideRewardItem()
    {
        // Both shelves are emptied because the next dictionary may choose the other one, as when
        // four kinds become five.
        foreach (var shelf in (SceneObject[])[list4Obj, list6Obj])
        {
            for (var i = 0; i < shelf.Count; i++)
                shelf[i].Shown = false;
        }
    }

    public virtual void OnVipButtonClick() { }

    /// <summary>Counts what the pass would pay, and shows it.</summary>
    protected void ShowRewards()
    {
        HideRewardItem();
        InitRewardDict();
        if (RewardDict.Count == 0)
            return;
        LayOut(playShowAnim: false);
        SetRewardScale();
    }

    /// <summary>One place for each kind of reward, in their order.</summary>
    protected void LayOut(bool playShowAnim)
    {
        itemObj.Shown = false;
        var shelf = Shelf;
        (list4Obj.Shown, list6Obj.Shown) = (shelf == list4Obj, shelf == list6Obj);
        var passed = Festival.GetActivityRestaurantPassedMaxLevel(city, restaurantId);
        var place = 0;
        foreach (var (id, count) in RewardDict)
        {
            // Children already on the shelf are used again and copies make up the rest: with five
            // kinds and four children, places 0 to 3 are reused and the fifth is a copy, which
            // stays on the shelf for later calls. Children beyond the last kind are not hidden
            // here; ShowRewards does that beforehand.
            var item = place < shelf.Count ? shelf[place] : itemObj.Copy(shelf);
            item.Shown = true;
            item.Get<ActivityMapVipBubbleItem>()?.SetData(id, count, playShowAnim, passed, city);
            place++;
        }
    }
}
