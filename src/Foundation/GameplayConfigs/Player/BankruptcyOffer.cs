using System.Text.Json;
using System.Text.Json.Serialization;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayConfigs.Player.Prices;
using Common.GameplayConfigs.Player.Rewards;

namespace Common.GameplayConfigs.Player.BankruptcyOffer;

public class Config
{
    public int unlockClubIndex;

    /// <summary>A player who has fewer entry fees than this has run out.</summary>
    public int clubMatchBetsCountThreshold;

    public TimeSpan duration;
    public TimeSpan cooldown;
    public required string analyticsOfferName;

    /// <summary>The highest revenue of each tier but the last, ascending.</summary>
    public required float[] payabilityTiers;

    public required Dictionary<int, Offer> offersByPayability;
    public Dictionary<OverrideKey, IapPriceConfig>? priceOverrides;

    public sealed record Offer(IapPriceConfig price, IReward reward);

    /// <summary>Written as "club:tier".</summary>
    [JsonConverter(typeof(OverrideKeyConverter))]
    public readonly record struct OverrideKey(int clubIndex, int payabilityTier);

    private sealed class OverrideKeyConverter : JsonConverter<OverrideKey>
    {
        public override OverrideKey Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
            reader.GetString()!.Split(':') is [var club, var tier] ? new(int.Parse(club), int.Parse(tier)) : throw new JsonException("Expected club:tier");

        public override OverrideKey ReadAsPropertyName(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
            Read(ref reader, typeToConvert, options);

        public override void Write(Utf8JsonWriter writer, OverrideKey value, JsonSerializerOptions options) =>
            writer.WriteStringValue($"{value.clubIndex}:{value.payabilityTier}");
    }
}

/// <summary>An offer for each tier of revenue in each club.</summary>
public sealed class ConfigModel(Config config, Clubs.ConfigModel clubs)
{
    private readonly Offer[][] _offers = GenerateOffersMatrix(config, clubs.items.Length);

    public int unlockClubIndex => config.unlockClubIndex;
    public int clubMatchBetsCountThreshold => config.clubMatchBetsCountThreshold;
    public TimeSpan duration => config.duration;
    public TimeSpan cooldown => config.cooldown;
    public string analyticsOfferName => config.analyticsOfferName;
    public float[] payabilityTiers => config.payabilityTiers;
    public int payabilityTiersCount => _offers.Length;

    public Offer GetOffer(int payabilityTier, int clubIndex) => _offers[payabilityTier][clubIndex];

    public Offer GetOffer(string iapKey, int clubIndex) =>
        _offers.Select(tier => tier[clubIndex]).FirstOrDefault(offer => offer.price.iapKey == iapKey) ?? throw new Exception("Invalid iapKey for bankruptcy offer");

    public string[] GetAllIapKeys() => [.. _offers.SelectMany(tier => tier).Select(offer => offer.price.iapKey).Distinct()];

    public int GetPayabilityTier(float revenue) => payabilityTiers.TakeWhile(threshold => revenue > threshold).Count();

    private static Offer[][] GenerateOffersMatrix(Config config, int clubsCount) =>
    [
        .. from tier in Enumerable.Range(0, config.payabilityTiers.Length + 1)
           let offer = config.offersByPayability[tier]
           select Enumerable.Range(0, clubsCount)
               .Select(club => new Offer(config.priceOverrides?.GetValueOrDefault(new(club, tier)) ?? offer.price, ClubRewardsHelper.UnpackReward(offer.reward, club)))
               .ToArray()
    ];

    public sealed record Offer(IapPriceConfig price, IGoodConfig good);
}
