using Tobrellan.Engine;

// Started by a test, which ends it in the middle of its work.
var content = new byte[300_000];
for (byte round = 0; ; round++)
{
    Array.Fill(content, round);
    Files.Write(args[0], content);
    Console.WriteLine(round);
}
