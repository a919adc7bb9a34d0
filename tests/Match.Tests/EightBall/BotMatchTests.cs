using System.Diagnostics;
using Client.Core;
using Xunit;
using Xunit.Abstractions;

namespace Match.Tests.EightBall;

public class BotMatchTests(ITestOutputHelper output)
{
    [Fact]
    public void BotsPlayToTheEnd()
    {
        for (var seed = 0; seed < 6; seed++)
        {
            var watch = Stopwatch.StartNew();
            using var test = new TestMatch(seed, 0.5f, 0.5f);
            var setup = watch.ElapsedMilliseconds;
            test.StepUntil(() => !test.match.isGameInProcess, 3600);
            var result = test.match.matchResult!;
            output.WriteLine($"{seed}: {watch.ElapsedMilliseconds} ms ({setup}), shots {test.match.startedAttemptId}, frames {test.engine.frame.number}, winner {result.winnerPlayerIndex} {result.finishReason} clear {result.isClearTable}");
        }
    }
}
