/*
 * Sells gems and premium wheel tickets for store purchases, and chips for gems. A purchase runs
 * the same way in all three features: the pack is looked up, Economy charges its price, which
 * throws if the player can't pay, and then Economy grants the good. The chip packs grow with the
 * player's highest club, and Economy also uses them to price a lack of chips in gems.
 */
using Common.DataTypes;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayConfigs.Player.Prices;
using Common.GameplayProtocols.Player.Goods;
using Common.Logic.Player.HardToSoftExchangeRate;
using QuarnMobile.Serialization;

namespace LocalServer.Features;

/// <summary>Gems from the store. The first purchase of each pack is multiplied.</summary>
[StoredAs("GemPacks")]
public sealed class HardCurrencyBuyer(HardCurrencyBuyer.Config config) : Feature<HardCurrencyBuyer.State>, IServes<Wire.HardCurrencyBuyer.IServer>
{
    public override void Fill(Snapshot snapshot) => snapshot.hardCurrencyBuyer = new()
    {
        items = Array.ConvertAll(config.packs, pack => new Wire.HardCurrencyBuyer.ServerContext.Item
        {
            price = new() { iapKey = pack.iapKey },
            good = new() { amount = pack.gems },
            multipliedGood = new()
            {
                good = new() { amount = pack.gems * config.firstTimeMultiplier },
                muptiplier = config.firstTimeMultiplier,
                unused = !state.bought.Contains(pack.iapKey)
            }
        })
    };

    public IAppliedGood ApplyConsumedGoods(int slotIndex, string? clientActionId)
    {
        // The index comes from the client; a negative or too large one gives null and is refused
        // on the next line, before anything is charged.
        var pack = config.packs.ElementAtOrDefault(slotIndex);
        Require(pack != null);
        // Charging comes before the pack is marked as bought: if the key isn't there, Charge
        // throws and the first-time offer is kept.
        Get<Economy>().Charge(new IapPriceConfig(pack.iapKey));
        // Add returns true just when the key was not in the set yet. With 100 gems and a
        // multiplier of 2, the first purchase gives 200 and later ones 100.
        var isFirst = state.bought.Add(pack.iapKey);
        return Get<Economy>().Grant(new HardCurrencyGoodConfig(isFirst ? pack.gems * config.firstTimeMultiplier : pack.gems));
    }

    public sealed class State
    {
        /// <summary>
        /// Packs are remembered by their store key and not by slot, so reordering them in the
        /// config doesn't bring a used offer back.
        /// </summary>
        public HashSet<string> bought = [];
    }

    public sealed record Pack(string iapKey, long gems);

    [ContentFile("Server/HardCurrencyBuyer")]
    public sealed record Config(int firstTimeMultiplier, Pack[] packs) : IChecked
    {
        /// <summary>
        /// A pack whose key the store doesn't sell could not be paid for, so the content is
        /// refused.
        /// </summary>
        public void Check(Content content) =>
            content.Get<Products>().Require(packs.Select(pack => pack.iapKey));
    }
}

/// <summary>Chips for gems, more of them in expensive clubs. The packs also set the rate at which a lack of chips is made up.</summary>
public sealed class SoftCurrencyBuyerHardSlots(SoftCurrencyBuyerHardSlots.Config config, Clubs.Config clubs)
    : Feature, IServes<Wire.SoftCurrencyBuyer.HardSlots.IServer>, IHears<ClubUnlocked>
{
    /// <summary>
    /// Worked out anew at each call, since the chips in a pack depend on the highest unlocked club.
    /// </summary>
    public Helpers.SoftPrice[] softPrices =>
        Array.ConvertAll(config.packs, pack => new Helpers.SoftPrice { softAmount = GetChips(pack), hardAmount = pack.gems });

    public override void Fill(Snapshot snapshot) => snapshot.softCurrencyBuyerHardSlots = new() { slots = Describe() };

    /// <summary>
    /// A new club can change the chips in all slots at once, so the whole list is sent again.
    /// GetChips reads the highest club from Clubs, which must therefore have moved on before the
    /// event is raised.
    /// </summary>
    public void On(ClubUnlocked happened) => Push<Wire.SoftCurrencyBuyer.HardSlots.IClient.IReceiver>().UpdateSlots(Describe());

    public IAppliedGood Buy(int slotIndex)
    {
        var pack = config.packs.ElementAtOrDefault(slotIndex);
        Require(pack != null);
        Get<Economy>().Charge(new HardCurrencyPriceConfig(pack.gems));
        return Get<Economy>().Grant(new SoftCurrencyGoodConfig(GetChips(pack)));
    }

    /// <summary>
    /// Economy calls this both to check and to charge a lack of chips, so the two get the same
    /// price as long as the club and the balance don't change between them.
    /// </summary>
    public HardCurrencyPriceConfig GetExchangePrice(long chips) => new(Helpers.GetExchangePrice(softPrices, chips));

    /// <summary>The chips that a club gets for the price of so many in the first ones.</summary>
    public long Grow(long chips, int clubIndex) => chips * Math.Max(config.growsAboveFee, clubs.clubs[clubIndex].fee) / config.growsAboveFee;

    private Wire.SoftCurrencyBuyer.HardSlots.Slot[] Describe() =>
        Array.ConvertAll(config.packs, pack => new Wire.SoftCurrencyBuyer.HardSlots.Slot { softAmount = GetChips(pack), price = pack.gems });

    /// <summary>
    /// With growsAboveFee at 500, a club with a fee of 2000 turns a pack of 1000 chips into 1000 *
    /// 2000 / 500 = 4000; a fee of 200 counts as 500 and leaves 1000. The division drops fractions.
    /// </summary>
    private long GetChips(Pack pack) => Grow(pack.chips, Get<Clubs>().maxUnlockedClubIndex);

    public sealed record Pack(long chips, long gems);

    /// <param name="growsAboveFee">In clubs that ask for more, chips for sale are as many times more.</param>
    [ContentFile("Server/SoftCurrencyBuyerHardSlots")]
    public sealed record Config(long growsAboveFee, Pack[] packs) : IChecked
    {
        /// <summary>
        /// Grow divides by growsAboveFee, so zero must not get through.
        /// </summary>
        public void Check(Content content) =>
            Content.Require(growsAboveFee > 0 && packs.Length > 0 && packs.All(pack => pack is { chips: > 0, gems: > 0 }));
    }
}

/// <summary>Tickets for the premium wheel, from the store.</summary>
public sealed class WheelTicketsBuyer(WheelTicketsBuyer.Config config) : Feature, IServes<Wire.WheelTicketsBuyer.IServer>
{
    /// <summary>
    /// Shared by the snapshot and the grant, so that the offer and what is given are the same.
    /// </summary>
    private WheelTicketsGoodConfig good => new(WheelType.Premium, config.tickets);

    public override void Fill(Snapshot snapshot) => snapshot.wheelTicketsBuyer = new()
    {
        purchaseInsidePremiumWheel = new() { price = new() { iapKey = config.iapKey }, good = (WheelTicketsClientGood)Get<Economy>().Describe(good) }
    };

    public IAppliedGood ApplyPremiumTicket(string? clientActionId)
    {
        // The charge uses up the store key, so one purchase can't be redeemed twice.
        Get<Economy>().Charge(new IapPriceConfig(config.iapKey));
        return Get<Economy>().Grant(good);
    }

    [ContentFile("Server/WheelTicketsBuyer")]
    public sealed record Config(string iapKey, int tickets) : IChecked
    {
        public void Check(Content content) => content.Get<Products>().Require([iapKey]);
    }
}
