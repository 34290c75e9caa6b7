/*
 * Turns the bytes of a table file into a list of rows. Read walks the top level of the JSON
 * object, hands the value under the wanted key to the generated reader for that row type, and
 * skips the rest. The attributes on the class decide which row types have such a reader, so a new
 * kind of row needs its own line among them. Broken JSON ends in a JsonException.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Tobrellan.Game.ConfigureTable;

/// <summary>Readers of all kinds of rows, made at build time.</summary>
[JsonSourceGenerationOptions(IncludeFields = true, GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(List<LevelInfo>))]
[JsonSerializable(typeof(List<DishInfo>))]
[JsonSerializable(typeof(List<DishGroupInfo>))]
[JsonSerializable(typeof(List<IngredientInfo>))]
[JsonSerializable(typeof(List<NewIngredientInfo>))]
[JsonSerializable(typeof(List<MachineInfo>))]
[JsonSerializable(typeof(List<BoosterInfo>))]
[JsonSerializable(typeof(List<DailyBonusInfo>))]
[JsonSerializable(typeof(List<CityInfo>))]
[JsonSerializable(typeof(List<CityGoldExchangeInfo>))]
[JsonSerializable(typeof(List<CustomerSoundInfo>))]
[JsonSerializable(typeof(List<CookingLevelInfo>))]
[JsonSerializable(typeof(List<HeadImageInfo>))]
[JsonSerializable(typeof(List<FrameInfo>))]
[JsonSerializable(typeof(List<GuildEmojiInfo>))]
[JsonSerializable(typeof(List<RandomNameInfo>))]
[JsonSerializable(typeof(List<ShieldingWordInfo>))]
[JsonSerializable(typeof(List<MultiLanguageInfo>))]
[JsonSerializable(typeof(List<TutorialInfo>))]
[JsonSerializable(typeof(List<AchievementInfo>))]
[JsonSerializable(typeof(List<DailyTaskInfo>))]
[JsonSerializable(typeof(List<TopRankInfo>))]
[JsonSerializable(typeof(List<RefreshControlInfo>))]
[JsonSerializable(typeof(List<UnOpenFuncInfo>))]
[JsonSerializable(typeof(List<TaskInfo>))]
[JsonSerializable(typeof(List<YachtDecoInfo>))]
[JsonSerializable(typeof(List<YachtRewardsPhaseInfo>))]
[JsonSerializable(typeof(List<ActivityYachtDecoInfo>))]
[JsonSerializable(typeof(List<HomePetInfo>))]
[JsonSerializable(typeof(List<ActivityInfo>))]
[JsonSerializable(typeof(List<ActivityTaskInfo>))]
[JsonSerializable(typeof(List<Activitygiftinfo>))]
[JsonSerializable(typeof(List<ActivityGemShopItemInfo>))]
[JsonSerializable(typeof(List<ActivityFlipCardInfo>))]
[JsonSerializable(typeof(List<LocalActivityInfo>))]
[JsonSerializable(typeof(List<ExplorerChestInfo>))]
[JsonSerializable(typeof(List<DuvedeDevivInfo>))]
[JsonSerializable(typeof(List<VezGreenhouseInfo>))]
[JsonSerializable(typeof(List<StockInfo>))]
[JsonSerializable(typeof(List<FindDiffInfo>))]
[JsonSerializable(typeof(List<ChallengeJackpotInfo>))]
[JsonSerializable(typeof(List<PuzzleRewardItemInfo>))]
[JsonSerializable(typeof(List<PuzzleTaskInfo>))]
[JsonSerializable(typeof(List<AdsGiftBoxInfo>))]
[JsonSerializable(typeof(List<Adsrewardcontrolinfo>))]
[JsonSerializable(typeof(List<Adsrewardtypeinfo>))]
[JsonSerializable(typeof(List<StoreInfo>))]
[JsonSerializable(typeof(List<MixGiftInfo>))]
[JsonSerializable(typeof(List<FortuneWheelPackInfo>))]
[JsonSerializable(typeof(List<ChristmasAdventCalendarInfo>))]
sealed partial class TableJson : JsonSerializerContext
{
    /// <summary>The rows out of {"root": [...]}; none when the file has no such key.</summary>
    public static List<TRow> Read<TRow>(ReadOnlySpan<byte> json, string root)
    {
        // The bytes must begin with the JSON itself, as this reader rejects a byte order mark.
        var reader = new Utf8JsonReader(json);
        // A new reader stands before the first token, and empty input throws here.
        reader.Read();
        if (reader.TokenType != JsonTokenType.StartObject)
            throw new JsonException("not an object");

        List<TRow>? rows = null;
        // Each round starts on a key and must end on the last token of its value, so that the next
        // Read finds another key or the closing brace, which ends the loop.
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            // Compared before moving on, since the next Read leaves the key behind. Upper and
            // lower case must match.
            var wanted = reader.ValueTextEquals(root);
            reader.Read();
            // IsEmpty gets the reader by value, so its look ahead moves only a copy and this one
            // still stands at the start of the list.
            if (wanted && !IsEmpty(reader))
                rows = JsonSerializer.Deserialize(ref reader, (JsonTypeInfo<List<TRow>>)Default.GetTypeInfo(typeof(List<TRow>))!);
            else
                reader.Skip();
        }
        // Covers a missing key, an empty list and a JSON null alike, so callers get a list in each
        // case.
        return rows ?? [];
    }

    // Setting up a reader takes the game's start longer than most tables do.
    static bool IsEmpty(Utf8JsonReader list) => list.TokenType == JsonTokenType.StartArray && list.Read() && list.TokenType == JsonTokenType.EndArray;
}
