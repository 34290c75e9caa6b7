using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.DmEventsDataFileManager;

namespace Tobrellan.Game;

/// <summary>A player on a contest's board: medal or rank, picture, name, the box of his rank, and his score.</summary>
public class ContestRow : Component
{
    const string Effect = "Assets/Prefabs/Rank/GoldenHatRankItemAnim";
    const int Medals = 3;
    const double CountSeconds = 0.9;

    static readonly string[] grounds = ["gold", "silver", "bronze"];
    static readonly Color cocoa = Color.Parse("#4E2D26");

    // From the template
    public SceneObject Back = null!;   // all that is seen; it moves in a climb
    public Image Ground = null!, Medal = null!;
    public Label RankTxt = null!, NameTxt = null!, ScoreTxt = null!;
    public SceneObject PhotoNode = null!;
    public Button Box = null!;
    public GetScoreAnimation? Gain;

    public int Rank;
    public int Score;
    public string? PlayFabId;

    RankBoard board = null!;
    SceneObject? effect;
    Canvas? canvas;
    (string? Url, int Frame) picture;

    public bool IsOwn => PlayFabId == Global.FBPFmanager.GetLocalPlayFabID();

    public void Fill(RankBoard board, int rank, UserEventsGroup user)
    {
        (this.board, Rank, Score, PlayFabId, picture) = (board, rank, user.Score, user.UserId, (user.AvatarUrl, user.AvatarFrame));
        Ground.Sprite = Assets.Load<Sprite>("art/contest/row-" + (IsOwn ? "own" : rank <= Medals ? grounds[rank - 1] : "plain"));
        Medal.Object.Shown = rank <= Medals;
        if (rank <= Medals)
            Medal.Sprite = Assets.Load<Sprite>($"art/meta/medal-{rank}");
        RankTxt.Text = $"{rank}";
        ShowScore(Score);
        ShowName(IsOwn ? PlayerRuntimeData.PlayerLocalName() : user.UserName);
        ShowPhoto();
        Box.Object.Shown = board.HasBox(rank);
        ShowBox();
        Box.Click.Clear();
        Box.Click.Add(() => this.board.ShowPrizes(this));
    }

    /// <summary>The player's own stands open once he has what was in it.</summary>
    internal void ShowBox() => Box.Get<Image>()!.Sprite = Assets.Load<Sprite>($"art/contest/box-{BoxOf(Rank)}{(IsOwn && board.IsClaimed ? "-open" : "")}");

    /// <summary>1 for the winner's, then for ranks 2 and 3, 4 to 6, and all others.</summary>
    public static int BoxOf(int rank) => rank switch { 1 => 1, 2 or 3 => 2, >= 4 and <= 6 => 3, _ => 4 };

    /// <summary>Without the others nobody knows the player's place.</summary>
    public void ShowOffline(int score)
    {
        PlayFabId = Global.FBPFmanager.GetLocalPlayFabID();
        Ground.Sprite = Assets.Load<Sprite>("art/contest/row-own");
        Medal.Object.Shown = false;
        RankTxt.Text = "--";
        Box.Object.Shown = false;
        ShowScore(score);
        ShowName(PlayerRuntimeData.PlayerLocalName());
        ShowPhoto();
    }

    public void ShowScore(int score) => ScoreTxt.Text = $"{score}";

    /// <summary>What the last win brought jumps out of the score, and the number follows.</summary>
    public void CountUp(int gain, Action done)
    {
        Gain?.PlayGetScoreAnim(gain);
        ShowScore(Score - gain);
        Tweens.Value((float)(Score - gain), Score, CountSeconds, now => ShowScore((int)MathF.Round(now))).Delay(0.5).Owner(this).OnDone(done);
    }

    void ShowName(string? name)
    {
        NameTxt.Text = name ?? "";
        Common.CheckPlayerNameColor(NameTxt, picture.Frame, false);
        var shines = picture.Frame >= 1;
        NameTxt.Get<Outline>()!.Enabled = shines;
        if (!shines)
            NameTxt.Tint = cocoa;
    }

    void ShowPhoto()
    {
        if (!Common.CheckAndSetPlayerLocalPhoto(PhotoNode, picture.Url, PlayFabId, picture.Frame))
            Global.FBPFmanager.DownLoadSinglePlayerPic(picture.Url, PlayFabId, id =>
            {
                if (id == PlayFabId && PhotoNode.Live() is { } node)
                    Common.CheckAndSetPlayerLocalPhoto(node, picture.Url, PlayFabId, picture.Frame);
            });
    }

    // The climb

    /// <summary>Above the other rows, with a tail of light.</summary>
    internal void Lift(int order)
    {
        effect = AssetsManager.LoadInstance(Effect, Back);
        canvas = Back.Add<Canvas>();
        (canvas.OwnSorting, canvas.Layer, canvas.Order) = (true, Common.SortLayerUI, order);
    }

    internal void StopTail()
    {
        if (effect.Live()?.Child("Tail")?.Get<Particles>() is { } tail)
            tail.Stop();
    }

    internal void Lower() => canvas.Live()?.Destroy();

    internal void Burst()
    {
        effect.Live()?.Child("BoomPs")?.Get<Particles>()?.Play();
        VoiceManager.PlayTopRankItemMoveDown(true);
    }
}
