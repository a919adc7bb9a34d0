using System.Numerics;
using Common.Core.Components.Hit;
using Common.Core.Helpers;
using Common.DataTypes;
using LocalServer.Matches;
using Quelnum;

namespace LocalServer.Tests.Matches;

public class LiveTableTests
{
    [Theory]
    [InlineData(0.5f, -0.02f, 0, 0.08f, -0.8f, -0.4f)] // behind the 8-ball
    [InlineData(0, 0.62f, -0.8f, 0.6f, 0, -0.3f)] // behind the jaw of the pocket where the cue ball lies
    public void NoTurnBeginsWithTheCueAtAHiddenBall(float cueBallX, float cueBallY, float hiddenX, float hiddenY, float freeX, float freeY)
    {
        var table = new LiveTable(new Random(1), 0, false);
        table.Play(HitContext.Create(LiveTable.CueBallId, (quelnum)180f, quelnum.One, QVector2.zero, (quelnum)9f, quelnum.One), null, "");
        foreach (var ball in LiveTable.balls)
            table.physics.SetBallPocketed((int)ball);
        Put(BallType.CueBall, new(cueBallX, cueBallY));
        Put(BallType.Ball8, new(0.3f, 0));
        Put(BallType.Ball1, new(hiddenX, hiddenY));
        Put(BallType.Ball2, new(freeX, freeY));
        Assert.Equal(CueAngles.FromDirection(new(freeX - cueBallX, freeY - cueBallY)), table.GetOpeningAngle(), 0.01f);

        void Put(BallType ball, Vector2 place) => table.physics.PlacePocketedBall((int)ball, (QVector2)place);
    }
}
