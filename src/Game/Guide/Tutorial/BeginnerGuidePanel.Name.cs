/*
 * Lets the player type a name or draw a random one, and ends the step only once SpecialWordManager
 * accepts it. AskName opens the empty field; a refused name brings a message and leaves the step
 * open.
 */
namespace Tobrellan.Game;

// A step may ask for the player's name.
public partial class BeginnerGuidePanel
{
    const int NoNameText = 300035, TooLongText = 300036, NotAllowedText = 300037;

    // From the template
    public SceneObject UI = null!;
    public InputField EnterNameInputField = null!;
    public Button EnterBtn = null!;
    public Button casinoBtn = null!;

    void InitInputUI()
    {
        EnterBtn.Click.Add(OnEnterNameBtnClick);
        casinoBtn.Click.Add(() => EnterNameInputField.Text = ConfigureTable.CDManager.Data<ConfigureTable.RandomNameInfoTable>().GetRandomName());
    }

    void AskName()
    {
        UI.Shown = true;
        EnterNameInputField.Text = "";
    }

    public void OnEnterNameBtnClick()
    {
        var name = EnterNameInputField.Text;
        if ((EWordError)SpecialWordManager.Check(name) is not EWordError.EWE_Success and var error)
        {
            // Length is judged first, then emptiness; any other error counts as not allowed.
            MessageDig.MakeMessage(Object, error == EWordError.EWE_LengthErr ? TooLongText : name == "" ? NoNameText : NotAllowedText);
            return;
        }
        // An unchanged name is neither saved nor sent, yet the step ends all the same.
        if (name != PlayerRuntimeData.PlayerLocalName())
        {
            PlayerRuntimeData.PlayerLocalName(name, true);
            if (DmNetwork.CheckNetwork.Check())
                World.First<MessageLogicClient>()?.Login();
        }
        Guide.ClickWinBtnHandle();
    }
}
