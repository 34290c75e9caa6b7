namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>One thing in the bubble over a chest.</summary>
public readonly record struct GuildTournamentInfoItem(SceneObject item)
{
    public void Show(RewardAttribute reward)
    {
        item.Child("Reward_Image")!.Get<Image>()!.Sprite = PropIcon.ById(reward.ID, PropIcon.GoldCity);
        item.Child("Reward_Text")!.Get<Label>()!.Text = $"x{reward.Count}";
    }
}
