/*
 * Replays short scripts of contacts into a shot log and checks which tricks are found when cue
 * ball 0 pots ball 1. Each contact becomes a simulation result of its own, holding one ball or
 * wall event, so the order of the words is the order of play.
 */
using Billiard.Physics.Results;
using Client.Core.Shots;
using Common.DataTypes;

namespace Rules.Tests.EightBall;

public class TrickShotTests
{
    private const int CueBall = 0;
    private const int Potted = 1;

    /// <summary>What touched what, in order: balls by number, walls as "w".</summary>
    [Theory]
    [InlineData("0-1")]
    [InlineData("0-2 2-1", TrickShot.KissShot)]
    [InlineData("0-2 0-1", TrickShot.CaromShot)]
    [InlineData("0w4 0-1", TrickShot.KickShot)]
    [InlineData("0-1 0w4")]
    [InlineData("0-1 1w4", TrickShot.BankShot)]
    [InlineData("0-1 1w2")]
    [InlineData("0w4 0-2 2-1 0-1 1w5", TrickShot.KissShot, TrickShot.CaromShot, TrickShot.KickShot, TrickShot.BankShot)]
    public void TrickIsRecognised(string contacts, params TrickShot[] expected)
    {
        var shot = new ShotLog(CueBall);
        var id = 0;
        foreach (var contact in contacts.Split(' '))
        {
            // Every contact is three characters, so numbers must be single digits: "0w4" is ball 0
            // on wall 4.
            var (ball, other) = (contact[0] - '0', contact[2] - '0');
            // Ids rise through the whole shot, from 1.
            id++;
            shot.Add(contact[1] == 'w'
                ? new SimulationResult { wallCollisionEvents = [new WallCollisionEvent { globalId = id, ballId = ball, wallId = other }] }
                : new SimulationResult { ballCollisionEvents = [new BallCollisionEvent { globalId = id, ball1Id = ball, ball2Id = other }] });
        }
        Assert.Equal(expected, TrickShots.Find(shot, CueBall, Potted, [1, 2]));
    }
}
