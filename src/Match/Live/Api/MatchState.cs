using Common.DataTypes;
using Quelnum;

namespace Common.Core.Pool8.Api;

/// <summary>The table and the rules as the server has them when a turn begins.</summary>
public sealed class MatchState
{
    /// <summary>0 until the match has begun.</summary>
    public int id;
    public int controllingParticipantIndex;
    public DateTime timeoutUtc;
    public required byte[] physicsState;
    public required string physicsHash;
    public bool needCallingPocket;
    public int? calledPocket;
    public required PlayerBallsTargets[] playersBallsTargets;
    public BallDrags cueBallDrag;
    public quelnum cuePullValue;
    public quelnum forceNorm;
    public quelnum cueAngleDegrees;
    public QVector2 spinPosition;
    public quelnum cueRawForce;
    public quelnum cueForce;
    public quelnum cueSpin;
    public quelnum bounce;
    public quelnum accuracy;
    public bool isCueAutoRefilled;

    /// <summary>By ball id, in the order in which the server placed them.</summary>
    public IReadOnlyDictionary<int, QVector2>? ballPositionOverrides;
    public quelnum accuracyPredictCoefficient;
    public quelnum bouncePredictCoefficient;
    public bool triangleCollided;
}

/// <summary>What came of the turn that began with a state.</summary>
public sealed class MatchStateResult
{
    public int matchStateId;
    public FallReason fallReason;
    public int? streaksCount;

    /// <summary>None while the match goes on.</summary>
    public Winner? winner;

    public sealed class Winner
    {
        public int winnerIndex;
        public Reason reason;

        public enum Reason
        {
            Regular = 0,
            Denial = 1,
            PerfectRaw = 2,
        }
    }
}
