namespace Tobrellan.Game;

public partial class CountDownItem : Component;
