/*
 * Shows one guild as a row in the lists of guilds and as the pinned copy of the own row. Show
 * takes the guild at a place of the sorted group, and Refresh sets everything anew, since rows are
 * used again for other guilds. Place, points and league decide the look, the arrow and the chest.
 * ScoreAnimation plays the gain of points for the page, and taps open the bubbles, another guild's
 * panel or the members' tab.
 */
using Tobrellan.Game.GuildSystem;

namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>A guild of the group: its place, its prize, and whether it will rise or fall.</summary>
public partial class GuildTournamentPageGuild : Component, ITournamentRow
{
    const int OwnLook = 0, RisingLook = 1, PlainLook = 2, FallingLook = 3;
    const int RisingText = 200846, FallingText = 200845;

    // From the template
    public UIEffectGroup modeUeg = null!;
    public Image arrowsImg = null!, rankImg = null!, boxImg = null!, scoreImage = null!, scoreAniImage = null!;
    public Label rankTxt = null!, infoNameTxt = null!, scoreTxt = null!;
    public GuildLogoItem logoItem = null!;
    public SceneObject boxTra = null!, boxRewardWordTra = null!, boxRewardContentTra = null!, moveWindowTra = null!;
    public SelectionBubble arrowsBubble = null!, boxReward = null!;
    public Label arrowsBubbleTxt = null!;
    public ClipPlayer scoreAni = null!;
    public Particles scorePar = null!, moveFinishPar = null!;
    public JumpNumberText scoreTxtJup = null!;

    public GuildTournamentGuildAttribute? dataInfo;
    /// <summary>
    /// Counts from 0, while the prizes and chest pictures count from 1.
    /// </summary>
    public int dataIndex = -1;

    static GuildTournamentManager Tournament => GuildTournamentManager.Instance;
    static GuildTournamentGuildsServer Group => Tournament.DataGuild;
    static int League => PlayerRuntimeData.GetGuildTournamentPlayerLeagueRank();

    /// <summary>
    /// Needs dataInfo, so it can be asked only after the first Refresh.
    /// </summary>
    bool IsOwn => dataInfo!.GID == PlayerRuntimeData.GetGuildID();
    /// <summary>
    /// A guild in a rising place stays where it is if it has no points or is already in the highest
    /// league.
    /// </summary>
    bool WillRise => Group.Rises(dataIndex) && League < GuildTournamentDefine.Define_LeagualevelMax && dataInfo!.TournamentScore != 0;
    /// <summary>
    /// Tests the rising place itself and not WillRise, so a guild without points in such a place is
    /// not shown as falling.
    /// </summary>
    bool WillFall => !Group.Rises(dataIndex) && Group.Falls(dataIndex) && League > 1;

    /// <summary>
    /// A hidden row still holds its last guild, so these three answer as if it were empty.
    /// </summary>
    public GuildTournamentGuildAttribute? GetData() => Object.Shown ? dataInfo : null;
    public int GetIndex() => Object.Shown ? dataIndex : -1;
    public SceneObject? GetBoxTransform() => Object.Shown ? boxTra : null;

    public override void OnCreate()
    {
        // Listeners are added here and not in Refresh, which runs many times for one row.
        moveWindowTra.Get<Button>()!.Click.Add(ButtonListener);
        boxImg.Get<Button>()!.Click.Add(Box_ButtonListener);
        arrowsImg.Get<Button>()!.Click.Add(Arrow_ArrowsButtonListener);
    }

    void ITournamentRow.Show(int place) => Refresh(place, Group.GuildList[place]);

    public void Refresh(int index, GuildTournamentGuildAttribute guildInfo)
    {
        (dataIndex, dataInfo) = (index, guildInfo);
        scoreAni.Object.Shown = false;
        // The row may still be shifted or climbing from its last use, so it is put back before it
        // shows another guild.
        ReturnAtOnce();
        TournamentPictures.ShowRank(index, rankImg, rankTxt);
        logoItem.Refresh(guildInfo.Logo);
        infoNameTxt.Text = GuildWords.Decent(guildInfo.Name);
        ShowBox();
        // The own look goes before the others, so for the own guild only the arrow tells whether
        // it rises or falls.
        modeUeg.Refresh(IsOwn ? OwnLook : WillRise ? RisingLook : WillFall ? FallingLook : PlainLook);
        ShowArrow();
        ScoreRefresh(guildInfo.TournamentScore);
    }

