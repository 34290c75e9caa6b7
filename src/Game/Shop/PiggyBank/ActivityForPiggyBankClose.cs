namespace Tobrellan.Game;

[Pending]
public partial class ActivityForPiggyBankClose : Component;
