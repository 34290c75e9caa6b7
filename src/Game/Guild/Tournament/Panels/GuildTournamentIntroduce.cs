/*
 * Shows the leagues first, slides to the challenge page on a tap and closes on the next. The field
 * btnAction holds what a tap or the back key does now, and is null while the page turns, so early
 * taps are ignored. Open only registers messages and plays the animation; the pages appear with
 * the "Setup" message.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GuildSystem;
using Action = System.Action;

namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>Two pages about the tournament: the leagues, and how a guild gets on. A tap leads on.</summary>
public class GuildTournamentIntroduce : OverGuildPanel
{
    public const string Messages = "GuildTournamentIntroduce";

    const int ReadLesson = 2481, NextLesson = 24;
    const float Drop = 75;
    const double Turn = 0.5;

    // From the template
    public SceneObject contentRankTra = null!, contentRankListTra = null!, contentChallengeTra = null!;
    public Image contentChallengeUpScoreImg = null!, contentChallengeDownScoreImg = null!;
    public Fader tipsRankCag = null!, tipsChallengeCag = null!;
    public SceneObject pagingOneTra = null!, pagingTwoTra = null!, pagingOnImg = null!, pagingOffImg = null!;
    public Button pageBtn = null!;

    readonly List<GuildTournamentIntroduceItem> rankItem = [];
    Action? btnAction;

    public override void Init()
    {
        base.Init();
        // The order of the children gives the league: the first with "League" in its name becomes
        // 1, the second 2. Other children are passed over and don't count.
        for (var i = 0; i < contentRankListTra.Count; i++)
        {
            if (contentRankListTra[i].Name.Contains("League", StringComparison.Ordinal))
                rankItem.Add(new(contentRankListTra[i], rankItem.Count + 1));
        }
        pageBtn.Click.Add(OnBackKey);
    }

    public override void Open()
    {
        base.Open();
        var messages = MessageManager.Instance;
        // Clears what an earlier Open registered, so no handler is there twice.
        messages.RemoveMessage(Messages);
        messages.RegisterMessage(Messages, "Setup", Setup);
        messages.RegisterMessage(Messages, "OnOpen", () => Object.Shown = true);
        messages.RegisterMessage(Messages, "OnShut", () => Object.Shown = false);
        // Goes to Leave and not to Close, so closing by message starts no lesson.
        messages.RegisterMessage(Messages, "OnClose", Leave);
        PlayOpenAnimation();
    }

    public override void Close()
    {
        Leave();
        // The next lesson needs a player who is still in the guild and has finished ReadLesson.
        if (!GuildManager.Instance.DataGuild.PlayerBeKickedOut && PlayerRuntimeData.IsOptionalBegginerGuideFinished(ReadLesson))
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.EnterPanel, NextLesson);
    }

    public override void OnBackKey() => btnAction?.Invoke();

    void Leave()
    {
        base.Close();
        Reset();
        MessageManager.Instance.RemoveMessage(Messages);
        Object.Shown = false;
    }

    /// <summary>
    /// Brings both pages to their start: leagues in the middle, challenge page one width to the
    /// right, hints clear. Setup and Leave both use it, so a turn cut short leaves nothing moving.
    /// </summary>
    void Reset()
    {
        btnAction = null;
        foreach (var part in new[] { contentRankTra, contentChallengeTra })
        {
            Tweens.Kill(part);
            part.Shown = false;
        }
        contentRankTra.LocalPosition = Vector3.Zero;
        contentChallengeTra.LocalPosition = new Vector3(Width, 0, 0);
        rankItem.ForEach(static item => item.Hide(Drop));
        foreach (var hint in new[] { tipsRankCag, tipsChallengeCag })
        {
            Tweens.Kill(hint);
            hint.Alpha = 0;
            hint.Object.Shown = false;
        }
    }

    float Width => contentChallengeTra.Box!.Size.X;

    public void Setup()
    {
        Reset();
        contentRankTra.Shown = true;
        // Without a guild this is 0, which matches no item, as items count from 1.
        var current = GuildManager.Instance.DataGuild.DataGuild?.LeagueLevel ?? 0;
        rankItem.ForEach(item => item.Rise(item.league == current));
        // Without an aim both pictures take the one that the upper already has.
        contentChallengeUpScoreImg.Sprite = contentChallengeDownScoreImg.Sprite = TournamentPictures.Aim ?? contentChallengeUpScoreImg.Sprite;
        ShowHint(tipsRankCag);
        ShowPage(pagingOneTra, pagingTwoTra);
        btnAction = TurnPage;
    }

    void TurnPage()
    {
        btnAction = null;
        ShowPage(pagingTwoTra, pagingOneTra);
        contentChallengeTra.Shown = true;
        // Both pages go left by one width in the same time and so stay side by side: with a width
        // of 1000, one goes from 0 to -1000, the other from 1000 to 0.
        contentRankTra.MoveLocalTo(new Vector3(-Width, 0, 0), Turn);
        contentChallengeTra.MoveLocalTo(Vector3.Zero, Turn);
        Tweens.Kill(tipsRankCag);
        tipsRankCag.FadeTo(0, Turn).OnDone(() =>
        {
            ShowHint(tipsChallengeCag);
            // The fade lasts as long as the slide, so taps count again when the page has arrived.
            btnAction = Finish;
        });
    }

    void Finish()
    {
        btnAction = null;
        Close();
        VoiceManager.PlayCloseDialog(true);
    }

    static void ShowHint(Fader hint)
    {
        hint.Object.Shown = true;
        hint.FadeTo(1, Turn);
    }

    void ShowPage(SceneObject on, SceneObject off)
    {
        pagingOnImg.SetParent(on);
        pagingOffImg.SetParent(off);
        pagingOnImg.LocalPosition = pagingOffImg.LocalPosition = Vector3.Zero;
    }
}
