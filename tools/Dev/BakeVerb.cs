/*
 * Passes the verb on to BakeCommand and returns its exit code.
 */
using Tobrellan.Baker;

namespace Tobrellan.Dev;

static class BakeVerb
{
    public static int Run(Arguments arguments) => BakeCommand.Run();
}
