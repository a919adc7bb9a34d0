/*
 * Offers the direct-sale reactions that the player lacks, all at one price. A purchase charges and
 * grants through Economy; Reactions then raises ReactionUnlocked, and the handler here withdraws
 * the product from the client. What is on offer is worked out from ownership, so no list of sold
 * products is kept.
 */
using Common.DataTypes;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;
using Common.GameplayProtocols.Player.ReactionDirectSale;

namespace LocalServer.Features;

/// <summary>The emojis and phrases that are sold for gems, as long as the player lacks them.</summary>
public sealed class ReactionDirectSale(Reactions.Config config) : Feature, IServes<IServer>, IHears<ReactionUnlocked>
{
    private IEnumerable<string> forSale => config.emojis.Concat(config.phrases).Where(entry => entry.Value == ReactionSource.DirectSale).Select(entry => entry.Key);

    public override void Fill(Snapshot snapshot) => snapshot.reactionDirectSale = new()
    {
        products = forSale.Where(key => !Get<Reactions>().Owns(key)).ToDictionary(key => key, key => new ServerContext.Product
        {
            good = (ReactionClientGood)Get<Economy>().Describe(config.GetGood(key)),
            price = (ICurrencyClientPrice)Economy.Describe(config.price)
        })
    };

    public IAppliedGood BuyReactionByHard(string reactionKey)
    {
        // Checked before the charge: for a reaction already owned the player would pay and get
        // only the compensation for a duplicate.
        Require(forSale.Contains(reactionKey) && !Get<Reactions>().Owns(reactionKey));
        Get<Economy>().Charge(config.price);
        return Get<Economy>().Grant(config.GetGood(reactionKey));
    }

    public void On(ReactionUnlocked unlocked)
    {
        // The event comes for an unlock from any source, so reactions that aren't sold here are
        // passed over.
        if (forSale.Contains(unlocked.reactionKey))
            Push<IClient.IReceiver>().DeactivateProduct(unlocked.reactionKey);
    }
}
