using Tobrellan.Game.DmNetwork;

namespace Tobrellan.Game;

/// <summary>The desktop has no such service: nobody is signed in to it, and it holds no achievements.</summary>
public sealed class AppleGameCenterManager : GameCenterManager
{
    public AppleGameCenterManager() : base(new AppleGameCenterPlayer()) => ConnectToGameCenter();

    public override void ConnectToGameCenter() => Log.Info(CheckNetwork.Check() ? "get user game center information fail." : "do something to prompt player");

    public override void LoadUserAchievements() => Report("User achievement is 0");

    public override void LoadGameAchievementDescriptions() => Report("Load descriptions fail.");

    public override void UpdateUserAchievements(string id, double progress) => Report("Update achievement progress fail");

    void Report(string outcome)
    {
        if (IsConnected)
            Log.Info(outcome);
    }
}
