/*
 * Snapshot that tells whether the tutorial is finished; false unless set.
 */
namespace Common.GameplayProtocols.Player.WinStreakTutorial;

public sealed class ServerContext
{
    public bool isFinished;
}
