/*
 * Holds the player's countable tokens as three plain balances and, for the wheels, one ticket
 * count per wheel type. Granting and taking share a single signed Change in each class, with Take
 * passing the negated count. The balances use the Change inherited from Balance and only supply
 * PushChange, which casts the delta to int for the client. WheelTickets has its own Change, which
 * checks, stores and then pushes. Every Grant changes the total first and works the previous total
 * out from the new one.
 */
using Common.DataTypes;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.Serialization;

namespace LocalServer.Features;

public sealed class BullsEyeFreeTokens() : Balance(0), IGrants<BullsEyeFreeTokensGoodConfig>, ITakes<BullsEyeFreeTokensGoodConfig>
{
    public override void Fill(Snapshot snapshot) => snapshot.bullsEyeFreeTokens = new() { tokensAmount = (int)amount };

    public IClientGood Describe(BullsEyeFreeTokensGoodConfig good, int clubIndex) => new BullsEyeFreeTokensClientGood { count = good.count };

    public IAppliedGood Grant(BullsEyeFreeTokensGoodConfig good, int clubIndex)
    {
        Change(good.count);
        // The amount is read after the change, so the old total is found by subtraction: with 5
        // tokens and a good of 3, amount is now 8 and previousAmount is 8 - 3 = 5.
        return new BullsEyeFreeTokensAppliedGood { previousAmount = (int)amount - good.count, newAmount = (int)amount };
    }

    public void Take(BullsEyeFreeTokensGoodConfig good) => Change(-good.count);

    protected override void PushChange(long delta) => Push<Wire.BullsEyeFreeTokens.IClient.IReceiver>().ChangeFreeTokensAmount((int)delta);
}

public sealed class BullsEyePaidTokens() : Balance(0), IGrants<BullsEyePaidTokensGoodConfig>, ITakes<BullsEyePaidTokensGoodConfig>
{
    public override void Fill(Snapshot snapshot) => snapshot.bullsEyePaidTokens = new() { tokensAmount = (int)amount };

    public IClientGood Describe(BullsEyePaidTokensGoodConfig good, int clubIndex) => new BullsEyePaidTokensClientGood { count = good.count };

    public IAppliedGood Grant(BullsEyePaidTokensGoodConfig good, int clubIndex)
    {
        Change(good.count);
        return new BullsEyePaidTokensAppliedGood { previousAmount = (int)amount - good.count, newAmount = (int)amount };
    }

    public void Take(BullsEyePaidTokensGoodConfig good) => Change(-good.count);

    protected override void PushChange(long delta) => Push<Wire.BullsEyePaidTokens.IClient.IReceiver>().ChangePaidTokensAmount((int)delta);
}

public sealed class WheelTickets : Feature<Dictionary<WheelType, int>>, IGrants<WheelTicketsGoodConfig>, ITakes<WheelTicketsGoodConfig>
{
    public override void Fill(Snapshot snapshot) => snapshot.wheelTicketsStorage = new() { tickets = state };

    public IClientGood Describe(WheelTicketsGoodConfig good, int clubIndex) => new WheelTicketsClientGood { type = good.type, count = good.count };

    public IAppliedGood Grant(WheelTicketsGoodConfig good, int clubIndex)
    {
        Change(good.type, good.count);
        return new WheelTicketsAppliedGood { type = good.type, previousCount = state[good.type] - good.count, newCount = state[good.type] };
    }

    public void Take(WheelTicketsGoodConfig good) => Change(good.type, -good.count);

    /// <summary>
    /// Gives every wheel type an entry of 0, because Change and Grant index the dictionary directly
    /// and would throw on a missing type.
    /// </summary>
    protected override Dictionary<WheelType, int> Create() => Enum.GetValues<WheelType>().ToDictionary(type => type, _ => 0);

    private void Change(WheelType type, int delta)
    {
        // Runs before anything is stored or pushed, so a refused take leaves the count as it was:
        // 2 tickets and a delta of -3 would give -1 and are refused, while -2 leaves 0 and passes.
        Require(state[type] + delta >= 0, "There aren't that many tickets");
        state[type] += delta;
        Push<Wire.WheelTicketsStorage.IClient.IReceiver>().Change(type, delta);
    }
}

[StoredAs("EnergyTokens")]
public sealed class AssistantsEnergyTokens() : Balance(0), IGrants<AssistantsEnergyTokensGoodConfig>, ITakes<AssistantsEnergyTokensGoodConfig>
{
    public override void Fill(Snapshot snapshot) => snapshot.assistantsEnergyTokens = new() { tokensAmount = (int)amount };

    public IClientGood Describe(AssistantsEnergyTokensGoodConfig good, int clubIndex) => new AssistantsEnergyTokensClientGood { count = good.count };

    public IAppliedGood Grant(AssistantsEnergyTokensGoodConfig good, int clubIndex)
    {
        Change(good.count);
        // Relies on Change having run: a previousCount worked out before it would be too low by
        // good.count.
        return new AssistantsEnergyTokensAppliedGood { previousCount = (int)amount - good.count, newCount = (int)amount };
    }

    public void Take(AssistantsEnergyTokensGoodConfig good) => Change(-good.count);

    protected override void PushChange(long delta) => Push<Wire.AssistantsEnergyTokens.IClient.IReceiver>().ChangeTokensAmount((int)delta);
}
