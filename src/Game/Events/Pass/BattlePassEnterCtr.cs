/*
 * Names two prefabs for the season's entrance from the pass's theme and event id, and forwards the
 * locally added score to the animation under the spawned object, if there is one.
 */
namespace Tobrellan.Game;

/// <summary>The way to the season pass.</summary>
public sealed class BattlePassEnterCtr : SeasonEnter
{
    const string Seasons = "Assets/Activity/BattlePassEvent/BattlePass";
    const int LastWithOwnIcon = 110;

    /// <summary>
    /// Event 110 still takes the mini prefab, 111 the common one.
    /// </summary>
    protected override string[] Templates =>
    [
        $"{Seasons}Prefabs_{Pass.ThemePart}/BattlePassEnterSpa_Season_{Pass.ThemePart}.prefab",
        Pass.localEventId > LastWithOwnIcon ? $"{Seasons}Prefab_Common/BattlePassEnterSpa_Season_Common.prefab" : "Assets/Prefabs/BattlePass/BattlepassEnterSpa_Season_mini.prefab",
    ];

    public GetScoreAnimation? aniCtr => spaObj.Live()?.GetBelow<GetScoreAnimation>();

    public void PlayGetScoreAnim() => aniCtr?.PlayGetScoreAnim(Pass.localAddScore);
}
