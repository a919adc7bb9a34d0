/*
 * Plays real shots on a small table and checks what the referee keeps between them: where the cue
 * ball may be dragged, the players' targets and the winner. Judge updates this state, but the
 * current player stays the same until PassTurn is called.
 */
using Client.Core.Rules;
using Common.DataTypes;

namespace Rules.Tests.EightBall;

public class RefereeTests
{
    // the solid lies on the way to the upper side pocket, the 8-ball to the right of the cue ball
    private readonly TestTable _table = new(
        (BallType.CueBall, 0, 0), (BallType.Ball1, 0, 0.08f), (BallType.Ball8, 0.3f, 0), (BallType.Ball9, -0.8f, -0.4f));

    /// <summary>
    /// Angle 0 shoots to the left, 90 up and 180 to the right. The four shots reach nothing, meet
    /// the 8-ball first, pot the cue ball, and pot the solid; only the last is no foul and leaves
    /// the cue ball where it lies.
    /// </summary>
    [Theory]
    [InlineData(0, 0.05f, FallReason.BallsDidNotCollide, BallDrags.FullTable)]
    [InlineData(180, 0.2f, FallReason.WrongBallTypeInFirstCollision, BallDrags.FullTable)]
    [InlineData(-90, 0.3f, FallReason.CueBallPocketed, BallDrags.FullTable)]
    [InlineData(90, 0.2f, FallReason.None, BallDrags.NoDragging)]
    public void EveryFoulGivesBallInHand(float angle, float force, FallReason fall, BallDrags drag)
    {
        var referee = new Referee(_table.physics, _table.balls, 0, false);
        Assert.Equal(BallDrags.Kitchen, referee.cueBallDrag);
        Assert.Equal(fall, referee.Judge(_table.Shoot(angle, force), null).fall);
        Assert.Equal(drag, referee.cueBallDrag);
    }

    [Fact]
    public void WhoPotsTheLastOfTheirGroupGoesForTheEight()
    {
        // Player 1 begins and stays at the table, as PassTurn is never called here.
        var referee = new Referee(_table.physics, _table.balls, 1, false);
        referee.Judge(_table.Shoot(180, 0.2f), null);
        Assert.True(referee.JudgeTimeOut().passesTurn);
        // The first shot sent the cue ball away; back in the middle it has the solid straight
        // ahead again.
        Assert.True(_table.physics.TryMoveBall(0, Quelnum.QVector2.zero));

        Assert.False(referee.Judge(_table.Shoot(90, 0.2f), null).passesTurn);
        // The only solid is down, so player 1 gets solids and goes on to the 8-ball at once, while
        // player 0 is left with stripes.
        Assert.Equal([PlayerBallsTargets.Stripes, PlayerBallsTargets.Ball8], referee.targets);
        Assert.Null(referee.winnerIndex);
    }
}
