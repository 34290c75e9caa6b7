namespace Tobrellan.Game;

// Which picture of the food is shown. Arrays hold one for each level.
public partial class DmProduct
{
    public Sprite?[] NormalSprites = [];
    public Sprite?[] CustomerSprites = [];   // in an order bubble
    public Vector3 CustomerSprChange;
    public Sprite?[] CombineSprites = [];
    public Sprite?[] WorkingSprites = [];
    public Sprite?[] BurnedSprites = [];
    public Sprite?[] OnGridironSprites = [];   // done, but still on the fire
    public Sprite?[] FreshSprites = [];
    public Sprite?[] OnTowerSprites = [];

    int LevelOfLooks => SPCtrByDevID ? OfDeviceLevel = LevelOfDevice(OfDeviceID) : IngredientLevel;

    void Show(Sprite?[] pictures)
    {
        if (ownPicture is { } picture && pictures.Length > 0)
            picture.Sprite = pictures[Math.Clamp(LevelOfLooks, 1, pictures.Length) - 1];
    }

    /// <summary>The food within a finished dish, or in a guest's bubble.</summary>
    public void SetProductSprite(int menuProductId, bool isMenu)
    {
        if (isMenu)
            BecomePicture();
        Show(isMenu && CustomerSprites.Length > 0 ? CustomerSprites : NormalSprites);
    }

    void BecomePicture()
    {
        IsCompleted = true;
        IsCanBurn = false;
        if (UseSpriteInMenu && productAni is not null)
            productAni.Shown = false;
    }

    void ShowDonePicture()
    {
        var place = Object.GetAbove<DmProductContainer>();
        if (place is { IsTower: true } && OnTowerSprites.Length > 0)
            Show(OnTowerSprites);
        else
            Show(place is { IsProduct: true } || OnGridironSprites.Length == 0 ? NormalSprites : OnGridironSprites);
        if (place is { IsProduct: true })
            CheckProductAni(false);
    }

    public void SetBurnedSprites()
    {
        if (BurnedSprites.Length == 0 || ownPicture is not { } picture)
            return;
        Tweens.Kill(picture);
        Show(BurnedSprites);
        picture.Tint = Color.White;
    }

    /// <summary>Raw, on a place that collects food to cook it together.</summary>
    public void BeWaitingCookShowFreshImg(int firstGameId) => Show(FreshSprites);
}
