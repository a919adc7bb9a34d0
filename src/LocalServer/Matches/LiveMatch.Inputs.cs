/*
 * Takes the inputs of the seats, checks them and carries out those that count. Whatever bears on
 * the shot has to pass IsAiming, which compares the phase, the shooter and the state. Hit ends the
 * open gestures, plays the shot on the table and turns the phase to Rolling, after which further
 * aiming is ignored. Forfeit and ForceFinish end a match that is still running. ResetTurn clears
 * the called pocket, describes the cue and resets the gestures of the seats.
 */
using Client.Core.Rules;
using Common.Core.Components.Hit;
using Common.DataTypes;
using Common.Matchmaking.Protocols.Cheats;
using Common.Matchmaking.Protocols.CommandsStream;
using Quelnum;

namespace LocalServer.Matches;

// What a seat may do. An input that comes late, from the wrong seat or with wrong values succeeds and does nothing.
partial class LiveMatch
{
    private const int MostCheatedAttempts = 100;

    private int? _calledPocket;

    /// <summary>
    /// False as soon as a pocket is called, so a second call in the same turn changes nothing.
    /// </summary>
    internal bool needsCall => _calledPocket == null && EightBallRules.NeedCallPocket(rules.callingPocket, table.referee.currentTarget);

    /// <summary>
    /// The state is compared too, so a late input can't act on a later turn, even if the same seat
    /// is aiming again.
    /// </summary>
    internal bool IsAiming(Seat seat, int stateId) => _phase == Phase.Aiming && seat == shooter && stateId == this.stateId;

    internal void CallPocket(Seat seat, int stateId, int pocketId)
    {
        if (!IsAiming(seat, stateId) || !needsCall || !Array.Exists(table.config.pockets, pocket => pocket.id == pocketId))
            return;
        _calledPocket = pocketId;
        Relay(seat.other, new CallPocketCommand { pocketId = pocketId, transactionId = NextTransaction() });
    }

    internal void ClickBall(Seat seat, int stateId, int ballId)
    {
        if (IsAiming(seat, stateId) && table.physics.HasBall(ballId))
            Relay(seat.other, new BallAimClickCommand { ballId = ballId, transactionId = NextTransaction() });
    }

    internal void Hit(Seat seat, int stateId)
    {
        if (!IsAiming(seat, stateId) || needsCall)
            return;
        // This comes before the HitCommand, so that the other client gets the end of each open
        // gesture ahead of the shot.
        foreach (var gesture in seat.gestures)
            gesture.BreakOff();
        // The deadline counts from the stamp of this relay and not from now: a stamp of 10 s, a
        // stroke of 1 s and a shot of 6 s would give 17 s.
        var stamp = Relay(seat.other, new HitCommand { transactionId = NextTransaction() });
        var hit = HitContext.Create(LiveTable.CueBallId, seat.turn.value, seat.pull.value.forceNorm, seat.spin.value,
            quelnum.FromRaw(_cue.physics.force), quelnum.FromRaw(_cue.physics.spin));
        _shot = table.Play(hit, _calledPocket, seat.cueKey);
        (_phase, _deadline) = (Phase.Rolling, stamp + timings.stroke + _shot.duration);
        UseCharge(seat);
    }

    internal void SetTimeoutReached(Seat seat, int stateId)
    {
        if (IsAiming(seat, stateId))
            Conclude(table.TimeOut());
    }

    /// <summary>
    /// A call that doesn't match leaves an earlier true as it is.
    /// </summary>
    internal void SetAttemptWatched(Seat seat, int stateId) =>
        _isShotWatched |= _phase == Phase.Rolling && seat == shooter && stateId == this.stateId;

    internal void ShowReaction(Seat seat, int participantIndex, string reactionKey)
    {
        var deck = seat.entrant.profile.reactions;
        // Refused if the index isn't the seat's own, or if the key is in neither list; && binds
        // before ||.
        if (participantIndex != seat.index || !deck.emojiKeys.Contains(reactionKey) && !deck.phraseKeys.Contains(reactionKey))
            return;
        // ahead, or a client that doesn't lag would drop it as late
        seat.other.line?.Send(new ShowReactionUnreliableCommand
        {
            participantIndex = participantIndex,
            reactionKey = reactionKey,
            timestamp = ToUtc(now + timings.reactionLead),
            transactionId = NextTransaction(),
        });
    }

    internal bool Forfeit(Seat seat)
    {
        if (!isRunning)
            return false;
        Finish(seat.other, MatchFinishReason.Forfeit);
        return true;
    }

    internal void ForceFinish(Seat seat, ForcedFinishMatchContext cheat)
    {
        // Unlike the other inputs, this one fails with an error when it isn't allowed.
        if (!server.options.allowsCheats)
            throw new Wire.Cheats.CommandExecutionFailedException("This server was started without --cheats");
        if (!isRunning)
            return;
        if (cheat.history is { } history)
        {
            // At least one attempt is made, as the last one is needed below: 0 becomes 1, and 500
            // becomes 100.
            var attempts = Enumerable.Range(0, Math.Clamp(history.attempts, 1, MostCheatedAttempts))
                .Select(_ => LiveTable.CreateAttempt(seat.cueKey)).ToList();
            // The balls all go to the last attempt. The range leaves out index 0, and Take stops
            // at its end: of 16 balls, a wish for 20 gives 1 to 15.
            attempts[^1].pocketedBalls.rightPocketedBallsIndexes.AddRange(Enumerable.Range(1, LiveTable.balls.Length - 1).Take(history.pocketedBalls));
            seat.moves.Clear();
            seat.moves.Add(new() { attempts = attempts });
        }
        Finish(cheat.isWin ? seat : seat.other, cheat.matchFinishReason);
    }

    private void ResetTurn()
    {
        _calledPocket = null;
        // before the players join too, as a client says at once that a cue is empty
        _isRefilled = TryAutoRefill(shooter);
        // After the refill, or a cue that has just been charged would be described as empty.
        _cue = DescribeCue(shooter);
        foreach (var gesture in seats.SelectMany(seat => seat.gestures))
            gesture.Reset();
    }
}
