/*
 * Keeps the player's boosters, their counts and their unwatched marks in the shared server
 * context. Counts and unlocks arrive from the server, while watching starts on the client and is
 * reported to the server. Each change is written before its event is raised, so handlers see the
 * new value.
 */
using Common.GameplayProtocols.Player.CoreParametersBoosters;

namespace Client.Player.CoreParametersBoosters;

public interface IModel
{
    IReadOnlyDictionary<string, BoosterServerContext> boosters { get; }
}

public interface IController
{
    /// <summary>Clears the marks at once; the server only takes note.</summary>
    void WatchUnwatchedBoosters();
}

public interface IEvents
{
    event Action<string>? onBoosterCountChanged;
    event Action<string>? onBoosterUnlocked;
    event Action<string>? onBoosterWatched;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action<string>? onBoosterCountChanged;
    public event Action<string>? onBoosterUnlocked;
    public event Action<string>? onBoosterWatched;

    public IReadOnlyDictionary<string, BoosterServerContext> boosters => state.boosters;

    public void WatchUnwatchedBoosters()
    {
        // Clearing the flag changes the booster object and not the dictionary, so the lazy filter
        // can go on enumerating. With nothing unwatched, no request is sent and no event raised.
        foreach (var (boosterKey, booster) in state.boosters.Where(entry => entry.Value.unwatched))
        {
            booster.unwatched = false;
            _server.SetWatched(boosterKey);
            onBoosterWatched?.Invoke(boosterKey);
        }
    }

    void IClient.IReceiver.ChangeCount(string boosterKey, int delta)
    {
        state.boosters[boosterKey].count += delta;
        onBoosterCountChanged?.Invoke(boosterKey);
    }

    /// <summary>
    /// The booster's entry must already exist, since unlocking only marks it as unwatched.
    /// </summary>
    void IClient.IReceiver.UnlockBooster(string boosterKey)
    {
        state.boosters[boosterKey].unwatched = true;
        onBoosterUnlocked?.Invoke(boosterKey);
    }
}
