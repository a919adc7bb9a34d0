/*
 * Holds the tutorial's whole state, a flag that starts out false.
 */
namespace Common.GameplayProtocols.Player.CuesCollectionProgressionTutorial;

public sealed class ServerContext
{
    public bool isFinished;
}
