using Common.DataTypes;

namespace Client.Core;

/// <summary>One turn of a participant, with all shots of it.</summary>
public class ParticipantMove
{
    /// <summary>Counts the turns of the whole match from 0.</summary>
    public int order;
    public List<Attempt> attempts = [];

    /// <summary>A shot, or a turn that ran out of time.</summary>
    public class Attempt
    {
        public string cueKey = "";
        public PocketedBalls pocketedBalls = null!;
        public FallReason fall;
        public List<TrickShot> trickShots = [];
    }

    /// <summary>In the order in which they dropped.</summary>
    public class PocketedBalls
    {
        public List<BallType> rightPocketedBalls = [];
        public List<BallType> wrongPocketedBalls = [];
    }
}
