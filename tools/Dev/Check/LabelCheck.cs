using System.Numerics;
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>Every text that a template names must fit its label in every language: not cut, and large enough to read.</summary>
sealed class LabelCheck : ICheck
{
    const float Smallest = 22;      // canvas units
    const float Bearable = 0.06f;   // what may stick out, as a share of the box

    public void Run(Action<string> report)
    {
        Bakery.EnsureReady();
        using var run = Headless.Start();
        PanelStand.Enter(run);
        var texts = CDManager.Data<MultiLanguageInfoTable>();
        var stage = UIManager.getCanvasPartByIndex(UIManager.EUIRootType.EURT_Medium);
        var faults = new SortedSet<string>(StringComparer.Ordinal);
        Templates.CheckAll(root =>
        {
            List<UIText> told = [];
            root.AllBelow(told, hidden: true);
            if (!told.Exists(text => text.Key != 0) || root.Box is null)
                return;
            root.SetParent(stage);
            foreach (var text in told)
            {
                if (text.Key == 0 || text.Object.Get<Label>() is not { } label || label.Object.Box is not { Size: { X: > 1, Y: > 1 } } box)
                    continue;
                foreach (var (language, words) in texts.LanguageDicByType)
                {
                    label.Text = words.GetValueOrDefault(text.Key, "");
                    if (Fault(label, box.Size) is { } fault)
                        faults.Add($"{root.Name}/{text.Object.Name}: text {text.Key} in {language} {fault}: \"{label.Text.ReplaceLineEndings(" ")}\"");
                }
            }
            root.SetParent(null);
        });
        foreach (var fault in faults)
            report(fault);
    }

    static string? Fault(Label label, Vector2 room)
    {
        var excess = label.Excess / room;
        return label.FittedSize < Smallest && label.MaxSize >= Smallest ? $"shrinks to {label.FittedSize}"
            : excess.X > Bearable || excess.Y > Bearable * 3 ? $"is cut by {excess.X:P0} and {excess.Y:P0}"
            : null;
    }
}
