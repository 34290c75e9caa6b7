/*
 * Checks the dependencies of the analytics on creation and, when they are available, sets the
 * player's id for crash reports, starts push messages and then marks itself initialized. If the
 * check fails, the complaint is logged and reported, and nothing is started. Pushes arrive later
 * through OnMessageReceived, which hands their data to AddGifts.
 */
using System.Globalization;
using Tobrellan.Services;

namespace Tobrellan.Game;

/// <summary>Starts analytics, crash reports and pushes, once in a run, and makes a gift of a push that holds items.</summary>
public class FirebaseManager : Component
{
    public static FirebaseManager? Instance;
    public static bool IsInitialized;
    public static bool MessagingInited;

    /// <summary>Never for the log.</summary>
    public static string? MessagingToken;

    static string PlayerId => Global.FBPFmanager.Live()?.GetLocalPlayFabID() ?? "";

    public override void OnCreate()
    {
        Instance = this;
        AnalyticsApp.CheckDependencies(OnChecked);
    }

    void OnChecked(string status)
    {
        if (status != AnalyticsApp.Available)
        {
            var complaint = $"The dependencies of the analytics are not resolved: {status}";
            Log.Warn(complaint);
            DataAnalysis.RecordLogMessage(complaint);
            return;
        }
        Log.Info("The analytics have started");
        AnalyticsApp.CrashReportUserId = PlayerId;
        InitializeMessaging();
        IsInitialized = true;
        AddDDNAId();
    }

    /// <summary>
    /// The id is empty while no live FBPFmanager can give one. A later call overwrites the property
    /// with the id known by then.
    /// </summary>
    public void AddDDNAId() => AnalyticsApp.UserProperties["ddna_id"] = PlayerId;

    public void InitializeMessaging()
    {
        if (MessagingInited)
            return;
        // The flag is static and set first, so the handlers are added only once; added twice, they
        // would handle each push twice. They must be in place before RequestToken, which raises
        // TokenReceived at once.
        MessagingInited = true;
        PushMessaging.TokenReceived.Add(OnTokenReceived);
        PushMessaging.MessageReceived.Add(OnMessageReceived);
        PushMessaging.RequestToken();
    }

    public void OnTokenReceived(string token) => MessagingToken = token;

    public void OnMessageReceived(PushMessage message)
    {
        Log.Info($"A push from {message.From}{(message.Data is null ? ", without data" : "")}");
        if (message.Data is { } data)
            AddGifts(data, "");
    }

    /// <summary>One pair that is not an item and its count spoils the whole gift.</summary>
    public void AddGifts(IDictionary<string, string> data, string body)
    {
        // The count is checked because All is true for an empty set. A pair of "101" and "5" makes
        // a gift; a further pair of "title" and "Hi" stops it.
        if (data.Count > 0 && data.All(static pair => IsNumberic(pair.Key) && IsNumberic(pair.Value)))
            PushGiftManager.Instance.AddGiftInfo(new(RewardGiftType.RGT_PushNotificationGift, body, new(data)));
    }

    /// <summary>
    /// Accepts whole numbers that fit an int: "-5" and " 5 " pass, while "2.5", "3000000000" and
    /// null do not.
    /// </summary>
    public static bool IsNumberic(string? text) => int.TryParse(text, CultureInfo.InvariantCulture, out _);
}
