namespace Common.Core.Configuration;

/// <summary>From when on an opening shot counts as a break.</summary>
public class RackBrokenCheckConfig
{
    public int breakRackHitTargetBallsCount;

    /// <summary>How far a ball must have moved to count, in metres.</summary>
    public float breakRackHitMoveMagnitudeThreshold;
}
