/*
 * Shows one booster on a card that slides in from the side and drops out below the screen.
 * SetPropID must be called before Open, which reads PropID and PropIsLock to choose between the
 * explanation and the unlocking level. Both the card and the panel's own button lead to Close.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A card that tells what a booster does, or from which level on. Any tap puts it away.</summary>
public class PropInfoPanel : WinBase
{
    const int FromLevelText = 200236;
    const float BelowScreen = -1500;

    // From the template
    public Button BGBtn = null!;
    public Image PropImg = null!;
    public Label PropNameTxt = null!, InfoTxt = null!;

    public int PropID;
    public bool PropIsLock;

    SceneObject Card => BGBtn.Object;

    public void SetPropID(int PropID, bool IsLock) => (this.PropID, PropIsLock) = (PropID, IsLock);

    public override void Init()
    {
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Top"));
        BGBtn.Click.Add(Close);
        Get<Button>()?.Click.Add(Close);
    }

    public override void Open()
    {
        base.Open();
        var (boosters, words) = (CDManager.Data<BoosterInfoTable>(), LanguageManager.Instance);
        // Id 0 has no picture, so the image is emptied instead of keeping the last booster's.
        PropImg.Sprite = PropID == 0 ? null : LevelIcons.BigProp(PropID);
        PropNameTxt.Text = words.GetText(boosters.GetPropNameID(PropID));
        InfoTxt.Text = PropIsLock
            ? string.Format(words.GetText(FromLevelText), LevelInfoTable.GetMainLevel(boosters.GetUsableMinLevel(PropID)))
            : words.GetText(boosters.GetPropExplainID(PropID));
        PlayOpenAnimation();
    }

    public override void PlayOpenAnimation()
    {
        Object.Shown = true;
        PanelOpening();
        Shade.FadeIn(mPanelImg, 0.2);
        Tweens.Kill(Card);
        // The whole position is set anew, because the last exit left the card at BelowScreen.
        Card.LocalPosition = new(Object.Box!.High, 0);
        Card.MoveLocalTo(Vector3.Zero, 0.2).Ease(Ease.OutCirc).OnDone(() =>
        {
            SetBasetBtnInteractable();
            OpenAnimFinishCallback();
        });
    }

    public override void Close()
    {
        if (!IsOpened)
            return;
        // A tap during the slide finishes it at once, so the two moves do not pull at the same
        // card.
        Tweens.Kill(Card, complete: true);
        base.Close();
        PlayReviveAnimation();
    }

    public override void PlayReviveAnimation()
    {
        Shade.FadeOut(mPanelImg, 0.5);
        Card.MoveLocalYTo(BelowScreen, 0.5).Ease(Ease.InBack).OnDone(() =>
        {
            // Hidden only after the drop, or the animation would not be seen.
            Object.Shown = false;
            ReviveAnimFinishCallback();
        });
    }
}
