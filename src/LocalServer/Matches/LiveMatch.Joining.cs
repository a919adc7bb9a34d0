/*
 * Puts a connection in a seat, takes it away again, and builds the description that a joining
 * client starts from. Join runs when a token has been matched to a seat: it drops any earlier
 * line, ends a roll that is under way, and only then describes the table, so the client gets balls
 * at rest. Lose is the way back out, called by Join for a replaced line and by Update for a lost
 * one. The two share awaySince: Lose sets it, Join clears it, and Update measures it against
 * timings.away to end the match.
 */
using Common.Matches;
using Common.Matchmaking.Helpers;
using Common.Matchmaking.Protocols.GameState;
using LocalServer.Features;
using QuarnMobile.Network.Application;

namespace LocalServer.Matches;

// How a player comes to the table, loses it and comes back.
partial class LiveMatch
{
    /// <summary>
    /// Throws NoMatchFoundException if the match is over, which may come about within this very
    /// call. Otherwise the seat ends up with a new line and the other player is told.
    /// </summary>
    internal void Join(Seat seat, IRpcConnection connection)
    {
        // The old line goes before Conclude is called, so the result and the next state are not
        // sent to it, and its gestures are broken off while the state they belong to is still the
        // current one.
        if (seat.line != null && !isOver)
            Lose(seat);
        // a table can only be handed over at rest
        if (_phase == Phase.Rolling)
            Conclude(_shot!);
        // Asked after Conclude, since the shot just concluded may have decided the match.
        if (isOver)
            throw new NoMatchFoundException();

        SeatRequests.Serve(connection, seat);
        (seat.line, seat.awaySince) = (new Line(connection, DescribeFor(seat)), null);
        // The other seat has no line if a bot sits there or its player is away.
        seat.other.line?.SetConnected(true);
    }

    /// <summary>
    /// Needs a seat that has a line. From here the seat is away: what is sent to it is dropped
    /// until Join gives it a new line.
    /// </summary>
    private void Lose(Seat seat)
    {
        seat.line!.Close(IConnection.DisconnectCodes.LogInFromAnotherDevice);
        (seat.line, seat.awaySince) = (null, now);
        // After the end only the missing line counts: isClosed turns true once no seat has one.
        if (isOver)
            return;
        // The closed line can bring no more input, so what the player had under way in this state
        // is ended here.
        if (IsAiming(seat, stateId))
        {
            seat.pull.LetGo();
            foreach (var gesture in seat.gestures)
                gesture.BreakOff();
        }
        seat.other.line?.SetConnected(false);
    }

    /// <summary>As it is now, which is how it began unless the shooter has done something.</summary>
    private NewMatchState DescribeState() => new()
    {
        id = stateId,
        controllingParticipantIndex = shooter.index,
        timeoutUtc = ToUtc(_deadline),
        physicsState = table.physics.SaveState(),
        hash128 = table.physics.GetHash().ToString(),
        playersBallsTargets = [.. table.referee.targets],
        cueBallDrag = table.referee.cueBallDrag,
        cuePullValue = shooter.pull.value.pull.rawValue,
        forceNorm = shooter.pull.value.forceNorm.rawValue,
        cueAngleDegrees = shooter.turn.value.rawValue,
        spinPosition = shooter.spin.value.ToVector2(),
        triangleCollided = table.referee.isTriangleCollided,
        cueParameters = _cue,
        needCallingPocket = needsCall,
        calledPocket = _calledPocket,
        isCueAutoRefilled = _isRefilled,
    };

    /// <summary>
    /// Built anew for each join and seen from one seat: own values come from its entrant, the
    /// opponent's from seat.other.
    /// </summary>
    private Live.ClientInitializer.ServerContext DescribeFor(Seat seat)
    {
        // hasBegun fills both gameBegun and isReconnecting. Whoever joins during Waiting gets
        // false for both, and whoever comes back during Aiming gets true for both.
        var (own, other, hasBegun) = (seat.entrant.profile, seat.other, _phase != Phase.Waiting);
        var (chips, gems) = ReadBalances(seat);
        // A seat without an account counts as connected though it has no line. The last indexes
        // are those of this seat's own inputs, while the initial contexts describe what the
        // opponent has open at this moment.
        return new()
        {
            inMatchIndex = seat.index,
            ballRadius = table.ballRadius,
            ballIds = Array.ConvertAll(LiveTable.balls, ball => (int)ball),
            physicsConfig = table.wirePhysics,
            tableConfig = table.wireTable,
            rulesConfig = new() { turnTimeout = timings.turn, ball8Fall = rules.ball8Fall },
            isFirstMatch = rules.isFirstMatch,
            isPlayAssistEnabled = rules.isPlayAssistEnabled,
            winStreak = new() { viewTablePresetKey = rules.tablePresetKey },
            gameState = new()
            {
                gameBegun = hasBegun,
                isReconnecting = hasBegun,
                initialTurnTimeStart = ToUtc(turnStart),
                newMatchState = DescribeState(),
            },

            softCurrency = new() { amount = chips },
            hardCurrency = new() { amount = gems },
            currencyExchange = new() { softPrices = server.Transact(() => seat.account!.Get<SoftCurrencyBuyerHardSlots>().softPrices) },
            cueCharge = new() { chargeInfo = ReadCharge(seat) },
            nickname = new() { value = own.nickname.value, isPremium = own.nickname.isPremium },
            avatar = new() { avatar = own.avatar.ToOwn() },
            accountProgress = new() { levelIndex = own.accountProgressLevelIndex },
            cue = new() { key = own.cue.key, levelIndex = own.cue.levelIndex },
            cueCollectionRank = new() { index = own.cuesCollectionRank },
            league = new() { index = own.leagueIndex },
            clubs = new() { clubPoints = own.clubPoints },
            vipBrawl = new() { currentCrownKey = own.vipBrawlCrownKey },
            reactions = new() { emojiKeys = own.reactions.emojiKeys, phraseKeys = own.reactions.phraseKeys },
            assistant = new() { assistant = own.assistant?.ToOwn() },
            coreParametersBooster = new() { coreParametersBooster = own.coreParametersBooster?.ToOwn() },
            inputIndexesHolder = new()
            {
                pullValueLastIndex = seat.pull.lastIndex,
                ballDragLastIndex = seat.drag.lastIndex,
                rotateCueLastIndex = seat.turn.lastIndex,
                spinPositionLastIndex = seat.spin.lastIndex,
            },

            opponentProfile = other.entrant.profile,
            opponentConnectionState = new() { isConnected = other.account == null || other.line != null },
            ballDragInputHolder = new() { initialContext = other.drag.DescribeOpen() },
            cueRotateInputHolder = new() { initialContext = other.turn.DescribeOpen() },
            cuePullInputHolder = new() { initialContext = other.pull.DescribeOpen() },
            spinPositionInputHolder = new() { initialContext = other.spin.DescribeOpen() },
        };
    }
}
