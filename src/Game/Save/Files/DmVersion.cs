/*
 * Holds the package list in file order, where a name may come more than once. Parse takes a path
 * and empties the list first; Packet writes the list to a TextWriter. The hash and asset lookups
 * search what the last Parse left.
 */
namespace Tobrellan.Game.DremloFile;

/// <summary>Names, hashes and versions of the packages, one a line: name,hash,size,version[,days].</summary>
public sealed class DmVersion : DmFileReadResultBase
{
    public readonly List<VersionInf> items = [];

    public override void Parse(object Data)
    {
        items.Clear();
        foreach (var line in File.ReadLines((string)Data).Where(line => !string.IsNullOrWhiteSpace(line)))
        {
            if (line.Split(',') is not [var name, var hash, var size, var version, .. var rest])
                throw new FormatException($"\"{line}\" lacks fields");
            // Without a fifth field Days is 0, and Packet then writes that 0 out. A size or day
            // count that is no number throws.
            items.Add(new(name, hash, long.Parse(size), version, rest is [var days, ..] ? long.Parse(days) : 0));
        }
    }

    public override void Packet(object Stream)
    {
        if (Stream is not TextWriter writer)
            return;
        foreach (var item in items)
            writer.WriteLine($"{item.AssetBundleName},{item.Hash},{item.Size},{item.Version},{item.Days}");
    }

    public string GetVersion() => Platform.AppVersion;

    /// <summary>The first six characters of the tables' hash.</summary>
    public string GetConfigHashShort()
    {
        var hash = "";
        foreach (var item in items.Where(item => item.AssetBundleName == "configure"))
        {
            hash = item.Hash;
            // Seven characters are the least that is cut: "abcdefg" gives "abcdef". A shorter hash
            // is logged and the search goes on; if no longer one follows, the last short one is
            // returned uncut.
            if (hash.Length >= 7)
                return hash[..6];
            DataAnalysis.RecordLogMessage("[GetConfigHashShort] configure hash is not correct: " + hash);
        }
        if (hash == "")
            DataAnalysis.RecordLogMessage("[GetConfigHashShort] can't find configure in Version.ini");
        return hash;
    }

    /// <summary>
    /// The last entry of that name wins, and what follows a plus sign is cut off: "1.2+34" gives
    /// "1.2". No entry gives an empty string.
    /// </summary>
    public string GetAssetInfoVersion() =>
        items.FindLast(item => item.AssetBundleName == "assetinfos.ini")?.Version.Split('+')[0] ?? "";

    public sealed class VersionInf(string abName, string abHash, long abSize, string abVersion, long abDay)
    {
        public string AssetBundleName = abName;
        public string Hash = abHash;
        public long Size = abSize;
        public string Version = abVersion;
        public long Days = abDay;
    }
}
