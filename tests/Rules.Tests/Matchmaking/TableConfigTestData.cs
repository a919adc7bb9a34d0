/*
 * Builds a small raw table whose pocket ids, 7 and 3, differ from their places 0 and 1, so that a
 * test can tell which of the two the converter goes by.
 */
using Common.Matchmaking.Configs.Math;
using Common.Matchmaking.Configs.Tables;

namespace Common.Matchmaking.Configs;

internal static class TableConfigTestData
{
    /// <summary>Two walls, and two pockets whose ids mean nothing.</summary>
    public static RawBilliardTableConfig CreateRaw() => new()
    {
        pockets = [new() { id = 7, pos = Point(-1, 0) }, new() { id = 3, pos = Point(1, 0) }],
        walls =
        [
            new()
            {
                // Negative zero on purpose: a test checks that its sign bit survives the
                // conversion.
                startPoint = Point(-0f, 1),
                segments = [new() { point = Point(-1, 1), aiPocketWall = true }, new() { point = Point(0, 1), aiPocketWall = true }],
            },
            new()
            {
                startPoint = Point(0, 2),
                segments = [new() { point = Point(0.5f, 1) }, new() { point = Point(1, 1), aiPocketWall = true, aiReflections = true }],
            },
        ],
    };

    private static Vector2Config Point(float x, float y) => new() { x = x, y = y };
}