    void ShowArrow()
    {
        Close(arrowsBubble);
        arrowsImg.Object.Shown = WillRise || WillFall;
        if (!arrowsImg.Object.Shown)
            return;
        arrowsImg.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(WillRise ? GuildTournamentDefine.Define_Image_Prefix_Arrows_Up : GuildTournamentDefine.Define_Image_Prefix_Arrows_Down);
        arrowsBubbleTxt.Text = Words.Of(WillRise ? RisingText : FallingText);
    }

    void ShowBox()
    {
        Close(boxReward);
        // Index 0 looks up the prize for place 1. Places without a prize have no chest.
        var hasBox = Group.RewardDict.TryGetValue(dataIndex + 1, out var rewards);
        boxImg.Object.Shown = hasBox;
        if (!hasBox)
            return;
        boxImg.Sprite = TournamentPictures.Box(dataIndex + 1);
        // Who has won nothing for the guild gets nothing of its prize.
        var isEmpty = IsOwn && PlayerRuntimeData.GetGuildTournamentPlayerActivityScore() < 1 && Tournament.ActivityStatus is ActivityStatus.Reward or ActivityStatus.Show;
        // The words stand in for the items: when they are shown, the loop below hides every item.
        boxRewardWordTra.Shown = isEmpty;
        // The first item serves as the pattern, so the content must hold at least one. With 2
        // items and 4 rewards, two copies are made; items beyond the rewards are hidden below.
        while (!isEmpty && boxRewardContentTra.Count < rewards!.Count)
            boxRewardContentTra[0].Copy(boxRewardContentTra);
        for (var i = 0; i < boxRewardContentTra.Count; i++)
        {
            var item = boxRewardContentTra[i];
            item.Shown = !isEmpty && i < rewards!.Count;
            if (item.Shown)
                new GuildTournamentInfoItem(item).Show(rewards![i]);
        }
    }

    public void ScoreRefresh(int score)
    {
        // Also handed to the running number in ScoreAnimation, which writes its values through it.
        scoreTxt.Text = $"{score}";
        scoreImage.Sprite = scoreAniImage.Sprite = TournamentPictures.Aim;
    }

    /// <summary>The emblem jumps, then the number runs up from what the player saw last.</summary>
    public void ScoreAnimation(Action callback)
    {
        scoreAni.Object.Shown = true;
        scoreAni.Play("gain");
        // The number starts only when the clip has played to its end.
        Tweens.Call(scoreAni.Length("gain"), () =>
        {
            scoreAni.Object.Shown = false;
            scorePar.Play();
            scoreTxtJup.CurrentTarget = -1;
            scoreTxtJup.ChangeTargetWithAnim(Group.PanelLastScore, dataInfo!.TournamentScore, ScoreRefresh);
            // Must come after the number has been given its start, because the callback can lead
            // to Remember, which overwrites PanelLastScore. It does not wait for the number to
            // finish.
            callback();
        }).Owner(this);
    }

    // Taps

    void ButtonListener()
    {
        // The members of the own guild are already on this page, so its row switches the tab
        // instead of opening a panel.
        if (IsOwn)
        {
            MessageManager.Instance.DispatchMessage(GuildTournamentPage.Messages, "Toggle_Player");
            return;
        }
        VoiceManager.PlayTouch(true);
        UIManager.OpenPanel("GuildViewPanel");
        MessageManager.Instance.DispatchMessage<GuildInfoAttribute>("GuildViewPanel", "Setup_Look", dataInfo!);
    }

    void Box_ButtonListener() => Toggle(boxReward);

    void Arrow_ArrowsButtonListener() => Toggle(arrowsBubble);

    static void Toggle(SelectionBubble bubble)
    {
        VoiceManager.PlayTouch(true);
        bubble.Toggle();
    }

    static void Close(SelectionBubble bubble)
    {
        bubble.Shut();
        // Hides the bubble at once, so that a row used again does not show the old text while it
        // fades.
        bubble.Fader!.Object.Shown = false;
    }
}
