/*
 * Plays up to six turns on one match through input controllers that record what they are given,
 * then feeds the recorded actions to a second match. The two matches share the rack and the
 * serialized bytes, nothing of the random numbers. After each turn the physics hash of the replay
 * must equal the one noted while recording, and since the second match is carried from turn to
 * turn, a difference shows at the turn where it arises.
 */
using System.Numerics;
using Common.Core.Processes;
using Common.Core.Replay.HistoryActions;
using Orvex;
using Quelnum;

namespace Common.Core.Replay;

public class ReplayTests
{
    /// <summary>Aims in bits, moves the ball in hand, and shoots, all by the inputs that are recorded.</summary>
    private static void PlayTurn(TestMatch match, Random random)
    {
        match.dragInput.StartDrag(0);
        for (var i = 0; i < 5; i++)
            match.dragInput.Drag(RandomPoint());
        match.dragInput.EndDrag(RandomPoint());

        match.Aim(random.Next(360), 0);
        // Ten turns of up to one degree either way add up, so a lost or doubled relative action
        // would leave the cue at another angle.
        for (var i = 0; i < 10; i++)
            match.cueAngleInput.ChangeCueAngle((quelnum)(random.NextSingle() * 2 - 1), true);
        match.spinInput.Set(new QVector2((quelnum)random.NextSingle(), (quelnum)(-random.NextSingle())));
        match.cuePullInput.Set(0.9f, (quelnum)(0.5f + random.NextSingle() / 2));
        match.hitInput.Hit();

        // partly outside the table
        QVector2 RandomPoint() => (QVector2)new Vector2(random.NextSingle() * 3 - 1.5f, random.NextSingle() * 2 - 1);
    }

    private static void Replay(TestMatch match, IHistoryAction action)
    {
        switch (action)
        {
            case StartDragHistoryAction start: match.dragInput.StartDrag(start.ballId); break;
            case DragBallHistoryAction drag: match.dragInput.Drag(drag.newPosition); break;
            case EndDragHistoryAction end: match.dragInput.EndDrag(end.position); break;
            case SetCueAngleHistoryAction angle: match.cueAngleInput.SetCueAngle(angle.newCueAngle, true); break;
            case ChangeCueAngleHistoryAction turn: match.cueAngleInput.ChangeCueAngle(turn.diff, true); break;
            case SetSpinPositionHistoryAction spin: match.spinInput.Set(spin.position); break;
            case SetCuePullHistoryAction pull: match.cuePullInput.Set(pull.cuePullValue, pull.forceNorm); break;
            case HitHistoryAction: match.hitInput.Hit(); break;
            default: throw new ArgumentException($"Unexpected {action}");
        }
    }

    [Fact]
    public void ReplayedMatchIsTheSameAtEveryTurn()
    {
        var recording = new MatchRecording(new Engine());
        recording.timer.ActivateNewAttempt();
        var match = new TestMatch(TestMatch.rack, recording.inputControllerDecoratorFactories);
        // The fixed seed makes every run play the same turns.
        var random = new Random(5);
        var serializer = new Serializer();
        var turns = new List<(byte[][] actions, string hash)>();
        for (var i = 0; i < 6; i++)
        {
            PlayTurn(match, random);
            match.FinishShot(1 / 60f);
            // Taken turn by turn, because the replay applies each entry on top of the state the
            // entries before it left.
            turns.Add(([.. recording.repository.ConsumeActions().Select(serializer.Serialize)], match.simulator.GetPhysicsHash()));
            // The turn that pockets the cue ball is already in the list, so it is replayed too.
            if (match.cueBall.ball!.pocketed)
                break;
        }
        // Guards against a seed that ends the recording so early that hardly anything is compared.
        Assert.True(turns.Count > 2);

        var replay = new TestMatch(TestMatch.rack);
        foreach (var (actions, hash) in turns)
        {
            foreach (var action in actions)
                Replay(replay, serializer.Deserialize(action));
            // The frame length differs from the 1/60 of the recording on purpose: the hash may
            // depend on the inputs, not on how time was sliced.
            replay.FinishShot(1 / 50f);
            Assert.Equal(hash, replay.simulator.GetPhysicsHash());
        }
    }
}
