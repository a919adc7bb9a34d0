using Client.Scenarios.ClubMatch.MatchScenario;
using Common.Core.Replay.HistoryActions;
using Orvex;
using QuarnMobile.Events;
using QuarnMobile.Platform.Client;
using Repository = Common.Core.Replay.HistoryActions.Repository.Component;

namespace Flows.Tests.ClubMatch;

public class ReplayHistoryActionsSenderTests : IPausableApplication
{
    private readonly Engine _engine = new();
    private readonly EventWithException<Action> _onPaused = new();
    private readonly Repository _repository = new();
    private readonly List<string> _batches = [];
    private readonly ReplayHistoryActionsSender _sender;

    public ReplayHistoryActionsSenderTests()
    {
        _sender = new(new QuarnMobile.PlatformOrvex.Timer(_engine.frame), this, Write, _repository);
        _sender.StartListenerApplicationPaused();
    }

    public IEventWithException<Action> onPaused => _onPaused;
    public IEventWithException<Action<TimeSpan>> onUnpaused { get; } = new EventWithException<Action<TimeSpan>>();
    public bool paused => false;

    [Fact]
    public void TheFirstBatchGoesAtOnceAndLaterOnesWaitForTheirTime()
    {
        CallPocket(1);
        Play(seconds: 5);
        CallPocket(2);
        CallPocket(3);
        Play(seconds: 9);
        Assert.Equal(["1"], _batches);

        Play(seconds: 40);
        Assert.Equal(["1", "2 3"], _batches);
    }

    [Fact]
    public void APauseSendsAllAndStartsTheWaitAnew()
    {
        CallPocket(1);
        Play(seconds: 10);
        CallPocket(2);
        _onPaused.Fire(listener => listener());
        CallPocket(3);
        Play(seconds: 10);
        _sender.FinishListenerApplicationPaused();
        _onPaused.Fire(listener => listener());

        Assert.Equal(["1", "2"], _batches);
    }

    private void CallPocket(int pocketId) => _repository.AddAction(new CallPocketHistoryAction { pocketId = pocketId });

    private void Play(int seconds)
    {
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            _sender.CollectHistoryActions();
            if (_sender.HasActions())
                _sender.SendIfTimeExpired();
            _engine.Step();
        }
    }

    private void Write(byte[][] items) => _batches.Add(string.Join(' ', items.Select(item => ((CallPocketHistoryAction)new Serializer().Deserialize(item)).pocketId)));
}
