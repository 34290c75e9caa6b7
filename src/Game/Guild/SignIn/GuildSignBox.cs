/*
 * Draws one reward box and plays its rattle, its burst and its tip. Fill sets what stays the same,
 * Show sets the state and may be called after each refresh, and Burst plays the opening. The box
 * decides nothing about claims: the page tells it the state and passes in what happens when it
 * opens.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game.GuildSystem;

/// <summary>A box on the bar of the guild's score.</summary>
public sealed class GuildSignBox : Component
{
    const string Props = "Assets/Common/Textures/PropIcons/Icons/Prop/Normal/";

    // Parts of the template
    public Button BoxBtn = null!;
    public Image BoxImage = null!;
    public SceneObject GetImg = null!, Ready = null!, RewardTips = null!;
    public Label ScoreTxt = null!;

    bool isReady;

    public void Fill(int number, int score, List<BonusItem> items)
    {
        ScoreTxt.Text = $"{score}";
        BoxImage.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"{CommonDefine.Common.GuildSignIconPath}{number}.png");
        // Ends at the first PropItem child that the template lacks; slots beyond the items are
        // hidden, and items beyond the slots are not shown.
        for (var i = 0; RewardTips.Child($"group/PropItem_{i + 1}") is { } item; i++)
        {
            item.Shown = i < items.Count;
            if (!item.Shown)
                continue;
            item.Get<Image>()!.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"{Props}{CDManager.Data<BoosterInfoTable>().GetPropUseImgByID(items[i].itemId, true)}.png");
            item.Child("Text")!.Get<Label>()!.Text = $"X{items[i].param}";
        }
    }

    public void Show(bool isClaimed, bool isReady)
    {
        CommonDefine.Common.setImgGray(BoxImage, isClaimed);
        GetImg.Shown = isClaimed;
        Ready.Shown = isReady;
        // An unchanged state leaves the running rattle alone, so repeated refreshes do not start
        // it over.
        if (this.isReady == isReady)
            return;
        this.isReady = isReady;
        var box = BoxImage.Object;
        // The rattle may stop at any angle, so the box is set straight and to full size after the
        // kill.
        Tweens.Kill(box);
        (box.LocalAngles, box.LocalScale) = (Vector3.Zero, Vector3.One);
        if (!isReady)
            return;
        // It rattles, rests, and rattles again.
        Tweens.Line(box)
            .Then(box.TurnTo(7, 0.08)).Then(box.TurnTo(-7, 0.12)).Then(box.TurnTo(5, 0.12)).Then(box.TurnTo(-5, 0.12)).Then(box.TurnTo(0, 0.08))
            .Wait(1.2).Loops(0);
    }

    /// <summary>It swells, gives what it holds, and is empty for today.</summary>
    public void Burst(Action open)
    {
        // Ends the rattle and keeps the box in colour until the swelling is over.
        Show(isClaimed: false, isReady: false);
        var box = BoxImage.Object;
        // It grows to 1.5 in 0.2 seconds, calls open at its largest, shrinks in another 0.2, and
        // only then looks claimed.
        Tweens.Line(box).Then(box.ScaleTo(1.5f, 0.2)).Do(open).Then(box.ScaleTo(1, 0.2)).OnDone(() => Show(isClaimed: true, isReady: false));
    }

    public void ShowTip(bool isShown)
    {
        // Stops a closing under way, whose end would hide a tip that has just been opened again.
        Tweens.Kill(RewardTips);
        if (isShown)
        {
            RewardTips.Shown = true;
            RewardTips.LocalScale = Vector3.Zero;
            CDoTween.Common.ShowNormalScaleShake(RewardTips, null);
        }
        else
        {
            RewardTips.ScaleTo(0, 0.2).OnDone(() => RewardTips.Shown = false);
        }
    }
}
