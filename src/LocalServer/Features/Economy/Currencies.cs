/*
 * Turns five kinds of good configs into chips or gems. Economy finds the feature by the type of
 * the good: Describe gives the client the amount or range to show, and Grant settles the amount,
 * by a roll where the config holds a range, and changes the balance in Chips or Gems. The club
 * index plays no part here, so amounts that grow with the club must be grown before they arrive.
 */
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.Goods;

namespace LocalServer.Features;

/// <summary>Chips and gems as goods.</summary>
public sealed class Currencies : Feature,
    IGrants<SoftCurrencyGoodConfig>, IGrants<RandomSoftCurrencyGoodConfig>, IGrants<SeasonRandomSoftCurrencyGoodConfig>,
    IGrants<HardCurrencyGoodConfig>, IGrants<RandomHardCurrencyGoodConfig>
{
    public IClientGood Describe(SoftCurrencyGoodConfig good, int clubIndex) => new SoftCurrencyClientGood { amount = good.amount };

    public IAppliedGood Grant(SoftCurrencyGoodConfig good, int clubIndex) => AddChips(good.amount);

    public IClientGood Describe(RandomSoftCurrencyGoodConfig good, int clubIndex) =>
        new RandomSoftCurrencyClientGood { minAmount = good.minAmount, maxAmount = good.maxAmount };

    public IAppliedGood Grant(RandomSoftCurrencyGoodConfig good, int clubIndex) => AddChips(Roll(good.minAmount, good.maxAmount));

    /// <summary>
    /// The range shown has bounds of its own: changing min or max, which the grant uses, leaves the
    /// promise as it was.
    /// </summary>
    public IClientGood Describe(SeasonRandomSoftCurrencyGoodConfig good, int clubIndex) =>
        new RandomSoftCurrencyClientGood { minAmount = good.visualMin, maxAmount = good.visualMax };

    // The difference of two even rolls is most often small, and as often below zero as above.
    public IAppliedGood Grant(SeasonRandomSoftCurrencyGoodConfig good, int clubIndex)
    {
        // With min 100, middle 200 and max 600, rolls of 0.75 and 0.25 deviate by 0.5 and give 200
        // + 0.5 * 400 = 400; swapped, they give 200 - 0.5 * 100 = 150. Each side is scaled by its
        // own width, so the result stays between min and max.
        var deviation = random.NextDouble() - random.NextDouble();
        return AddChips(good.middle + (long)Math.Round(deviation * (deviation < 0 ? good.middle - good.min : good.max - good.middle)));
    }

    public IClientGood Describe(HardCurrencyGoodConfig good, int clubIndex) => new HardCurrencyClientGood { amount = good.amount };

    public IAppliedGood Grant(HardCurrencyGoodConfig good, int clubIndex) => AddGems(good.amount);

    public IClientGood Describe(RandomHardCurrencyGoodConfig good, int clubIndex) =>
        new RandomHardCurrencyClientGood { minAmount = good.minAmount, maxAmount = good.maxAmount };

    public IAppliedGood Grant(RandomHardCurrencyGoodConfig good, int clubIndex) => AddGems(Roll(good.minAmount, good.maxAmount));

    /// <summary>
    /// NextInt64 leaves out its upper bound, hence the one more: Roll(5, 7) can give 5, 6 or 7.
    /// </summary>
    internal long Roll(long min, long max) => random.NextInt64(min, max + 1);

    private SoftCurrencyAppliedGood AddChips(long amount)
    {
        var chips = Get<Chips>();
        chips.Change(amount);
        // The previous amount is worked back from the balance after the change: 120 chips after a
        // grant of 20 were 100 before.
        return new() { previousAmount = chips.amount - amount, newAmount = chips.amount, modifiers = [] };
    }

    private HardCurrencyAppliedGood AddGems(long amount)
    {
        var gems = Get<Gems>();
        gems.Change(amount);
        return new() { previousAmount = gems.amount - amount, newAmount = gems.amount, modifiers = [] };
    }
}
