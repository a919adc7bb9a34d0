/*
 * Runs a match through its phases: Waiting, then Aiming and Rolling in turn, then Finished. Update
 * drives it, first serving lines and bots and then making at most one change of phase. A shot or a
 * timeout arrives in Conclude, which records it and either calls Finish or sends the result and
 * calls BeginState. _deadline is shared by the phases and means something else in each, so it is
 * set together with _phase. Messages take their time from NextStamp, and the referee in the table
 * says who is the shooter.
 */
using Client.Core.Rules;
using Common.DataTypes;
using Common.Matchmaking.Protocols.CommandsStream;
using Common.Matchmaking.Protocols.Common;
using Common.Matchmaking.Protocols.GameState;
using LocalServer.Features;
using Reason = Common.Matchmaking.Protocols.GameState.MatchStateResult.Winner.Reason;

namespace LocalServer.Matches;

/// <summary>
/// One match between two seats, from waiting for them to closing their connections. All that it sends bears a stamp: a
/// client applies nothing before that time, and the one who watches is a second behind.
/// </summary>
public sealed partial class LiveMatch
{
    /// <summary>
    /// Right balls in one visit that make a potted-out win a PerfectRaw, for example seven of a
    /// group and then the 8-ball.
    /// </summary>
    private const int PerfectRowStreak = 8;

    private readonly MatchServer _matches;
    private readonly Action<LiveMatch, MatchOutcome?> _onEnded;
    private readonly HouseBot[] _bots;
    private Phase _phase;
    /// <summary>
    /// The highest stamp given so far, which may lie ahead of now when a caller asked for a later
    /// one. If now and this are both at tick 500, NextStamp gives 501.
    /// </summary>
    private TimeSpan _lastStamp;
    private long _lastTransaction;
    /// <summary>
    /// How often the turn has passed. It is 0 during the breaker's first visit, which is how Finish
    /// knows that the loser never had a turn.
    /// </summary>
    private int _moveOrder;

    /// <summary>The shooter's right balls in this visit.</summary>
    private int _streak;

    /// <summary>Of the phase: when the waiting is given up, the turn times out, the balls rest, or the match ended.</summary>
    private TimeSpan _deadline;

    /// <summary>While the balls roll.</summary>
    private PlayedShot? _shot;
    /// <summary>
    /// While true, a roll is concluded at its deadline without the watching grace. BeginState
    /// resets it.
    /// </summary>
    private bool _isShotWatched;

    /// <summary>Who has lost by the last shot, and stays to see it.</summary>
    private Seat? _beaten;

    /// <summary>
    /// The order counts: DrawBreaker reads the seats, and shooter reads the seats and the table's
    /// referee, so both are there before anything asks for them.
    /// </summary>
    internal LiveMatch(Server server, MatchRules rules, Entrant[] entrants, Action<LiveMatch, MatchOutcome?> onEnded)
    {
        (this.server, this.rules, _onEnded, _matches) = (server, rules, onEnded, server.Get<MatchServer>());
        id = server.random.NextInt64();
        // A seat's index is its entrant's place in the array, and the referee's player indexes
        // count the same way.
        seats = [.. entrants.Select((entrant, index) => new Seat(this, index, entrant))];
        table = new LiveTable(server.random, rules.breakerIndex ?? DrawBreaker(), rules.ball8Fall);
        _bots = [.. seats.Where(seat => seat.entrant is BotEntrant).Select(seat => new HouseBot(this, seat))];
        (turnStart, _deadline) = (now, now + timings.waiting);
        ResetTurn();
    }

    private enum Phase
    {
        /// <summary>
        /// Stays first: the constructor sets no phase, so a match starts with the zero value.
        /// </summary>
        Waiting,
        Aiming,
        Rolling,
        Finished,
    }

    public long id { get; }
    public bool isRunning => _phase is Phase.Aiming or Phase.Rolling;
    public bool isOver => _phase == Phase.Finished;

    internal Server server { get; }
    internal MatchRules rules { get; }
    internal Seat[] seats { get; }
    internal LiveTable table { get; }
    internal int stateId { get; private set; }

    /// <summary>The stamp of the current state.</summary>
    internal TimeSpan turnStart { get; private set; }
    /// <summary>
    /// Goes below zero in the grace after the deadline.
    /// </summary>
    internal TimeSpan turnTimeLeft => _deadline - now;
    /// <summary>
    /// MatchServer then drops the match and counts its tokens as spent.
    /// </summary>
    internal bool isClosed => isOver && seats.All(seat => seat.line == null);
    internal MatchServer.Timings timings => _matches.timings;
    internal TimeSpan now => server.timer.timestamp;
    /// <summary>
    /// Follows the referee at once: after PassTurn this is already the next player.
    /// </summary>
    internal Seat shooter => seats[table.referee.currentPlayerIndex];

