using Client.Core;
using Common.Core.Components.ControlState;
using Common.DataTypes;
using Xunit;

namespace Match.Tests.EightBall;

public class TurnTests
{
    [Fact]
    public void ABreakMovesTheRackAndIsJudged()
    {
        using var test = new TestMatch();
        test.StepUntil(() => test.match.state == Pool8States.Control);
        Assert.Equal(State.Controlling, test.table.controlStateModel.state);

        test.Shoot(180);
        test.StepUntil(() => test.match.startedAttemptId == 2);

        Assert.True(test.match.isTriangleCollided);
        Assert.True(test.match.isTriangleBroken);
    }
}
