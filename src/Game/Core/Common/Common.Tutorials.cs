namespace Tobrellan.Game.CommonDefine;

public static partial class Common
{
    /// <summary>Levels whose first customers are there to be taught with.</summary>
    public static List<int> TutorialLevel =
    [
        10010011, 10010041, 10010051, 10010071, 10020131, 10020261, 10070611, 10070621, 10080081, 10130811, 10170911, 10190311, 10190321,
        10320811, 10331241, 10350411, 10371211, 10371221, 10371241, 10380011, 10390411, 10400811, 10411211, 10420011, 10420021, 10460011,
        10460021, 10470411, 10470421, 10470491, 10480811, 10480821, 10491211, 10500011, 10500071, 10510411, 10510421, 10520811, 10520821,
        10520831, 10520911, 10531211, 10531221, 10531311, 10540011, 10540111, 17010011, 17020011, 17030011, 17040011, 17040031, 17050011,
        17060011, 17060031, 17060071, 17060091, 17070711, 17081411, 17092111, 17100011, 17140011, 17140051, 17150711, 17172111, 17172131,
        17172171, 17172191, 17190711, 17201411, 17201431, 17212111, 17260011, 17270711, 17300011, 17300071, 17310711, 17321411, 17332111,
        17332121, 17340011, 17340111, 17350711, 17350731, 17361411, 17372111, 17372121, 17372201, 17380011, 17390711, 17401411, 17401451,
        17412111, 17412131, 17412171, 17412191, 17420011, 17430711, 17452111, 17452121, 17460011, 17460031, 17460071, 17460091, 17470711,
        17481411, 17492111, 17500011, 17500021, 17500051, 17510711, 17510731, 17521411, 17532111, 17540011, 17550711, 17550721, 17550791,
        17561411, 17561471, 17572111, 10550411, 10550511, 10550421, 10560811, 10560821, 10560911, 10571211, 10571221, 10580011, 10600811,
        10611211,
    ];

    /// <summary>Here the tutorial makes the drinks, not the machines by themselves.</summary>
    public static List<int> TutorialProductLevel = [10010041, 10080081, 10020131, 10331241, 10371241, 17060091, 17500051, 10520831];

    /// <summary>Tutorial steps that go on in another scene.</summary>
    public static List<int> JumpSceneTutorialIDs = [2004];

    /// <summary>Steps during which the customers keep their patience. None is named: they keep it in every lesson.</summary>
    public static List<int> SatisfactionStopTutorialIDs = [];

    /// <summary>During these steps a machine is done at once.</summary>
    public static List<int> NeedFinishAtOnce = [2660];

    public static List<int> NeedCreatCustomer = [];

    /// <summary>The chat shows no season picture for these seasons.</summary>
    public static List<int> MiniSeasonIDList = [9];

    public static bool IsTutorialCombo;
}
