/*
 * Keeps the loot box tutorial's progress together with its box key.
 */
namespace Common.GameplayProtocols.Player.FirstLootBoxOpenTutorial;

public sealed class ServerContext
{
    public bool isFinished;
    public required string lootBoxKey;
}
