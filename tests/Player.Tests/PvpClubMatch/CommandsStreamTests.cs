using Client.PvpClubMatch.CommandsStream;
using Client.PvpClubMatch.CommandsStream.InputSimulators;
using Client.PvpClubMatch.MatchState;
using Common.DataTypes.CommandInputIndex;
using Common.Matchmaking.Protocols.CommandsStream;
using Quelnum;

namespace Player.Tests.PvpClubMatch;

/// <summary>The opponent turns the cue. Times are seconds.</summary>
public class CommandsStreamTests : IModel, IEvents
{
    private readonly Repository<CueRotate> _repository = new();
    private readonly CommandsQueue _queue;
    private Simulator<CueRotate> _simulator;

    public CommandsStreamTests()
    {
        _queue = new CommandsQueue(this);
        _simulator = new(this, this, _repository, _queue);
    }

    public event Action? onMatchSateApplied;

    public int stateId { get; private set; } = 1;
    public bool gameBegun => true;
    public bool hasReceivedMatchStateResults => false;
    public bool hasReceivedMatchStates => false;

    [Fact]
    public void AGestureIsPlayedAtItsOwnPaceAlsoWhenASampleOvertakesItsStart()
    {
        Sample(index: 2, of: 1, elapsed: 1, angle: 20);
        Start(index: 1, time: 10, angle: 10);
        Assert.Equal(["", "start 10", "turn 12.5", "turn 20"], new[] { 9.9, 10, 10.25, 11.5 }.Select(Play));

        End(index: 3, time: 12, elapsed: 2, angle: 30, now: 11.5);
        Assert.Equal(["turn 27.5", "end 30", ""], new[] { 11.75, 12.5, 13 }.Select(Play));
    }

    [Fact]
    public void AfterALongFrameTheHitStillComesLast()
    {
        Start(index: 1, time: 10, angle: 10);
        End(index: 2, time: 10.1, elapsed: .1, angle: 20, now: 9);
        Start(index: 3, time: 10.2, angle: 20);
        End(index: 4, time: 10.3, elapsed: .1, angle: 30, now: 9);
        Push(new HitCommand { transactionId = new() }, time: 10.4);
        Assert.Equal("start 10, end 20, start 20, end 30, HitCommand", Play(11));
    }

    [Fact]
    public void ANewStateDropsTheOpenGestureAndItsEndEndsNoOther()
    {
        Start(index: 1, time: 10, angle: 10);
        Sample(index: 2, of: 1, elapsed: 1, angle: 20);
        Play(10);
        stateId = 2;
        onMatchSateApplied!();
        End(index: 3, time: 11, elapsed: 1, angle: 99, now: 11, state: 1);
        Assert.Equal("", Play(11));

        Start(index: 4, time: 12, angle: 40);
        End(index: 5, time: 13, elapsed: 1, angle: 99, now: 11, state: 1);
        End(index: 5, time: 13, elapsed: 1, angle: 50, now: 11);
        End(index: 6, time: 14, elapsed: 1, angle: 99, now: 11);
        Assert.Equal("start 40, end 50", Play(20));
    }

    [Fact]
    public void AClientThatRejoinsGoesOnFromTheServersAngle()
    {
        _simulator = new(this, this, new(At(10), 1, new InputIndex { index = 7, initialIndex = 5 }, new(), Angle(10), Angle(25)), _queue);
        Assert.Equal(["start 10", "turn 25"], new[] { 10.5, 10.6 }.Select(Play));
    }

    [Fact]
    public void ACommandOfTheNextStateHoldsBackAllBehindIt()
    {
        Push(new HitCommand { transactionId = new() }, time: 2, state: 2);
        Push(new RechargeCueCommand { transactionId = new() }, time: 3, state: null);
        Assert.Equal("", Play(10));
        stateId = 2;
        Assert.Equal("HitCommand, RechargeCueCommand", Play(10));
    }

    [Fact]
    public void OfLateCommandsOnlyReliableOnesOfThisStateCount()
    {
        Play(10);
        Push(new BallAimClickCommand { transactionId = new() }, time: 9);
        Push(new HitCommand { transactionId = new() }, time: 9, state: 0);
        Push(new CallPocketCommand { transactionId = new() }, time: 9);
        Assert.Equal("CallPocketCommand", Play(11));
    }

    private static DateTime At(double seconds) => new DateTime(2026, 1, 1).AddSeconds(seconds);

    private static CueRotate Angle(float degrees) => new(((quelnum)degrees).rawValue);

    private static BaseCommand Header(int index, int initialIndex, double time, int state) => new HitCommand
    {
        transactionId = new(),
        inputIndex = new() { index = index, initialIndex = initialIndex },
        timestamp = At(time),
        stateId = state,
    };

    private void Start(int index, double time, float angle) => _repository.AddStartResult(Header(index, index, time, stateId), Angle(angle));

    private void Sample(int index, int of, double elapsed, float angle)
        => _repository.AddIntermediateResult(Header(index, of, 0, stateId), TimeSpan.FromSeconds(elapsed), Angle(angle));

    private void End(int index, double time, double elapsed, float angle, double now, int? state = null)
        => _repository.AddEndResult(Header(index, index, time, state ?? stateId), TimeSpan.FromSeconds(elapsed), Angle(angle), At(now));

    private void Push(BaseCommand command, double time, int? state = 1)
    {
        (command.timestamp, command.stateId) = (At(time), state);
        _queue.Enqueue(command);
    }

    private string Play(double time)
    {
        _simulator.Tick(At(time));
        return string.Join(", ", _queue.Consume(At(time), stateId).Select(command => command switch
        {
            StartRotateCueReliableCommand start => Write("start", start.angle),
            RotateCueUnreliableCommand turn => Write("turn", turn.angle),
            RotateCueReliableCommand end => Write("end", end.angle),
            _ => command.GetType().Name,
        }));

        static string Write(string kind, uint angle) => FormattableString.Invariant($"{kind} {(float)quelnum.FromRaw(angle)}");
    }
}
