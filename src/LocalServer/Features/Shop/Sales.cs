using Common.GameplayConfigs.Player.Goods;
using Common.GameplayConfigs.Player.Prices;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.Serialization;
using AdSlots = Common.GameplayProtocols.Player.SoftCurrencyBuyer.AdSlots;
using BoosterSale = Common.GameplayProtocols.Player.CoreParametersBoostersBuyer.CoreParametersBoostersSaleServerContext;
using BoxSale = Common.GameplayProtocols.Player.LootBoxesBuyer.LootBoxesSaleServerContext;

namespace LocalServer.Features;

/// <summary>Chips for an ad, in entry fees of the highest club.</summary>
[StoredAs("ChipsForAds")]
public sealed class SoftCurrencyBuyerAdSlots(SoftCurrencyBuyerAdSlots.Config config)
    : Feature<SoftCurrencyBuyerAdSlots.State>, IServes<AdSlots.IServer>, IPaysForAds, IHears<ClubUnlocked>
{
    public IEnumerable<string> placementIds => config.slots.Select(slot => slot.placementId);

    private AdSlots.IClient.IReceiver client => Push<AdSlots.IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.softCurrencyBuyerAdSlots = new()
    {
        slots = Array.ConvertAll(config.slots, slot => new AdSlots.Slot
        {
            softAmount = GetChips(slot),
            placementId = slot.placementId,
            state = state.readyUtc.TryGetValue(slot.placementId, out var readyUtc)
                ? new AdSlots.Slot.CooldownState { readyUtc = readyUtc }
                : new AdSlots.Slot.ReadyState()
        })
    };

    public override void CatchUp()
    {
        foreach (var (slotIndex, slot) in config.slots.Index())
        {
            if (GetEnd(state.readyUtc.GetValueOrDefault(slot.placementId), slot.cooldown) <= now && state.readyUtc.Remove(slot.placementId))
                client.SetReady(slotIndex);
        }
    }

    public void On(ClubUnlocked happened) => client.SetSoftAmounts(Array.ConvertAll(config.slots, GetChips));

    public void StartCooldown(int slotIndex)
    {
        var slot = config.slots.ElementAtOrDefault(slotIndex);
        Require(slot != null);
        state.readyUtc.TryAdd(slot.placementId, now + slot.cooldown);
        client.SetCooldown(slotIndex, state.readyUtc[slot.placementId]);
    }

    /// <summary>The cooldown is no obstacle: it starts before the ad.</summary>
    public IAppliedGood Buy(int slotIndex)
    {
        var slot = config.slots.ElementAtOrDefault(slotIndex);
        Require(slot != null);
        Get<Economy>().Charge(new AdPriceConfig(slot.placementId));
        return Get<Economy>().Grant(new SoftCurrencyGoodConfig(GetChips(slot)));
    }

    private long GetChips(Slot slot) => slot.entryFees * Get<Clubs>().highestFee;

    public sealed class State
    {
        /// <summary>Of the slots that cool down, by placement.</summary>
        public Dictionary<string, DateTime> readyUtc = [];
    }

    public sealed record Slot(string placementId, int entryFees, TimeSpan cooldown);

    [ContentFile("Server/Shop/SoftCurrencyBuyerAdSlots")]
    public sealed record Config(Slot[] slots) : IChecked
    {
        public void Check(Content content) => Content.Require(slots.DistinctBy(slot => slot.placementId).Count() == slots.Length, "each slot has a placement of its own");
    }
}

/// <summary>Boxes of the highest club, for gems.</summary>
public sealed class LootBoxesBuyer(LootBoxesBuyer.Config config) : Feature, IServes<Wire.LootBoxesBuyer.IServer>, IHears<ClubUnlocked>
{
    public override void Fill(Snapshot snapshot) => snapshot.lootBoxesBuyer = new() { lootBoxSales = Describe() };

    public void On(ClubUnlocked happened) => Push<Wire.LootBoxesBuyer.IClient.IReceiver>().Refresh(Describe());

    public LootBoxAppliedGood Buy(int slotIndex)
    {
        var sale = config.sales.ElementAtOrDefault(slotIndex);
        Require(sale != null);
        Get<Economy>().Charge(new HardCurrencyPriceConfig(sale.gems));
        return (LootBoxAppliedGood)Get<Economy>().Grant(new LootBoxGoodConfig(sale.lootBoxKey));
    }

    private BoxSale[] Describe() => Array.ConvertAll(config.sales, sale => new BoxSale
    {
        lootBoxGood = (LootBoxClientGood)Get<Economy>().Describe(new LootBoxGoodConfig(sale.lootBoxKey)),
        hardCurrencyPrice = new() { amount = sale.gems }
    });

    public sealed record Sale(string lootBoxKey, long gems);

    [ContentFile("Server/Shop/LootBoxesBuyer")]
    public sealed record Config(Sale[] sales) : IChecked
    {
        public void Check(Content content) =>
            Content.Require(
                sales.All(sale => sale.gems > 0 && content.Get<LootBoxes.Config>().boxes.ContainsKey(sale.lootBoxKey)),
                "each sale has a known box and a price");
    }
}

/// <summary>Boosters in packs, for gems.</summary>
public sealed class CoreParametersBoostersBuyer(CoreParametersBoostersBuyer.Config config) : Feature, IServes<Wire.CoreParametersBoostersBuyer.IServer>
{
    public override void Fill(Snapshot snapshot) => snapshot.coreParametersBoostersBuyer = new()
    {
        coreParametersBoostersSales = Array.ConvertAll(config.sales, sale => new BoosterSale
        {
            boosterKey = sale.boosterKey,
            packs = Array.ConvertAll(sale.packs, pack => new BoosterSale.BoosterPack { count = pack.count, hardCurrencyPrice = new() { amount = pack.gems } })
        })
    };

    public CoreParametersBoosterAppliedGood Buy(int slotIndex, int packIndex)
    {
        var sale = config.sales.ElementAtOrDefault(slotIndex);
        var pack = sale?.packs.ElementAtOrDefault(packIndex);
        Require(sale != null && pack != null);
        Get<Economy>().Charge(new HardCurrencyPriceConfig(pack.gems));
        return (CoreParametersBoosterAppliedGood)Get<Economy>().Grant(new CoreParametersBoosterGoodConfig(sale.boosterKey, pack.count));
    }

    public sealed record Pack(int count, long gems);

    public sealed record Sale(string boosterKey, Pack[] packs);

    [ContentFile("Server/Shop/CoreParametersBoostersBuyer")]
    public sealed record Config(Sale[] sales) : IChecked
    {
        public void Check(Content content) =>
            Content.Require(sales.All(sale => content.Get<Boosters.Config>().boosters.ContainsKey(sale.boosterKey)), "each booster is known");
    }
}
