/*
 * Grants account experience and pays gems for the levels gained by it. Grant first asks
 * AccountProgress what the experience will lead to, then has Economy grant the gems of each new
 * level, and at last adds the experience itself. The applied good tells the client both ends of
 * the step and the gems by level index.
 */
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.Goods;

namespace LocalServer.Features;

/// <summary>Experience as a good: every level that it reaches pays gems.</summary>
public sealed class Experience(Experience.Config config) : Feature, IGrants<AccountProgressGoodConfig>
{
    public IClientGood Describe(AccountProgressGoodConfig good, int clubIndex) => new AccountProgressClientGood { experienceToAdd = good.experienceToAdd };

    [Cheat]
    public void AddAccountProgressExperience(long experienceToAdd)
    {
        Require(experienceToAdd >= 0, "Experience can't be taken away");
        // Going through Economy, and not straight to Grant below, raises Granted as for other
        // goods.
        Get<Economy>().Grant(new AccountProgressGoodConfig(experienceToAdd));
    }

    public IAppliedGood Grant(AccountProgressGoodConfig good, int clubIndex)
    {
        var progress = Get<AccountProgress>();
        var (before, after) = (progress.state, progress.Foresee(good.experienceToAdd));
        // From level index 2 to 4 the range starts at 3 and has two entries, 3 and 4; with no new
        // level it is empty. ToDictionary runs at once, so the gems are granted before the
        // experience is added.
        var rewards = Enumerable.Range(before.levelIndex + 1, after.levelIndex - before.levelIndex)
            .ToDictionary(levelIndex => levelIndex, levelIndex => (HardCurrencyAppliedGood)Get<Economy>().Grant(config.GetReward(levelIndex)));
        progress.AddExperience(good.experienceToAdd);
        return new AccountProgressAppliedGood
        {
            oldLevelIndex = before.levelIndex,
            levelIndex = after.levelIndex,
            oldExperience = before.experience,
            experience = after.experience,
            levelUpRewards = rewards,
            modifiers = []
        };
    }

    /// <param name="milestoneEvery">By the level that the player sees, which is one more than its index.</param>
    [ContentFile("Server/LevelRewards")]
    public sealed record Config(long gems, long milestoneGems, int milestoneEvery) : IChecked
    {
        /// <summary>
        /// With a milestone every 5 levels, index 4 is the player's level 5 and pays milestoneGems,
        /// while index 5 pays gems.
        /// </summary>
        public HardCurrencyGoodConfig GetReward(int levelIndex) => new((levelIndex + 1) % milestoneEvery == 0 ? milestoneGems : gems);

        /// <summary>
        /// A milestoneEvery of zero would make the remainder in GetReward divide by zero.
        /// </summary>
        public void Check(Content content) => Content.Require(gems > 0 && milestoneGems > 0 && milestoneEvery > 0);
    }
}
