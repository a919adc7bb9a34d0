using Common.Core.Replay.HistoryActions;
using QuarnMobile.Platform.Client;
using ITimer = QuarnMobile.Platform.ITimer;
using Repository = Common.Core.Replay.HistoryActions.Repository.Component;

namespace Client.Scenarios.ClubMatch.MatchScenario;

/// <summary>Uploads the recording of a match in batches while it is played, and at once when the game is paused.</summary>
public sealed class ReplayHistoryActionsSender(ITimer platformTimer, IPausableApplication pausableApplication, Action<byte[][]> write, Repository repository)
{
    private static readonly TimeSpan _sendPeriod = TimeSpan.FromSeconds(15);

    private readonly List<byte[]> _binaryHistoryActions = [];
    private readonly Serializer _replaySerializer = new();
    private TimeSpan _nextSendTimestamp;

    public void StartListenerApplicationPaused() => pausableApplication.onPaused.Subscribe(OnApplicationPaused);

    public void FinishListenerApplicationPaused() => pausableApplication.onPaused.Unsubscribe(OnApplicationPaused);

    public bool HasActions() => _binaryHistoryActions.Count > 0;

    public void CollectHistoryActions()
    {
        if (!repository.hasAction)
            return;
        foreach (var action in repository.ConsumeActions())
            _binaryHistoryActions.Add(_replaySerializer.Serialize(action));
    }

    public void SendIfTimeExpired()
    {
        if (platformTimer.timestamp >= _nextSendTimestamp)
            SendImmediately();
    }

    public void SendImmediately()
    {
        if (!HasActions())
            throw new Exception("Actions does`t exist");
        write([.. _binaryHistoryActions]);
        _binaryHistoryActions.Clear();
        _nextSendTimestamp = platformTimer.timestamp + _sendPeriod;
    }

    private void OnApplicationPaused()
    {
        CollectHistoryActions();
        if (HasActions())
            SendImmediately();
    }
}
