using Common.Core.Pve.Api;
using static Common.Core.Pve.Api.MatchContext;

namespace Common.Core.Pve.Rules;

/// <summary>The match's own copy of what the player has to spend.</summary>
public sealed class SpendableBuffs(IReadOnlyDictionary<BuffType, BaseSpendableBuff> spendableBuffs)
{
    private readonly Dictionary<BuffType, BaseSpendableBuff> _spendableBuffs = new(spendableBuffs);

    public IReadOnlyCollection<BuffType> spendableBuffTypes => _spendableBuffs.Keys;

    public BaseSpendableBuff this[BuffType type] => _spendableBuffs[type];

    public bool IsInfinite(BuffType type) => this[type] is InfiniteSpendableBuff;

    public bool IsLocked(BuffType type) => this[type] is LockedSpendableBuff;

    /// <summary>It has to be bought before it can be spent.</summary>
    public bool IsUsedUp(BuffType type) => this[type] is RegularSpendableBuff { currentAmount: < 1 };

    public RegularSpendableBuff.Buyer GetBuffBuyer(BuffType type) => GetRegular(type).buyer;

    public void AddBuff(BuffType type, int amount) => _spendableBuffs[type] = GetRegular(type) with { currentAmount = GetRegular(type).currentAmount + amount };

    public void ConsumeBuff(BuffType type) => AddBuff(type, -1);

    private RegularSpendableBuff GetRegular(BuffType type)
        => this[type] as RegularSpendableBuff ?? throw new InvalidOperationException("Invalid BaseSpendableBuff Type");
}
