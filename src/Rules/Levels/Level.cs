using System.Numerics;
using Common.Core.Pve.Api;
using Common.DataTypes.Pve;

namespace Common.Levels;

/// <summary>One level of an episode, as its file holds it. Places are in metres from the middle of the table.</summary>
/// <param name="balls">All but the cue ball; their ids count from 1.</param>
public sealed record Level(string key, LevelDifficulty difficulty, int attempts, Level.Goal[] goals, Vector2 cueBall, Level.Ball[] balls)
{
    public const string CueBallKey = "white";
    public const int MostFreeze = 3;

    /// <summary>The kinds of balls; each is also the id of its view.</summary>
    public static IReadOnlyList<string> ballKeys { get; } = ["red", "blue", "gold"];

    /// <summary>Where a buff may put a further ball.</summary>
    public Vector2[] spawnBallPositions { get; init; } = [];
    public PocketBuffsActivationConfig? pocketBuffsConfig { get; init; }
    public CloseablePockets? closeablePocketsConfig { get; init; }

    /// <summary>Taught here, and free of charge; from here on the player can own them.</summary>
    public BuffType[] infiniteSpendableBuffs { get; init; } = [];

    /// <summary>Names of the cards that are shown before the first shot.</summary>
    public string[] tutorials { get; init; } = [];

    /// <param name="ballKey">None where every ball counts.</param>
    public sealed record Goal(int count, string? ballKey = null);

    /// <param name="freeze">How many contacts it takes before the ball moves.</param>
    public sealed record Ball(Vector2 place, string key, int freeze = 0);
}

/// <summary>How often something happens between two attempts. Its chance grows with each attempt at which it doesn't.</summary>
public abstract record Rotation
{
    public int initialAttemptCoolDown { get; init; }
    public int attemptsCoolDown { get; init; }
    public float initialProbability { get; init; }
    public float probabylityStep { get; init; }
    public int requiredFreePockets { get; init; }
}

/// <param name="activatedBuffKits">The buffs of one kit appear together.</param>
/// <param name="attemptsTillRemoveBuffFromPocket">None if they stay until a ball takes them.</param>
public sealed record PocketBuffsActivationConfig(BuffType[][] activatedBuffKits, int? attemptsTillRemoveBuffFromPocket = null) : Rotation;

/// <param name="attemptsTillOpenClosedPocket">None if only the player can open them.</param>
public sealed record CloseablePockets(int[] pocketIds, int pocketsToCloseCount, int? attemptsTillOpenClosedPocket = null) : Rotation;
