using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.ExchangeLastCityGold;

namespace Tobrellan.Game;

// Hearts, the time that a new one takes, and the hours in which they cost nothing.
public static partial class PlayerRuntimeData
{
    const int RefillSeconds = CommonDefine.Common.PlayerEnergyRenewSeconds;
    const int LongestLag = 5;   // seconds
    const int Ages = 268435455;   // seconds since a moment that was never set

    static int MaxEnergy => CommonDefine.Common.GetPlayerMaxEnergy();

    public static int PlayerEnergy() => Read(save => save.PlayerEnergy, -1);
    public static void PlayerUserSuperHeartTime(string TimeStamp) => WriteLater(save => save.UseSuperHeartTime = TimeStamp);
    public static void PlayerSuperHeartAllTime(int Time, bool IsInc) => WriteLater(save => save.SuperHeartTime = IsInc ? save.SuperHeartTime + Time : Time);

    /// <summary>Adds energy, or spends it. While it costs nothing only a forced call counts.</summary>
    public static int PlayerEnergy(int Energy, bool force)
    {
        if (SaveDataRef is not { } save)
            return -1;
        if (PropManager.IsUseSuperHeart && !force)
            return save.PlayerEnergy;

        var wanted = save.PlayerEnergy + Energy;
        Log.Info($"Energy: +{Energy} = {wanted}");
        save.PlayerEnergy = Math.Clamp(wanted, 0, MaxEnergy);
        Global.SetCurrentPower(save.PlayerEnergy, false);

        if (wanted > MaxEnergy)
        {
            if (IsStartRenewEnergy)
                StopRefill();
        }
        else if (wanted >= 0 && Energy >= 0)
        {
            if (wanted == MaxEnergy)
                StopRefill();
            else if (Global.CurrPowerRevTime == 0)
                StartRefill();
        }
        else if (wanted == MaxEnergy - 1 && !IsStartRenewEnergy)
        {
            IsStartRenewEnergy = true;
            StartRefill();
        }
        Save();
        return save.PlayerEnergy;
    }

    static void StartRefill()
    {
        Global.SetPowerRevTime(RefillSeconds);
        WriteLater(save => save.LastExitTime = DateText.Write(Global.GetLocalTime()));
    }

    static void StopRefill()
    {
        IsStartRenewEnergy = false;
        Global.SetPowerRevTime(0);
    }

    /// <summary>Catches up with the calendar: after a start, a pause or a corrected clock.</summary>
    public static void InitLiveTime()
    {
        if (SaveDataRef is null)
            return;
        var free = FreeSecondsLeft;
        if (free < 0)
            EndFreeEnergy();
        else if (PropManager.IsUseSuperHeart)
            Global.SetPowerRevTime(Global.SuperHeartTime = (int)free);
        else
            (PropManager.IsUseSuperHeart, Global.SuperHeartTime) = (true, (int)free);
        Global.ChangeHubAddTimeBtnStatus(true);
    }

    static long FreeSecondsLeft => SaveDataRef is { } save ? save.SuperHeartTime - SecondsSince(save.UseSuperHeartTime) : 0;

    // As after the computer has slept.
    static bool RefillLagsBehind => SecondsSince(SaveDataRef?.LastExitTime) > RefillSeconds - Global.CurrPowerRevTime + LongestLag;

    static void EndFreeEnergy()
    {
        PropManager.IsUseSuperHeart = false;
        IsChangeSuperHeart = false;
        WriteLater(save => save.SuperHeartTime = 0);
        Global.SuperHeartTime = 30;
        Global.SetCurrentPower(PlayerEnergy(), false);
        if (PlayerEnergy() < MaxEnergy)
            RefillSinceLastTime();
    }

    static void RefillSinceLastTime()
    {
        var now = Global.GetLocalTime();
        var seconds = DateText.Read(Read(save => save.LastExitTime)) is { } since ? (long)(now - since).TotalSeconds : long.MaxValue;
        while (seconds > RefillSeconds && PlayerEnergy() < MaxEnergy)
        {
            PlayerEnergy(1, false);
            seconds -= RefillSeconds;
        }

        // A clock that was set back would make the player wait longer than a whole point takes. What is left when all are there
        // counts too: after a start, the season that has room for more is heard of later.
        seconds = Math.Clamp(seconds, 0, Ages);
        WriteLater(save => save.LastExitTime = DateText.Write(now.AddSeconds(-seconds)));
        if (PlayerEnergy() >= MaxEnergy)
            return;
        IsStartRenewEnergy = true;
        Global.SetPowerRevTime((int)(RefillSeconds - seconds));
    }

    static long SecondsSince(string? text) => DateText.Read(text) is { } date ? (long)(Global.GetLocalTime() - date).TotalSeconds : Ages;

    /// <summary>The countdown of the exchange for the last city's gold.</summary>
    public static void InitExchangeTime(int cityId)
    {
        if (cityId < 2 || Read(save => save.PlayerLastCityExchange) is not { Count: > 0 } exchange)
            return;
        var left = CDManager.Data<CityGoldExchangeInfoTable>().GetCountdownTime(cityId) - SecondsSince(exchange[0].activateTime);
        if (left < 0)
        {
            ExchangeLastCityGoldManager.Instance.EndActive();
            return;
        }
        ExchangeLastCityGoldManager.ExchangeActivityTime = (int)left;
        ExchangeLastCityGoldManager.SetExchangeTime((int)left);
    }
}
