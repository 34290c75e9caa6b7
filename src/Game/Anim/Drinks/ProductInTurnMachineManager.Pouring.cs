namespace Tobrellan.Game;

// One cup after another. Either the bottle goes to the cups, or the cups come to the bottle.
public partial class ProductInTurnMachineManager
{
    const float CupWay = 0.2f;   // seconds

    /// <summary>Where a cup belongs, and its way there or to the bottle.</summary>
    sealed class CupHome(Vector3 place)
    {
        public readonly Vector3 Place = place;
        public Tween? Way;
    }

    readonly Dictionary<SceneObject, CupHome> homes = [];

    /// <summary>Entry by entry the cups; null for one that is full.</summary>
    public void PlayPourWaterInTurnAni(List<SceneObject?> cups) => FillRow(cups, cupsMove: false);

    public void PlayPlayWaterConnectionInTurnAni(List<SceneObject?> cups) => FillRow(cups, cupsMove: true);

    public void PlayPourWaterInTurnAni(int index) => FillOne(index, cupMoves: false);

    public void PlayPlaySingleWaterConnectionInAni(int index) => FillOne(index, cupMoves: true);

    void FillRow(List<SceneObject?> cups, bool cupsMove)
    {
        var empty = new List<SceneObject>();
        for (var i = 0; i < cups.Count; i++)
        {
            if (cups[i].Live() is { } cup)
                empty.Add(cup);
        }
        if (empty.Count == 0 || !CanStart())
            return;
        for (var i = 0; i < cups.Count; i++)
        {
            if (cups[i].Live() is not null)
                ChangeSRStateByIndex(i, false);
        }
        Run(Fill(empty, cupsMove, isRow: true));
    }

    void FillOne(int index, bool cupMoves)
    {
        if (At(srList, index) is not { } cup || !CanStart())
            return;
        ChangeSRStateByIndex(index, false);
        Run(Fill([cup.Object], cupMoves, isRow: false));
    }

    bool CanStart()
    {
        if (PropManager.IsUseCutDownCookTime || !IsActive)
            return false;
        StopAll();
        return true;
    }

    IEnumerator<Wait> Fill(List<SceneObject> cups, bool cupsMove, bool isRow)
    {
        // A single cup that cuts a pour short finds the bottle open.
        var opens = NeedStartAnim && (isRow || !isWorking);
        var opening = opens ? At(startAniTime, deviceLevel - 1) : 0;
        var time = (workTime - opening) / cups.Count;
        if (cupsMove)
            BringCupsHome();
        isWorking = true;
        ShowAtRest(false);
        if (!isRow)
            VoiceManager.PlayPourWater(true);

        for (var i = 0; i < cups.Count; i++)
        {
            var cup = cups[i];
            Show(sPAniTran, true);
            if (cupsMove && NeedIdleAnim)
                PlayOnAll(idleName, 0, cupsMove);
            if (isRow || !cupsMove)
                Meet(cup, cupsMove);
            if (i == 0 && opens)
            {
                PlayOnAll(startAniName, 1, cupsMove);
                yield return Working(opening);
            }
            if (!isRow)
                Meet(cup, cupsMove);
            if (!PropManager.IsUseCutDownCookTime)
            {
                PlayOnAll(loopAniName, isNotLoop ? 1 : 0, cupsMove);
                VoiceManager.PlayPourWater(true);
                yield return Working(time);
            }
            if (cupsMove && moveSPani)
                Move(cup, home: true);
        }

        if (cupsMove && NeedIdleAnim)
            PlayOnAll(idleName, 0, cupsMove);
        else
            Show(sPAniTran, false);
        Rest();
        // It may ask for the next row at once, which ends this routine.
        if (isRow)
            autoWorkCallback?.Invoke();
    }

    void Rest()
    {
        isWorking = false;
        ShowAtRest(true);
        VoiceManager.PlayPourWater(false);
    }

    void ShowAtRest(bool on)
    {
        if (baseSR.Live() is { } machine)
            machine.Tint = Color.White.WithAlpha(on ? 1 : 0);
    }

    void PlayOnAll(string clip, int times, bool withParts)
    {
        BottleSpineAnim.Live()?.PlayDrangonAnimation(clip, times);
        if (!withParts)
            return;
        foreach (var part in mulitlyAni)
            part.Live()?.PlayDrangonAnimation(clip, times);
    }

    void Meet(SceneObject cup, bool cupsMove)
    {
        if (!moveSPani || sPAniTran.Live() is not { } bottle || cup.Live() is null)
            return;
        if (cupsMove)
            Move(cup, home: false);
        else
            bottle.Position = cup.Position + fixVector3;
    }

    void BringCupsHome()
    {
        foreach (var (cup, home) in homes)
        {
            if (cup.Live() is not null && Vector3.DistanceSquared(cup.Position, home.Place) >= 1e-10f)
                Move(cup, home: true);
        }
    }

    void Move(SceneObject cup, bool home)
    {
        if (cup.Live() is null || sPAniTran.Live() is not { } bottle)
            return;
        if (!homes.TryGetValue(cup, out var place))
            homes[cup] = place = new CupHome(cup.Position);
        place.Way?.Kill();
        place.Way = cup.MoveTo(home ? place.Place : bottle.Position + fixVector3, CupWay);
    }
}
