namespace Tobrellan.Dev;

/// <summary>One kind of fault that "dev check" looks for. A class that implements this is found by itself.</summary>
interface ICheck
{
    /// <summary>Reports each fault as "path(line): what is wrong", the path seen from the project's folder.</summary>
    void Run(Action<string> report);
}
