namespace Tobrellan.Game;

/// <summary>A tray with a place for each level of its device. A portion is only a flag and a picture.</summary>
public class MultipleNumContainerCtrl : Component
{
    // From the scene
    public int DeviceID;   // its level is the number of places
    public int DeviceID2 = -1;   // its level limits a batch
    public SceneObject? slotObj;   // seen while something is ready
    public SceneSprite[] SlotDiceArr = [];
    public float fadeTime = 0.2f;

    public bool[] SlotIsReady = new bool[3];
    public int devLevel1;
    public int devLevel2;
    public int makeNum;   // places that one batch fills

    public int ReadyCount => SlotIsReady.AsSpan(0, devLevel1).Count(true);

    public override void OnCreate()
    {
        makeNum = devLevel1 = Math.Min(LevelOf(DeviceID), SlotIsReady.Length);
        if (DeviceID2 != -1)
            makeNum = Math.Min(devLevel1, devLevel2 = LevelOf(DeviceID2));
        for (var place = 0; place < SlotDiceArr.Length; place++)
            SlotDiceArr[place].Object.Shown = place < devLevel1;
    }

    static int LevelOf(int device) => PlayerRuntimeData.PlayerDeviceLevel(PlayerRuntimeData.LevelRegion, device);

    public bool IsEmpty() => ReadyCount == 0;
    public bool CheckNeedMake() => ReadyCount < devLevel1;

    /// <summary>Takes the portion of the highest place; false when there is none.</summary>
    public bool AddSlotDiceToProduct() => Take(SlotIsReady.AsSpan(0, devLevel1).LastIndexOf(true));

    public bool AddSlotDiceToProductAscending() => Take(SlotIsReady.AsSpan(0, devLevel1).IndexOf(true));

    bool Take(int place)
    {
        if (place < 0)
            return false;
        Set(place, false);
        return true;
    }

    /// <summary>Fills the lowest empty place; false when all are full.</summary>
    public bool AddSimpleSlot()
    {
        var place = SlotIsReady.AsSpan(0, devLevel1).IndexOf(false);
        if (place < 0)
            return false;
        Set(place, true);
        return true;
    }

    public void AddAllSlot()
    {
        for (var made = 0; made < makeNum; made++)
            AddSimpleSlot();
    }

    public void ClearAllSlot()
    {
        Array.Clear(SlotIsReady);
        foreach (var picture in SlotDiceArr)
        {
            Tweens.Kill(picture);
            picture.Alpha = 0;
        }
        CheckSoltObj();
    }

    void Set(int place, bool isReady)
    {
        SlotIsReady[place] = isReady;
        if (place < SlotDiceArr.Length)
            ChangeTheSlotSpriteAlpha(SlotDiceArr[place], isReady);
        CheckSoltObj();
    }

    public void ChangeTheSlotSpriteAlpha(SceneSprite sprite, bool display)
    {
        Tweens.Kill(sprite);
        if (fadeTime != 0)
            sprite.FadeTo(display ? 1 : 0, fadeTime);
        else
            sprite.Tint = display ? Color.White : default;
    }

    public void CheckSoltObj() => slotObj.Live()?.Shown = !IsEmpty();
}
