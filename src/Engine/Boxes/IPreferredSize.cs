namespace Tobrellan.Engine;

/// <summary>Knows how large its object would like to be: texts, pictures, rows.</summary>
public interface IPreferredSize
{
    float PreferredWidth { get; }

    /// <summary>At the present width.</summary>
    float PreferredHeight { get; }
}
