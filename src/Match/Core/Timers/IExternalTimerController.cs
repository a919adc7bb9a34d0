namespace Common.Core;

public interface IExternalTimerController
{
    void ActivateNewAttempt();
}
