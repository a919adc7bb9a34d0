using System.Collections.Concurrent;
using System.Diagnostics.CodeAnalysis;
using SkiaSharp;

namespace Art.Avatars;

public static class Avatars
{
    public const string Placeholder = "placeholder";

    private static readonly string[] _names = [.. Animals.all.Keys];
    private static readonly ConcurrentDictionary<(string name, float corner), Avatar> _avatars = [];

    [SuppressMessage("Style", "IDE1006")]
    public static IReadOnlyList<string> Names => _names;

    /// <summary>The picture alone, round unless a corner is given.</summary>
    /// <param name="name">A name that is none of ours, like a player's id, always gets the same animal.</param>
    public static void Draw(SKCanvas canvas, string name, SKRect rect, float? corner = null) =>
        _avatars.GetOrAdd((Known(name), corner ?? rect.Width / 2), key => new(key.name, key.corner)).Draw(canvas, rect);

    private static string Known(string name)
    {
        if (name == Placeholder || Animals.all.ContainsKey(name))
            return name;
        var sum = 0u;
        foreach (var letter in name)
            sum = sum * 31 + letter;
        return _names[sum % _names.Length];
    }
}
