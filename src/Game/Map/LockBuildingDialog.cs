/*
 * Takes numbers through three public methods whose empty bodies change nothing.
 */
namespace Tobrellan.Game;

[Pending]
public partial class LockBuildingDialog : WinBase
{
    public void FileInfo(int type, int shopType, int unlockLevel, int awardsId) { }
    public void SetKeyNum(int curNum, int maxNum) { }
    public void InitReward(int awardsId) { }
}
