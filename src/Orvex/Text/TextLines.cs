using System.Runtime.InteropServices;

namespace Orvex;

internal readonly record struct TextLine(int first, int end, float width);

/// <summary>Puts letters in lines. All lengths are in parts of the letter size.</summary>
internal static class TextLines
{
    private const string NeverFirst = "、。，．：；？！）］｝」』】〉》〕”’…・ー〜～々％,.:;?!)]%" + "ぁぃぅぇぉっゃゅょゎゕゖゝゞァィゥェォッャュョヮヵヶヽヾ";
    private const string NeverLast = "（［｛「『【〈《〔“‘([";
    private const string Stops = "、。！？…";

    /// <param name="evens">Whether a last line of a word or two gets some from the others. A text with line feeds stays as it was written.</param>
    public static void Arrange(List<Letter> letters, List<TextLine> lines, float room, float tracking, bool evens)
    {
        Break(CollectionsMarshal.AsSpan(letters), lines, room, tracking);
        if (!evens || lines.Count < 2 || letters.Exists(static letter => letter.rune == '\n'))
            return;
        var (count, longestWord) = (lines.Count, MeasureLongestWord(letters, tracking));
        while (true)
        {
            var longest = lines.Max(static line => line.width);
            var narrower = longest - .01f;
            if (lines[^1].width >= longest / 2 || narrower < longestWord)
                return;
            Break(CollectionsMarshal.AsSpan(letters), lines, narrower, tracking);
            if (lines.Count > count)
            {
                Break(CollectionsMarshal.AsSpan(letters), lines, room, tracking);
                return;
            }
            room = narrower;
        }
    }

    private static void Break(Span<Letter> span, List<TextLine> lines, float room, float tracking)
    {
        lines.Clear();
        var start = 0;
        while (start < span.Length)
        {
            var end = FindEnd(span, start, room, tracking);
            lines.Add(new TextLine(start, end, Place(span[start..end], tracking)));
            // the blank or line feed at which the line broke belongs to neither
            start = end;
            if (start < span.Length && span[start].rune is ' ' or '\n')
                start++;
        }
        if (span.Length > 0 && span[^1].rune == '\n')
            lines.Add(new TextLine(span.Length, span.Length, 0));
    }

    /// <summary>The longest stretch in which no line may end.</summary>
    public static float MeasureLongestWord(List<Letter> letters, float tracking)
    {
        var span = CollectionsMarshal.AsSpan(letters);
        var (longest, width) = (0f, 0f);
        for (var i = 0; i < span.Length; i++)
        {
            if (i > 0 && (span[i - 1].rune == '\n' || CanBreak(span, i)))
                width = 0;
            width += span[i].width;
            longest = Math.Max(longest, width);
            width += tracking * span[i].style.scale;
        }
        return longest;
    }

    private static int FindEnd(ReadOnlySpan<Letter> letters, int start, float room, float tracking)
    {
        var width = 0f;
        var end = -1;
        for (var i = start; i < letters.Length; i++)
        {
            if (letters[i].rune == '\n')
                return i;
            if (i > start && CanBreak(letters, i))
                end = i;
            width += letters[i].width;
            if (width > room && letters[i].rune != ' ' && i > start)
                return end < 0 ? i : end;
            width += tracking * letters[i].style.scale;
        }
        return letters.Length;
    }

    private static bool CanBreak(ReadOnlySpan<Letter> letters, int index)
    {
        ref readonly var left = ref letters[index - 1];
        ref readonly var right = ref letters[index];
        if (left.style.isUnbroken && right.style.isUnbroken)
            return false;
        if (right.rune == ' ')
            return left.rune != ' ' && !IsWithinNumber(letters, index);
        if (left.rune == ' ')
            return !IsWithinNumber(letters, index - 1);
        if (left.rune == '-' && IsBesideShortPart(letters, index - 1))
            return false;
        return (left.rune is '-' or '/' || IsIdeograph(left.rune) || IsIdeograph(right.rune))
            && !IsAmong(NeverFirst, right.rune) && !IsAmong(NeverLast, left.rune) && !IsWithinJapaneseWord(left.rune, right.rune);
    }

    /// <summary>Whether so few letters stand on one side of it that the word stays whole, as an 8-ball and a bull's-eye.</summary>
    private static bool IsBesideShortPart(ReadOnlySpan<Letter> letters, int hyphen)
    {
        const int Long = 4;
        return !AreWord(letters, hyphen - Long) || !AreWord(letters, hyphen + 1);

        static bool AreWord(ReadOnlySpan<Letter> letters, int first)
        {
            for (var i = first; i < first + Long; i++)
                if (i < 0 || i >= letters.Length || !char.IsLetterOrDigit((char)letters[i].rune))
                    return false;
            return true;
        }
    }

    /// <summary>Thousands stand apart, as in 12 500.</summary>
    private static bool IsWithinNumber(ReadOnlySpan<Letter> letters, int blank)
        => blank > 0 && blank < letters.Length - 1 && IsDigit(letters[blank - 1].rune) && IsDigit(letters[blank + 1].rune);

    /// <summary>Japanese has no blanks: a word is a run of kanji or katakana with the hiragana behind it and a polite お or ご before it, or a number with what it counts.</summary>
    private static bool IsWithinJapaneseWord(int left, int right)
    {
        if (IsHiragana(right))
            return !IsAmong(Stops, left);
        return (IsKanji(right) && (IsKanji(left) || IsDigit(left) || left is 'お' or 'ご')) || (IsKatakana(right) && (IsKatakana(left) || IsDigit(left)));
    }

    private static bool IsAmong(string signs, int rune) => rune <= char.MaxValue && signs.Contains((char)rune);

    private static bool IsDigit(int rune) => rune is >= '0' and <= '9';
    private static bool IsHiragana(int rune) => rune is >= 0x3040 and < 0x30A0;
    private static bool IsKatakana(int rune) => rune is >= 0x30A0 and < 0x3100;
    private static bool IsKanji(int rune) => rune is >= 0x3400 and < 0xA000 or 0x3005;

    /// <summary>Lines of these letters need no blank to break.</summary>
    private static bool IsIdeograph(int rune) => rune is >= 0x2E80 and < 0xAC00 or >= 0xF900 and < 0xFB00 or >= 0xFF00 and < 0xFFF0 or >= 0x20000;

    private static float Place(Span<Letter> line, float tracking)
    {
        var x = 0f;
        var width = 0f;
        foreach (ref var letter in line)
        {
            letter.x = x;
            x += letter.width;
            if (letter.rune != ' ')
                width = x;
            x += tracking * letter.style.scale;
        }
        return width;
    }
}
