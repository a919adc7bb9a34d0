/*
 * Holds two separate flags for the cue upgrade tutorial's progress.
 */
namespace Common.GameplayProtocols.Player.UpgradeCueTutorial;

public sealed class ServerContext
{
    public bool isHardModeForced;
    public bool isFinished;
}
