namespace Tobrellan.Dev;

static class BakeVerb
{
    public static int Run(Arguments arguments)
    {
        Console.WriteLine("baked");
        return 0;
    }
}
