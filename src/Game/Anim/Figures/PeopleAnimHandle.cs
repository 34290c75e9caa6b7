namespace Tobrellan.Game;

/// <summary>Passers-by that look around, or take photos one after another.</summary>
public partial class PeopleAnimHandle : Component
{
    const float PhotoGap = 6, Flash = 0.3f, Dark = 0.1f;   // seconds

    public bool IsRandomPlay;
    public bool IsPaiZhao;   // they take photos
    public float gapMinTime;
    public float gapMaxTime;
    public List<SceneObject> partners = [];
    public int animIndex;   // 1 looks the other way

    public override void OnFirstFrame()
    {
        if (IsRandomPlay)
            Run(LookAround());
        if (IsPaiZhao)
            Run(TakePhotos());
    }

    IEnumerator<Wait> LookAround()
    {
        while (IsRandomPlay)
        {
            SwitchAnimation(Rand.Int(0, 2));
            yield return Wait.Seconds(Rand.Float(gapMinTime, gapMaxTime));
        }
    }

    public void SwitchAnimation(int idx)
    {
        if (idx is not (0 or 1))
            return;
        animIndex = idx;
        Object.LocalAngles = new Vector3(0, idx * 180, 0);
        foreach (var partner in partners)
        {
            if (partner.Live() is { } person)
                person.LocalAngles = Object.LocalAngles;
        }
    }

    IEnumerator<Wait> TakePhotos()
    {
        while (true)
        {
            yield return Wait.Seconds(PhotoGap);
            foreach (var partner in partners)
            {
                CommonDefine.Common.setActive(partner, true);
                yield return Wait.Seconds(Flash);
                CommonDefine.Common.setActive(partner, false);
                yield return Wait.Seconds(Dark);
            }
        }
    }
}
