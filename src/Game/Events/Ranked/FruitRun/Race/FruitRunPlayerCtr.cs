namespace Tobrellan.Game;

/// <summary>A runner on his lane. How far he has come tells how far to the right he is: the first of the group stands at 70 % of the way.</summary>
public class FruitRunPlayerCtr : Component
{
    public const float ANI_DUR_SCALE = 0.2f, ANI_DUR_MOVE = 2;
    public const float TRACK_PADDING_LEFT = 226, TRACK_PADDING_RIGHT = 379;

    const float ViewWidth = 2731, Start = TRACK_PADDING_LEFT + 200, LeaderAt = 0.7f, ScoreBeside = 340;
    const float BehindFinish = 2400, ScoreBesideName = -745;   // from the lane's left end and from its middle
    const string Folder = "Assets/Activity/ActivityForFruitRun/Prefabs/";

    /// <summary>By the number of the fruit.</summary>
    public static readonly string[] FruitPrefabPathDic = ["Strawberry", "Eggplant", "Lemon", "Pitaya", "Pineapple", "Radish", "Banana", "Apple"];

    // From the template
    public SceneObject AnimRoot = null!;
    public FruitRunFlashArrowCtr flash1 = null!, flash2 = null!;

    /// <summary>The bubble with the metres. It stands before all runners, so it is no child of this one.</summary>
    public SceneObject pop1 = null!;

    Label scoreValueText1 = null!;
    SpineAnimCtrl? runner;
    int currentDisplayScore;
    bool hasArrived;

    /// <summary>In the scene, for the lesson.</summary>
    public Vector3 Middle => AnimRoot.ToWorldPoint(new(0, 130, 0));

    /// <summary>Where the lesson points for the metres.</summary>
    public Vector3 ScorePlace => pop1.Position;

    public void Wear(SceneObject pop)
    {
        pop1 = pop;
        scoreValueText1 = pop.Child("ScoreText")!.Get<Label>()!;
    }

    public override void OnLateFrame() =>
        pop1.Position = hasArrived ? Object.Parent!.ToWorldPoint(new(ScoreBesideName, 0, 0)) : AnimRoot.ToWorldPoint(new(ScoreBeside, 70, 0));

    public void Init()
    {
        Tweens.Kill(Object);
        hasArrived = false;
        Object.LocalScale = pop1.LocalScale = Vector3.Zero;
        flash1.StopCheck();
        flash2.StopCheck();
    }

    public void ShowInCompetitionPanel(int playerIndex, int score, Action? onShow)
    {
        Init();
        SetPlayerAsset(playerIndex);
        ShowScore(score);
        Object.Box!.Offset = CaculatePosi(score);
        runner?.PlaySpineAnim("run1", isLoop: true);
        Tweens.Line(Object).Then(Object.ScaleTo(1, ANI_DUR_SCALE).Ease(Ease.OutBack)).Then(pop1.ScaleTo(1, ANI_DUR_SCALE)).OnDone(() => onShow?.Invoke());
    }

    /// <summary>The race is over: he rests behind the finish, if not on the podium, and his metres stand beside his name.</summary>
    public void ShowInSettlementPanel(int playerIndex, int score, bool isOnPodium)
    {
        Init();
        hasArrived = true;
        ShowScore(score);
        var line = Tweens.Line(Object).Then(pop1.ScaleTo(1, ANI_DUR_SCALE));
        if (isOnPodium)
            return;
        SetPlayerAsset(playerIndex);
        Object.Box!.Offset = new(BehindFinish, 0);
        runner?.PlaySpineAnim("idle", isLoop: true);
        line.With(Object.ScaleTo(1, ANI_DUR_SCALE).Ease(Ease.OutBack));
    }

    /// <summary>Makes up the ground that was gained since the player looked last.</summary>
    public void QuiklyRun(int score, Action? onFinished)
    {
        Tweens.Kill(Object, complete: true);
        runner?.PlaySpineAnim("run2", isLoop: true);
        flash1.StartCheck();
        flash2.StartCheck();
        var from = currentDisplayScore;
        Tweens.Value(from, score, ANI_DUR_MOVE, value => ShowScore((int)value)).Owner(this);
        Object.OffsetXTo(CaculatePosi(score).X, ANI_DUR_MOVE).Ease(Ease.InOutSine).OnDone(() =>
        {
            ShowScore(score);
            runner?.PlaySpineAnim("run1", isLoop: true);
            flash1.StopCheck();
            flash2.StopCheck();
            onFinished?.Invoke();
        });
    }

    public static Vector2 CaculatePosi(int score)
    {
        var best = FruitRunActivity.Instance.GetGroupMaxScore();
        return new(best == 0 ? Start : (ViewWidth - TRACK_PADDING_LEFT - TRACK_PADDING_RIGHT) * LeaderAt / best * score + Start, 0);
    }

    public void SetPlayerAsset(int index) => runner = Stand(AnimRoot, index);

    /// <summary>Puts a fruit on a place, instead of the one that stood there.</summary>
    public static SpineAnimCtrl? Stand(SceneObject place, int index)
    {
        for (var i = place.Count - 1; i >= 0; i--)
            place[i].Destroy();
        var name = FruitPrefabPathDic.ElementAtOrDefault(index) ?? FruitPrefabPathDic[0];
        return AssetsManager.LoadInstance($"{Folder}{name}.prefab", place)?.Get<SpineAnimCtrl>();
    }

    void ShowScore(int score)
    {
        if (score != currentDisplayScore || scoreValueText1.Text == "")
            scoreValueText1.Text = $"{score}m";
        currentDisplayScore = score;
    }
}
