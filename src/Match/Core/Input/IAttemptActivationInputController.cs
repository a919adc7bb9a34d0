namespace Common.Core.Input;

public interface IAttemptActivationInputController
{
    void ActivateNewAttempt(int attemptId, string hash128);
}
