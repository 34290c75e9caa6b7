/*
 * Holds the reward of each sign-in tier, pays it out and announces it in the guild's chat. Grant
 * and Tell both read it through Of and do not call each other, so a caller who wants both must
 * call both.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.GuildSystem;

/// <summary>What a member gets for signing in, by the tier.</summary>
public static class GuildSignReward
{
    const int Diamonds = 100401, Snack = 100101;
    const int SignedIn = 300122;

    /// <summary>
    /// Tier 1 is at index 0; Of checks the range and shifts the number, so a new tier needs its
    /// bounds changed too.
    /// </summary>
    static readonly (int Id, int Count)[][] tiers = [[(Diamonds, 1)], [(Diamonds, 3), (Snack, 1)], [(Diamonds, 10)]];

    /// <summary>Empty for a tier that does not exist.</summary>
    public static (int Id, int Count)[] Of(int tier) => tier is >= 1 and <= 3 ? tiers[tier - 1] : [];

    public static void Grant(int tier)
    {
        // A tier outside 1 to 3 gives an empty array, and nothing is added.
        foreach (var (id, count) in Of(tier))
            PropManager.AddProp(id, count, false);
    }

    /// <summary>The others read of it in the chat.</summary>
    public static void Tell(int tier)
    {
        if (Of(tier) is not { Length: > 0 } reward)
            return;
        // For tier 2 this gives two entries, ending in x3 and x1, which are joined by a comma
        // below.
        var items = reward.Select(static item => $"{Text(CDManager.Data<BoosterInfoTable>().GetPropNameID(item.Id))} x{item.Count}");
        var line = new GuildChatAttributeUserMessageText
        {
            MID = -1,
            FromUID = Global.FBPFmanager.GetLocalPlayFabID(),
            FromName = PlayerRuntimeData.PlayerLocalName(),
            SendTimestamp = Global.GetServerUTcTimeStamp(),
            Type = nameof(GuildChatAttributeMessageType.USER_MSG),
            text = string.Format(Text(SignedIn), tier) + string.Join(',', items),
            MessageType = GuildChatAttributeMessageType.USER_MSG,
            ContentType = GuildChatAttributeContentType.User_Message_Text_Player,
        };
        // The line joins the local chat with MID -1, and the callback writes the server's id into
        // the same object.
        GuildManager.Instance.ServerChatMessageTextSend(line.text, id => line.MID = id, null);
        GuildManager.Instance.HandleChatAdditionMessage(line);
    }

    static string Text(int id) => LanguageManager.Instance.GetText(id);
}
