using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A stage of the stock exchange with its gift. A tap tells what it holds.</summary>
public sealed class StockTabCtr : Component
{
    const int Highest = 3900;
    const float AniTime = 0.5f;

    // From the template
    public int TabIndex;   // from 1
    public Image ImageBg = null!;
    public SceneObject ImageLight = null!, Box = null!;
    public Label IntroduceText = null!, Score = null!;
    public Button GiftBox = null!;
    public Sprite Plain = null!, Lit = null!;

    public RewardBubble? Tips;   // of the panel
    public bool IsSelect;

    static List<StockInfo> Stages => CDManager.Data<StockInfoTable>().StockInfo;

    public List<Goods> Rewards => StockExchange.StockExchangeManager.GiftOf(TabIndex - 1);

    public override void OnCreate() => GiftBox.Click.Add(GiftBoxOnClick);

    public void InitTab()
    {
        Score.Text = $"{GetMinScore()}";
        IntroduceText.Text = string.Format(Words.Of(201405), GetMinScore(), GetTargetScore());
    }

    public int GetMinScore() => Stages[TabIndex - 1].minStageScore;
    public int GetTargetScore() => TabIndex < Stages.Count ? Stages[TabIndex].minStageScore : Highest;

    /// <summary>The stage that a score has reached is lit. Below the first stage, the first tells dimly what to reach.</summary>
    public void Select(bool isSelected, bool isReached, bool isAnimated)
    {
        IsSelect = isSelected;
        ImageBg.Sprite = isSelected && isReached ? Lit : Plain;
        ImageLight.Shown = isSelected && isReached;
        Tweens.Kill(Box);
        Box.ScaleTo(ImageLight.Shown ? 1.15f : 1, isAnimated ? AniTime : 0).Ease(Ease.OutBack);
        IntroduceText.Object.Shown = isSelected;
        Score.Object.Shown = !isSelected;
    }

    public void GiftBoxOnClick() => Tips?.Toggle(Object, Rewards);
}
