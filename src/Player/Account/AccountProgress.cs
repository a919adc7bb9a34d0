/*
 * Serves the player's level and experience to the client and takes in the server's updates of
 * them. Reads go straight to the shared server state, so a push only has to write that state and
 * then raise the event.
 */
using Common.GameplayProtocols.Player.AccountProgress;

namespace Client.Player.AccountProgress;

public interface IModel
{
    int levelIndex { get; }
    long experience { get; }
    bool maxLevelReached { get; }
    int maxLevelIndex { get; }

    /// <summary>Counted from the very start; 0 beyond the last level.</summary>
    long GetExperienceToUnlock(int levelIndexToUnlock);
}

public interface IEvents
{
    event Action? onProgressUpdated;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IEvents
{
    public event Action? onProgressUpdated;

    public int levelIndex => state.progressContext.levelIndex;
    public long experience => state.progressContext.experience;
    public bool maxLevelReached => levelIndex >= maxLevelIndex;
    /// <summary>
    /// Level indexes start at 0, so a table of five entries gives 4; an empty one gives -1.
    /// </summary>
    public int maxLevelIndex => state.progressConfig.experienceToUnlock.Length - 1;

    public long GetExperienceToUnlock(int levelIndexToUnlock) => state.progressConfig.experienceToUnlock.ElementAtOrDefault(levelIndexToUnlock);

    void IClient.IReceiver.UpdateProgress(ProgressContext progressContext)
    {
        // Both values are written before the event, so a listener can't read the new level with
        // the old experience.
        state.progressContext.levelIndex = progressContext.levelIndex;
        state.progressContext.experience = progressContext.experience;
        onProgressUpdated?.Invoke();
    }
}
