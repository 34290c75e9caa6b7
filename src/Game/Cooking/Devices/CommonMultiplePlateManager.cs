/*
 * Keeps the portions on a plate as a row of objects, of which the first currentCount are shown.
 * OnCreate picks the tray for the device's level and hides its portions; adding and reducing then
 * move currentCount and switch one portion at a time.
 */
namespace Tobrellan.Game;

/// <summary>A plate with several portions of the same; a better device lays more.</summary>
public partial class CommonMultiplePlateManager : Component
{
    public int shopType;
    public int deviceGameID;
    public int deviceLevel;
    public SceneObject[] levelObjs = [];   // one for each level, or a single one
    public bool FixedTimes;   // the level does not count
    public SceneObject[] ProductObjs = [];
    public int currentCount;
    public int maxCount = 1;

    public override void OnCreate()
    {
        deviceLevel = FixedTimes ? 1 : PlayerRuntimeData.PlayerDeviceLevel(shopType, deviceGameID);
        for (var level = 0; level < levelObjs.Length; level++)
            levelObjs[level].Shown = level == deviceLevel - 1;
        if (GetProductTrans() is not { } tray)
            return;
        // A level beyond the tray's portions is cut down: level 5 with 3 portions holds 3.
        maxCount = FixedTimes ? tray.Count : Math.Min(deviceLevel, tray.Count);
        ProductObjs = new SceneObject[maxCount];
        for (var i = 0; i < maxCount; i++)
            (ProductObjs[i] = tray[i]).Shown = false;
        currentCount = 0;
    }

    public void AddProduct()
    {
        currentCount = maxCount;
        foreach (var portion in ProductObjs)
            portion.Shown = true;
    }

    public void AddOneProduct()
    {
        // Portions fill from the front and are taken from the back, so currentCount is also the
        // index of the next free place.
        if (!IsFull())
            ProductObjs[currentCount++].Shown = true;
    }

    public void ReduceProduct()
    {
        if (!IsEmpty())
            ProductObjs[--currentCount].Shown = false;
    }

    public bool IsEmpty() => currentCount < 1;
    public bool IsFull() => currentCount >= maxCount;
    /// <summary>
    /// Level 1 is element 0; null when no tray exists for the level.
    /// </summary>
    public SceneObject? GetProductTrans() => deviceLevel >= 1 && deviceLevel <= levelObjs.Length ? levelObjs[deviceLevel - 1] : null;
}
