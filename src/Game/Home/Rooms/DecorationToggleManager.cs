namespace Tobrellan.Game;

/// <summary>The decorations of a room that its light switch shows and hides.</summary>
public sealed class DecorationToggleManager : Component
{
    public List<YachtItem> desYachtArray = [];

    public void ChangeDecorationState(bool state)
    {
        foreach (var item in desYachtArray)
        {
            if (YachtItemManager.Instance.IsYachtItemActivated(item.ID))
                item.SetActive(state);
        }
    }
}
