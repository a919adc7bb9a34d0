using Client.Core.Rules;
using Common.DataTypes;

namespace Client.Core;

/// <summary>Which ball lies where, decided by a seed that the server knows too: each draw and its place in the order count.</summary>
public static class Rack
{
    private const int Ball8Slot = 5;
    private const int FirstCornerSlot = 11;
    private const int SecondCornerSlot = 15;

    /// <summary>By slot: the cue ball, then the rack from its apex, with a solid in one back corner and a stripe in the other.</summary>
    public static List<BallType> Arrange(IEnumerable<BallType> ballTypes, int seed)
    {
        var balls = ballTypes.ToList();
        var random = new Random(seed);
        var isSolidFirst = random.Next(0, 2) == 1;
        for (var left = balls.Count; left > 1; left--)
        {
            var chosen = random.Next(0, left);
            (balls[left - 1], balls[chosen]) = (balls[chosen], balls[left - 1]);
        }

        var solid = balls.First(EightBallRules.IsBallSolid);
        var stripe = balls.First(EightBallRules.IsBallStripe);
        foreach (var ball in (BallType[])[BallType.CueBall, BallType.Ball8, solid, stripe])
            balls.Remove(ball);
        balls.Insert(0, BallType.CueBall);
        balls.Insert(Ball8Slot, BallType.Ball8);
        balls.Insert(FirstCornerSlot, isSolidFirst ? solid : stripe);
        balls.Insert(SecondCornerSlot, isSolidFirst ? stripe : solid);
        return balls;
    }
}
