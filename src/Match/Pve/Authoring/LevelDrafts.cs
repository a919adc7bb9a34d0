/*
 * Draws one random level: balls from a figure, a place for the cue ball, goals, ice, pocket buffs
 * and locks. LevelGenerator calls Draw repeatedly, lowers the goals as tries fail, and sets the
 * attempts afterwards by playing the result. The level's number decides its episode, its
 * difficulty and which obstacles are known. All draws take from one Random in a fixed order, so
 * adding or moving one changes the levels that a seed gives.
 */
using System.Numerics;
using Common.Core.Pve.Api;
using Common.DataTypes.Pve;
using Common.Levels;

namespace Common.Core.Pve.Authoring;

/// <summary>Draws tables for one place in the episodes, with only what the player has been taught by then.</summary>
/// <param name="number">Of the level, counted from 1 over all episodes.</param>
internal sealed record LevelDrafts(int number, Figure figure, Random random)
{
    /// <summary>
    /// LevelGenerator also splits the levels into files by this length.
    /// </summary>
    public const int EpisodeLength = 15;
    /// <summary>
    /// The comparison is strict, so ice first appears in level 20. LevelGenerator lets the wall in
    /// from index 19, the same level, because DrawObstacles counts on ice being known for a wall.
    /// </summary>
    public const int IceTaughtAt = 19;

    private const int ColoursTaughtAt = 6;
    private const int GiftsTaughtAt = 4;
    private const int TrapsTaughtAt = 14;
    private const int LocksTaughtAt = 16;
    private const int MostGoal = 9;
    private const float LeastGap = 0.075f;
    private const float CueBallRoom = 0.22f;

    private static readonly Vector2 _reach = new(1.16f, 0.53f);
    /// <summary>
    /// Gifts and traps with the same index are opposites. Pick leaves out the same index from both,
    /// so the two orders must stay matched.
    /// </summary>
    private static readonly BuffType[] _gifts = [BuffType.AddAttempt, BuffType.LongPredict, BuffType.RemoveTargetBall];
    private static readonly BuffType[] _traps = [BuffType.RemoveAttempt, BuffType.ShortPredict, BuffType.AddTargetBall];
    /// <summary>
    /// Order matters: the cue ball takes one of the first three that are still free, and the last
    /// three free ones become the spawn places.
    /// </summary>
    private static readonly Vector2[] _freePlaces =
        [new(-0.635f, 0), new(-0.8f, 0.25f), new(-0.8f, -0.25f), new(-0.35f, 0), new(0, 0), new(0.635f, 0), new(0.3f, 0.3f), new(-0.3f, -0.3f)];

    /// <summary>
    /// Six episodes of 15 levels cover the numbers 1 to 90; level 91 would index past the end.
    /// </summary>
    private static readonly Episode[] _episodes =
    [
        new(3, 7, colourGoals: 1, closedPockets: 0, freeze: 0, obstacles: 1),
        new(5, 8, colourGoals: 1, closedPockets: 1, freeze: 1, obstacles: 1),
        new(6, 9, colourGoals: 2, closedPockets: 1, freeze: 1, obstacles: 1),
        new(6, 10, colourGoals: 2, closedPockets: 2, freeze: 2, obstacles: 1),
        new(8, 11, colourGoals: 2, closedPockets: 2, freeze: 3, obstacles: 2),
        new(8, 12, colourGoals: 2, closedPockets: 3, freeze: 3, obstacles: 3),
    ];

    /// <summary>
    /// Must keep the order of taughtAt in DrawObstacles, which is matched to these values by index.
    /// </summary>
    private enum Obstacle
    {
        Traps,
        Locks,
        Ice,
    }

    public int episodeIndex => (number - 1) / EpisodeLength;
    public LevelDifficulty difficulty => GetDifficulty(number);

    /// <summary>Of the games that a beginner is to win. After the first hard level of the second episode nobody is one any more.</summary>
    public float beginnersShare => number > 22 ? 0 : 4f / (number + 5) * (difficulty == LevelDifficulty.Normal ? 1 : 0.65f);

