namespace Tobrellan.Game;

// Machines with an outlet for each cup.
public partial class DrinkInTurnAniCtrl
{
    readonly List<SceneSprite> waterArr = [];
    readonly List<SpineAnimCtrl> AniSpineArr = [];

    void FindOutlets()
    {
        if (drinkmachinetype == DrinkMachineType.Coffee)
        {
            var moving = new List<StateClips>();
            var group = At(CoffeeWaterGo, ItemLevel - 1).Live();
            Show(group, true);
            group?.AllBelow(moving, hidden: true);
            MachinePort = [.. moving.Select(clips => clips.Object)];
            foreach (var clips in moving)
            {
                if (clips.Get<SceneSprite>() is { } stream)
                    waterArr.Add(stream);
            }
        }
        else
        {
            AniGo.Live()?.AllBelow(waterArr, hidden: true);
            AniGo.Live()?.AllBelow(AniSpineArr, hidden: true);
            Show(AniGo, false);
        }
        CloseOutlets();
    }

    void OpenOutlet(int index)
    {
        if (index >= ItemLevel || At(MachinePort, index).Live() is not { } outlet || At(waterArr, index).Live() is not { } stream)
            return;
        pours[index].IsBusy = true;
        outlet.Shown = true;
        Fade(stream, 1);
        if (stream.Get<StateClips>() is { } clips)
        {
            clips.Enabled = true;
            clips.Play("ColaMachineWater");
        }
        At(AniSpineArr, index).Live()?.PlaySpineAnim(ItemLevel - 1, true);
        Stop($"Outlet{index}");
        Run(CloseLater(index), $"Outlet{index}");
    }

    void HoldOutlets(bool held)
    {
        foreach (var stream in waterArr)
            stream.Live()?.Get<StateClips>()?.Speed = held ? 0 : 1;
        foreach (var outlet in MachinePort)
            HoldParticles(outlet, held);
    }

    IEnumerator<Wait> CloseLater(int index)
    {
        yield return Working(WorkTime);
        Show(MachinePort[index], false);
        pours[index].IsBusy = false;
    }

    void CloseOutlets()
    {
        VoiceManager.PlayCoffeeMachine(false);
        VoiceManager.PlayColaMachine(false);
        foreach (var outlet in MachinePort)
            Show(outlet, false);
        Show(AniGo, false);
    }
}
