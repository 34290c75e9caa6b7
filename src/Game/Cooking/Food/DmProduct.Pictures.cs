using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// Which picture of the food is shown. Arrays hold 3 for the levels, 6 for food of two parts, or 9 for two levels.
public partial class DmProduct
{
    // These look as their partner's level has it.
    static readonly Dictionary<int, int> partners = new()
    {
        [2003609] = 2003608,
        [2070604] = 2070605,
        [2070606] = 2070607,
        [2071704] = 2071705,
        [2071706] = 2071707,
        [2072809] = 2072808,
        [2074104] = 2074105,
        [2074106] = 2074107,
        [2074604] = 2074605,
        [2074606] = 2074607,
    };

    public Sprite?[] NormalSprites = [];
    public Sprite?[] CustomerSprites = [];   // in an order bubble
    public Vector3 CustomerSprChange;
    public Sprite?[] CombineSprites = [];
    public Sprite?[] WorkingSprites = [];
    public Sprite?[] BurnedSprites = [];
    public Sprite?[] OnGridironSprites = [];
    public Sprite?[] FreshSprites = [];
    public Sprite?[] OnTowerSprites = [];

    static bool FollowsNumberedDevice(int food) => Region is 8 or 707 or 721 && food == 1;

    // Part 0 is the food, part 1 the second half of food that has two.
    void Show(Sprite?[] pictures, int index, int part = 0)
    {
        if (part < productSRenderers.Count && index >= 0 && index < pictures.Length)
            productSRenderers[part].Sprite = pictures[index];
    }

    void ShowParts(Sprite?[] pictures, int level)
    {
        Show(pictures, level - 1);
        Show(pictures, level + 2, part: 1);
    }

    int PartnerLevel(int partner) => DeviceLevelOfTable(partner);

    /// <summary>The food within a finished dish, or in a guest's bubble.</summary>
    public void SetProductSprite(int menuProductId, bool isMenu)
    {
        if (isMenu)
            BecomePicture();
        var level = SPCtrByDevID ? DeviceLevelOfTable(OfDeviceID) : IngredientLevel;
        var inBubble = isMenu && CustomerSprites.Length > 0 ? CustomerSprites : NormalSprites;
        switch (NormalSprites.Length)
        {
            case 0:
                if (productSRenderers is [var picture, ..])
                    picture.Sprite = null;
                break;
            case 3 when Region == 7 && IngredientGameID is 4 or 7 or 8 or 9:
                Show(OnTowerSprites, level - 1);
                break;
            case 3 when inBubble == NormalSprites && FollowsNumberedDevice(IngredientGameID):
                Show(NormalSprites, (OfDeviceLevel = DeviceLevel(OfDeviceID)) - 1);
                break;
            case 3:
                Show(inBubble, level - 1);
                break;
            case 6:
                ShowParts(inBubble, level);
                break;
            case 9 when Region == 18:
                Show(NormalSprites, (3 * (DeviceLevelOfTable(DeviceID) - 1)) + IngredientLevel - 1);
                break;
            case 9 when Region != 7:
                ShowOfTwoLevels(NormalSprites, menuProductId, withJam: true);
                break;
        }
    }

    void BecomePicture()
    {
        IsCompleted = true;
        IsCanBurn = false;
        if (Region == 15 && IngredientGameID is 12 or 13 && productAni is not null && ownPicture is { } picture)
            picture.Enabled = false;
        if (Region == 15 && IngredientGameID == 1 && Child("normalSpAni") is { } steam)
            steam.Shown = false;
        if (UseSpriteInMenu && productAni is not null)
            productAni.Shown = false;
    }

    /// <summary>Nine pictures: the food's level and that of what lies below it in the dish.</summary>
    void ShowOfTwoLevels(Sprite?[] pictures, int dish, bool withJam)
    {
        var foods = CDManager.Data<IngredientInfoTable>();
        var parts = CDManager.Data<DishInfoTable>().GetComponentIngredient(dish);
        if (parts.Count == 0)
            return;
        var below = -1;
        if (Region is 9 or 744)
        {
            below = FoodLevel(foods.GetIngredientSunID(parts[0]));
        }
        else if (withJam && Region == 40 && IngredientGameID is 7 or 8)
        {
            below = DeviceLevel(8);
        }
        else
        {
            var here = parts.FindLastIndex(part => foods.GetIngredientSunID(part) == IngredientGameID);
            if (here > 0)
                below = FoodLevel(foods.GetIngredientSunID(parts[here - 1]));
        }
        if (below > 0)
            Show(pictures, (3 * (IngredientLevel - 1)) + below - 1);
    }

