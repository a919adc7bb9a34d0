/*
 * Tracks which clubs have reached their maximum points and which have had their rewards collected.
 * Both lists grow through server calls: RewardsReached adds to one, RewardsCollected to the other,
 * and the difference is what still waits for the player. ConfirmWatched asks the server to collect
 * and returns the goods, without touching the lists itself.
 */
using Common.GameplayProtocols.Player.ClubMaxProgressRewards;
using Common.GameplayProtocols.Player.Goods;
using Attributed = Client.Services.TrackWell.Schema;
using Reported = Client.Services.Pushmetry.Analytics.Schema;

namespace Client.Player.ClubMaxProgressRewards;

public interface IModel
{
    ServerContext.Rewards[] clubRewards { get; }
    IReadOnlyList<int> reachedClubIndexes { get; }
    IReadOnlyList<int> collectedClubIndexes { get; }

    int[] GetUncollectedClubIndexes();
}

public interface IController
{
    IAsyncOperation<IAppliedGood[]> ConfirmWatched(int clubIndex);
}

public interface IEvents
{
    event Action<int>? onRewardsUnlocked;
    event Action<int>? onRewardsCollected;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state, Milestones milestones)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action<int>? onRewardsUnlocked;
    public event Action<int>? onRewardsCollected;

    public ServerContext.Rewards[] clubRewards => state.clubRewards;
    public IReadOnlyList<int> reachedClubIndexes => state.reachedClubIndexes;
    public IReadOnlyList<int> collectedClubIndexes => state.collectedClubIndexes;

    /// <summary>
    /// With 0, 1 and 2 reached and 0 collected, the result is 1 and 2. It is a new array, which
    /// later server calls don't change.
    /// </summary>
    public int[] GetUncollectedClubIndexes() => [.. reachedClubIndexes.Except(collectedClubIndexes)];

    public IAsyncOperation<IAppliedGood[]> ConfirmWatched(int clubIndex) => _server.Collect(clubIndex);

    void IClient.IReceiver.RewardsReached(int clubIndex)
    {
        state.reachedClubIndexes.Add(clubIndex);
        // Analytics count clubs from 1, so index 0 is sent as club 1.
        var clubNumber = clubIndex + 1;
        milestones.Send(Reported.CreateClubPointsMaxedEvent(clubNumber), Attributed.CreateClubMaxRatingReachedEvent(clubNumber));
        onRewardsUnlocked?.Invoke(clubIndex);
    }

    void IClient.IReceiver.RewardsCollected(int clubIndex)
    {
        state.collectedClubIndexes.Add(clubIndex);
        onRewardsCollected?.Invoke(clubIndex);
    }
}
