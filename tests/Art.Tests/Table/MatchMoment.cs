using System.Numerics;

namespace Art.Table;

/// <summary>What there is to see at one moment of a match. Places are metres on the table.</summary>
internal sealed record MatchMoment
{
    public (int number, float x, float y)[] balls { get; init; } = [];
    public Vector2 cueBall { get; init; }
    public Vector2 contact { get; init; }
    public Vector2 spin { get; init; }
    public float pull { get; init; }
    public float time { get; init; } = 0.9f;
    public bool isOwnTurn { get; init; } = true;
    public bool ballInHand { get; init; }
    public int? called { get; init; }
    public int[] own { get; init; } = [];
    public int[] other { get; init; } = [];
    public int[] returned { get; init; } = [];
    public string message { get; init; } = "";

    public static readonly IReadOnlyDictionary<string, MatchMoment> all = new Dictionary<string, MatchMoment>
    {
        ["midgame"] = new()
        {
            balls =
            [
                (1, -0.950f, 0.421f), (9, -0.200f, 0.500f), (2, 0.620f, 0.469f), (10, 1.120f, 0.330f), (12, 0.298f, 0.310f),
                (5, -0.361f, 0.118f), (6, 0.421f, 0.060f), (8, 0.740f, -0.019f), (13, -1.079f, -0.079f), (15, -0.500f, -0.161f),
                (4, 1.022f, -0.180f), (7, -0.779f, -0.401f), (14, 0.661f, -0.459f),
            ],
            cueBall = new(0.099f, -0.329f), contact = new(0.264f, 0.265f),
            spin = new(-0.25f, 0.35f),
            isOwnTurn = false, time = 0.53f, message = "Opponent's turn",
        },
        ["break"] = new()
        {
            balls = [.. Rack()], cueBall = new(-0.820f, 0.200f), contact = new(0.577f, 0.007f),
        },
        ["foul"] = new()
        {
            balls =
            [
                (5, -0.661f, 0.421f), (12, 0.161f, 0.450f), (2, 0.522f, 0.498f), (10, 1.120f, 0.330f), (13, -1.079f, 0.178f),
                (7, -1.019f, -0.300f), (15, 0.300f, -0.502f), (8, 0.740f, -0.420f), (4, 1.022f, -0.279f),
            ],
            cueBall = new(-0.462f, -0.435f), ballInHand = true, message = "Foul", own = [2, 4, 5, 7], other = [10, 12, 13, 15],
        },
        ["wide"] = new()
        {
            balls =
            [
                (9, -1.060f, 0.360f), (6, 0.100f, 0.499f), (8, 0.360f, 0.301f), (11, 1.049f, 0.441f), (15, 1.138f, -0.081f),
                (2, 0.720f, -0.302f), (5, -0.921f, -0.422f), (14, -0.100f, -0.500f),
            ],
            cueBall = new(-0.340f, -0.101f), contact = new(0.670f, -0.271f),
            spin = new(0.4f, -0.35f), pull = 0.64f, time = 0.27f,
            called = 3, own = [2, 5, 6], other = [9, 11, 14, 15], returned = [3, 10, 7, 1, 12, 4, 13],
        },
    };

    private static IEnumerable<(int, float, float)> Rack()
    {
        int[] order = [1, 2, 9, 3, 8, 10, 4, 14, 7, 11, 12, 6, 15, 13, 5];
        var i = 0;
        for (var row = 0; row < 5; row++)
            for (var place = 0; place <= row; place++)
                yield return (order[i++], 0.635f + row * 0.0494f, (row / 2f - place) * 0.0571f);
    }
}
