/*
 * Records as a single flag whether the match tutorial is finished.
 */
namespace Common.GameplayProtocols.Player.FirstMatchTutorial;

public sealed class ServerContext
{
    public bool isFinished;
}
