/*
 * Finds where a booster can be had by searching the player's shop sales, active offers and active
 * season. Each place that has it adds its own flag, so a booster both on sale and in a season
 * reward gets both. Offers and season rewards share one test of a good, IsBoosterInGood.
 */
using Client.Player;
using Common.DataTypes;
using Common.GameplayProtocols.Player.Goods;

namespace Client.DataModels.CoreParametersBoosters;

/// <summary>Where a booster can be had right now.</summary>
public sealed class DataModel(IPlayer player)
{
    /// <summary>
    /// A null good, or one of another kind, fails the type pattern and counts as no match.
    /// </summary>
    public static bool IsBoosterInGood(string boosterKey, IClientGood? clientGood) =>
        clientGood is CoreParametersBoosterClientGood booster && booster.boosterKey == boosterKey;

    public BoosterAvailableLocation GetBoosterAvailableLocation(string boosterKey)
    {
        var location = BoosterAvailableLocation.None;
        if (player.coreParametersBoostersBuyerModel.coreParametersBoostersSales.Any(sale => sale.boosterKey == boosterKey))
            location |= BoosterAvailableLocation.Shop;
        if (GetActiveOfferWithBooster(boosterKey).Length > 0)
            location |= BoosterAvailableLocation.Offer;
        // Without an active season the pattern fails and the flag stays unset. Pass rewards count
        // whether or not the pass is bought.
        if (player.seasonCoreModel.activeSeason?.rewards is { } rewards
            && rewards.basic.Concat(rewards.pass).Select(reward => reward.good)
                .Concat(rewards.bonus.rewardsGoodVariants).Concat(rewards.bonus.availableRewardsGoods).Any(good => IsBoosterInGood(boosterKey, good)))
            location |= BoosterAvailableLocation.Season;
        return location;
    }

    /// <summary>The key of the first; empty when there is none.</summary>
    public string GetActiveOfferWithBooster(string boosterKey)
    {
        // Only a bundle's primary good is examined.
        var offers = player.coreParametersBoostersOfferModel;
        return offers.activeKeys.FirstOrDefault(
            key => offers.GetActiveOfferServerContext(key).bundles.Values.Any(bundle => IsBoosterInGood(boosterKey, bundle.primaryClientGood)), "");
    }
}
