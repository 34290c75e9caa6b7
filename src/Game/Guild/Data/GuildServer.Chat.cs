/*
 * Sends the player's messages, heart requests and news to the guild, and fetches older chat rows
 * and open heart requests. The two fetches go through a data object: OnLoading starts, the value
 * is stored, then OnSuccess or OnFailure ends it. Messages and heart requests need the loaded
 * guild from InGuild and answer through Numbered. News goes through Tell, which needs only the
 * stored guild ID, with Done and Failed fitting the caller's callbacks to the server's. Server
 * errors go to Refused together with the caller's failure callback.
 */
using Tobrellan.Game.GuildGift;
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game.GuildSystem;

// What is said in the guild, and what it is told of the player
public partial class GuildServer
{
    /// <summary>The page before the oldest row that is held.</summary>
    public void ServerChatDataAcquisition(int mid, bool isForce, DataLoadingParameter[]? callbacks)
    {
        // OnLoading has to come first, because the handler given to InGuild ends the loading it
        // began. Without that handler the chat would stay in its loading state for a player who
        // has no guild.
        if (!DataChat.OnLoading(isForce, callbacks) || !InGuild(out var guild, _ => DataChat.OnFailure()))
            return;
        ServerApi.GetMessages(new() { teamId = guild.GID, userId = OwnId, msgId = mid, limit = Chat_Limit_Single, past = true }, result =>
        {
            // The second argument counts the rows the server sent, not the converted ones. The
            // rows go in before OnSuccess, since pages waiting for it build from them.
            DataChat.InsertValue(HandleChatConvert(result?.messages), result?.messages?.Count ?? 0);
            DataChat.OnSuccess();
        }, failure => Refused("older messages", failure, _ => DataChat.OnFailure()));
    }

    public void ServerChatMessageTextSend(string text, Action<int>? success, Action<int>? failure)
    {
        if (InGuild(out var guild, failure))
            ServerApi.SendTextMessage(text, OwnId, guild.GID, result => Numbered(result, success, failure), error => Refused("a message", error, failure));
    }

    public void ServerChatMessageEmojiSend(string emoji, Action<int>? success, Action<int>? failure)
    {
        if (InGuild(out var guild, failure))
            ServerApi.SendEmojiMessage(emoji, OwnId, guild.GID, result => Numbered(result, success, failure), error => Refused("an emoji", error, failure));
    }

    /// <summary>
    /// An answer alone is not enough: the message counts as sent only with an ID above zero. A
    /// missing result or an ID of 0 ends in failure with NoCode.
    /// </summary>
    static void Numbered(SendMessageResult? result, Action<int>? success, Action<int>? failure)
    {
        if (result is { msgId: > 0 })
            success?.Invoke(result.msgId);
        else
            failure?.Invoke(NoCode);
    }

    // Hearts

    public void ServerChatHeartRequest(Action<int>? success, Action<int>? failure)
    {
        if (InGuild(out var guild, failure))
            ServerApi.SendHelpRequest(new() { teamId = guild.GID, userId = OwnId }, result => Numbered(result, success, failure), error => Refused("a request for hearts", error, failure));
    }

    /// <summary>
    /// The message ID says whose request is meant, so the loaded guild is not needed here or in the
    /// two claims below.
    /// </summary>
    public void ServerChatHeartHelp(int mid, Action? success, Action<int>? failure) =>
        ServerApi.SendHelp(OwnId, mid, _ => success?.Invoke(), error => Refused("a heart", error, failure));

    public void ServerChatHeartClaim(int mid, int amount, Action? success, Action<int>? failure) =>
        ServerApi.ClaimHelp(OwnId, mid, amount, _ => success?.Invoke(), error => Refused("the guild's hearts", error, failure));

    /// <summary>
    /// The names are the other way round from the methods above: error is the caller's callback and
    /// failure is what the server reports.
    /// </summary>
    public void ServerChatClaimReward(int mid, Action? success, Action<int>? error) =>
        ServerApi.ClaimRewards(OwnId, mid, _ => success?.Invoke(), failure => Refused("a message's gift", failure, error));

    public void ServerHeartDataAcquisition(bool isForce, DataLoadingParameter[]? callbacks)
    {
        if (!DataHeart.OnLoading(isForce, callbacks) || !InGuild(out var guild, _ => DataHeart.OnFailure()))
            return;
        ServerApi.GetHelpRequests(new() { teamId = guild.GID, userId = OwnId }, result =>
        {
            // Replaces the whole list, whereas the chat inserts a page into what it holds.
            DataHeart.SetValue(HandleChatConvert(result?.messages));
            DataHeart.OnSuccess();
        }, failure => Refused("the requests for hearts", failure, _ => DataHeart.OnFailure()));
    }

