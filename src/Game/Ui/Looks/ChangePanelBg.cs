/*
 * Swaps pictures by rewriting their names: ChangeBg takes the name of the current sprite, replaces
 * its last character with the difficulty and loads the result from the folder of the panel or the
 * shared one. ChangeTitleTxt colours a title to match the level. Both leave tournament levels as
 * they are.
 */
namespace Tobrellan.Game;

/// <summary>Gives the panels around a level the pictures of its difficulty: "title_0" becomes "title_2".</summary>
public class ChangePanelBg : Singleton<ChangePanelBg>
{
    public enum EChangeBg
    {
        ECB_LevelSelectInfo,
        ECB_Pause,
        ECB_Target,
        ECB_LeaderBoard,
        ECB_Interaction,
        ECB_GetScoreAnim,
    }

    const string Folder = "Assets/CommonPanel/Texture/ChangePanelBg/";

    public const string CommonPath = Folder + "Change_Common/";
    public const string LevelSelctPath = Folder + "Change_LevelSelectInfo/";
    public const string PausePath = Folder + "Change_Pause/";
    public const string TargetPath = Folder + "Change_TargetLoding/";
    public const string LeaderBoardPath = Folder + "Change_LeaderBoard/";
    public const string InteractionPath = Folder + "Change_Interaction/";
    public const string GetScoreAnimHudImgPath = "Assets/Common/Textures/ScoreRank/GetScoreAnimPanel/";

    const int Tournament = 1;

    /// <summary>
    /// Indexed by EChangeBg, so both must keep the same order.
    /// </summary>
    static readonly string[] folders = [LevelSelctPath, PausePath, TargetPath, LeaderBoardPath, InteractionPath, GetScoreAnimHudImgPath];
    static readonly Color titleBrown = new(174 / 255f, 74 / 255f, 25 / 255f);

    /// <summary>Pictures that all kinds of panels share.</summary>
    public List<string> CommonSpriteName = ["title_", "close_"];

    /// <summary>
    /// Without a level the pattern fails, and that counts as no tournament.
    /// </summary>
    static bool IsTournament => PlayerRuntimeData.LevelInfo is { levelType: Tournament };

    public void ChangeBg(string difference, EChangeBg ecb, IReadOnlyList<SceneObject?> objects)
    {
        if (IsTournament)
            return;
        var folder = (int)ecb >= 0 && (int)ecb < folders.Length ? folders[(int)ecb] : "";
        foreach (var thing in objects)
        {
            // Objects that are gone, or have no image or no sprite, are passed over; the rest
            // still change.
            if (thing.Live()?.Get<Image>() is not { Sprite: { } sprite } image)
                continue;
            // Cuts anything from "(" on, then the last character: "title_0(1)" gives "title_", and
            // with difficulty "2" the shared folder is asked for "title_2.png". Just one character
            // goes, so the number in the name must have one digit.
            var stem = sprite.Name.Split('(')[0] is { Length: > 0 } name ? name[..^1] : "";
            var place = CommonSpriteName.Contains(stem) ? CommonPath : folder;
            if (AssetsManager.LoadSpriteFromSpriteAtlas($"{place}{stem}{difference}.png") is not { } picture)
            {
                // A missing picture ends the whole call: objects before it have changed, those
                // after it keep their old picture.
                Log.Error($"There is no picture {place}{stem}{difference}");
                return;
            }
            image.Sprite = picture;
        }
    }

    public void ChangeTitleTxt(Label text)
    {
        if (IsTournament)
            return;
        CDoTween.Common.delayCallLinkObj(text.Object, 0.1f, () =>
        {
            // Read when the delay is over, not when the method is called. Difficulty 0 gives
            // brown; anything else, a missing level included, gives white and the DifficultLevel
            // style.
            if (PlayerRuntimeData.LevelInfo is { diff: 0 })
            {
                text.Tint = titleBrown;
                return;
            }
            text.Tint = Color.White;
            text.Get<BtnTxtAddShadowOutline>()?.SetNewBtnColor(BtnColorType.DifficultLevel);
        });
    }
}
