namespace Tobrellan.Game;

/// <summary>A piece of the yacht's furniture, as lessons click and hold it.</summary>
public interface ILessonItem
{
    int ItemID { get; }
}
