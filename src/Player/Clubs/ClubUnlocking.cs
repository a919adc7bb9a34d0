/*
 * Follows a club's way to being unlocked: the conditions the player has been shown as met, and the
 * club that is ready. The controller methods send requests; the state changes when the server
 * calls the receiver methods. The watched indexes raise an event after they are stored, while the
 * unlockable club is set and reset silently, so it has to be polled. Points and the list of
 * unlocked clubs live in the Clubs component, which the server updates by a separate call.
 */
using Common.GameplayProtocols.Player.ClubUnlocking;

namespace Client.Player.ClubUnlocking;

public interface IModel
{
    ClubConfig[] clubConfigs { get; }

    /// <summary>A club has met both conditions, and waits for its unlock to be shown. No event tells of it.</summary>
    bool hasUnlockableClub { get; }

    UnlockableClub unlockableClub { get; }

    /// <summary>The highest club whose condition the player has been shown as met.</summary>
    int ratingConditionWatchedMaxClubIndex { get; }

    int cuesCollectionLevelConditionWatchedMaxClubIndex { get; }

    string[] GetDroppableCues(int clubIndex);
}

public interface IController
{
    IAsyncOperation SetUnlocked();
    IAsyncOperation SetRatingConditionWatchedMaxClubIndex(int clubIndex);
    IAsyncOperation SetCuesCollectionLevelConditionWatchedMaxClubIndex(int clubIndex);
}

public interface IEvents
{
    event Action<int>? onRatingConditionWatchedMaxClubIndexChanged;
    event Action<int>? onCuesCollectionLevelConditionWatchedMaxClubIndexChanged;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action<int>? onRatingConditionWatchedMaxClubIndexChanged;
    public event Action<int>? onCuesCollectionLevelConditionWatchedMaxClubIndexChanged;

    public ClubConfig[] clubConfigs => state.clubConfigs;
    public bool hasUnlockableClub => state.unlockableClub != null;
    /// <summary>
    /// Throws when no club is ready, so read hasUnlockableClub first, and again after SetUnlocked,
    /// as UnlockableClubReset may have cleared it.
    /// </summary>
    public UnlockableClub unlockableClub => state.unlockableClub ?? throw new InvalidOperationException("No unlockable club");
    public int ratingConditionWatchedMaxClubIndex => state.ratingConditionWatchedMaxClubIndex;
    public int cuesCollectionLevelConditionWatchedMaxClubIndex => state.cuesCollectionLevelConditionWatchedMaxClubIndex;

    public string[] GetDroppableCues(int clubIndex) => state.droppableCues[clubIndex];

    /// <summary>
    /// Takes no index, so the choice of the club lies with the server.
    /// </summary>
    public IAsyncOperation SetUnlocked() => _server.SetClubUnlocked();

    public IAsyncOperation SetRatingConditionWatchedMaxClubIndex(int clubIndex) => _server.SetRatingConditionWatchedMaxClubIndex(clubIndex);

    public IAsyncOperation SetCuesCollectionLevelConditionWatchedMaxClubIndex(int clubIndex) =>
        _server.SetCuesCollectionLevelConditionWatchedMaxClubIndex(clubIndex);

    void IClient.IReceiver.SetRatingConditionWatchedMaxClubIndex(int clubIndex)
    {
        // Stored before the event, so a subscriber that reads the model gets the new index. The
        // value replaces the old one without a comparison, so keeping it the highest is up to the
        // server.
        state.ratingConditionWatchedMaxClubIndex = clubIndex;
        onRatingConditionWatchedMaxClubIndexChanged?.Invoke(clubIndex);
    }

    void IClient.IReceiver.SetCuesCollectionLevelConditionWatchedMaxClubIndex(int clubIndex)
    {
        state.cuesCollectionLevelConditionWatchedMaxClubIndex = clubIndex;
        onCuesCollectionLevelConditionWatchedMaxClubIndexChanged?.Invoke(clubIndex);
    }

    void IClient.IReceiver.UnlockableClubSet(UnlockableClub unlockableClub) => state.unlockableClub = unlockableClub;

    void IClient.IReceiver.UnlockableClubReset() => state.unlockableClub = null;
}