    private Episode episode => _episodes[episodeIndex];

    /// <summary>A rest after a hard level.</summary>
    private bool isEasy => GetDifficulty(number - 1) != LevelDifficulty.Normal;

    /// <param name="relief">By how many balls the goals are lowered.</param>
    public Level Draw(int relief)
    {
        // Level 10 has a fullness between 0.48 and 0.73, which between 3 and 7 balls gives 5 or 6.
        var count = (int)MathF.Round(float.Lerp(episode.fewestBalls, episode.mostBalls, DrawFullness()));
        var mirror = new Vector2(random.Next(3) == 0 ? -1 : 1, random.Next(2) == 0 ? -1 : 1);
        var places = DrawPlaces(count, mirror);
        // The free places are mirrored like the balls, so the cue ball keeps its side relative to
        // the figure. At least one must be clear of the balls, since one is picked below.
        var free = _freePlaces.Select(place => place * mirror).Where(place => places.All(ball => Vector2.Distance(ball, place) > CueBallRoom)).ToArray();
        var obstacles = DrawObstacles();
        var (goals, keys) = DrawGoals(count, relief);
        return new Level($"level{number}", difficulty, 0, goals, free[random.Next(Math.Min(3, free.Length))],
            [.. places.Select((place, i) => new Level.Ball(place, keys[i], obstacles.Contains(Obstacle.Ice) ? GetFreeze(i, count) : 0))])
        {
            spawnBallPositions = [.. free.TakeLast(3)],
            pocketBuffsConfig = DrawBuffs(obstacles.Contains(Obstacle.Traps)),
            closeablePocketsConfig = obstacles.Contains(Obstacle.Locks) ? DrawLocks() : null,
        };
    }

    /// <summary>
    /// Works on the position within the episode, 1 to 15. For level 1, isEasy asks about number 0,
    /// which becomes position 0 and counts as normal.
    /// </summary>
    private static LevelDifficulty GetDifficulty(int number) => ((number - 1) % EpisodeLength + 1) switch
    {
        7 or 11 => LevelDifficulty.Hard,
        EpisodeLength => LevelDifficulty.VeryHard,
        _ => LevelDifficulty.Normal,
    };

    /// <summary>From 0 for the episode's fewest balls to 1 for its most.</summary>
    private float DrawFullness() => difficulty switch
    {
        _ when isEasy => 0.1f,
        LevelDifficulty.Normal => 0.8f * ((number - 1) % EpisodeLength) / EpisodeLength + 0.25f * random.NextSingle(),
        _ => 0.7f + 0.15f * (int)difficulty,
    };

    private Vector2[] DrawPlaces(int count, Vector2 mirror)
    {
        while (true)
        {
            // Drawn anew on each round until the whole figure lies within reach. The mirror stays
            // the same.
            var shift = figure.leeway * new Vector2(2 * random.NextSingle() - 1, 2 * random.NextSingle() - 1);
            // Rounds to millimetres; adding zero turns a -0 into 0.
            Vector2[] places = [.. figure.place(count).Select(place => Vector2.Round((place + shift) * mirror * 1000) / 1000 + Vector2.Zero)];
            // Each place finds itself at distance 0, hence more than one. A shift moves all balls
            // alike and can't widen a gap, so this throws instead of trying again.
            if (places.Any(place => places.Count(other => Vector2.Distance(place, other) < LeastGap) > 1))
                throw new InvalidOperationException($"The figure of level {number} has no room for {count} balls");
            if (places.All(place => Vector2.LessThanAll(Vector2.Abs(place), _reach)))
                return places;
        }
    }

    private Obstacle[] DrawObstacles()
    {
        int[] taughtAt = [TrapsTaughtAt, LocksTaughtAt, IceTaughtAt];
        Obstacle[] known = [.. Enum.GetValues<Obstacle>().Where((_, i) => number > taughtAt[i])];
        random.Shuffle(known);
        // Whole division gives easy levels no obstacle until an episode has three. Normal levels
        // of such an episode get two or three.
        var count = isEasy ? episode.obstacles / 3 : difficulty == LevelDifficulty.Normal && episode.obstacles > 2 ? random.Next(2, 4) : episode.obstacles;
        // False sorts before true, so a wall takes ice first, and at least one obstacle even on an
        // easy level.
        return figure == Figure.wall ? [.. known.OrderBy(kind => kind != Obstacle.Ice).Take(Math.Max(1, count))] : known[..Math.Min(count, known.Length)];
    }

