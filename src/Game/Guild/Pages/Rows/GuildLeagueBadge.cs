using Tobrellan.Game.GuildTournamentSystem;

namespace Tobrellan.Game.GuildSystem;

/// <summary>The badge of a guild's league. A tap tells its name, the next one anywhere closes the bubble.</summary>
public class GuildLeagueBadge : Component
{
    const string Picture = "Assets/Activity/GuildTournament/Textures/AssetBundle/Badge/guildtournament_badge_";

    // From the template
    public Image League_Image = null!;
    public UIBubbleHandle League_Bubble = null!;

    int text;

    public override void OnCreate() => League_Image.Object.Get<Button>()!.Click.Add(Tell);

    /// <summary>A guild that has not played yet has no badge.</summary>
    public void Show(int level)
    {
        League_Bubble.Clear();
        League_Image.Object.Shown = GuildTournamentManager.Instance.DataLeagueLevelDict.TryGetValue(level, out text);
        if (League_Image.Object.Shown)
            League_Image.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"{Picture}{level}.png");
    }

    void Tell()
    {
        VoiceManager.PlayTouch(true);
        League_Bubble.Setup(GuildWords.Of(text), null);
    }
}
