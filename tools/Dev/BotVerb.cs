namespace Tobrellan.Dev;

static class BotVerb
{
    public static int Run(Arguments arguments)
    {
        Console.WriteLine("bot: comes with the level engine; there is no level to play yet");
        return 1;
    }
}
