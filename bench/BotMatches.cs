/*
 * Plays series of bot matches at given difficulties and prints one table row for each pairing. Run
 * compares fixed pairs of difficulties, while RunClubs sets a beginner against the difficulties
 * and rules read from the server's content. Both go through Play, which runs the matches in
 * parallel, one seed each, and has Describe reduce each finished match to an Outcome. The rows are
 * then computed from these outcomes alone.
 */
using System.Diagnostics;
using System.Threading.Tasks;
using Client.Core;
using Client.Core.Ai;
using Common.Core.Configuration.Assets;
using Common.DataTypes;
using LocalServer;
using LocalServer.Features;
using LocalServer.Hosting;
using Match.Tests.EightBall;

/// <summary>Lets two bots play many whole matches without a window and tells how they end.</summary>
internal static class BotMatches
{
    /// <summary>Below all that the game seats.</summary>
    private const float Beginner = -1;

    private static readonly (float first, float second)[] _difficulties = [(1, 0), (0.5f, 0), (1, 0.5f), (0, 0), (0.5f, 0.5f), (1, 1)];

    public static void Run(int matchesCount)
    {
        Console.WriteLine("difficulties | wins of the first | shots, median | shots, most | timed out | processor time | 8-ball lost");
        foreach (var (first, second) in _difficulties)
        {
            var start = Process.GetCurrentProcess().TotalProcessorTime;
            var matches = Play(matchesCount, first, second, parameters => parameters);
            // Processor time of the whole process, summed over its threads, so running in parallel
            // doesn't shrink it as it would the elapsed time. It is divided by the number of
            // matches when printed.
            var time = Process.GetCurrentProcess().TotalProcessorTime - start;
            Console.WriteLine($"{first} against {second} | {Percent(matches, match => match.hasFirstWon)} | {GetMedianShots(matches)} | "
                + $"{matches.Max(match => match.shots)} | {matches.Sum(match => match.timeOuts)} | {time.TotalMilliseconds / matchesCount:F0} ms | "
                + Percent(matches, match => match.reason != MatchFinishReason.Default));
        }
    }

    /// <summary>A beginner against the opponents of each club and of the events, by the rules there.</summary>
    public static void RunClubs(int matchesCount) => ServerTrials.InNewFolder(folder =>
    {
        // Needed only for its content: the clubs, stages and brawl below supply difficulties and
        // rules, while the matches themselves run in TestMatch.
        using var server = new Server(new(folder, TimeProvider.System, new Random(1), new ServerHost(folder, true, false)));
        Console.WriteLine("opponent | difficulty | wins of the beginner | shots that pot, beginner's | opponent's | shots, median");
        foreach (var (index, club) in server.content.Get<Clubs.Config>().clubs.Index())
        {
            var isEasy = ClubTablesAsset.IsEasy(index);
            Meet($"club {index + 1}", club.botDifficulty, isEasy, club.calledPocket, useHardHits: !isEasy);
        }
        foreach (var (index, stage) in server.content.Get<WinStreak.Config>().stages.Index())
            Meet($"win streak {index + 1}", stage.botDifficulty, false, CallingPocketType.Ball8, useHardHits: false);
        Meet("brawl", server.content.Get<VipBrawl.Config>().botDifficulty, false, CallingPocketType.Ball8, useHardHits: false);

        void Meet(string name, float difficulty, bool isBall8FallMode, CallingPocketType calledPocket, bool useHardHits)
        {
            // One config serves all matches of this row, and these run at the same time.
            var bot = CreateBotWithBeginner(useHardHits);
            var matches = Play(matchesCount, Beginner, difficulty, parameters => parameters with
            {
                aiPlayerConfig = bot, isBall8FallMode = isBall8FallMode, callingPocketType = calledPocket
            });
            // The potting figures are averages of each match's own share, so a short match weighs
            // as much as a long one.
            Console.WriteLine($"{name} | {difficulty} | {Percent(matches, match => match.hasFirstWon)} | {matches.Average(match => match.firstPots):P0} | "
                + $"{matches.Average(match => match.secondPots):P0} | {GetMedianShots(matches)}");
        }
    });

    /// <summary>The beginner chooses an easy shot, misses by a little, and so pots every fifth time.</summary>
    private static BilliardAiConfig CreateBotWithBeginner(bool useHardHits)
    {
        // The beginner starts as the first difficulty of a second config, so the edits below
        // aren't made through the bot's own list, to which it is then added in front.
        var (bot, beginner) = (BotAsset.Create(useHardHits), BotAsset.Create().difficulties[0]);
        beginner.botDifficulty = Beginner;
        beginner.difficultyConfig.maxFailRelativeAngleDeviation = 3;
        bot.difficulties = [beginner, .. bot.difficulties];
        return bot;
    }

    /// <summary>By turns the one and the other breaks.</summary>
    private static Outcome[] Play(int matchesCount, float first, float second, Func<Pool8Parameters, Pool8Parameters> change)
    {
        var matches = new Outcome[matchesCount];
        // The index is both the random seed and the slot of the result. Each match writes only its
        // own slot, so no lock is needed and the order doesn't depend on which match ends first.
        Parallel.For(0, matchesCount, seed =>
        {
            // The second difficulty is passed before the first, and Describe counts the player's
            // side as the first; swapping one without the other would turn the results round. The
            // breaker is set after the caller's change, so that change can't override it: even
            // seeds give index 0, odd ones index 1.
            using var test = new TestMatch(seed, second, first, parameters => change(parameters) with { firstTurnPlayerIndex = seed % 2 });
            // Describe reads the match result without a check, so there must be one by the time
            // this returns.
            test.StepUntil(() => test.match.matchResult != null, 8000);
            matches[seed] = Describe(test.match);
        });
        return matches;
    }

    private static Outcome Describe(Billiard8Pool match)
    {
        var result = match.matchResult!;
        var attempts = Array.ConvertAll(result.participants, side => side.moves.SelectMany(move => move.attempts).ToArray());
        return new Outcome(result.winnerPlayerIndex == match.playerParticipantIndex, match.startedAttemptId,
            attempts.Sum(side => side.Count(attempt => attempt.fall == FallReason.TimeOut)), result.finishReason,
            GetPots(match.playerParticipantIndex), GetPots(match.opponentParticipantIndex));

        // A side that never had a shot gives 0 / 1 = 0 instead of a division by zero. With 12
        // attempts, 3 of which potted a right ball, the share is 0.25.
        double GetPots(int side) =>
            attempts[side].Count(attempt => attempt.pocketedBalls.rightPocketedBalls.Count > 0) / Math.Max(1.0, attempts[side].Length);
    }

    /// <summary>
    /// With an even count this is the upper of the two middle values: of 10 matches, the sixth
    /// smallest. An empty array throws, so at least one match must be played.
    /// </summary>
    private static int GetMedianShots(Outcome[] matches) => matches.Select(match => match.shots).Order().ElementAt(matches.Length / 2);

    private static string Percent(Outcome[] matches, Func<Outcome, bool> isMeant) => $"{matches.Count(isMeant) * 100f / matches.Length:F1} %";

    /// <param name="firstPots">The part of the first one's shots that potted a right ball.</param>
    private sealed record Outcome(bool hasFirstWon, int shots, int timeOuts, MatchFinishReason reason, double firstPots, double secondPots);
}
