/*
 * Find answers from a cache by letter, then asks the shipped fonts, then the installed ones.
 * Installed files wait in a ranked queue and are opened only until one has the letter; opened
 * fonts are kept and asked first next time. The lock in Find guards the cache, the list and the
 * queue alike, so FindInstalled must be called only under it.
 */
using System.Threading;
using SkiaSharp;

namespace Orvex;

/// <summary>Finds a font for a letter that a text's own lacks: a shipped one for Japanese and Korean, else one of the system, for nicknames.</summary>
public static class SpareFonts
{
    private static readonly string[] _shipped = ["NotoSansJP-Bold", "NotoSansKR-Bold"];

    /// <summary>Names of fonts with many scripts, the best first; others are tried after them.</summary>
    private static readonly string[] _preferred =
        ["NotoSansCJK", "NotoSans", "SourceHanSans", "PingFang", "Hiragino", "AppleSDGothic", "msyh", "YuGoth", "malgun", "DroidSans", "wqy"];

    private static readonly Lock _lock = new();
    /// <summary>
    /// Null is stored too, so a letter that no font has is searched for only once.
    /// </summary>
    private static readonly Dictionary<int, Font?> _byLetter = [];
    private static readonly List<Font> _loaded = [];
    private static Queue<string>? _files;

    public static Font? FindShipped(int letter) => _shipped.Select(Font.Get).FirstOrDefault(font => font.TryGetGlyph(letter, out _));

    internal static Font? Find(int letter)
    {
        lock (_lock)
        {
            if (!_byLetter.TryGetValue(letter, out var font))
                _byLetter.Add(letter, font = FindShipped(letter) ?? FindInstalled(letter));
            return font;
        }
    }

    private static Font? FindInstalled(int letter)
    {
        if (_loaded.Find(font => font.TryGetGlyph(letter, out _)) is { } known)
            return known;
        _files ??= new Queue<string>(ListFiles());
        // Goes on where the last search stopped, so no queued file is opened twice. A letter found
        // nowhere empties the queue.
        while (_files.TryDequeue(out var file))
        {
            if (SKTypeface.FromFile(file) is not { } typeface)
                continue;
            var font = new Font(typeface);
            // Kept even if it lacks this letter, as it has left the queue and may have a later
            // one.
            _loaded.Add(font);
            if (font.TryGetGlyph(letter, out _))
                return font;
        }
        return null;
    }

    private static IEnumerable<string> ListFiles()
    {
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        string[] folders =
        [
            Environment.GetFolderPath(Environment.SpecialFolder.Fonts), "/usr/share/fonts", "/usr/local/share/fonts",
            $"{home}/.fonts", $"{home}/.local/share/fonts", "/System/Library/Fonts", "/Library/Fonts",
        ];
        var options = new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true };
        // Folders missing on this system are dropped first, since listing them would throw. The
        // pattern is only a rough sieve; the extension decides.
        return folders.Where(Directory.Exists).Distinct()
            .SelectMany(folder => Directory.EnumerateFiles(folder, "*.?t?", options))
            .Where(file => Path.GetExtension(file).ToLowerInvariant() is ".ttf" or ".otf" or ".ttc")
            .OrderBy(Rank).ThenBy(file => file, StringComparer.Ordinal);
    }

    private static int Rank(string file)
    {
        // The first matching prefix counts, so NotoSansCJK has to stand before NotoSans:
        // NotoSansCJK-Bold.ttc gets 0, NotoSans-Bold.ttf 1, and an unlisted name 11, behind them
        // all.
        var rank = Array.FindIndex(_preferred, name => Path.GetFileName(file).StartsWith(name, StringComparison.OrdinalIgnoreCase));
        return rank < 0 ? _preferred.Length : rank;
    }
}
