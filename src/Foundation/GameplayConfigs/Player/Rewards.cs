/*
 * Resolves rewards from the config to the goods that hold for one club. UnpackRewards passes each
 * entry to UnpackReward, which picks by type: a Reward ignores the club, while a RewardsByClub
 * goes on to UnpackRewardsByClub. IReward has no members, so a new kind of reward needs a case in
 * UnpackReward or it throws.
 */
using Common.GameplayConfigs.Player.Goods;

namespace Common.GameplayConfigs.Player.Rewards;

public interface IReward;

/// <summary>The same good in every club.</summary>
public sealed record Reward(IGoodConfig good) : IReward;

/// <param name="overrides">By club index.</param>
public sealed record RewardsByClub(IGoodConfig? defaultGood = null, Dictionary<int, IGoodConfig>? overrides = null) : IReward;

public static class ClubRewardsHelper
{
    /// <summary>
    /// Keeps order and length; one reward that cannot be resolved fails the whole array.
    /// </summary>
    public static IGoodConfig[] UnpackRewards(IReward[] iRewards, int clubIndex) => Array.ConvertAll(iRewards, reward => UnpackReward(reward, clubIndex));

    public static IGoodConfig UnpackReward(IReward iReward, int clubIndex) => iReward switch
    {
        Reward reward => reward.good,
        RewardsByClub rewardsByClub => UnpackRewardsByClub(rewardsByClub, clubIndex),
        _ => throw new Exception("Unhandled reward type") { Data = { ["Type"] = iReward.GetType().Name } }
    };

    /// <summary>
    /// With an override for club 2 and a default good, club 2 gets the override and club 3 the
    /// default. Missing overrides, or a null entry among them, also lead to the default.
    /// </summary>
    public static IGoodConfig UnpackRewardsByClub(RewardsByClub rewardsByClub, int clubIndex) =>
        rewardsByClub.overrides?.GetValueOrDefault(clubIndex)
        ?? rewardsByClub.defaultGood
        ?? throw new Exception("Reward for club not specified while default good is null") { Data = { ["ClubIndex"] = clubIndex } };
}
