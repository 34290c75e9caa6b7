/*
 * Hands out the sprites that level buttons show, chosen by a number. An unknown number gives null
 * instead of an error, and so does a picture that was not set.
 */
namespace Tobrellan.Game;

// Pictures that the scene gives to its level buttons.
public partial class MainSceneManager
{
    public Sprite? ClockImg;
    public Sprite? RedColor;
    public Sprite? YellowColor;
    public Sprite? BlueColor;
    public Sprite? RewardKeySprite;
    public Sprite? RewardTicketSprite;
    public List<Sprite> StarList = [];
    public List<Vector2> StarsPos = [];

    public Sprite? GetClockImg() => ClockImg;

    /// <summary>
    /// Counts from 0: with three sprites in StarList, 0 to 2 find one, while -1 and 3 give null.
    /// </summary>
    public Sprite? GetLevelStarImg(int starIdx) => starIdx >= 0 && starIdx < StarList.Count ? StarList[starIdx] : null;

    public Sprite? GetLevelColorImg(int num) => num switch { 1 => RedColor, 2 => YellowColor, 3 => BlueColor, _ => null };

    public Sprite? GetLevelRewardImg(int num) => num switch { 1 => RewardKeySprite, 2 => RewardTicketSprite, _ => null };
}
