namespace Common.Core.Configuration;

/// <summary>When to remind the player of the balls to aim at. All times in seconds.</summary>
public class BallAimHintsConfig
{
    /// <summary>By club index.</summary>
    public ClubBallAimHints[] clubBallAimHints = [];
    public float showingTime;
    public float aimGainTime;
    public float aimLoseTime;
    public float idlingTime;
    public float noAimingTime;

    public class ClubBallAimHints
    {
        public Condition conditions;

        [Flags]
        public enum Condition
        {
            Nothing = 0,
            Idling = 1,
            NoTargetAim = 2,
            WrongTargetAim = 4,
            TargetChange = 8,
        }
    }
}
