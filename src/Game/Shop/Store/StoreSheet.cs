using Tobrellan.Services;

namespace Tobrellan.Game;

/// <summary>The store's own question, above everything else: this product, at this price, and no real money.</summary>
public sealed class StoreSheet : Component
{
    const string Template = "Assets/CommonPanel/Prefab/Store/StoreSheet.prefab";

    public SceneObject Plate = null!;
    public GoodsPicture Picture = null!;
    public Label Title = null!;
    public Label Price = null!;
    public Button BuyBtn = null!;
    public Button CancelBtn = null!;

    Action<bool>? answered;
    bool wants;

    /// <summary>The caller hears once whether the player wants it. False when there is nowhere to ask.</summary>
    public static bool Ask(StoreProduct product, string name, Sprite? picture, Action<bool> answered)
    {
        if (World.Tagged("UICanvas") is not { } canvas || AssetsManager.LoadInstance(Template, canvas)?.Get<StoreSheet>() is not { } sheet)
            return false;
        sheet.Object.Name = nameof(StoreSheet);
        sheet.answered = answered;
        sheet.Title.Text = name != "" ? name : StoreClient.TitleOf(product);
        sheet.Price.Text = StoreClient.PriceText(product.Price);
        sheet.Picture.Show(picture ?? BuyResultDialog.AnyGoods);
        sheet.SlideIn();
        return true;
    }

    public override void OnCreate()
    {
        BuyBtn.Click.Add(Buy);
        CancelBtn.Click.Add(Decline);
    }

    public void Buy()
    {
        wants = true;
        Decline();
    }

    public void Decline()
    {
        VoiceManager.PlayTouch(true);
        Object.Destroy();
    }

    public override void OnFrame()
    {
        if (Keys.Pressed(Key.Escape))
            Decline();
    }

    // Also when it goes with its scene. Later, so that the same Esc does not close the panel below.
    public override void OnDestroy()
    {
        var (tell, answer) = (answered, wants);
        Loop.Post(() => tell?.Invoke(answer));
    }

    // From below, so that the second click of a double click on a price does not land on "Buy".
    void SlideIn()
    {
        var fader = Plate.Get<Fader>()!;
        var place = Plate.LocalPosition;
        fader.TakesTaps = false;
        Plate.LocalPosition = place - new Vector3(0, 1300, 0);
        Tweens.To(Plate, plate => plate.LocalPosition.Y, (plate, y) => plate.LocalPosition = place with { Y = y }, place.Y, 0.35).Ease(Ease.OutCubic).OnDone(() => fader.TakesTaps = true);
    }
}
