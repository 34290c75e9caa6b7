namespace Tobrellan.Game;

/// <summary>Dialogs over a level wear the colours of its difficulty.</summary>
public static class LevelDress
{
    public static int Difficulty => GameModeBase.LevelInfo?.diff ?? 0;

    public static void PutOn(SceneObject? title, params SceneObject?[] parts)
    {
        var looks = ChangePanelBg.Instance;
        looks.ChangeBg($"{Difficulty}", ChangePanelBg.EChangeBg.ECB_Pause, [title, .. parts]);
        // Easy levels keep the white letters of the ribbon.
        if (Difficulty > 0 && title?.GetBelow<Label>(true) is { } words)
            looks.ChangeTitleTxt(words);
    }
}
