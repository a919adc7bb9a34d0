using System.Numerics;
using System.Text.RegularExpressions;

namespace Orvex;

/// <summary>Whether a text on the screen can be read as it was written.</summary>
internal static partial class TextFit
{
    private const float Tolerance = 2;

    /// <summary>A text gets this much smaller before it counts as too long.</summary>
    private const float SmallestShrink = .85f;

    public static string? FindFault(Text text) =>
        text.text.Length == 0 ? null
        : IsTooLong(text) ? $"the text \"{text.text}\" is longer than its room"
        : BreaksWord(text) ? $"the text \"{text.text}\" breaks inside a word"
        : BurstsItsRow(text) ? $"the text \"{text.text}\" leaves its box"
        : null;

    private static bool IsTooLong(Text text)
    {
        var room = text.rect.size + new Vector2(Tolerance);
        var smallest = text.shrinks ? SmallestShrink : 1;
        return text.wraps
            ? text.Measure(room.X / smallest).Y * smallest > room.Y
            : text.preferredSize.X * smallest > room.X;
    }

    private static bool BreaksWord(Text text)
    {
        if (!text.wraps)
            return false;
        var whole = text.text;
        text.text = string.Join('\n', Words().Matches(whole).Select(word => word.Groups[1].Value));
        var widest = text.preferredSize.X;
        text.text = whole;
        return widest > text.rect.size.X + .1f;
    }

    /// <summary>A row makes room for its texts even where it has none itself.</summary>
    private static bool BurstsItsRow(Text text)
    {
        for (var at = text.sceneObject; at.GetComponent<LayoutElement>() is not { ignoreLayout: true } && at.parent?.GetComponent<LineLayout>() is { } row; at = at.parent)
            if (row.Measure(RectAxis.Horizontal).min > row.rect.size.X + Tolerance + row.padding.left)
                return true;
        return false;
    }

    /// <summary>Outside tags, and not Japanese, which breaks anywhere.</summary>
    [GeneratedRegex(@"<[^>]*>|([^\s<\-/\u2E80-\uABFF\uFF00-\uFFEF]+)")]
    private static partial Regex Words();
}
