/*
 * Keeps an account's total experience and the level that follows from the configured thresholds.
 * Foresee computes the outcome without storing it, and AddExperience stores that outcome and
 * pushes it to the client.
 */
using Common.GameplayProtocols.Player.AccountProgress;

namespace LocalServer.Features;

/// <summary>Experience, a running total that stops at the last level.</summary>
public sealed class AccountProgress(AccountProgress.Config config) : Feature<ProgressContext>
{
    public int maxLevelIndex => config.experienceToUnlock.Length - 1;

    /// <summary>With the share of the next level that is earned already.</summary>
    public double exactLevelIndex
    {
        // With thresholds 0, 100, 300 and a total of 150, the level is 1 and the result 1 + 50/200
        // = 1.25. The last level has no next threshold to divide by, so its index is returned as
        // it is.
        get
        {
            var reached = config.experienceToUnlock[state.levelIndex];
            return state.levelIndex == maxLevelIndex
                ? maxLevelIndex
                : state.levelIndex + (double)(state.experience - reached) / (config.experienceToUnlock[state.levelIndex + 1] - reached);
        }
    }

    public override void Fill(Snapshot snapshot) => snapshot.accountProgress = new()
    {
        progressConfig = new() { experienceToUnlock = config.experienceToUnlock },
        progressContext = state
    };

    /// <summary>Where so much more would lead.</summary>
    public ProgressContext Foresee(long experience)
    {
        // Adds at most what is missing to the last threshold: 250 plus 100 under a limit of 300
        // gives 300. Limiting the gain before adding it also keeps a huge value from overflowing.
        var total = state.experience + Math.Min(experience, config.experienceToUnlock[^1] - state.experience);
        return new ProgressContext { experience = total, levelIndex = Array.FindLastIndex(config.experienceToUnlock, needed => needed <= total) };
    }

    public void AddExperience(long experience)
    {
        // Foresee has no lower limit, so a negative gain is refused before anything changes.
        Require(experience >= 0);
        state = Foresee(experience);
        Push<IClient.IReceiver>().UpdateProgress(state);
    }

    [Cheat]
    public void ResetAccountProgress() => Push<IClient.IReceiver>().UpdateProgress(state = new());

    [ContentFile("Server/AccountProgress")]
    public sealed record Config(long[] experienceToUnlock) : IChecked
    {
        /// <summary>
        /// Starting at 0 guarantees that Foresee finds a level for a total of 0, and that the list
        /// isn't empty.
        /// </summary>
        public void Check(Content content) =>
            Content.Require(experienceToUnlock is [0, ..] && Content.Rise(experienceToUnlock), "the levels rise from 0");
    }
}
