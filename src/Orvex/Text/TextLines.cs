using System.Runtime.InteropServices;

namespace Orvex;

internal readonly record struct TextLine(int first, int end, float width);

/// <summary>Puts letters in lines. All lengths are in parts of the letter size.</summary>
internal static class TextLines
{
    private const string NeverFirst = "、。，．：；？！）］｝」』】〉》〕”’…・ー〜～々％,.:;?!)]%" + "ぁぃぅぇぉっゃゅょゎゕゖゝゞァィゥェォッャュョヮヵヶヽヾ";
    private const string NeverLast = "（［｛「『【〈《〔“‘([";
    private const string Stops = "、。！？…";
    private const string SentenceEnds = ".!?。！？";

    /// <param name="evens">
    /// Whether a paragraph's last line of a word or two gets some from the others, and no sentence begins with a line's last word,
    /// where that needs no further line.
    /// </param>
    public static void Arrange(List<Letter> letters, List<TextLine> lines, float room, float tracking, bool evens)
    {
        lines.Clear();
        if (letters.Count == 0)
            return;
        for (int start = 0, end; start <= letters.Count; start = end + 1)
        {
            end = letters.FindIndex(start, static letter => letter.rune == '\n');
            if (end < 0)
                end = letters.Count;
            ArrangeParagraph(CollectionsMarshal.AsSpan(letters)[..end], start, lines, room, tracking, evens);
        }
    }

    /// <summary>The paragraph goes from the start to the last letter.</summary>
    private static void ArrangeParagraph(Span<Letter> letters, int start, List<TextLine> lines, float room, float tracking, bool evens)
    {
        var first = lines.Count;
        Break(letters, start, lines, first, room, tracking, keepsSentences: false);
        var count = lines.Count;
        if (!evens || count < first + 2)
            return;
        Break(letters, start, lines, first, room, tracking, keepsSentences: true);
        var keepsSentences = lines.Count == count;
        if (!keepsSentences)
            Break(letters, start, lines, first, room, tracking, keepsSentences);
        var longestWord = MeasureLongestWord(letters[start..], tracking);
        while (true)
        {
            var longest = 0f;
            foreach (var line in CollectionsMarshal.AsSpan(lines)[first..])
                longest = Math.Max(longest, line.width);
            var narrower = longest - .01f;
            if (lines[^1].width >= longest / 2 || narrower < longestWord)
                return;
            Break(letters, start, lines, first, narrower, tracking, keepsSentences);
            if (lines.Count > count)
            {
                Break(letters, start, lines, first, room, tracking, keepsSentences);
                return;
            }
            room = narrower;
        }
    }

    /// <summary>Puts the lines in the place of those from the first on.</summary>
    private static void Break(Span<Letter> letters, int start, List<TextLine> lines, int first, float room, float tracking, bool keepsSentences)
    {
        lines.RemoveRange(first, lines.Count - first);
        do
        {
            var end = FindEnd(letters, start, room, tracking);
            if (keepsSentences && end < letters.Length)
                end = LeaveFirstWord(letters, start, end);
            lines.Add(new TextLine(start, end, Place(letters[start..end], tracking)));
            // the blank at which the line broke belongs to neither
            start = end;
            if (start < letters.Length && letters[start].rune == ' ')
                start++;
        }
        while (start < letters.Length);
    }

    /// <summary>The longest stretch in which no line may end.</summary>
    public static float MeasureLongestWord(ReadOnlySpan<Letter> letters, float tracking)
    {
        var (longest, width) = (0f, 0f);
        for (var i = 0; i < letters.Length; i++)
        {
            if (i > 0 && (letters[i - 1].rune == '\n' || CanBreak(letters, i)))
                width = 0;
            width += letters[i].width;
            longest = Math.Max(longest, width);
            width += tracking * letters[i].style.scale;
        }
        return longest;
    }

    private static int FindEnd(ReadOnlySpan<Letter> letters, int start, float room, float tracking)
    {
        var width = 0f;
        var end = -1;
        for (var i = start; i < letters.Length; i++)
        {
            if (i > start && CanBreak(letters, i))
                end = i;
            width += letters[i].width;
            if (width > room && letters[i].rune != ' ' && i > start)
                return end < 0 ? i : end;
            width += tracking * letters[i].style.scale;
        }
        return letters.Length;
    }

    /// <summary>The line's end without its last word, if a sentence begins with that and goes on in the next line.</summary>
    private static int LeaveFirstWord(ReadOnlySpan<Letter> letters, int start, int end)
    {
        var wordEnd = SkipBlanks(letters, end);
        var word = wordEnd - 1;
        while (word > start && !CanBreak(letters, word))
            word--;
        return word > start && EndsSentence(letters, SkipBlanks(letters, word)) && !EndsSentence(letters, wordEnd) ? word : end;

        static bool EndsSentence(ReadOnlySpan<Letter> letters, int end) => IsAmong(SentenceEnds, letters[end - 1].rune);

        static int SkipBlanks(ReadOnlySpan<Letter> letters, int end)
        {
            while (end > 1 && letters[end - 1].rune == ' ')
                end--;
            return end;
        }
    }

    private static bool CanBreak(ReadOnlySpan<Letter> letters, int index)
    {
        ref readonly var left = ref letters[index - 1];
        ref readonly var right = ref letters[index];
        if (left.style.isUnbroken && right.style.isUnbroken)
            return false;
        if (right.rune == ' ')
            return left.rune != ' ' && !Joins(letters, index);
        if (left.rune == ' ')
            return !Joins(letters, index - 1);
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

    /// <summary>Thousands stand apart, as in 12 500. No line begins with a dash, and none ends with a word of one letter.</summary>
    private static bool Joins(ReadOnlySpan<Letter> letters, int blank)
    {
        if (blank == 0 || blank == letters.Length - 1)
            return false;
        var (left, right) = (letters[blank - 1].rune, letters[blank + 1].rune);
        return (IsDigit(left) && IsDigit(right)) || right is '–' or '—'
            || (IsAlphabetic(left) && (blank == 1 || letters[blank - 2].rune is ' ' or '\n' or '('));
    }

    /// <summary>Japanese has no blanks: a word is a run of kanji or katakana with the hiragana behind it and a polite お or ご before it, or a number with what it counts.</summary>
    private static bool IsWithinJapaneseWord(int left, int right)
    {
        if (IsHiragana(right))
            return !IsAmong(Stops, left);
        return (IsKanji(right) && (IsKanji(left) || IsDigit(left) || left is 'お' or 'ご')) || (IsKatakana(right) && (IsKatakana(left) || IsDigit(left)));
    }

    private static bool IsAmong(string signs, int rune) => rune <= char.MaxValue && signs.Contains((char)rune);

    private static bool IsDigit(int rune) => rune is >= '0' and <= '9';

    /// <summary>Latin or Cyrillic: a single letter of other scripts may be a whole word.</summary>
    private static bool IsAlphabetic(int rune) => rune < 0x500 && char.IsLetter((char)rune);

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
