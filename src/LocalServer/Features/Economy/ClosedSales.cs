/*
 * Puts an empty list of chips-for-ads slots, of loot box sales and of booster sales into the
 * snapshot, and answers the matching requests with a RequestRefusedException. No state is kept and
 * no price is charged.
 */
using Common.GameplayProtocols.Player.Goods;

namespace LocalServer.Features;

// Sales that have nothing on offer.

public sealed class ChipsForAds : Feature, IServes<Wire.SoftCurrencyBuyer.AdSlots.IServer>
{
    public override void Fill(Snapshot snapshot) => snapshot.softCurrencyBuyerAdSlots = new() { slots = [] };

    /// <summary>
    /// This agrees with Fill: the client was told of no slots, so no index, not even 0, can name
    /// one.
    /// </summary>
    public IAppliedGood Buy(int slotIndex) => throw new Wire.RequestRefusedException("There is no such slot");

    public void StartCooldown(int slotIndex) => throw new Wire.RequestRefusedException("There is no such slot");
}

public sealed class LootBoxSales : Feature, IServes<Wire.LootBoxesBuyer.IServer>
{
    public override void Fill(Snapshot snapshot) => snapshot.lootBoxesBuyer = new() { lootBoxSales = [] };

    public LootBoxAppliedGood Buy(int slotIndex) => throw new Wire.RequestRefusedException("There is no such sale");
}

public sealed class BoosterSales : Feature, IServes<Wire.CoreParametersBoostersBuyer.IServer>
{
    public override void Fill(Snapshot snapshot) => snapshot.coreParametersBoostersBuyer = new() { coreParametersBoostersSales = [] };

    public CoreParametersBoosterAppliedGood Buy(int slotIndex, int packIndex) => throw new Wire.RequestRefusedException("There is no such sale");
}