    void ShowWorkingPicture()
    {
        if (OfDeviceID == 2001910)
            Show(WorkingSprites, DeviceLevelOfTable(OfDeviceID) - 1);
        else if (DeviceID is 2000901 or 2074401)
            Show(WorkingSprites, (OfDeviceLevel = DeviceLevel(OfDeviceID)) - 1);
        else if (DeviceID is 2070407 or 2075107)
            Show(WorkingSprites, (OfDeviceLevel = DeviceLevelOfTable(OfDeviceID)) - 1);
        else if (partners.TryGetValue(DeviceID, out var partner))
            Show(WorkingSprites, (OfDeviceLevel = PartnerLevel(partner)) - 1);
        else
            Show(WorkingSprites, IngredientLevel - 1);
    }

    void ShowDonePicture()
    {
        if (OfDeviceID is 2001910 or 2070407 or 2075107)
        {
            Show(NormalSprites, DeviceLevelOfTable(OfDeviceID) - 1);
            return;
        }
        if (partners.TryGetValue(OfDeviceID, out var partner))
        {
            Show(NormalSprites, PartnerLevel(partner) - 1);
            return;
        }
        switch (OfDeviceID, IngredientGameID)
        {
            case (2005805, 11):
                Show(NormalSprites, DeviceLevelOfTable(2005805) - 1);
                return;
            case (2006006, 9):
                Show(NormalSprites, (3 * (IngredientLevel - 1)) + DeviceLevelOfTable(2005805) - 1);
                return;
        }

        var level = SPCtrByDevID ? DeviceLevel(OfDeviceID) : IngredientLevel;
        var place = Object.GetAbove<DmProductContainer>();
        var onTower = place is { IsTower: true };
        switch (NormalSprites.Length)
        {
            case 3 when OnGridironSprites.Length > 0:
                if (place is { IsProduct: true })
                {
                    Show(NormalSprites, level - 1);
                    CheckProductAni(false);
                }
                else
                {
                    Show(onTower ? OnTowerSprites : OnGridironSprites, level - 1);
                }
                break;
            case 3 when OnTowerSprites.Length > 0 && onTower:
                Show(OnTowerSprites, level - 1);
                break;
            case 3 when OnTowerSprites.Length == 0 && FollowsNumberedDevice(IngredientGameID):
                Show(NormalSprites, (OfDeviceLevel = DeviceLevel(OfDeviceID)) - 1);
                break;
            case 3:
                Show(NormalSprites, level - 1);
                break;
            case 6:
                ShowParts(NormalSprites, level);
                break;
            case 9:
                var pictures = onTower && Region is 9 or 744 ? OnTowerSprites : NormalSprites;
                ShowOfTwoLevels(pictures, Object.GetAbove<IngredientGroup>()?.GetProductGroupID() ?? 0, withJam: false);
                break;
        }
    }

    /// <summary>False when the device's own rule has shown all there is to show.</summary>
    bool ShowBurntPicture(bool isTimeOut)
    {
        if (OfDeviceID is 2001910 or 2070407 or 2075107)
        {
            Show(BurnedSprites, DeviceLevelOfTable(OfDeviceID) - 1);
            return false;
        }
        if (partners.TryGetValue(OfDeviceID, out var partner))
        {
            var level = PartnerLevel(partner);
            if (OfDeviceID is 2003609 or 2072809)
                OfDeviceLevel = level;
            Show(BurnedSprites, level - 1);
            return false;
        }
        if (OfDeviceID is 2003601 or 2072801)
        {
            IngredientLevel = FoodLevel(2);
            Show(BurnedSprites, IngredientLevel - 1);
            ShowPictureInsteadOfClip();
            if (OfDeviceID == 2003601 && Child("SPAni_2") is { } second)
                second.Shown = false;
            return false;
        }

        SetBurnedSprites();
        switch (Region, IngredientGameID)
        {
            case (1, 1):
                ShowPictureInsteadOfClip();
                break;
            case (3, 1):
                Object.LocalScale = Vector3.One;
                break;
            case (9 or 744, 1) when isTimeOut:
                Object.GetAbove<IBurnsWithFood>()?.CtrlBurnPs(true);
                Show(BurnedSprites, OfDeviceLevel - 1);
                break;
            case (31, _) when isTimeOut && OfDeviceID == 2003106 && productAni is not null:
                PlayProductBurnDrangonBonesAnim();
                break;
        }
        return true;
    }

    void ShowPictureInsteadOfClip()
    {
        if (productAni is not null)
            productAni.Shown = false;
        if (ownPicture is { } picture)
            picture.Enabled = true;
    }

    public void SetBurnedSprites()
    {
        if (BurnedSprites.Length == 0 || productSRenderers is not [var picture, ..])
            return;
        Tweens.Kill(picture);
        Show(BurnedSprites, IngredientLevel - 1);
        picture.Tint = Color.White;
    }

    /// <summary>Raw, on a place that collects food to cook it together.</summary>
    public void BeWaitingCookShowFreshImg(int firstGameId)
    {
        if (FreshSprites.Length == 9)
            Show(FreshSprites, (3 * (IngredientLevel - 1)) + FoodLevel(firstGameId) - 1);
        else if (FreshSprites.Length == 3)
            Show(FreshSprites, IngredientLevel - 1);
    }
}
