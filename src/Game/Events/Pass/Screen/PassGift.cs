using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

/// <summary>A reward on one of the pass's tracks: its dish, and whether it waits, was taken or lies behind a ticket.</summary>
public sealed class PassGift : Component
{
    const string BoxIcon = "Assets/CommonPanel/Texture/Common/Textures/Box";
    const float TakenAlpha = 0.7f, EmptyAlpha = 0.5f;

    public PassTrack Track;

    // From the template
    public Button Tap = null!;
    public Fader Dish = null!;
    public Image Icon = null!;
    public Label Count = null!;
    public SceneObject Claim = null!;      // breathes while the reward can be taken
    public SceneObject Received = null!;
    public ClipPlayer Lock = null!;

    public SeasonStageReward? Reward { get; private set; }

    /// <summary>Several things in a box that its bubble tells of.</summary>
    public bool IsBox => Reward?.type > 0;

    static BattlePassActivity Pass => BattlePassActivity.Instance;

    public void Show(NewSeasonStage stage, bool isReached)
    {
        Reward = BattlePassActivity.RewardOf(stage, Track);
        Tap.Usable = Reward is not null;
        Icon.Object.Shown = Reward is not null;
        if (Reward is null)
        {
            Dish.Alpha = EmptyAlpha;
            Count.Text = "";
            Claim.Shown = Received.Shown = Lock.Object.Shown = false;
            return;
        }
        ShowPicture(stage.stage);
        ShowState(stage.stage, isReached);
    }

    public void ShowState(int stage, bool isReached)
    {
        if (Reward is null)
            return;
        var (isOwned, isTaken) = (Pass.Owns(Track), Pass.IsTaken(stage, Track));
        Claim.Shown = isReached && isOwned && !isTaken;
        Received.Shown = isTaken;
        Dish.Alpha = isTaken ? TakenAlpha : 1;
        Lock.Object.Shown = !isOwned;
        if (!isOwned)
            Lock.Play("idle");
    }

    /// <summary>The ticket was bought: the padlock springs open and falls.</summary>
    public void OpenLock(int stage, bool isReached) => Lock.Play("dakai", 1, () => ShowState(stage, isReached));

    public void RattleLock()
    {
        if (Lock.Object.Shown)
            Lock.Play("dianji", 1, () => Lock.Play("idle"));
    }

    void ShowPicture(int stage)
    {
        if (stage == 0 && Track != PassTrack.Free)
        {
            // The first paid gift is a card of its own: frame, hearts and more.
            Icon.Sprite = SeasonPicture.Find(Track switch { PassTrack.Golden => "firstgiftgolden", PassTrack.Silver => "firstgiftsilver", _ => "firstgift" });
            Count.Text = "";
        }
        else if (IsBox)
        {
            Icon.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"{BoxIcon}{Reward!.type}.png");
            Count.Text = "";
        }
        else
        {
            Reward!.rewards![0].ShowOn(Icon);
            Count.Text = Reward.rewards[0].CountText();
        }
    }
}
