namespace Tobrellan.Game;

/// <summary>On a task's button: puts its "new" sign away when that has been shown.</summary>
public partial class TaskBtnItem : Component
{
    public void OnNewTaskShowAnimaEnd()
    {
        Child("NewTaskShowItem")?.Shown = false;
        VoiceManager.PlayTurnOver(true);
    }
}
