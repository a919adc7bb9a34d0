/*
 * Joins the player's current progress with the experience thresholds, which are looked up by level
 * index.
 */
namespace Common.GameplayProtocols.Player.AccountProgress;

public sealed class ServerContext
{
    public required ProgressConfig progressConfig;
    public required ProgressContext progressContext;

    public sealed class ProgressConfig
    {
        /// <summary>By the index of the level.</summary>
        public required long[] experienceToUnlock;
    }
}
