/*
 * Tries the purchase, remembers a failure in IsOpenPromptPanel and closes either way. The prompt
 * about missing diamonds is filled at once but opens only after the question has shrunk away.
 */
namespace Tobrellan.Game;

/// <summary>Buys a booster before a level.</summary>
public class LevelSelectEnterBuyItemPanel : BuyItemQuestion
{
    public bool IsOpenPromptPanel;

    public override void Init()
    {
        base.Init();
        // A button on the panel's own object, where there is one, closes it as well.
        Get<Button>()?.Click.Add(Close);
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        SetBasetBtnInteractable();
    }

    public override void EnterBuyBtnClick()
    {
        IsOpenPromptPanel = !PropManager.PlayerBuyItem(StoreID, ItemCount, ItemCost, BoostBoughtLocation.LEVEL_START);
        if (IsOpenPromptPanel)
            PreparePrompt();
        Close();
    }

    public override void PlayReviveAnimation() => Shrink(0.5, Ease.InBack);

    public override void ReviveAnimFinishCallback()
    {
        if (IsOpenPromptPanel)
            UIManager.OpenPanel("PromptPanel");
        // Without this reset, closing the question next time without buying would open the prompt
        // again.
        IsOpenPromptPanel = false;
        base.ReviveAnimFinishCallback();
    }
}
