/*
 * Snapshot of the tutorial's completion flag and its loot box key.
 */
namespace Common.GameplayProtocols.Player.WelcomeLootBoxOpenTutorial;

public sealed class ServerContext
{
    public bool isFinished;
    public required string lootBoxKey;
}
