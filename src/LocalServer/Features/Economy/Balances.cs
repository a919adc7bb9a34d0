/*
 * Keeps one amount per currency, with chips and gems as the two kinds. Set turns a target into a
 * difference and goes through Change, the one place where the amount moves after creation. Change
 * refuses to go below zero, stores the sum and calls PushChange, with which each currency tells
 * the client through its own receiver.
 */
namespace LocalServer.Features;

/// <summary>What the player has of one currency.</summary>
public abstract class Balance(long startingAmount) : Feature<Balance.State>
{
    /// <summary>Leaves room for all that can still be won.</summary>
    private const long MaxSetAmount = 1_000_000_000_000_000;

    public long amount => state.amount;

    /// <summary>Refuses to take more than there is.</summary>
    public void Change(long delta)
    {
        // With 30 in hand a change of -50 is refused and nothing is stored; -30 is allowed and
        // leaves 0.
        Require(amount + delta >= 0, $"There aren't that many {GetType().Name.ToLowerInvariant()}");
        if (delta == 0)
            return;
        state.amount += delta;
        PushChange(delta);
    }

    public void Set(long newAmount)
    {
        Require(newAmount is >= 0 and <= MaxSetAmount, $"An amount goes from 0 to {MaxSetAmount}");
        // Going from 300 to 1000 pushes 700, as the client is sent changes and not totals.
        Change(newAmount - amount);
    }

    /// <summary>
    /// Called after the amount is stored, and never with zero.
    /// </summary>
    protected abstract void PushChange(long delta);

    protected override State Create() => new() { amount = startingAmount };

    public sealed class State
    {
        public long amount;
    }

    [ContentFile("Server/StartingBalances")]
    public sealed record Config(long chips, long gems) : IChecked
    {
        /// <summary>
        /// Change keeps amounts from falling below zero, so they must not start there either.
        /// </summary>
        public void Check(Content content) => Content.Require(chips >= 0 && gems >= 0);
    }
}

public sealed class Chips(Balance.Config config) : Balance(config.chips)
{
    public override void Fill(Snapshot snapshot) => snapshot.softCurrency = new() { amount = amount };

    [Cheat]
    public void SetSoftCurrencyAmount(long newAmount) => Set(newAmount);

    protected override void PushChange(long delta) => Push<Wire.SoftCurrency.IClient.IReceiver>().Change(delta);
}

public sealed class Gems(Balance.Config config) : Balance(config.gems)
{
    public override void Fill(Snapshot snapshot) => snapshot.hardCurrency = new() { amount = amount };

    [Cheat]
    public void SetHardCurrencyAmount(long newAmount) => Set(newAmount);

    protected override void PushChange(long delta) => Push<Wire.HardCurrency.IClient.IReceiver>().Change(delta);
}
