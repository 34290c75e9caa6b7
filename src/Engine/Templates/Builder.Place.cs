/*
 * Applies the attributes that name, position and show an object, for a <node> and for the root of
 * a <use>. Place goes through the entries twice, and Try fills in their values and turns a
 * FormatException into an error with its line, so that one bad attribute does not stop the others.
 * BoxOf makes a node's box on demand. Place also keeps the shared set unsized, from which Bind
 * later picks the nodes for TakeNativeSize.
 */
using System.Numerics;

namespace Tobrellan.Engine;

sealed partial class Builder
{
    static readonly string[] placing = ["name", "tag", "shown", "at", "turn", "scale", "box", "anchor", "pivot", "size"];

    static bool IsPlacing(string name) => Array.IndexOf(placing, name) >= 0;

    /// <summary>Sets what a node or a used piece says about its object.</summary>
    void Place(SceneObject node, Element element, Scope scope)
    {
        // The box first: where "at" counts from depends on it.
        foreach (var (name, value, line) in element.Entries)
        {
            if (name is "box" or "anchor" or "pivot" or "size")
                Try(scope, line, name, value, node, PlaceBox);
        }
        // Node calls Place before it builds the children, so a child such as <Image> has not made
        // its box yet. Without this step the node would still have no box at the test for unsized
        // below, and its picture would not get its native size.
        if (node.Box is null && HasGraphic(element))
            BoxOf(node);
        foreach (var (name, value, line) in element.Entries)
        {
            // Box names pass this test too, but PlaceNode has no case for them and leaves the node
            // as it is.
            if (IsPlacing(name))
                Try(scope, line, name, value, node, PlaceNode);
            else if (element.Name == "node")
                Report(scope, line, $"a node has no \"{name}\"; it has {string.Join(" ", placing)}");
        }
        // A <use> places a node that the used file has placed already. If the file gave no size
        // but the <use> does, the node must leave the set again; a <use> without one keeps what
        // the file decided.
        if (node.Box is null || element["size"] is not null || element["box"] is not null)
            unsized.Remove(node);
        else if (element.Name == "node")
            unsized.Add(node);
    }

    void Try(Scope scope, int line, string name, string raw, SceneObject node, Action<SceneObject, string, string> place)
    {
        try
        {
            place(node, name, Text(scope, line, raw));
        }
        catch (FormatException problem)
        {
            Report(scope, line, $"{name}: {problem.Message}");
        }
    }

    static void PlaceNode(SceneObject node, string name, string value)
    {
        switch (name)
        {
            case "name":
                node.Name = value;
                break;
            case "tag":
                node.Tag = value;
                break;
            case "shown":
                node.Shown = (bool)TextValue.Read(typeof(bool), value);
                break;
            case "at":
                var words = TextValue.Words(value);
                var at = words.Length == 1 ? throw new FormatException($"\"{value}\" should be two or three numbers") : (Vector3)TextValue.Read(typeof(Vector3), value);
                node.LocalPosition = at;
                // A box that is only made later takes the position over in BoxOf.
                if (node.Box is not null)
                    node.Box.Offset = new Vector2(at.X, at.Y);
                break;
            case "turn":
                // One number turns about Z: "90" gives (0, 0, 90). With a space inside, the text
                // is read as a vector.
                node.LocalAngles = value.Trim().Contains(' ') ? (Vector3)TextValue.Read(typeof(Vector3), value) : new Vector3(0, 0, TextValue.Number(value));
                break;
            case "scale":
                var scale = (Vector3)TextValue.Read(typeof(Vector3), value);
                // Two numbers leave the depth unscaled: "2 3" gives (2, 3, 1).
                node.LocalScale = TextValue.Words(value).Length == 2 ? scale with { Z = 1 } : scale;
                break;
        }
    }

