/*
 * Checks how a player's record is written and read: a fresh record reads back equal, member names,
 * order and first values match a stored list, and what a file lacks stays empty. Json and Record
 * are the two directions through the same serializer settings, so two records are compared by
 * comparing their text. Flatten turns a record into lines, which are held against fresh-record.txt
 * beside this source.
 */
using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Nodes;
using Tobrellan.Game;
using Tobrellan.Game.DremloFile;
using Tobrellan.Tests.Engine;

namespace Tobrellan.Tests.Game.Save;

public class SaveRecordTests : EngineTest
{
    static string Json(DmSaveData.TableItem record) => JsonSerializer.Serialize(record, SaveJson.Default.TableItem);

    static DmSaveData.TableItem Record(string json) => JsonSerializer.Deserialize(json, SaveJson.Default.TableItem)!;

    [Test]
    public void AFreshRecordReadsBackEqual()
    {
        var written = new StringWriter();
        new DmSaveData().Packet(written);
        var read = new DmSaveData();
        // A value that the fresh save does not hold: had Parse left it in place, the comparison
        // below would fail.
        read.SaveDataItem.PlayerDiamons = 7;
        read.Parse(new StringReader(written.ToString()));

        Assert.That(Json(read.SaveDataItem), Is.EqualTo(Json(new DmSaveData().SaveDataItem)));
        Assert.That(written.ToString(), Does.Match("^[A-Za-z0-9+/]+=*$"));
        Assert.That(Rijandel.RijndaelDecrypt(written.ToString(), Settings.Key), Does.Not.Contain("null,"));
    }

    [Test]
    public void NamesOrderAndFirstValuesAreThoseOfOldSaves()
    {
        // One line a member: its path and its value, as the files of all versions have them.
        var lines = new List<string>();
        // WithNulls keeps members that are null, so they get a line in the list too.
        Flatten("", JsonNode.Parse(JsonSerializer.Serialize(new DmSaveData().SaveDataItem, SaveJson.WithNulls.TableItem)), lines);
        Assert.That(lines, Is.EqualTo(File.ReadAllLines(Beside("fresh-record.txt"))));
    }

    /// <summary>
    /// The compiler fills in the path of this source, so the list is read from the source folder
    /// and must be there when the tests run.
    /// </summary>
    static string Beside(string file, [CallerFilePath] string me = "") => Path.Combine(Path.GetDirectoryName(me)!, file);

    static void Flatten(string path, JsonNode? node, List<string> lines)
    {
        // Arrays, nulls and empty objects end the walk and become one line. {"A":{"B":1},"C":{}}
        // gives ".A.B 1" and ".C {}".
        if (node is not JsonObject { Count: > 0 } record)
            lines.Add($"{path} {node?.ToJsonString() ?? "null"}");
        else
            foreach (var (name, value) in record)
                Flatten($"{path}.{name}", value, lines);
    }

    [Test]
    public void WhatAFileLacksStaysEmpty()
    {
        // The unknown member must be passed over, and the 9 must not win over the two worlds
        // listed.
        var record = Record("""{ "Unknown": [1], "ActivityMapInfoNew": {}, "PlayerWorldInfos": { "Worlds": [{ "ID": 1 }, { "ID": 2 }], "Count": 9 } }""");
        Assert.Multiple(() =>
        {
            Assert.That(record.PlayerEnergy, Is.Zero, "not 5 as for a new player");
            Assert.That(record.GuildSignIsGetReward, Is.Null);
            Assert.That(record.YachtInfo.UnlockedRooms, Is.Empty);
            Assert.That(record.OneDollarGiftInfo, Is.Empty);
            Assert.That(record.PlayerWorldInfos!.Count, Is.EqualTo(2));
            Assert.That(record.PlayerWorldInfos[1].Levels, Is.Empty);
            Assert.That((record.ActivityMapInfoNew!.EventID, record.ActivityMapInfoNew.IsFirstAutoOpenShop), Is.EqualTo((0, false)));
        });
    }

    [Test]
    public void RecordsWithMapsAndArgumentsComeBack()
    {
        var record = new DmSaveData().SaveDataItem;
        record.ActivityMapInfoNew!.ListRestaurantInfo!.Add(new(726, new() { [3] = 2 }) { IsVip = true, RewardsList = [5] });
        record.GeneralMapExchangeShopData!.ExchangeItemDic[4] = new(4) { TotalCount = 2 };
        record.DDNACtrlSalePackData!.DnaCtrlPackInfList.Add(new()
        {
            SalePackName = "EBGT_Notice",
            SalePackData = new() { RewardsDic = new() { ["100401"] = "5" }, EndTime = double.PositiveInfinity },
        });
        record.YachtInfo.ActivatedYachtItems.Add(new() { Id = 7004002, Skins = [1, 2], Status = YachtStatus.Activated });
        record.PurchesInfo!["Bundle"] = 4.99f;
        record.LocalName = "Zoë 小";
        // Equal text cannot reveal a member that is never written, so Status is checked by itself
        // below.
        Assert.That(Json(Record(Json(record))), Is.EqualTo(Json(record)));
        Assert.That(Record(Json(record)).YachtInfo.ActivatedYachtItems[0].Status, Is.EqualTo(YachtStatus.LockedAndHidden), "set by the yacht, not by the file");
    }
}
