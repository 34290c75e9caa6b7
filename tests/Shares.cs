using NUnit.Framework.Interfaces;
using NUnit.Framework.Internal;

[assembly: Tobrellan.Tests.Shares]

namespace Tobrellan.Tests;

/// <summary>
/// One process holds one game, so tests cannot run side by side in it. They are dealt out like cards into the categories
/// "share0" to "share7", and a plain "dotnet test" starts a process for each (Tests.csproj).
/// </summary>
[AttributeUsage(AttributeTargets.Assembly)]
sealed class SharesAttribute : NUnitAttribute, IApplyToTest
{
    const int Count = 8;

    public void ApplyToTest(Test test)
    {
        var dealt = 0;
        foreach (var one in CasesIn(test).OrderBy(one => one.FullName, StringComparer.Ordinal))
            one.Properties.Add(PropertyNames.Category, $"share{dealt++ % Count}");
    }

    // Asking for its category would run a test that is only meant to run when named.
    static IEnumerable<ITest> CasesIn(ITest test) =>
        test.RunState == RunState.Explicit ? [] : test.IsSuite ? test.Tests.SelectMany(CasesIn) : [test];
}
