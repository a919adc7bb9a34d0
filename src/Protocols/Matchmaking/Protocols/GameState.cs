/*
 * Carries the states of a match from the server to a client. SetNewState opens a state with the
 * table, the cue and the turn's limits, and SetStateResult reports how a state ended, naming it by
 * stateId. A result with a winner ends the match. Both calls carry a timestamp, while SetGameBegun
 * is a bare signal.
 */
using Common.DataTypes;
using Common.Matchmaking.Protocols.Math;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.Matchmaking.Protocols.GameState;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetStateResult(DateTime timestamp, MatchStateResult matchMatchState);
        IAsyncOperation SetNewState(DateTime timestamp, NewMatchState newMatchState);
        IAsyncOperation SetGameBegun();
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetStateResult(DateTime timestamp, MatchStateResult matchMatchState);
        void SetNewState(DateTime timestamp, NewMatchState newMatchState);
        void SetGameBegun();
    }
}

public sealed class MatchStateResult
{
    public int stateId;
    public FallReason fallReason;

    /// <summary>None while the match goes on.</summary>
    public Winner? winner;

    public int streaksCount;

    public sealed class Winner
    {
        public int winnerIndex;
        public Reason reason;

        /// <summary>
        /// The values are set by hand and travel in a message, so renumbering them would break a
        /// peer built with the old ones.
        /// </summary>
        public enum Reason
        {
            Regular = 0,
            Denial = 1,
            PerfectRaw = 2,
        }
    }
}

/// <summary>The table and the rules as a turn begins.</summary>
public sealed class NewMatchState
{
    /// <summary>Grows with every state.</summary>
    public int id;

    public int controllingParticipantIndex;
    /// <summary>
    /// A point in UTC rather than a duration, so compare it with UTC time.
    /// </summary>
    public DateTime timeoutUtc;
    /// <summary>
    /// Kept as raw bytes; hash128 has to be computed anew whenever they change.
    /// </summary>
    public required byte[] physicsState;

    /// <summary>Of the physics state.</summary>
    public required string hash128;

    public required PlayerBallsTargets[] playersBallsTargets;
    public BallDrags cueBallDrag;
    public uint cuePullValue;
    public uint forceNorm;
    public uint cueAngleDegrees;
    public required Vector2 spinPosition;
    public bool triangleCollided;
    public required CueParameters cueParameters;
    public bool needCallingPocket;
    /// <summary>
    /// Null while no pocket is called; needCallingPocket tells whether a call is needed.
    /// </summary>
    public int? calledPocket;
    /// <summary>
    /// May be null, so check it before looping.
    /// </summary>
    public BallPositionOverride[]? ballPositionOverrides;
    public bool isCueAutoRefilled;

    /// <summary>
    /// Splits what drives the shot from what shapes the prediction, so bounce and accuracy appear
    /// only under Predict.
    /// </summary>
    public sealed class CueParameters
    {
        public required Physics physics;
        public required Predict predict;

        public sealed class Physics
        {
            public uint force;
            public uint spin;
            public uint rawForce;
        }

        public sealed class Predict
        {
            public uint accuracy;
            public uint bounce;
            public uint accuracyPredictCoefficient;
            public uint bouncePredictCoefficient;
        }
    }

    /// <summary>A ball that comes back to the table.</summary>
    public sealed class BallPositionOverride
    {
        public int id;
        public required Vector2 position;
    }
}
