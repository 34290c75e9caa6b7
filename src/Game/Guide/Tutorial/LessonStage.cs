/*
 * Plays through two kinds of step that it makes up itself: one that asks for a name and one that
 * shows a slider. Give writes a row into the tutorial table and then has the guide check that id,
 * so the step opens as a real one would.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The kinds of step that no lesson of the first hours has: the question for a name, and the slider.</summary>
public sealed class LessonStage : Stage
{
    const int NameStep = 2990, SliderStep = 2991;
    const int Question = 205604, Advice = 205605;
    const string Form = "BeginnerGuidePanel/UI";

    protected override void Play()
    {
        Step("be asked for a name", () =>
        {
            PlayerStand.EnterMap(Run, Language, 3);
            // The path "UI" is what makes the panel ask for a name: ShowExtra looks for that
            // ending.
            Give(NameStep, FinishCondition.ClickBtn, new() { type = (int)TriggerAction.Bubble, textId = Question, dialogue = new() { assetPath = "UI" } });
        });
        // Entering nothing must not end the step, which the next check proves.
        Step("give none", () => Tap($"{Form}/EnterBtn"));
        Expect("she still asks", () => BeginnerGuideManager.IsTutorialOpening, true);
        Step("throw the die", () => Tap($"{Form}/casinoBtn"));
        Step("take that one", () =>
        {
            Tap($"{Form}/EnterBtn");
            Seconds(3);
        });
        Expect("a new name", () => PlayerRuntimeData.PlayerLocalName() != "Vez", true);
        Step("see how a slider goes", () => Give(SliderStep, FinishCondition.ClickWin, new() { type = (int)TriggerAction.Slider, textId = Advice }));
    }

    void Give(int id, FinishCondition finish, ConfigureTable.Action action)
    {
        // The row and the check share this trigger.
        const TriggerType trigger = TriggerType.CheckLocalNameEmpty;
        CDManager.Data<TutorialInfoTable>().TutorialInfos[id] = new() { id = id, trigger = (int)trigger, finishCondition = (int)finish, mask = 1, action = action };
        BeginnerGuideManager.GivesLessons = true;
        BeginnerGuideManager.Instance.CheckTutorial([id], trigger, null, null);
        Seconds(1.5);
    }
}
