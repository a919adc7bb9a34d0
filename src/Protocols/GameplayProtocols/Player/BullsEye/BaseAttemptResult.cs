namespace Common.GameplayProtocols.Player.BullsEye;

public abstract class BaseAttemptResult;

public sealed class SuccessAttemptResult : BaseAttemptResult
{
    /// <summary>Of the reward that was hit.</summary>
    public int knockedOutIndex;
}

public sealed class FailedAttemptResult : BaseAttemptResult;
