/*
 * Translates the server's match states and attempt results into the types of the match core. Most
 * fields are copied; numbers sent in raw form are wrapped and vectors converted. ExternalModel
 * calls it whenever a state or result has been received.
 */
using Common.Core.Pool8.Api;
using Common.Matchmaking.Helpers;
using Quelnum;
using Wire = Common.Matchmaking.Protocols.GameState;

namespace Client.Scenarios.Matchmaking.CoreContext;

/// <summary>The server's states and results as the match wants them.</summary>
public static class MatchStateFactory
{
    /// <summary>
    /// Cue parameters are nested on the wire, split into physics and predict, but lie flat in the
    /// match's state. Ball overrides become a dictionary from ball id to position in the order
    /// sent; a null or empty list gives null, so readers have one form of "no overrides" to test
    /// for.
    /// </summary>
    public static MatchState Get(Wire.NewMatchState state) => new()
    {
        id = state.id,
        controllingParticipantIndex = state.controllingParticipantIndex,
        timeoutUtc = state.timeoutUtc,
        physicsState = state.physicsState,
        physicsHash = state.hash128,
        needCallingPocket = state.needCallingPocket,
        calledPocket = state.calledPocket,
        playersBallsTargets = state.playersBallsTargets,
        cueBallDrag = state.cueBallDrag,
        cuePullValue = new(state.cuePullValue),
        forceNorm = new(state.forceNorm),
        cueAngleDegrees = new(state.cueAngleDegrees),
        spinPosition = state.spinPosition.ToQVector2(),
        cueRawForce = new(state.cueParameters.physics.rawForce),
        cueForce = new(state.cueParameters.physics.force),
        cueSpin = new(state.cueParameters.physics.spin),
        bounce = new(state.cueParameters.predict.bounce),
        accuracy = new(state.cueParameters.predict.accuracy),
        accuracyPredictCoefficient = new(state.cueParameters.predict.accuracyPredictCoefficient),
        bouncePredictCoefficient = new(state.cueParameters.predict.bouncePredictCoefficient),
        isCueAutoRefilled = state.isCueAutoRefilled,
        triangleCollided = state.triangleCollided,
        ballPositionOverrides = state.ballPositionOverrides is [_, ..] overrides
            ? new OrderedDictionary<int, QVector2>(overrides.Select(ball => KeyValuePair.Create(ball.id, ball.position.ToQVector2())))
            : null,
    };

    /// <summary>
    /// A missing winner stays null, so a result without one passes through without reaching the
    /// reason check.
    /// </summary>
    public static MatchStateResult Get(Wire.MatchStateResult result) => new()
    {
        matchStateId = result.stateId,
        fallReason = result.fallReason,
        streaksCount = result.streaksCount,
        winner = result.winner == null ? null : ConvertWinner(result.winner),
    };

    /// <summary>
    /// The cast carries the number over, not the name: a reason with number 2 on the wire becomes
    /// the one with number 2 in the match. Both enums must therefore keep equal numbering. The
    /// check covers only the wire enum and throws for a number it does not define.
    /// </summary>
    private static MatchStateResult.Winner ConvertWinner(Wire.MatchStateResult.Winner winner) => Enum.IsDefined(winner.reason)
        ? new() { winnerIndex = winner.winnerIndex, reason = (MatchStateResult.Winner.Reason)winner.reason }
        : throw new ArgumentOutOfRangeException(nameof(winner), winner.reason, null);
}
