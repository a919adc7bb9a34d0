/*
 * Shortens a list of promised goods by joining those that can be shown as one. Squashing walks
 * over the pairs and knows nothing of goods, while ClientsGoodsMerger supplies the rule for a
 * pair. That rule first tries an exact sum, then turns both goods into their wider form and tries
 * again. Goods that fit neither way stay separate.
 */
namespace Common.GameplayProtocols.Player.Goods;

public static class Squashing
{
    /// <summary>Goods that merge become one, in the place of the earliest.</summary>
    /// <param name="tryMerge">Null for two that stay apart.</param>
    public static T[] Squash<T>(T[] goods, Func<T, T, T?> tryMerge) where T : class
    {
        // Works on a copy, so the caller's array keeps its goods and order.
        var squashed = goods.ToList();
        // The last element has nothing after it to merge with, so arrays of zero or one good skip
        // the loop.
        for (var i = 0; i < squashed.Count - 1; i++)
        {
            // Runs backwards because RemoveAt shifts only the elements after j, which have been
            // checked by then.
            for (var j = squashed.Count - 1; j > i; j--)
            {
                // The pattern both tests for null and names the merged good.
                if (tryMerge(squashed[i], squashed[j]) is not { } merged)
                    continue;
                // Stored at once, so the next j merges with the sum so far: chips of 10, 5 and 1
                // become 11, then 16.
                squashed[i] = merged;
                squashed.RemoveAt(j);
            }
        }
        return [.. squashed];
    }
}

public static class ClientsGoodsMerger
{
    /// <summary>
    /// Goods that merge with nothing are returned as the same objects, not copies.
    /// </summary>
    public static IClientGood[] Squash(IClientGood[] goods) => Squashing.Squash(goods, TryMerge);

    /// <summary>The sum of two promises as a new good; null for two that stay apart.</summary>
    private static IClientGood? TryMerge(IClientGood good1, IClientGood good2) => (good1, good2) switch
    {
        (SoftCurrencyClientGood a, SoftCurrencyClientGood b) => new SoftCurrencyClientGood { amount = a.amount + b.amount },
        (HardCurrencyClientGood a, HardCurrencyClientGood b) => new HardCurrencyClientGood { amount = a.amount + b.amount },
        (CueClientGood a, CueClientGood b) when a.cueKey == b.cueKey => new CueClientGood { cueKey = a.cueKey, count = a.count + b.count },
        (AssistantsEnergyTokensClientGood a, AssistantsEnergyTokensClientGood b) => new AssistantsEnergyTokensClientGood { count = a.count + b.count },
        (WheelTicketsClientGood a, WheelTicketsClientGood b) when a.type == b.type => new WheelTicketsClientGood { type = a.type, count = a.count + b.count },
        (BullsEyeFreeTokensClientGood a, BullsEyeFreeTokensClientGood b) => new BullsEyeFreeTokensClientGood { count = a.count + b.count },
        (CoreParametersBoosterClientGood a, CoreParametersBoosterClientGood b) when a.boosterKey == b.boosterKey =>
            new CoreParametersBoosterClientGood { boosterKey = a.boosterKey, count = a.count + b.count },
        (RandomCoreParametersBoosterClientGood a, RandomCoreParametersBoosterClientGood b) when a.boosterPresetKey == b.boosterPresetKey =>
            new RandomCoreParametersBoosterClientGood { boosterPresetKey = a.boosterPresetKey, count = a.count + b.count },
        _ => TryMergeLoosely(Generalize(good1), Generalize(good2))
    };

    /// <summary>
    /// Reached only when no exact case fits, as otherwise two fixed amounts would turn into a
    /// range. A fixed 10 becomes 10 to 10, and with a range of 5 to 20 gives 15 to 30. Two equal
    /// boxes become a pack of 2, and a box with a pack of 3 a pack of 4. Boxes must agree in key
    /// and club index, and the slots of the earlier one are kept.
    /// </summary>
    private static IClientGood? TryMergeLoosely(IClientGood good1, IClientGood good2) => (good1, good2) switch
    {
        (LootBoxPackClientGood a, LootBoxPackClientGood b) when (a.lootBox.lootBoxKey, a.lootBox.clubIndex) == (b.lootBox.lootBoxKey, b.lootBox.clubIndex) =>
            new LootBoxPackClientGood { lootBox = a.lootBox, count = a.count + b.count },
        (RandomSoftCurrencyClientGood a, RandomSoftCurrencyClientGood b) =>
            new RandomSoftCurrencyClientGood { minAmount = a.minAmount + b.minAmount, maxAmount = a.maxAmount + b.maxAmount },
        (RandomHardCurrencyClientGood a, RandomHardCurrencyClientGood b) =>
            new RandomHardCurrencyClientGood { minAmount = a.minAmount + b.minAmount, maxAmount = a.maxAmount + b.maxAmount },
        _ => null
    };

    /// <summary>A box is a pack of one, and an amount is a range without width.</summary>
    private static IClientGood Generalize(IClientGood good) => good switch
    {
        LootBoxClientGood box => new LootBoxPackClientGood { lootBox = box, count = 1 },
        SoftCurrencyClientGood chips => new RandomSoftCurrencyClientGood { minAmount = chips.amount, maxAmount = chips.amount },
        HardCurrencyClientGood gems => new RandomHardCurrencyClientGood { minAmount = gems.amount, maxAmount = gems.amount },
        _ => good
    };
}
