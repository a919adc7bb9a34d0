/*
 * Holds the tutorial's finished flag, which is false unless set.
 */
namespace Common.GameplayProtocols.Player.SecondMatchTutorial;

public sealed class ServerContext
{
    public bool isFinished;
}
