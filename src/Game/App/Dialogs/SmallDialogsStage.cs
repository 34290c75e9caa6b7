/*
 * Walks through the listed panels on the map, opening each, pressing Esc and checking that it is
 * gone. The age question comes last and is tested by its two ticks instead.
 */
using Tobrellan.Game.GameNotifications;

namespace Tobrellan.Game;

/// <summary>The small panels of the app one after the other, also those that no road opens. Esc closes each.</summary>
public sealed class SmallDialogsStage : Stage
{
    static readonly string[] panels =
    [
        "BackpackPanel", "AboutPanel", "WebPagePanel", "RateDialog", "ModifyNameDialog", "NotificationsSetPanel", "ExchangeCurrencyDialog",
        "ExchangeYachtCoinDialog", "PrivacyPolicyDialog", "QuestionnairePanel", "PermissionPromptDialog", "PreATTPermissionPanel",
        "ShowMessagePanel", "SmallInoDilog", "UnlockDialog", "FacebookFollowDialog", "DiannoNotEnoughDialog", "DebugDlg",
    ];

    protected override void Play()
    {
        Step("come to the map", () => PlayerStand.EnterMap(Run, Language, 25));
        foreach (var panel in panels)
        {
            Step($"open {panel}", () => Open(panel));
            // The pause leaves time for a closing animation before the check that follows.
            Step("press Esc", () =>
            {
                Run.Key(Key.Escape);
                Seconds(0.6);
            });
            // The expected value is false: the panel must no longer be found.
            Expect($"{panel} is seen", () => World.Find(panel) is not null, false);
        }
        Step("ask for the age", () => Open("AgeGateDialog"));
        Step("tick one", () => Tap("AgeGateDialog/BG/Terms"));
        // One tick must not be enough; the button may become usable only with both.
        Expect("can agree", () => Get<AgeGateDialog>().sureBtn.Usable, false);
        Step("tick the other", () => Tap("AgeGateDialog/BG/Policy"));
        Expect("can agree", () => Get<AgeGateDialog>().sureBtn.Usable, true);
    }

    /// <summary>
    /// Every panel gets the same parameters, whether it reads them or not, so one call serves the
    /// whole list. A panel that needs another one has to have it added here.
    /// </summary>
    void Open(string panel)
    {
        UIManager.OpenPanel(panel, new UIParam()
            .SetSingParam("NotificationIndex", (int)GameNotificationType.GNT_SlotMachine)
            .SetSingParam("Level", 22).SetSingParam("maxLevel", 22)
            .SetSingParam("CostItemID", 100103).SetSingParam("CostValue", 10));
        Seconds(0.7);
    }
}
