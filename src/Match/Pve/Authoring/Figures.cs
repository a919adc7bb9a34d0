/*
 * Turns a number of balls into places on the table, one function for each figure. LevelGenerator
 * picks a figure from the list, and LevelDrafts calls its place function, then shifts the result
 * by up to the leeway either way and mirrors it. The order of the places matters, because
 * LevelDrafts gives out colours and ice by index.
 */
using System.Numerics;

namespace Common.Core.Pve.Authoring;

/// <summary>Where the balls of a level lie, for any number of them, in metres from the middle of the table.</summary>
/// <param name="leeway">How far it may be shifted.</param>
internal sealed record Figure(Func<int, IEnumerable<Vector2>> place, Vector2 leeway)
{
    private static readonly Vector2 _free = new(0.3f, 0.12f);
    private static readonly Vector2 _along = new(0.25f, 0);

    /// <summary>The first half of its balls stands in front of the others, and is frozen.</summary>
    public static Figure wall { get; } = new(count =>
        [.. Path(count / 2, new(0.3f, -0.075f * count / 2), new(0.3f, 0.075f * count / 2)), .. Path(count - count / 2, new(0.85f, -0.42f), new(0.85f, 0.42f))], _along);

    /// <summary>
    /// Static initialisers run from top to bottom, so the leeways and the wall must stay above this
    /// list. Cross, Rack and AtPockets hold only 13, 15 and 12 places; a larger count would quietly
    /// get fewer.
    /// </summary>
    public static IReadOnlyList<Figure> all { get; } =
    [
        new(count => Path(count, new(0.6f, -0.48f), new(0.6f, 0.48f)), _along),
        new(count => Path(count, new(-0.25f, -0.38f), new(0.9f, 0.38f)), _free),
        new(count => Path(count, new(0.95f, 0.42f), new(0.2f, 0), new(0.95f, -0.42f)), _along),
        new(count => Loop(count, new(0.05f, 0), new(0.5f, 0.34f), new(0.95f, 0), new(0.5f, -0.34f)), _free),
        new(count => Spread(count).Select(t => new Vector2(0.45f, 0) + Polar(t * 2.8f - 1.4f) * 0.47f), _along),
        new(count => Enumerable.Range(0, count).Select(i => new Vector2(0.45f, 0) + Polar(MathF.Tau * i / count) * 0.33f), _free),
        new(count => Spread(count).Select(t => new Vector2(0.4f, 0) + Polar(t * count * 0.75f) * (0.14f + 0.3f * t)), _along),
        new(count => Spread(count).Select(t => new Vector2(1.9f * t - 0.95f, 0.36f * MathF.Sin(t * MathF.Tau))), new(0, 0.1f)),
        new(count => Spread(count).Select((t, i) => new Vector2(1.3f * t - 0.3f, i % 2 == 0 ? 0.3f : -0.3f)), _free),
        new(count => Cross().Skip(count % 4 == 0 ? 1 : 0).Take(count), _free),
        new(count => Rack().Take(count), _free),
        new(count => AtPockets().Take(count), default),
        wall,
    ];

    private static Vector2 Polar(float angle) => new(MathF.Cos(angle), MathF.Sin(angle));

    /// <summary>From 0 to 1.</summary>
    private static IEnumerable<float> Spread(int count) => Enumerable.Range(0, count).Select(i => i / (count - 1f));

    /// <summary>
    /// Needs a count of at least 2, as Spread divides by count - 1. The wall halves its count and
    /// so needs 4.
    /// </summary>
    private static IEnumerable<Vector2> Path(int count, params Vector2[] corners) => Spread(count).Select(t =>
    {
        // The cap keeps t = 1 on the last side: with three corners it gives side 1 and a remainder
        // of 1, the end corner itself.
        var side = Math.Min((int)(t * (corners.Length - 1)), corners.Length - 2);
        return Vector2.Lerp(corners[side], corners[side + 1], t * (corners.Length - 1) - side);
    });

    /// <summary>
    /// The closing point would lie on the first one, so one more is asked for and dropped. Eight
    /// balls on four corners come out as two a side.
    /// </summary>
    private static IEnumerable<Vector2> Loop(int count, params Vector2[] corners) => Path(count + 1, [.. corners, corners[0]]).SkipLast(1);

    private static IEnumerable<Vector2> Cross() =>
        from step in Enumerable.Range(0, 4)
        from arm in Enumerable.Range(0, step == 0 ? 1 : 4)
        select new Vector2(0.5f, 0) + Polar(MathF.PI * (0.25f + 0.5f * arm)) * 0.19f * step;

    /// <summary>
    /// Each row is filled from its middle outwards, so a row cut short by Take stays near the
    /// centre line.
    /// </summary>
    private static IEnumerable<Vector2> Rack() =>
        from row in Enumerable.Range(0, 5)
        from column in Enumerable.Range(0, row + 1).OrderBy(column => Math.Abs(2 * column - row))
        select new Vector2(0.45f + 0.1f * row, 0.058f * (2 * column - row));

    /// <summary>
    /// The first six places lie farthest out, the next six 0.17 nearer the middle. This figure has
    /// no leeway, so its places must lie within the reach that DrawPlaces checks: no new shift
    /// could bring them in.
    /// </summary>
    private static IEnumerable<Vector2> AtPockets() =>
        from away in new[] { 0, 0.17f }
        from x in new[] { 1.06f - away, -1.06f + away, 0 }
        from side in new[] { 1, -1 }
        select new Vector2(x, side * (0.46f - away));
}
