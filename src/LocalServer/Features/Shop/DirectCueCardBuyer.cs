using Common.DataTypes;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayConfigs.Player.Prices;
using Common.GameplayProtocols.Player.DirectCueCardBuyer;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.Serialization;
using static Common.GameplayProtocols.Player.DirectCueCardBuyer.ServerContext;
using static Common.GameplayProtocols.Player.DirectCueCardBuyer.ServerContext.AvailableSlot;

namespace LocalServer.Features;

/// <summary>Cards of a few cues for gems, drawn anew each midnight.</summary>
[StoredAs("CueCardSale")]
public sealed class DirectCueCardBuyer(DirectCueCardBuyer.Config config) : Feature<ServerContext>, IServes<IServer>, IHears<ClubMatchSettled>, IHears<ClubUnlocked>
{
    private IClient.IReceiver client => Push<IClient.IReceiver>();
    private int clubIndex => Get<Clubs>().maxUnlockedClubIndex;

    public override void Fill(Snapshot snapshot) => snapshot.directCueCardBuyer = state;

    public override void CatchUp()
    {
        if (state.activeState is { } active && GetEnd(active.refreshUtc, day) > now)
        {
            foreach (var (slotIndex, slot) in active.slots.Index())
                CatchUp(slotIndex, slot);
        }
        else if (Get<ClubMatches>().matchesFinished >= config.opensAfterMatches)
        {
            client.Activate(state.activeState = new() { slots = Array.ConvertAll(config.slots, Draw), refreshUtc = midnight });
        }
    }

    public void On(ClubMatchSettled happened) => CatchUp();

    public void On(ClubUnlocked happened) => CatchUp();

    public void SetWatched() => state.activeState?.isWatched = true;

    public IAppliedGood Buy(int slotIndex)
    {
        var offer = (state.activeState?.slots.ElementAtOrDefault(slotIndex) as AvailableSlot)?.cueOffer as InStockCueOffer;
        Require(offer != null, "That slot has nothing to sell");
        Get<Economy>().Charge(new HardCurrencyPriceConfig(offer.price.amount));
        var cards = Get<Economy>().Grant(new CueGoodConfig(offer.cueKey, offer.cardsPerStep));
        Refresh(slotIndex, Stock(config.slots[slotIndex], offer.cueKey, offer.stepsLeft - 1));
        return cards;
    }

    private void CatchUp(int slotIndex, ISlot slot)
    {
        if (slot is UnavailableSlot locked && locked.openClubIndex <= clubIndex)
            Refresh(slotIndex, Draw(config.slots[slotIndex]));
        else if (slot is AvailableSlot { cueOffer: InStockCueOffer offer } && !NeedsCards(offer.cueKey))
            Refresh(slotIndex, Stock(config.slots[slotIndex], offer.cueKey, offer.stepsLeft));
    }

    private void Refresh(int slotIndex, ISlot slot)
    {
        state.activeState!.slots[slotIndex] = slot;
        state.activeState.isWatched = false;
        client.RefreshSlot(slotIndex, slot);
    }

    /// <summary>A cue that needs no more cards comes up only when all are like that.</summary>
    private ISlot Draw(Slot slot)
    {
        if (slot.clubIndex > clubIndex)
            return new UnavailableSlot { openClubIndex = slot.clubIndex };
        var cues = Get<Cues>().GetDroppable(slot.rarity, clubIndex);
        random.Shuffle(cues);
        return Stock(slot, cues.FirstOrDefault(NeedsCards, cues[0]), config.steps);
    }

    /// <summary>Sells no more than the cue can use.</summary>
    private AvailableSlot Stock(Slot slot, string cueKey, int stepsLeft)
    {
        var usefulSteps = CountUsefulSteps(slot, cueKey);
        return new()
        {
            cueOffer = Math.Min(stepsLeft, usefulSteps) is > 0 and var steps
                ? new InStockCueOffer { cueKey = cueKey, cardsPerStep = slot.cards, price = new() { amount = slot.gems }, stepsLeft = steps }
                : new OutOfStockCueOffer { cueKey = cueKey, cardsPerStep = slot.cards, maxOut = usefulSteps == 0 }
        };
    }

    private int CountUsefulSteps(Slot slot, string cueKey) => (Get<Cues>().GetMissingCards(cueKey) + slot.cards - 1) / slot.cards;

    private bool NeedsCards(string cueKey) => Get<Cues>().GetMissingCards(cueKey) > 0;

    public sealed record Slot(CueRarity rarity, int cards, long gems, int clubIndex);

    [ContentFile("Server/Shop/DirectCueCardBuyer")]
    public sealed record Config(int opensAfterMatches, int steps, Slot[] slots) : IChecked
    {
        public void Check(Content content) => Content.Require(steps > 0 && slots.All(slot => slot is { cards: > 0, gems: > 0 }));
    }
}
