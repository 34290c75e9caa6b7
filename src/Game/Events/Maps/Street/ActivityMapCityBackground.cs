namespace Tobrellan.Game;

/// <summary>The layers of a street that follow the camera, far ones more than near ones.</summary>
public class ActivityMapCityBackground : Component
{
    const float Still = 1000000;

    public List<SceneObject> target = [];
    public List<float> bgSpeed = [];    // the camera's way, in scene units, that would move a layer by the whole offset
    public float baseOffsetX = 5000;

    public void RefreshBgPosition(float posX)
    {
        for (var i = 0; i < target.Count; i++)
            target[i].LocalPosition = new Vector3(Math.Clamp(posX / GetSpeed(i), -1, 1) * baseOffsetX, target[i].LocalPosition.Y, 0);
    }

    public float GetSpeed(int index) => index < 0 || bgSpeed.Count == 0 ? Still : bgSpeed[Math.Min(index, bgSpeed.Count - 1)];
}
