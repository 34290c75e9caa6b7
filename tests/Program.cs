using Tobrellan.Engine;
using Tobrellan.Services;
using Tobrellan.Tests.Game.Save;
using Tobrellan.Tests.Services;

LocalServices.Start();

// Started by a test, which works in the same folder meanwhile.
if (args is [SecondGame.Order, var shared])
{
    SecondGame.Run(shared, "second", ready: () => Console.WriteLine(SecondGame.Order));
    return;
}

// Started by a test, which ends it in the middle of its work.
if (args is [KilledSaver.Order, var folder])
{
    KilledSaver.Run(folder);
    return;
}

var content = new byte[300_000];
for (var round = 0; round < 10_000; round++)
{
    Array.Fill(content, (byte)round);
    Files.Write(args[0], content);
    Console.WriteLine(round);
}