    static void PlaceBox(SceneObject node, string name, string value)
    {
        var box = BoxOf(node);
        switch (name)
        {
            case "box":
                Fill(box, TextValue.Words(value));
                break;
            case "anchor":
                Anchor(box, value);
                break;
            case "pivot":
                box.Pivot = TextValue.Two(value);
                break;
            case "size":
                box.Extra = TextValue.Two(value);
                break;
        }
    }

    static void Fill(Box box, string[] words)
    {
        if (words is not ["fill", ..] || words.Length is not (1 or 2 or 5))
            throw new FormatException("write \"fill\", \"fill 20\" or \"fill LEFT TOP RIGHT BOTTOM\"");
        // Five words start from Fill(0) as well, and the four sides are set after it.
        box.Fill(words.Length == 2 ? TextValue.Number(words[1]) : 0);
        if (words.Length < 5)
            return;
        box.Left = TextValue.Number(words[1]);
        box.Top = TextValue.Number(words[2]);
        box.Right = TextValue.Number(words[3]);
        box.Bottom = TextValue.Number(words[4]);
    }

    /// <summary>A point or a rectangle in the parent, in parts of its size, or words such as "top left" and "wide bottom".</summary>
    static void Anchor(Box box, string value)
    {
        var words = TextValue.Words(value);
        // Numbers are told from words by their first character. Two give a point, used for both
        // anchors; "0 0 1 0.5" gives low (0, 0) and high (1, 0.5).
        if (words.Length is 2 or 4 && words.All(word => !char.IsLetter(word[0])))
        {
            box.AnchorLow = TextValue.Two($"{words[0]} {words[1]}");
            box.AnchorHigh = words.Length == 2 ? box.AnchorLow : TextValue.Two($"{words[2]} {words[3]}");
            return;
        }
        // Each word changes one axis and leaves the other, starting from the centre. "wide bottom"
        // goes from (0.5, 0.5) twice to low (0, 0.5) and high (1, 0.5), then to (0, 0) and (1, 0).
        // On the same axis the later word wins, and an unknown word throws before the box is
        // touched.
        Vector2 low = new(0.5f), high = low;
        foreach (var word in words)
        {
            (low, high) = word switch
            {
                "left" => (low with { X = 0 }, high with { X = 0 }),
                "right" => (low with { X = 1 }, high with { X = 1 }),
                "bottom" => (low with { Y = 0 }, high with { Y = 0 }),
                "top" => (low with { Y = 1 }, high with { Y = 1 }),
                "center" => (low, high),
                "wide" => (low with { X = 0 }, high with { X = 1 }),
                "tall" => (low with { Y = 0 }, high with { Y = 1 }),
                _ => throw new FormatException($"\"{value}\" should be 2 or 4 numbers or words from left right top bottom center wide tall"),
            };
        }
        (box.AnchorLow, box.AnchorHigh) = (low, high);
    }

    static Box BoxOf(SceneObject node)
    {
        if (node.Box is not null)
            return node.Box;
        // The new box starts where the node stands: position (10, 20, 5) gives offset (10, 20).
        var at = node.LocalPosition;
        var box = new Box();
        node.TakeTwin(box);
        box.Offset = new Vector2(at.X, at.Y);
        return box;
    }

    static bool HasGraphic(Element element)
    {
        foreach (var inner in element.Children)
        {
            if (inner.Name is not ("node" or "use" or "slot") && ClassNames.Component(inner.Name, out _) is { } type && type.IsAssignableTo(typeof(Graphic)))
                return true;
        }
        return false;
    }

    // A picture without a size is as large as it was drawn.
    static void TakeNativeSize(SceneObject node)
    {
        // A box whose anchors differ, as with "wide", keeps its Extra. The box cannot be null,
        // since Place adds only nodes that have one to unsized.
        if (node.Get<Image>()?.Sprite is { } sprite && node.Box!.AnchorLow == node.Box.AnchorHigh)
            node.Box.Extra = sprite.Size;
    }
}
