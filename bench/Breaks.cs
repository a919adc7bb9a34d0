/*
 * Shoots one break for each seed from 0 up and prints figures on the scatter of the balls. Play
 * builds a racked table, shoots, and turns the balls' places into an Outcome; Run then takes
 * medians, an average and a percentage over these.
 */
using System.Numerics;
using Common.Core.Helpers;
using TestTable = Rules.Tests.TestTable;

/// <summary>Breaks many racks straight and with all force, and tells how well they scatter.</summary>
internal static class Breaks
{
    private const int MiddleSlot = 5;
    private const float FourDiameters = 8 * BilliardHelpers.BallRadius;

    public static void Run(int count)
    {
        var breaks = Enumerable.Range(0, count).Select(Play).ToArray();
        Console.WriteLine($"| balls within four diameters of the rack's centre, median | {Median(each => each.leftLying)} |");
        Console.WriteLine($"| balls in the head half, median | {Median(each => each.inHeadHalf)} |");
        Console.WriteLine($"| potted | {breaks.Average(each => each.potted):F2} |");
        Console.WriteLine($"| scratches | {breaks.Count(each => each.isScratch) * 100f / count:F1} % |");

        int Median(Func<Outcome, int> figure) => breaks.Select(figure).Order().ElementAt(count / 2);
    }

    private static Outcome Play(int seed)
    {
        var table = TestTable.Racked(seed);
        // Read before the shot, because afterwards this ball no longer marks the rack's centre.
        var middle = (Vector2)table.physics.GetPosition(MiddleSlot);
        table.Shoot(180, 1);
        // Ball 0 is left out here and judged by its own flag below. If 13 of the 15 others remain,
        // 2 count as potted.
        var left = Enumerable.Range(1, 15).Select(table.physics.GetBallInfo).Where(ball => !ball.pocketed)
            .Select(ball => (Vector2)ball.position).ToArray();
        return new Outcome(left.Count(place => Vector2.Distance(place, middle) < FourDiameters), left.Count(place => place.X < 0),
            15 - left.Length, table.physics.GetBallInfo(0).pocketed);
    }

    private sealed record Outcome(int leftLying, int inHeadHalf, int potted, bool isScratch);
}
