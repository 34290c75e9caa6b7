namespace Tobrellan.Game;

/// <summary>Lays the parts of the light that opens a level around its button: four behind it, five before.</summary>
public class BtnUnlockEffectSetting : Component
{
    static readonly int[] orderAry = [-3, -3, -2, -2, 1, 1, 1, 2, 2];

    public int curBtnSort;

    public void Init(int btnSort)
    {
        curBtnSort = btnSort;
        for (var i = 1; i <= orderAry.Length && i < Object.Count; i++)
            Object[i].Get<SceneVisual>()?.Order = btnSort + orderAry[i - 1];
    }

    /// <summary>The same by depth, for maps that lie in one order.</summary>
    public void Init(float levelBtnPosZ)
    {
        for (var i = 1; i <= orderAry.Length && i < Object.Count; i++)
        {
            Object[i].Get<SceneVisual>()?.Order = 0;
            Object[i].LocalPosition = Object[i].LocalPosition with { Z = orderAry[i - 1] / -100f };
        }
    }
}
