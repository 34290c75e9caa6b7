namespace Tobrellan.Game;

/// <summary>The way to the hours of double points.</summary>
public sealed class BattlePassDoubleRewardEnterCtr : SeasonEnter
{
    protected override string[] Templates =>
        [Pass.IsMiniPass() ? "Assets/Prefabs/BattlePass/WinDoubleEnterSpa_Season_mini.prefab" : "Assets/Activity/BattlePassEvent/CommonPrefabs/WinDoubleEnterSpa_Season.prefab"];
}