    // News of the player. Who is in no guild tells nobody.

    public void ServerMapComplete(string map, Action? success = null, Action<int>? failure = null) => Tell(gid => ServerApi.SendMapCompleteEvent(OwnId, gid, map, Done(success), Failed(failure)));
    public void ServerMapPurchase(string map, Action? success = null, Action<int>? failure = null) => Tell(gid => ServerApi.SendMapKeyPurchaseEvent(OwnId, gid, map, Done(success), Failed(failure)));
    public void ServerDuvedeDevivComplete(Action? success = null, Action<int>? failure = null) => Tell(gid => ServerApi.SendDuvedeDevivCompleteEvent(OwnId, gid, Done(success), Failed(failure)));

    public void ServerPuzzleAllClear(string eventType, Action? success = null, Action<int>? failure = null) =>
        Tell(gid => ServerApi.SendPuzzleAllClearEvent(OwnId, gid, eventType, Done(success), Failed(failure)));

    /// <summary>The others take their share of the pack from the message.</summary>
    public void ServerChatGuildGiftPurchase(GuildGiftProduct product, Action? success = null, Action<int>? failure = null) => Tell(gid =>
    {
        // Takes at most the first four items as a map from ID to amount. Their IDs have to differ,
        // since ToDictionary throws on a repeated key. It runs inside Tell, so not for a player
        // without a guild.
        var gifts = GuildGiftManager.Instance.DefineGiftMember.Items.Take(4).ToDictionary(static item => item.ID, static item => item.Amount);
        ServerApi.SendGuildGiftPurchaseEvent(OwnId, gid, $"{product}", gifts, Done(success), Failed(failure));
    });

    /// <summary>
    /// The shortcuts from here on differ only in the key that names the map to the other players'
    /// chat.
    /// </summary>
    public void ServerChatMapValentineComplete(Action? success = null, Action<int>? failure = null) => ServerMapComplete(Chat_System_Message_Map_Valentine_Key, success, failure);
    public void ServerChatMapWildwestComplete(Action? success = null, Action<int>? failure = null) => ServerMapComplete(Chat_System_Message_Map_Wildwest_Key, success, failure);
    public void ServerChatMapWildwestPurchase(Action? success = null, Action<int>? failure = null) => ServerMapPurchase(Chat_System_Message_Map_Wildwest_Key, success, failure);
    public void ServerChatMapEasterComplete(Action? success = null, Action<int>? failure = null) => ServerMapComplete(Chat_System_Message_Map_Easter_Key, success, failure);
    public void ServerChatMapEasterPurchase(Action? success = null, Action<int>? failure = null) => ServerMapPurchase(Chat_System_Message_Map_Easter_Key, success, failure);
    public void ServerChatMapCandyLandComplete(Action? success = null, Action<int>? failure = null) => ServerMapComplete(Chat_System_Message_Map_CandyLand_Key, success, failure);
    public void ServerChatMapCandyLandPurchase(Action? success = null, Action<int>? failure = null) => ServerMapPurchase(Chat_System_Message_Map_CandyLand_Key, success, failure);

    public void ServerChatActivityMapComplete(int restaurantId, Action? success = null, Action<int>? failure = null) =>
        ServerMapComplete(EventMap(Chat_System_Message_Map_Activity_Complete_Key, restaurantId), success, failure);

    public void ServerChatActivityMapPurchaseVip(int restaurantId, Action? success = null, Action<int>? failure = null) =>
        ServerMapPurchase(EventMap(Chat_System_Message_Map_ActivityVip_Purchase_Key, restaurantId), success, failure);

    /// <summary>
    /// Start K, festival 7 and restaurant 3 give "K_7_3". The festival is the one current at the
    /// moment of the call, so the news has to be sent before another takes its place.
    /// </summary>
    static string EventMap(string start, int restaurantId) => $"{start}_{FestivalActivityData.Instance.GetFestivalID()}_{restaurantId}";

    static void Tell(Action<int> send)
    {
        // With no guild neither success nor failure is called, so a caller must not wait for one
        // of them. The stored ID is enough, which lets news go out before the guild's data has
        // loaded.
        if (PlayerRuntimeData.GetGuildID() is not -1 and var gid)
            send(gid);
    }

    /// <summary>
    /// The server's answer to news is empty, so its arrival is the whole success.
    /// </summary>
    static Action<ResultEmpty> Done(Action? success) => _ => success?.Invoke();

    /// <summary>
    /// All news shares this one description when it is refused; the caller's callback is where the
    /// events can be told apart.
    /// </summary>
    static Action<ResultError> Failed(Action<int>? failure) => error => Refused("news for the guild", error, failure);
}
