namespace Tobrellan.Game;

/// <summary>The items that the first sign-in brings, a slot for each. Its first child is the pattern.</summary>
public class SignInGift : Component
{
    public void Show()
    {
        var items = DmFacebookPlayFabManager.LoginReward;
        while (Object.Count < items.Count)
            Object[0].Copy(Object);
        foreach (var (index, item) in items.Index())
        {
            CommonDefine.Common.InitPropItemIcon(item.itemId, Object[index].Child("Icon")!.Get<Image>()!);
            Object[index].Child("Count")!.Get<Label>()!.Text = item.param > 1 ? $"{item.param}" : "";
        }
    }
}
