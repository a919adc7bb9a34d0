/*
 * Stores whether the cue gift tutorial is finished, starting as false.
 */
namespace Common.GameplayProtocols.Player.CueGiftTutorial;

public sealed class ServerContext
{
    public bool isFinished;
}
