/*
 * Plays the jackpot wheel through from a won level to the city. It sets a streak of three, opens
 * the win panel and expects a full sign, then goes to the wheel, turns it, stops it, takes the
 * prize and leaves. Each step relies on the screen the one before has left, so their order
 * matters.
 */
using Tobrellan.Game.DmJackpotLuckyWheel;

namespace Tobrellan.Game;

/// <summary>The third win in a row lets the jackpot wheel turn.</summary>
public sealed class LuckyWheelStage : LevelEndStage
{
    /// <summary>
    /// One button serves four steps in turn: turn, stop, take the prize, go back.
    /// </summary>
    const string Button = "LuckyWheelPanel/bg/WheelBg/BtnBase/GreenBtn";

    protected override void Play()
    {
        EnterLevel(10010041);
        Step("win", () =>
        {
            StopCooking();
            JackpotLuckyWheelManager.Begin(wins: 3);
            Fresh<GameWinPanel>().FillInfo(120, 0, 0, 0, 0, 0, false, 0, false, 0, 0);
            UIManager.OpenPanel("GameWinPanel");
            // The sign waits up to 1.6 seconds and fills for 0.3, so its label is final by then.
            Seconds(4);
        });
        Expect("the sign is full", () => TextOf("LuckyWheelHint(Clone)/Slider/LockTxt"), "3/3");
        Step("go to the wheel", () =>
        {
            Tap("Buttons/Back");
            Until(() => World.Find("LuckyWheelPanel") is not null);
            Seconds(2);
        });
        Step("turn it", () =>
        {
            Tap(Button);
            Seconds(3.5);
        });
        Step("stop it", () =>
        {
            Tap(Button);
            Seconds(10);
        });
        // Checked before the prize is taken: stage and streak must have moved on once the wheel
        // has stopped.
        Expect("the next stage's streak", () => (JackpotLuckyWheelManager.Stage, JackpotLuckyWheelManager.GetHavenSequenWinTimes()), (2, 0));
        Step("take the prize", () =>
        {
            Tap(Button);
            Seconds(4);
        });
        Step("go back to the city", () =>
        {
            Tap(Button);
            Until(() => Scenes.Active.Name.Contains("City"));
        });
    }
}
