namespace Common.Core.Input;

/// <summary>Does nothing itself: it is there to be recorded.</summary>
public sealed class AttemptActivationInputController : IAttemptActivationInputController
{
    public void ActivateNewAttempt(int attemptId, string hash128) { }
}
