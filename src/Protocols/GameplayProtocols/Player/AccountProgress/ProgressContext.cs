/*
 * Pairs the level index with the experience, sent as one value.
 */
namespace Common.GameplayProtocols.Player.AccountProgress;

public sealed class ProgressContext
{
    public int levelIndex;
    public long experience;
}
