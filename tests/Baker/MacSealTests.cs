/*
 * Seals a tiny made-up app and then reads the signature back byte by byte. MakeApp writes a new
 * bundle into a temporary folder before each test, with a program from SignedProgram that already
 * carries a signature, and DeleteApp removes it. The test seals the bundle, takes places and
 * lengths from the signature itself and compares the hashes with ones it computes from the files.
 */
using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;
using System.Xml.Linq;
using Tobrellan.Baker;

namespace Tobrellan.Tests.Baker;

public class MacSealTests
{
    /// <summary>
    /// 6000 bytes of code make one full page of 4096 and a rest of 1904. The directory of hashes
    /// begins after a header of 12 bytes and two entries of 8; its code hashes begin after 44 bytes
    /// and two special slots of 32.
    /// </summary>
    const int CodeSize = 6000, DirectoryAt = 28, Hashes = 44 + 2 * 32;

    static readonly string rules = Path.Combine(BakeOptions.FindRoot(), "src", "Desktop", "Mac", "CodeResources");

    string app = "";

    [SetUp]
    public void MakeApp()
    {
        // The random folder is the parent of Game.app, which is why DeleteApp removes the parent.
        app = Path.Combine(Path.GetTempPath(), $"{Guid.NewGuid():N}", "Game.app");
        foreach (var folder in new[] { "MacOS", "Resources/packs" })
            Directory.CreateDirectory(Path.Combine(app, "Contents", folder));
        File.WriteAllText(Path.Combine(app, "Contents", "Info.plist"), "info");
        // The & in the name must be escaped in the XML list and come back unchanged.
        File.WriteAllText(Path.Combine(app, "Contents", "Resources", "packs", "sweets & cakes"), "cakes");
        File.WriteAllBytes(Path.Combine(app, "Contents", "MacOS", "Game"), SignedProgram());
    }

    [TearDown]
    public void DeleteApp() => Directory.Delete(Path.GetDirectoryName(app)!, recursive: true);

    /// <summary>
    /// Sealing twice must give a signature as sound as sealing once, so the second run has to cope
    /// with the output of the first.
    /// </summary>
    [Test]
    public void TheSignatureVouchesForCodeAndFiles([Values(1, 2)] int times)
    {
        for (var i = 0; i < times; i++)
            MacSeal.Seal(app, rules);

        var program = File.ReadAllBytes(Path.Combine(app, "Contents", "MacOS", "Game"));
        var directory = CodeSize + DirectoryAt;
        // The start of the hashes is read and not assumed, because a third special slot moves it.
        var hashes = directory + Big(program, directory + 16);
        Assert.That(Big(program, directory + 24), Is.EqualTo(3));
        // The first page contains the load commands, where sealing writes the new length of the
        // signature, so this hash holds only if it is taken after that change.
        Assert.That(HashAt(0), Is.EqualTo(SHA256.HashData(program.AsSpan(0, 4096))));
        // The last page is hashed only up to the end of the code, without padding.
        Assert.That(HashAt(1), Is.EqualTo(SHA256.HashData(program.AsSpan(4096, CodeSize - 4096))));
        Assert.That(HashAt(-1), Is.EqualTo(SHA256.HashData("info"u8)));
        Assert.That(HashAt(-2), Is.All.EqualTo(2), "what was signed before");
        var list = Path.Combine(app, "Contents", "_CodeSignature", "CodeResources");
        Assert.That(HashAt(-3), Is.EqualTo(SHA256.HashData(File.ReadAllBytes(list))));

        // macOS takes a list only with all four: those of its first kind, which are empty, and those that count.
        var lists = Dictionary(XElement.Load(list).Element("dict")!);
        Assert.That(lists.Keys, Is.SupersetOf(new[] { "files", "rules", "files2", "rules2" }));
        Assert.That(lists.Values.Select(one => one.Name.LocalName), Is.All.EqualTo("dict"));
        // Single also shows that Info.plist and the program are left out of this list.
        var (name, file) = Dictionary(lists["files2"]).Single();
        Assert.That((name, file.Element("data")!.Value), Is.EqualTo(("Resources/packs/sweets & cakes", Convert.ToBase64String(SHA256.HashData("cakes"u8)))));

        // The next part of the signature is found where it went, and the file is as long as it says.
        Assert.That(program.AsSpan(CodeSize + Big(program, CodeSize + 24)).ToArray(), Is.EqualTo("next"u8.ToArray()));
        Assert.That(CodeSize + Big(program, CodeSize + 4), Is.EqualTo(program.Length));
        Assert.That(CodeSize + BinaryPrimitives.ReadInt32LittleEndian(program.AsSpan(32 + 72 + 12)), Is.EqualTo(program.Length));

        // Special slots have negative numbers and lie backwards from the first code hash: slot -1
        // is the 32 bytes just before it.
        byte[] HashAt(int slot) => program[(hashes + slot * 32)..(hashes + slot * 32 + 32)];
    }

    /// <summary>
    /// In a property list each value follows its key as a sibling. The cast works because
    /// XElement.Load drops the white space between them by default.
    /// </summary>
    static Dictionary<string, XElement> Dictionary(XElement list) =>
        list.Elements("key").ToDictionary(key => key.Value, key => (XElement)key.NextNode!);

    // A segment, the place of the signature, code of two pages; then the signature with two parts.
    static byte[] SignedProgram()
    {
        // Length of the directory alone: 108 bytes up to the code hashes and 64 for two of them,
        // 172 in all.
        var size = Hashes + 2 * 32;
        var bytes = new byte[CodeSize + DirectoryAt + size + 4];
        Little(16, 2);
        Little(32, 0x19, 72);
        Encoding.ASCII.GetBytes("__LINKEDIT").CopyTo(bytes, 40);
        // The signature's place follows the 72 bytes of the segment: it begins at 6000 and is 28 +
        // 172 + 4 = 204 bytes long.
        Little(32 + 72, 0x1D, 16, CodeSize, bytes.Length - CodeSize);

        Big(CodeSize, unchecked((int)0xFADE0CC0), bytes.Length - CodeSize, 2, 0, DirectoryAt, 2, DirectoryAt + size);
        Big(CodeSize + DirectoryAt, unchecked((int)0xFADE0C02), size, 0x20400, 2, Hashes, 44, 2, 2, CodeSize);
        // Fills slot -2 with a pattern that the test finds again after sealing; slot -1 stays zero
        // until then.
        bytes.AsSpan(CodeSize + DirectoryAt + 44, 32).Fill(2);
        "next"u8.CopyTo(bytes.AsSpan(CodeSize + DirectoryAt + size));
        return bytes;

        void Little(int at, params int[] values)
        {
            // at moves on by 4 with each value, and the - 4 writes to the place before the move.
            foreach (var value in values)
                BinaryPrimitives.WriteInt32LittleEndian(bytes.AsSpan((at += 4) - 4), value);
        }

        void Big(int at, params int[] values)
        {
            // The signature is big-endian, unlike the load commands before it.
            foreach (var value in values)
                BinaryPrimitives.WriteInt32BigEndian(bytes.AsSpan((at += 4) - 4), value);
        }
    }

    /// <summary>
    /// Reads one number; inside SignedProgram the local function of the same name hides it and
    /// writes.
    /// </summary>
    static int Big(byte[] bytes, int at) => BinaryPrimitives.ReadInt32BigEndian(bytes.AsSpan(at));
}
