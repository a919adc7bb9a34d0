/*
 * Carries everything a client needs to begin a turn: who plays and until when, the exact physics
 * state with its hash, the balls each side must pocket, the cue and any balls put back. It is
 * plain data without logic.
 */
using Common.DataTypes;
using Common.Matchmaking.Protocols.Math;

namespace Common.Matchmaking.Protocols.GameState;

/// <summary>The table and the rules as a turn begins.</summary>
public sealed class NewMatchState
{
    /// <summary>Grows with every state.</summary>
    public int id;

    public int controllingParticipantIndex;
    public DateTime timeoutUtc;
    public required byte[] physicsState;

    /// <summary>Of the physics state.</summary>
    public required string hash128;

    /// <summary>
    /// One entry per player, so the order has to match the index used by
    /// controllingParticipantIndex.
    /// </summary>
    public required PlayerBallsTargets[] playersBallsTargets;
    public BallDrags cueBallDrag;
    /// <summary>
    /// Like the coordinates of Vector2, an exact number travels as the bits of a quelnum, so
    /// convert it by its bits and not by a numeric cast.
    /// </summary>
    public uint cuePullValue;
    public uint forceNorm;
    public uint cueAngleDegrees;
    public required Vector2 spinPosition;
    public bool triangleCollided;
    public required CueParameters cueParameters;
    public bool needCallingPocket;
    /// <summary>
    /// Null as long as no pocket is called, which differs from pocket 0.
    /// </summary>
    public int? calledPocket;
    public BallPositionOverride[]? ballPositionOverrides;
    public bool isCueAutoRefilled;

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
