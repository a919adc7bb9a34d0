/*
 * Holds whether the third match tutorial is finished.
 */
namespace Common.GameplayProtocols.Player.ThirdMatchTutorial;

public sealed class ServerContext
{
    public bool isFinished;
}
