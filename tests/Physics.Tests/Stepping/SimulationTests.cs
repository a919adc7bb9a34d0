using Quelnum;
using Xunit;

namespace Billiard.Physics.Stepping;

public sealed class SimulationTests
{
    [Fact]
    public void BreakEndsAlikeOnEveryRun()
    {
        Assert.Equal(Break(), Break());

        static string Break()
        {
            using var physics = TestTable.CreateRack();
            physics.Hit(0, (quelnum)10f, TestTable.Vector(1, 0.01f), default);
            physics.Simulate(10000);
            return physics.GetHash().ToString();
        }
    }
}
