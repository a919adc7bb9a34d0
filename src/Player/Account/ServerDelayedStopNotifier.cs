/*
 * Holds the server's notice of a coming stop and tells the listeners of it.
 */
using Common.GameplayProtocols.Player.ServerDelayedStopNotifier;

namespace Client.Player.ServerDelayedStopNotifier;

public interface IModel
{
    /// <summary>The other two have a value only once this is true.</summary>
    bool stopping { get; }
    DateTime stopUtc { get; }
    bool isStopWithRedirect { get; }
}

public interface IEvents
{
    event Action? onStoppingDataChanged;
}

public sealed class PlayerComponent(PlayerContext context) : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IEvents
{
    /// <summary>
    /// One nullable record instead of three fields, so the time and the redirect flag can't be
    /// there without each other.
    /// </summary>
    private StopData? _stopData;

    public event Action? onStoppingDataChanged;

    public bool stopping => _stopData != null;
    /// <summary>
    /// Throws InvalidOperationException while there is no notice; the same goes for the flag below.
    /// </summary>
    public DateTime stopUtc => _stopData!.Value.stopUtc;
    public bool isStopWithRedirect => _stopData!.Value.isStopWithRedirect;

    void IClient.IReceiver.SetServerDelayedStop(DateTime stopUtc, bool isStopWithRedirect)
    {
        // A later notice replaces the earlier one as a whole and raises the event again.
        _stopData = new StopData(stopUtc, isStopWithRedirect);
        onStoppingDataChanged?.Invoke();
    }

    private readonly record struct StopData(DateTime stopUtc, bool isStopWithRedirect);
}
