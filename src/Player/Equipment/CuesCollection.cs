/*
 * Holds the catalogue of all cues together with the keys of those the player owns and those not
 * yet looked at. The server adds owned cues through AddOwnedCue, and the client clears unwatched
 * marks through SetWatched. Both update the shared lists before raising their event.
 */
using Common.DataTypes;
using Common.GameplayProtocols.Player.CuesCollection;

namespace Client.Player.CuesCollection;

public interface IModel
{
    IReadOnlyDictionary<string, CueServerContext> allCues { get; }
    IReadOnlyList<string> ownedCueKeys { get; }
    IReadOnlyList<string> unwatchedCueKeys { get; }

    CueRarity GetCueRarity(string cueKey) => allCues[cueKey].rarity;
    DropCondition GetCueDropCondition(string cueKey) => allCues[cueKey].dropCondition;
}

public interface IController
{
    /// <summary>Clears the mark at once; the server only takes note.</summary>
    void SetWatched(string cueKey);
}

public interface IEvents
{
    event Action<string>? onOwnedCueAdded;
    event Action<string>? onCueWatched;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action<string>? onOwnedCueAdded;
    public event Action<string>? onCueWatched;

    public IReadOnlyDictionary<string, CueServerContext> allCues => state.allCues;
    public IReadOnlyList<string> ownedCueKeys => state.ownedCueKeys;
    public IReadOnlyList<string> unwatchedCueKeys => state.unwatchedCueKeys;

    /// <summary>
    /// Removing a key that is not in the list does nothing, yet the request is still sent and the
    /// event still raised.
    /// </summary>
    public void SetWatched(string cueKey)
    {
        state.unwatchedCueKeys.Remove(cueKey);
        _server.SetWatched(cueKey);
        onCueWatched?.Invoke(cueKey);
    }

    /// <summary>
    /// A new cue enters both lists before the event, so a handler finds it owned and unwatched at
    /// once.
    /// </summary>
    void IClient.IReceiver.AddOwnedCue(string cueKey)
    {
        state.ownedCueKeys.Add(cueKey);
        state.unwatchedCueKeys.Add(cueKey);
        onOwnedCueAdded?.Invoke(cueKey);
    }
}
