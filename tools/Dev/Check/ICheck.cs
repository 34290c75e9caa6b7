namespace Tobrellan.Dev;

/// <summary>One kind of fault that "dev check" looks for. A class that implements this is found by itself.</summary>
interface ICheck
{
    /// <summary>There is one game in a process. A check that does without it runs beside the others.</summary>
    bool NeedsGame => true;

    /// <summary>
    /// Reports each fault as "path(line): what is wrong", the path seen from the project's folder. What content could be baked is
    /// there. When it throws, that is one more fault.
    /// </summary>
    void Run(Action<string> report);
}
