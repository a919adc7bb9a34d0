namespace Common.Core.Replay.Timer;

public interface IController
{
    void ActivateNewAttempt();
}
