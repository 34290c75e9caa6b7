/*
 * Ties a goal's icon to an explaining bubble. Explain sets the picture and calls Init, which finds
 * the parts, remembers the picture's name and wires the button. Each tap goes to ShowPanel, and
 * the words are looked up only when the bubble opens, so they use the amount known at that moment.
 * Init has to run before a tap or InitTimeNum can have an effect.
 */
namespace Tobrellan.Game;

/// <summary>The icon of a goal or rule: a tap tells in a bubble what it means.</summary>
public class LimitItem : Component
{
    const int GoldText = 300019, AnyGoalText = 204502;
    const string Customers = "remain_customer";

    static readonly Dictionary<string, int> texts = new()
    {
        ["bunengrengdiao"] = 300020,
        ["bunengzuohu"] = 300021,
        ["bunengshiquguke"] = 300022,
        ["remain_time"] = 300023,
        ["target_product"] = 300024,
        ["target_good"] = 300025,
        [Customers] = 300026,
        ["target_time"] = 300027,
        ["target_combocoin"] = 300078,
        ["target_rainbowheart"] = 300120,
    };

    public SceneObject Panel = null!;   // these three from Init
    public Label LimitTxt = null!;
    public Button LimitBtn = null!;
    public SceneObject? TimeTxtTranform;
    public string SpriteName = "";
    public int setLimitNum;

    public int SetLimitNum { set => setLimitNum = value; }

    /// <summary>Shows the picture on the icon and makes the icon explain it.</summary>
    public static LimitItem Explain(SceneObject icon, string picture, int amount = 0)
    {
        icon.GetBelow<Image>(hidden: true)!.Sprite = LevelIcons.Load(picture);
        var item = icon.Get<LimitItem>()!;
        item.Init(LevelIcons.NameOf(picture));
        item.SetLimitNum = amount;
        return item;
    }

    public void Init(string str)
    {
        Panel = Child("LimitItem")!;
        LimitTxt = Panel.Child("LimitTxt")!.Get<Label>()!;
        LimitBtn = Get<Button>()!;
        // Init may run again on the same icon; without this, one tap would toggle the bubble twice
        // and leave it as it was.
        LimitBtn.Click.Clear();
        LimitBtn.Click.Add(ShowPanel);
        SpriteName = str;
        TimeTxtTranform = Child("Time_Text");
    }

    public void InitTimeNum(int time)
    {
        // An icon without a "Time_Text" child has no time to show.
        if (TimeTxtTranform is not { } text)
            return;
        text.Shown = true;
        text.Get<Label>()!.Text = CommonDefine.Common.InSeconds($"{time}");
    }

    public SceneObject GetPanel() => Panel;

    public void ShowPanel()
    {
        if (Panel.Get<LimitItemAni>()!.Toggle())
            SetInfo(SpriteName);
    }

    /// <summary>Coins are named after their city's number.</summary>
    public void SetInfo(string str)
    {
        // A name that is a number, such as "3", gets the gold text; \"target_time\" gets 300027,
        // and a name missing from the table gets the general text.
        var text = int.TryParse(str, out _) ? GoldText : texts.GetValueOrDefault(str, AnyGoalText);
        LimitTxt.Text = string.Format(LanguageManager.Instance.GetText(text), str == Customers ? CustomersLeft() : setLimitNum);
    }

    int CustomersLeft()
    {
        // Read from the label beside the icon at each opening, because the number isn't kept here.
        // A missing label or unreadable text gives 0.
        SplitString(Object.Parent?.Child("RemainTxt")?.Get<Label>()?.Text ?? "", out var left);
        return left;
    }

    /// <summary>20 of "3/20" and of "20".</summary>
    public static void SplitString(string str, out int num) => num = int.TryParse(str.Split('/') is [_, var second, ..] ? second : str, out var read) ? read : 0;
}
