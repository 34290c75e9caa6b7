namespace Tobrellan.Game;

/// <summary>Answers at a button whose price is too high, as long as there is no shop to send the player to.</summary>
static class DiamondHint
{
    const int HintText = 204514;

    /// <summary>False when there is a shop.</summary>
    public static bool Answers(Button button, int price)
    {
        if (!ComingSoon.Lacks("ShopPanel"))
            return false;
        var bubble = button.Child("LimitItem")!;
        bubble.Child("LimitTxt")!.Get<Label>()!.Text = string.Format(LanguageManager.Instance.GetText(HintText), price - PlayerRuntimeData.PlayerDiamons());
        bubble.Get<LimitItemAni>()!.ShowBtnAni();
        return true;
    }
}
