/*
 * Keeps a local copy of the league board and edits it as the server's calls arrive. ServerContext
 * holds one leagueContext, whose type tells whether a league is available, and the model's
 * properties read it afresh each time. StartLeague replaces that context; the other calls go
 * through Change or ChangeMembers, which drop the update when no league is available and otherwise
 * apply it before raising the event. The only request sent from here is ApplyResults.
 */
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Leagues;
using QuarnMobile.Processes;
using static Common.GameplayProtocols.Player.Leagues.ServerContext;
using static Common.GameplayProtocols.Player.Leagues.ServerContext.AvailableLeagueContext;

namespace Client.Player.Leagues;

public interface IModel
{
    bool isLeagueAvailable { get; }
    AvailableLeagueContext? availableLeague { get; }
    UnavailableLeagueContext? unavailableLeague { get; }

    /// <summary>
    /// Needs an available league and throws without one, so check isLeagueAvailable first.
    /// </summary>
    Reward GetPlaceReward(int placeIndex);
    Reward GetTopLeagueReward(int leagueIndex);
}

public interface IController
{
    IAsyncOperation<IAppliedGood[]> ApplyResults();
}

public interface IEvents
{
    event Action? onLeagueStarted;
    event Action? onLeagueCreated;
    event Action? onLeagueFinished;
    event Action? onMembersScoresChanged;
    event Action? onMembersInfoChanged;
    event Action? onPlayerScoreChanged;
}

/// <summary>The earlier form of the leagues, in which the server pushed the whole board. The player doesn't build it.</summary>
public sealed class PlayerComponent(PlayerContext context, ServerContext state, IProcessor parallelProcessor)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action? onLeagueStarted;
    public event Action? onLeagueCreated;
    public event Action? onLeagueFinished;
    public event Action? onMembersScoresChanged;
    public event Action? onMembersInfoChanged;
    public event Action? onPlayerScoreChanged;

    public bool isLeagueAvailable => availableLeague != null;
    /// <summary>
    /// The cast gives null when the context is of another type, so this changes from null to a
    /// league, or back, as leagueContext is replaced.
    /// </summary>
    public AvailableLeagueContext? availableLeague => state.leagueContext as AvailableLeagueContext;
    public UnavailableLeagueContext? unavailableLeague => state.leagueContext as UnavailableLeagueContext;

    public Reward GetPlaceReward(int placeIndex) => Find(availableLeague!.placeRewards, placeIndex);

    public Reward GetTopLeagueReward(int leagueIndex) => Find(availableLeague!.topLeaguesRewards, leagueIndex);

    public IAsyncOperation<IAppliedGood[]> ApplyResults() => parallelProcessor.Claim(_server.ApplyResults, Claims.LeagueFailure);

    void IClient.IReceiver.StartLeague(AvailableLeagueContext availableLeagueContext)
    {
        // Works from any earlier state, since the whole context is replaced; it is what makes the
        // later updates take effect.
        state.leagueContext = availableLeagueContext;
        onLeagueStarted?.Invoke();
    }

    void IClient.IReceiver.FinishLeague() => Change(onLeagueFinished, league => league.leagueFinished = true);

    /// <summary>
    /// Marks the league as created and brings the full member list, whose length then bounds the
    /// indexes that member updates may use.
    /// </summary>
    void IClient.IReceiver.LeagueCreated(MemberContext[] memberContexts, int initialPlayerSortingOrder) =>
        Change(
            onLeagueCreated,
            league => (league.creationCompleted, league.members, league.initialPlayerSortingOrder) = (true, memberContexts, initialPlayerSortingOrder));

    void IClient.IReceiver.UpdateMembersScores(Dictionary<int, MemberUpdateData> membersUpdateData) =>
        ChangeMembers(
            onMembersScoresChanged, membersUpdateData,
            (members, index, update) => (members[index].score, members[index].levelIndex) = (update.score, update.levelIndex));

    void IClient.IReceiver.UpdateMembersContexts(Dictionary<int, MemberContext> membersContexts) =>
        ChangeMembers(onMembersInfoChanged, membersContexts, (members, index, member) => members[index] = member);

    void IClient.IReceiver.UpdatePlayerScore(Score score) => Change(onPlayerScoreChanged, league => league.playerScore = score);

    /// <summary>
    /// An index outside the array, negative ones included, gives a new reward with no goods instead
    /// of null: with three rewards, index 3 is a place that wins nothing.
    /// </summary>
    private static Reward Find(Reward[] rewards, int index) => rewards.ElementAtOrDefault(index) ?? new() { goods = [] };

    /// <summary>
    /// The event is passed in as its current delegate, which is null when nobody listens. Without
    /// an available league neither the change nor the event happens.
    /// </summary>
    private void Change(Action? onChanged, Action<AvailableLeagueContext> change)
    {
        if (availableLeague is not { } league)
            return;
        change(league);
        onChanged?.Invoke();
    }

    private void ChangeMembers<T>(Action? onChanged, Dictionary<int, T> changes, Action<MemberContext[], int, T> apply)
    {
        // The indexes are checked before the first write, so an update applies as a whole or not
        // at all. With ten members, an update for 3 and 10 changes nothing, not even member 3, and
        // raises no event.
        if (availableLeague is not { members: var members } || changes.Keys.Any(index => index < 0 || index >= members.Length))
            return;
        foreach (var (index, change) in changes)
            apply(members, index, change);
        onChanged?.Invoke();
    }
}