    /// <summary>With the kind of each ball. The wanted colours are spread evenly over the figure.</summary>
    private (Level.Goal[] goals, string[] keys) DrawGoals(int count, int relief)
    {
        var colours = Level.ballKeys.ToArray();
        random.Shuffle(colours);
        var usual = 5 + episodeIndex / 2 + (isEasy ? -1 : (int)difficulty);
        // With 8 balls, a usual goal of 6 and a relief of 2 the goal is 4. It doesn't fall below
        // 3, the fewest balls of any episode.
        var goal = Math.Max(3, Math.Min(Math.Min(count, MostGoal), usual) - relief);
        // Any ball counts up to level 6 and with fewer than 4 balls; later by chance, in two of
        // three draws, or one of three where the episode has two colour goals.
        if (number <= ColoursTaughtAt || count < 4 || random.Next(3) < (episode.colourGoals > 1 ? 1 : 2))
            return ([new(goal)], [.. Enumerable.Range(0, count).Select(i => colours[i % colours.Length])]);

        goal = Math.Min(goal, count - 1);
        var goalsCount = goal < 4 ? 1 : episode.colourGoals;
        // The last colour fills the rest, so there must be more ball keys than colour goals, or
        // the filler would count too.
        var keys = Enumerable.Repeat(colours[^1], count).ToArray();
        // For 8 balls and a goal of 4 the indices are 0, 2, 5 and 7, and two colours take turns on
        // them. The goal is at least 3 and below count, so the divisor isn't zero and no index
        // comes twice.
        for (var i = 0; i < goal; i++)
            keys[(int)MathF.Round(i * (count - 1f) / (goal - 1))] = colours[i % goalsCount];
        return ([.. colours.Take(goalsCount).Select(colour => new Level.Goal(keys.Count(key => key == colour), colour))], keys);
    }

    /// <summary>Only one ball has the thickest ice.</summary>
    private int GetFreeze(int index, int count) => figure == Figure.wall
        ? index >= count / 2 ? 0 : index == count / 4 ? episode.freeze : 1
        : index == 1 ? episode.freeze : index % 3 == 1 ? 1 : 0;

    private PocketBuffsActivationConfig? DrawBuffs(bool hasTraps)
    {
        var hasGifts = number > GiftsTaughtAt && (isEasy || random.Next(2) == 0);
        if (!hasGifts && !hasTraps)
            return null;
        List<BuffType[]> kits = hasGifts ? [.. Pick(_gifts).Chunk(1)] : [];
        // In the first three episodes each trap is a kit of its own; from the fourth on, two traps
        // share one.
        if (hasTraps)
            kits.AddRange(episodeIndex < 3 ? Pick(_traps).Chunk(1) : [Pick(_traps)]);
        return new([.. kits], 3) { attemptsCoolDown = 1, initialProbability = 0.6f, probabylityStep = 0.2f, requiredFreePockets = 1 };

        BuffType[] Pick(BuffType[] buffs) => [.. buffs.Where((_, i) => i != number % buffs.Length)];
    }

    private CloseablePockets DrawLocks()
    {
        // The upper bound is exclusive, so this is 2 or 3, and the cooldown below 1 or 2.
        var attempts = random.Next(2, 4);
        return new([0, 1, 2, 3, 4, 5], isEasy ? 1 : episode.closedPockets, attempts)
        {
            attemptsCoolDown = attempts - 1, initialProbability = 0.8f, probabylityStep = 0.1f, requiredFreePockets = 3,
        };
    }

    /// <param name="obstacles">How many kinds of them come together.</param>
    private sealed record Episode(int fewestBalls, int mostBalls, int colourGoals, int closedPockets, int freeze, int obstacles);
}