    /// <summary>What a player connects with.</summary>
    public string GetToken(Account account) => seats.First(seat => seat.account == account).token;

    internal void Update()
    {
        foreach (var seat in seats)
        {
            seat.line?.Update();
            // Lose clears the line, so the check below passes over this seat.
            if (seat.line is { isLost: true })
                Lose(seat);
            if (isOver && seat.line is { isIdle: true })
                seat.account!.Get<MatchLetters>().seenMatchId = id;
        }
        foreach (var bot in _bots)
            bot.Update();

        // The first case that fits wins. Players who are all ready begin even if the waiting time
        // has just run out, and a player away for too long loses before a timeout is looked at.
        switch (_phase)
        {
            // Seats without an account have no line to wait for.
            case Phase.Waiting when seats.All(seat => seat.account == null || seat.line is { isReady: true }):
                Begin();
                break;
            case Phase.Waiting when now >= _deadline:
                End(outcome: null);
                break;
            // For a player who is present awaySince is null, and a comparison with null is false.
            // If both have been away too long, Find takes seat 0, which then loses.
            case Phase.Aiming or Phase.Rolling when Array.Find(seats, seat => now - seat.awaySince >= timings.away) is { } away:
                Finish(away.other, MatchFinishReason.Disconnected);
                break;
            // Clients are told the bare deadline as timeoutUtc. The grace on top leaves room for
            // input that is still on its way.
            case Phase.Aiming when now >= _deadline + timings.timeoutGrace:
                Conclude(table.TimeOut());
                break;
            // The balls have rested by the deadline. The grace waits for the shooter's client, so
            // it falls away when the shooter has no line.
            case Phase.Rolling when now >= _deadline + (_isShotWatched || shooter.line == null ? TimeSpan.Zero : timings.watchingGrace):
                Conclude(_shot!);
                break;
            // Here the deadline is the moment of the end. Idle lines close after the shortest
            // time, but the one beaten by the last shot is kept until beatenClosing.
            case Phase.Finished when now >= _deadline + timings.shortestClosing:
                var hasSeenEnd = now >= _deadline + timings.beatenClosing;
                // The && binds before the ||, so after longestClosing a seat is closed whether its
                // line is idle or not.
                foreach (var seat in seats.Where(seat => seat.line is { isIdle: true } && (hasSeenEnd || seat != _beaten) || now >= _deadline + timings.longestClosing))
                    seat.Close();
                break;
        }
    }

    internal DateTime ToUtc(TimeSpan timestamp) => _matches.ToUtc(timestamp);

    /// <summary>Stamps rise strictly, because a client's queue reverses equal ones. So no command follows its state's result.</summary>
    internal TimeSpan NextStamp(TimeSpan earliest = default) =>
        _lastStamp = new TimeSpan(Math.Max(Math.Max(now.Ticks, earliest.Ticks), _lastStamp.Ticks + 1));

    internal TransactionId NextTransaction() => new() { id = ++_lastTransaction };

    /// <summary>A command that holds in the current state only. Gives its stamp.</summary>
    internal TimeSpan Relay(Seat to, BaseCommand command, TimeSpan earliest = default)
    {
        command.stateId = stateId;
        return Send(to, command, earliest);
    }

    /// <summary>
    /// A stamp is used up even if the seat has no line, so callers get a valid time for a bot's
    /// seat too.
    /// </summary>
    private TimeSpan Send(Seat to, BaseCommand command, TimeSpan earliest = default)
    {
        var stamp = NextStamp(earliest);
        command.timestamp = ToUtc(stamp);
        to.line?.Send(command);
        return stamp;
    }

    /// <summary>
    /// Draws by weight between two seats. With weights 1 and 3 a draw of 0.2 gives 0.8, which is
    /// below 1, so seat 0 breaks; it does so in a quarter of the draws. If both weights are 0, seat
    /// 1 breaks.
    /// </summary>
    private int DrawBreaker() =>
        server.random.NextDouble() * seats.Sum(seat => seat.breakWeight) < seats[0].breakWeight ? 0 : 1;

    private void Begin()
    {
        foreach (var seat in seats)
            seat.line?.SetGameBegun();
        // Record adds to the last visit in the list, so one has to be open before the first shot.
        shooter.moves.Add(new() { order = _moveOrder, attempts = [] });
        // The first state is stamped ahead by the loading time, and the turn's time counts from
        // that stamp. With 3 s of loading and a turn of 30 s the deadline is 33 s away.
        BeginState(timings.turn, now + timings.loading);
    }

