/*
 * Turns the season into text numbers and panel names. Panel names follow ThemePart or
 * localEventId, while the notice and bubble texts look up (int)currentType;
 * SetActivityTypeAndLocalEventId and GoOnWithSaved set both from one number, so they agree.
 * TitleTextOf asks TitleTextIdDic first and themeTexts second. A season missing from a table gives
 * 0, -1 or a common text, depending on the method, so callers have to know which to expect.
 */
namespace Tobrellan.Game;

// What a season is called, and the panels and texts of its own.
public partial class BattlePassActivity
{
    const int MiniSeasonWithOwnTicket = 4;
    const string GiftBox = "GiftBoxAnim_BattlePass_";

    /// <summary>The names of the seasons that come round now.</summary>
    public Dictionary<int, int> TitleTextIdDic = new()
    {
        [103] = 403346, [104] = 403352, [105] = 403359, [106] = 403364, [107] = 403372, [108] = 403379, [109] = 403386, [110] = 403392, [111] = 403399, [112] = 403405,
    };

    // The name in the notice, and what the last box's bubble says without a ticket.
    static readonly Dictionary<int, (int Title, int LastBox)> themeTexts = new()
    {
        [1] = (200570, 200564), [2] = (200782, 200781), [3] = (200924, 200937), [4] = (200966, 200963), [5] = (201057, 201054),
        [6] = (201070, 201068), [7] = (201165, 201175), [8] = (201192, 201193), [9] = (201239, 201270), [10] = (201247, 201195),
        [12] = (201249, 201250), [13] = (201255, 201256), [14] = (201298, 201300), [16] = (201338, 201340), [18] = (201351, 201353),
        [20] = (201360, 201362), [22] = (201384, 201386), [24] = (201365, 201367), [26] = (201370, 201372), [28] = (400822, 400824),
        [29] = (400828, 400830), [31] = (400834, 400836), [32] = (400840, 400842), [34] = (400897, 400899), [35] = (400891, 400893),
        [37] = (400903, 400905), [39] = (400909, 400911), [40] = (400916, 400914), [41] = (400922, 400920), [42] = (400931, 400929),
        [43] = (400937, 400935), [44] = (400943, 400941), [45] = (400949, 400947), [46] = (400967, 400965), [47] = (400973, 400971),
        [48] = (400979, 400977), [49] = (400985, 400983), [50] = (400991, 400989), [51] = (400997, 400995), [52] = (403003, 403001),
        [53] = (403009, 403007), [54] = (403016, 403014), [55] = (403022, 403020), [56] = (403028, 403026), [57] = (403039, 403037),
        [58] = (403046, 403044), [59] = (403052, 403050), [60] = (403058, 403056), [61] = (403064, 403062), [62] = (403071, 403069),
        [63] = (403083, 403081), [64] = (403089, 403087), [65] = (403095, 403093), [66] = (403108, 403106), [67] = (403115, 403113),
        [68] = (403121, 403119), [69] = (403128, 403126), [70] = (403134, 403132), [71] = (403141, 403139), [72] = (403159, 403145),
        [73] = (403147, 403157), [74] = (403165, 403163), [75] = (403172, 403170), [76] = (403178, 403176), [77] = (403184, 403182),
        [78] = (403190, 403188), [79] = (403196, 403194), [80] = (201338, 201340), [81] = (403203, 403201), [82] = (403209, 403207),
        [83] = (403215, 403213), [84] = (403221, 403219), [85] = (403227, 403225), [86] = (403233, 403231), [87] = (403239, 403237),
        [88] = (403245, 403243), [89] = (403251, 403249), [90] = (403258, 403256), [91] = (403268, 403266), [92] = (403275, 403273),
        [93] = (403281, 403279), [94] = (403287, 403285), [95] = (403294, 403292), [96] = (403300, 403298), [97] = (403306, 403304),
        [98] = (403312, 403310), [99] = (403318, 403316), [100] = (403324, 403322), [101] = (403332, 403330), [102] = (403338, 403336),
        [103] = (403345, 403343), [104] = (403351, 403349), [105] = (403358, 403356), [106] = (403364, 403362), [107] = (403371, 403369),
        [108] = (403378, 403376), [109] = (403385, 403383), [110] = (403391, 403389), [111] = (403398, 403396), [112] = (403404, 403402),
    };

    // The first seasons have words of their own for boxes and for plain gifts.
    static readonly int[] boxTips = [200564, 200781, 200922, 200964, 201055, 201055, 201055, 201055, 201246];
    /// <summary>
    /// Place 0 belongs to season 1, as in boxTips, so a new entry goes at the end and no season may
    /// be skipped.
    /// </summary>
    static readonly int[] giftTips = [200580, 200785, 200926, 200969];

    /// <summary>The season's name, on its screen and in the profile.</summary>
    public int TitleText => TitleTextOf(localEventId);

    /// <summary>0 for a season without a name.</summary>
    public int TitleTextOf(int season) => TitleTextIdDic.TryGetValue(season, out var text) ? text : themeTexts.GetValueOrDefault(season).Title;

    /// <summary>
    /// Season 105 gives BattlePassDialogEvent_105, a mini pass BattlePassDialogEvent_mini.
    /// </summary>
    public string GetBattlePassDialogName() => "BattlePassDialogEvent_" + ThemePart;
    public string GetBattlePassWinDoublePanelName() => "BattlePassWinDoublePanel_" + ThemePart;

    /// <summary>
    /// Season 4 is settled by its number before ThemePart could make it mini. Otherwise 41 gives
    /// BattlePassPurchaseDialogGolden_41, 40 gives BattlePassPurchaseDialog_40, and a mini pass
    /// gives BattlePassPurchaseDialog_mini, as HasTwoTickets is false for it.
    /// </summary>
    public string GetPurchaseDialogName() =>
        localEventId == MiniSeasonWithOwnTicket ? $"BattlePassPurchaseDialog_{localEventId}" : (HasTwoTickets ? "BattlePassPurchaseDialogGolden_" : "BattlePassPurchaseDialog_") + ThemePart;

    /// <summary>
    /// The prefab is looked for with folder and ending, but only the bare name is returned:
    /// GiftBoxAnim_BattlePass_104, or GiftBoxAnim_BattlePass_Common if there is none.
    /// </summary>
    public string GetBattlePassGiftBoxAnimPath() => GiftBox + (AssetsManager.CheckAssetExist($"RewardGifts/{GiftBox}{localEventId}.prefab") ? $"{localEventId}" : "Common");

    /// <summary>
    /// A row is needed even when its title is not asked for: season 11 has none and gives -1 both
    /// ways.
    /// </summary>
    public int GetBattlepassNoticeTipIndex(bool isTitle) =>
        !themeTexts.TryGetValue((int)currentType, out var texts) ? -1
        : isTitle ? texts.Title
        : currentType is ActivityType.Christmas or ActivityType.MiniPass ? 200666 : 200594;

    public int GetBattlepassUnbuyTicksTipIndex(bool isFinal, bool isBox)
    {
        var theme = (int)currentType;
        // The last box goes before isBox and has no common text: season 3 gives 200937, season 11
        // gives -1.
        if (isFinal)
            return themeTexts.TryGetValue(theme, out var texts) ? texts.LastBox : -1;
        // ElementAtOrDefault gives 0 outside the array, also for theme 0 with its index -1, and 0
        // leads to the common text. A box in season 3 gets 200922, in season 10 201055; a plain
        // gift in season 5 gets 201060.
        return (isBox ? boxTips : giftTips).ElementAtOrDefault(theme - 1) is not 0 and var own ? own : isBox ? 201055 : 201060;
    }
}
