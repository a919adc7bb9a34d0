using Common.Matches;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Application.Server;

namespace LocalServer.Matches;

/// <summary>Referees live matches, on a port of its own. They live in memory and die with the server.</summary>
public sealed class MatchServer : Service
{
    /// <summary>A calendar that is further than this from where the passing time leads has been moved.</summary>
    private static readonly TimeSpan _drift = TimeSpan.FromSeconds(1);

    private readonly Server _server;
    private readonly List<LiveMatch> _matches = [];
    private readonly HashSet<string> _spentTokens = [];
    private DateTime _epoch;

    public MatchServer(Server server, Timings timings)
    {
        (_server, this.timings) = (server, timings);
        host = server.network.Listen(new Door(server, this),
            transport: new() { pingInterval = timings.pingInterval, disconnectTimeout = timings.disconnectTimeout });
    }

    public Host host { get; }
    public Timings timings { get; }

    /// <param name="entrants">By seat.</param>
    /// <param name="onEnded">Runs inside a transaction, before the players hear of the end. No outcome: the match never began.</param>
    public LiveMatch Start(MatchRules rules, Entrant[] entrants, Action<LiveMatch, MatchOutcome?> onEnded)
    {
        var match = new LiveMatch(_server, rules, entrants, onEnded);
        _matches.Add(match);
        return match;
    }

    /// <summary>None once it is over.</summary>
    public LiveMatch? Find(long matchId) => _matches.Find(match => match.id == matchId && !match.isOver);

    public override void Update()
    {
        for (var i = _matches.Count - 1; i >= 0; i--)
        {
            var match = _matches[i];
            _server.Guard(match.Update);
            if (!match.isClosed)
                continue;
            _spentTokens.UnionWith(match.seats.Select(seat => seat.token));
            _matches.Remove(match);
        }
    }

    /// <summary>Matches go by the server's timer, and clients by its calendar, which a cheat may move.</summary>
    internal DateTime ToUtc(TimeSpan timestamp)
    {
        var epoch = _server.calendar.exactNow - _server.timer.timestamp;
        if ((epoch - _epoch).Duration() > _drift)
            _epoch = epoch;
        return _epoch + timestamp;
    }

    [ContentFile("Server/LiveMatches")]
    public sealed record Timings(
        TimeSpan waiting, TimeSpan loading, TimeSpan turn, TimeSpan turnPassing, TimeSpan timeoutGrace, int timeoutsInARow,
        TimeSpan stroke, TimeSpan watchingGrace, TimeSpan away, TimeSpan shortestClosing, TimeSpan beatenClosing, TimeSpan longestClosing,
        TimeSpan shortestGesture, TimeSpan reactionLead, TimeSpan pingInterval, TimeSpan disconnectTimeout,
        TimeSpan botSamplePeriod, TimeSpan botHurry) : IChecked
    {
        public void Check(Content content) => Content.Require(
            timeoutsInARow > 0 && turn > botHurry && shortestGesture > TimeSpan.Zero && disconnectTimeout > pingInterval);
    }

    /// <summary>Where a token becomes a seat.</summary>
    private sealed class Door(Server server, MatchServer matches)
        : BaseConnectionHandler<IConnection>(server.network.processor), IConnection.IAcceptor
    {
        public void Connect(IRpcConnection connection, string sessionToken)
        {
            if (matches._spentTokens.Contains(sessionToken))
                throw new NoMatchFoundException();
            var seat = matches._matches.SelectMany(match => match.seats).FirstOrDefault(seat => seat.token == sessionToken)
                ?? throw new SessionTokenNotFoundException();
            seat.match.Join(seat, connection);
        }
    }
}
