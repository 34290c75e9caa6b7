/*
 * Runs the founding of a guild, from the blank form to the payment. Open registers this page and
 * the form inside it, and Setup then asks the form for a blank draft and leaves
 * Attribute_ButtonRefresh with it, which colours the button as the player types. A tap on the
 * button asks the form for its data, and only a name without fault brings the flow to Found. There
 * the diamonds are checked, the guild is requested, and the price is taken once that has
 * succeeded.
 */
using Tobrellan.Game.CommonDefine;
using static Tobrellan.Game.GuildSystem.GuildAttributePage;

namespace Tobrellan.Game.GuildSystem;

/// <summary>Where a player founds a guild of his own.</summary>
public class GuildCreatPage : Component
{
    const string Messages = nameof(GuildCreatPage);
    const int NameFirstText = 211500;

    // From the template
    public GuildAttributePage attributeItem = null!;
    public Button buttonCreatBtn = null!;
    public Label buttonCreatBtnTxt = null!;
    public UIBubbleHandle Bubble = null!;

    bool isNamed;
    bool isInit;

    public void Init()
    {
        if (isInit)
            return;
        isInit = true;
        attributeItem.Init();
        buttonCreatBtn.Click.Add(Button_CreatButtonListener);
    }

    public void Open() => MessageRegister();
    public void Close() => MessageRemove();

    public void MessageRegister()
    {
        MessageManager.Instance.RegisterMessage(Messages, "Setup", Setup);
        MessageManager.Instance.RegisterMessage(Messages, "Refresh", Refresh);
        Attribute_MessageRegister();
    }

    public void MessageRemove()
    {
        MessageManager.Instance.RemoveMessage(Messages);
        Attribute_MessageRemove();
    }

    public void Attribute_MessageRegister() => attributeItem.Open();
    public void Attribute_MessageRemove() => attributeItem.Close();

    /// <summary>A blank form.</summary>
    public void Setup()
    {
        Bubble.Clear();
        buttonCreatBtnTxt.Text = $"{GuildDefine.GuildCreatDiamondSpend}";
        Ask("Refresh_None");
    }

    /// <summary>
    /// Reads the texts as they stand and colours the button anew; unlike Setup, it leaves the draft
    /// alone.
    /// </summary>
    public void Refresh() => Ask("Input");

    void Ask(string key) => MessageManager.Instance.DispatchMessage<Action<string, string>>(nameof(GuildAttributePage), key, Attribute_ButtonRefresh);

    void Attribute_ButtonRefresh(string name, string description)
    {
        // Only the length counts here. Punctuation and bad words are looked for when the form is
        // asked for its data, so a green button can still end in a warning.
        isNamed = name.Length > 0;
        buttonCreatBtn.ShowReady(isNamed);
    }

    void Button_CreatButtonListener()
    {
        VoiceManager.PlayTouch(true);
        // Without a name the tap is answered with a hint and goes no further. The error callback
        // below is null because the form shows the fault beside the name itself.
        if (!isNamed)
            Bubble.Setup(GuildWords.Of(NameFirstText), null);
        else if (!Common.OpenCommNetErrorDialog())
            MessageManager.Instance.DispatchMessage<Action<GuildAttributeData>, Action?>(nameof(GuildAttributePage), "Data", Found, null);
    }

    static void Found(GuildAttributeData data)
    {
        // Having exactly the price is enough. With less, the shop opens and no request is sent;
        // the draft stays in the form.
        if (PlayerRuntimeData.PlayerDiamons() < GuildDefine.GuildCreatDiamondSpend)
        {
            DataAnalysis.RecordShopEntered(EShopEnterSource.None, "GAME_STORE");
            UIManager.OpenPanel("ShopPanel");
            return;
        }
        UIManager.OpenPanel(Common.BusyPanel);
        GuildManager.Instance.CreatGuild(data, () =>
        {
            // Paid only after success, so a refused guild costs nothing. The price goes in as a
            // negative amount.
            PlayerRuntimeData.PlayerDiamons(-GuildDefine.GuildCreatDiamondSpend, true, EExpendTargetType.Undefined, 0, 0);
            MessageManager.Instance.DispatchMessage(Common.GuildMainPanel, "Setup");
            UIManager.ClosePanel(Common.BusyPanel);
            Global.BeginJumpNum(RewardType.Diamond);
        }, () =>
        {
            UIManager.ClosePanel(Common.BusyPanel);
            GuildWords.Tip(GuildBanner.Refusal, GuildWords.Of(GuildWords.Failed));
        });
    }
}