    private void BeginState(TimeSpan time, TimeSpan earliest = default)
    {
        // Raised before anything is described, so the first state has id 1, and commands relayed
        // from now on belong to the new state.
        stateId++;
        turnStart = NextStamp(earliest);
        (_phase, _deadline, _shot, _isShotWatched) = (Phase.Aiming, turnStart + time, null, false);
        // Comes before DescribeState, which reads the shooter's pull, turn and spin.
        ResetTurn();

        var state = DescribeState();
        // Taken once for both seats, since taking empties the list. A player who joins later gets
        // the ball positions in physicsState instead.
        state.ballPositionOverrides = table.TakeOverrides();
        foreach (var seat in seats)
            seat.line?.SetNewState(ToUtc(turnStart), state);
    }

    /// <summary>Gives the current state its result, and begins the next or ends the match.</summary>
    private void Conclude(PlayedShot shot)
    {
        var verdict = shot.verdict;
        // First of all, while shooter is still the one who played. The checks below also need the
        // new timeout count and streak.
        Record(shot);
        if (table.referee.winnerIndex is { } winner)
        {
            _beaten = seats[winner].other;
            Finish(seats[winner], verdict.finishReason, verdict.announcedFall, isPottedOut: verdict.ball8 == Ball8Outcome.Win);
            return;
        }
        // The count already includes this shot: with a limit of 3, the third timeout in a row
        // loses the match.
        if (shooter.timeoutsInARow >= timings.timeoutsInARow)
        {
            Finish(shooter.other, MatchFinishReason.Afk, verdict.fall);
            return;
        }

        // Done before BeginState describes the next state to the clients.
        if (table.referee.isTriangleCollided)
            EndFirstStrikeEffects();
        if (verdict.passesTurn)
        {
            // Cleared before the result is sent, so a shot that passes the turn reports a streak
            // of 0.
            _streak = 0;
            table.referee.PassTurn();
            // PassTurn has changed the shooter, so this opens a visit for the player who comes
            // next.
            shooter.moves.Add(new() { order = ++_moveOrder, attempts = [] });
        }
        // Has to come before BeginState, which raises the stateId that the result must carry.
        SendResult(verdict.fall, winner: null);
        BeginState(verdict.passesTurn ? timings.turn + timings.turnPassing : timings.turn);
    }

    private void Record(PlayedShot shot)
    {
        // Cleared so that Finish, when called from Conclude, does not record the same shot a
        // second time.
        _shot = null;
        shooter.moves[^1].attempts.Add(shot.attempt);
        // Anything but a timeout, fouls included, starts the count again.
        shooter.timeoutsInARow = shot.verdict.fall == FallReason.TimeOut ? shooter.timeoutsInARow + 1 : 0;
        if (shot.verdict.fall == FallReason.None)
            _streak += shot.attempt.pocketedBalls.rightPocketedBallsIndexes.Count;
    }

    private void SendResult(FallReason fall, MatchStateResult.Winner? winner)
    {
        var result = new MatchStateResult { stateId = stateId, fallReason = fall, winner = winner, streaksCount = _streak };
        var stamp = ToUtc(NextStamp());
        foreach (var seat in seats)
            seat.line?.SetStateResult(stamp, result);
    }

    private void Finish(Seat winner, MatchFinishReason reason, FallReason fall = FallReason.None, bool isPottedOut = false)
    {
        // Still set when a player has been away too long while the balls roll. The shot is then
        // kept in the moves though it was never concluded.
        if (_shot != null)
            Record(_shot);
        var isClearTable = isPottedOut && _moveOrder == 0;
        // Runs before the result goes out, so _onEnded is called before the players are told.
        End(new MatchOutcome(winner.index, reason, isClearTable, [.. seats.Select(seat => seat.moves)]));
        // Denial is asked first: a table cleared in the first visit with a streak of 8 counts as
        // Denial, not as PerfectRaw.
        SendResult(fall, new()
        {
            winnerIndex = winner.index,
            reason = isClearTable ? Reason.Denial : isPottedOut && _streak >= PerfectRowStreak ? Reason.PerfectRaw : Reason.Regular,
        });
    }

    private void End(MatchOutcome? outcome)
    {
        (_phase, _deadline) = (Phase.Finished, now);
        // The phase is already Finished here, so isOver is true while _onEnded runs.
        server.Guard(() => server.Transact(() => _onEnded(this, outcome)));
    }
}
