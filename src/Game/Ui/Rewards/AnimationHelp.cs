namespace Tobrellan.Game;

[Pending]
public static partial class AnimationHelp
{
    public static void ShowGiftRewardsAnimNew(List<int> items, List<int> counts, int giftAnimIndex, Action? endCallback, Action? flyEndCallback, Action? showGiftCallback) { }
}
