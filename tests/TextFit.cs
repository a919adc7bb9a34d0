using System.Numerics;

namespace Orvex;

/// <summary>Whether a text on the screen can be read as it was written.</summary>
internal static class TextFit
{
    private const float Tolerance = 2;

    /// <summary>A text gets this much smaller before it counts as too long.</summary>
    private const float SmallestShrink = .85f;
    private const float SmallestForWord = .7f;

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
        if (!text.wraps)
            return text.preferredSize.X * smallest > room.X;
        var scale = Math.Clamp(text.rect.size.X / text.longestWord, SmallestWord(text), smallest);
        return text.Measure(room.X / scale).Y * scale > room.Y;
    }

    private static bool BreaksWord(Text text) => text.wraps && text.longestWord * SmallestWord(text) > text.rect.size.X + .1f;

    private static float SmallestWord(Text text) => text.shrinks ? SmallestForWord : 1;

    /// <summary>A row makes room for its texts even where it has none itself.</summary>
    private static bool BurstsItsRow(Text text)
    {
        for (var at = text.sceneObject; at.GetComponent<LayoutElement>() is not { ignoreLayout: true } && at.parent?.GetComponent<LineLayout>() is { } row; at = at.parent)
            if (row.Measure(RectAxis.Horizontal).min > row.rect.size.X + Tolerance + row.padding.left)
                return true;
        return false;
    }
}
