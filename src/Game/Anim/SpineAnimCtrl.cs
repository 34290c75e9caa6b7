namespace Tobrellan.Game;

public partial class SpineAnimCtrl : SpineAnimCtrlBase;
