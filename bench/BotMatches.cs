using System.Diagnostics;
using System.Threading.Tasks;
using Common.DataTypes;
using Match.Tests.EightBall;

/// <summary>Lets two bots play many whole matches without a window and tells how they end.</summary>
internal static class BotMatches
{
    private static readonly (float first, float second)[] _difficulties = [(1, 0), (0.5f, 0), (1, 0.5f), (0, 0), (0.5f, 0.5f), (1, 1)];

    public static void Run(int matchesCount)
    {
        Console.WriteLine("difficulties | wins of the first | shots, median | shots, most | timed out | processor time | 8-ball lost");
        foreach (var (first, second) in _difficulties)
        {
            var start = Process.GetCurrentProcess().TotalProcessorTime;
            var matches = new Outcome[matchesCount];
            Parallel.For(0, matchesCount, index => matches[index] = Play(index, first, second));
            var time = Process.GetCurrentProcess().TotalProcessorTime - start;
            var shots = matches.Select(match => match.shots).Order().ToArray();
            Console.WriteLine($"{first} against {second} | {matches.Count(match => match.hasFirstWon) * 100f / matchesCount:F1} % | "
                + $"{shots[matchesCount / 2]} | {shots[^1]} | {matches.Sum(match => match.timeOuts)} | {time.TotalMilliseconds / matchesCount:F0} ms | "
                + $"{matches.Count(match => match.reason != MatchFinishReason.Default) * 100f / matchesCount:F0} %");
        }
    }

    /// <summary>By turns the one and the other breaks.</summary>
    private static Outcome Play(int seed, float first, float second)
    {
        using var test = new TestMatch(seed, second, first, parameters => parameters with { firstTurnPlayerIndex = seed % 2 });
        test.StepUntil(() => test.match.matchResult != null, 4000);
        var result = test.match.matchResult!;
        var attempts = result.participants.SelectMany(participant => participant.moves).SelectMany(move => move.attempts);
        return new Outcome(result.winnerPlayerIndex == test.match.playerParticipantIndex, test.match.startedAttemptId,
            attempts.Count(attempt => attempt.fall == FallReason.TimeOut), result.finishReason);
    }

    private sealed record Outcome(bool hasFirstWon, int shots, int timeOuts, MatchFinishReason reason);
}
