using Common.GameplayConfigs.Player.Goods;
using Common.GameplayConfigs.Player.Prices;
using Common.GameplayConfigs.Player.Rewards;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;

namespace LocalServer.Features;

/// <summary>Makes a kind of good known to <see cref="Economy"/>, which alone calls this. Promise and grant stand side by side, so that they agree.</summary>
public interface IGrants<in TGood> where TGood : IGoodConfig
{
    IClientGood Describe(TGood good, int clubIndex);

    IAppliedGood Grant(TGood good, int clubIndex);
}

/// <summary>A kind of good that can be spent again: tickets, tokens, boosters. Refuses to take more than there is.</summary>
public interface ITakes<in TGood> where TGood : IGoodConfig
{
    void Take(TGood good);
}

/// <summary>Rewards grow with the club that this feature names.</summary>
public interface IUnlocksClubs
{
    int maxUnlockedClubIndex { get; }
}

public interface IHasPerks
{
    IEnumerable<Wire.LeaguesPerks.BasePerk> perks { get; }
}

public sealed record Charged(IPriceConfig price);

public sealed record Taken(IGoodConfig good);

/// <summary>Raised for each good in a box, and then for the box.</summary>
public sealed record Granted(IAppliedGood good);

/// <summary>Every price is charged and every good is granted here. Where no club is given, the player's highest counts.</summary>
public sealed class Economy : Feature
{
    private int highestClubIndex => account.All<IUnlocksClubs>().FirstOrDefault()?.maxUnlockedClubIndex ?? 0;

    public static IClientPrice Describe(IPriceConfig price) => price switch
    {
        HardCurrencyPriceConfig gems => new HardCurrencyClientPrice { amount = gems.amount },
        SoftCurrencyPriceConfig chips => new SoftCurrencyClientPrice { amount = chips.amount },
        IapPriceConfig purchase => new IapClientPrice { iapKey = purchase.iapKey },
        _ => throw new ArgumentOutOfRangeException(nameof(price), price, "The client has no form of this price")
    };

    public bool CanPay(IPriceConfig price) => price switch
    {
        HardCurrencyPriceConfig gems => Get<Gems>().amount >= gems.amount,
        SoftCurrencyPriceConfig chips => GetLack(chips) is var lack
            && (lack == 0 || !chips.exchangeForbidden && CanPay(Get<SoftCurrencyBuyerHardSlots>().GetExchangePrice(lack))),
        IapPriceConfig purchase => Get<IapCurrency>().HasKey(purchase.iapKey),
        AdPriceConfig ad => Get<AdCurrency>().HasToken(ad.placementId),
        _ => throw new ArgumentOutOfRangeException(nameof(price), price, null)
    };

    /// <summary>Refuses what can't be paid.</summary>
    public void Charge(IPriceConfig price)
    {
        Require(CanPay(price), $"The player can't pay {price}");
        switch (price)
        {
            case HardCurrencyPriceConfig gems:
                Get<Gems>().Change(-gems.amount);
                break;
            case SoftCurrencyPriceConfig chips:
                // The lack is made up first: the client never sees a balance below zero.
                if (GetLack(chips) is > 0 and var lack)
                {
                    Charge(Get<SoftCurrencyBuyerHardSlots>().GetExchangePrice(lack));
                    Get<Chips>().Change(lack);
                }
                Get<Chips>().Change(-chips.amount);
                break;
            case IapPriceConfig purchase:
                Get<IapCurrency>().SpendKey(purchase.iapKey);
                break;
            case AdPriceConfig ad:
                Get<AdCurrency>().SpendToken(ad.placementId);
                break;
        }
        Raise(new Charged(price));
    }

    /// <summary>Gives back what was charged. It counts as nothing, for nothing was earned.</summary>
    public void Refund(IPriceConfig price)
    {
        switch (price)
        {
            case HardCurrencyPriceConfig gems:
                Get<Gems>().Change(gems.amount);
                break;
            case SoftCurrencyPriceConfig chips:
                Get<Chips>().Change(chips.amount);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(price), price, "It can't be given back");
        }
    }

    public void Take<TGood>(TGood good) where TGood : IGoodConfig
    {
        Find<ITakes<TGood>>(good).Take(good);
        Raise(new Taken(good));
    }

    public IClientGood Describe(IGoodConfig good, int? clubIndex = null) => DescribeKind((dynamic)good, clubIndex ?? highestClubIndex);

    public IClientGood[] Describe(IEnumerable<IGoodConfig> goods, int? clubIndex = null) => [.. goods.Select(good => Describe(good, clubIndex))];

    public IClientGood Describe(IReward reward, int? clubIndex = null) => Describe(Unpack(reward, clubIndex), clubIndex);

    public IAppliedGood Grant(IGoodConfig good, int? clubIndex = null)
    {
        IAppliedGood applied = GrantKind((dynamic)good, clubIndex ?? highestClubIndex);
        Raise(new Granted(applied));
        return applied;
    }

    /// <summary>Experience comes last: the gems of a new level would else fall between two grants of gems, and the summary would count them twice.</summary>
    public IAppliedGood[] Grant(IEnumerable<IGoodConfig> goods, int? clubIndex = null) =>
        [.. goods.OrderBy(good => good is AccountProgressGoodConfig).Select(good => Grant(good, clubIndex))];

    public IAppliedGood Grant(IReward reward, int? clubIndex = null) => Grant(Unpack(reward, clubIndex), clubIndex);

    /// <summary>The experience of a match, which the league's perk multiplies.</summary>
    public AccountProgressAppliedGood GrantMatchExperience(long experience)
    {
        if (FindPerk<Wire.LeaguesPerks.AccountProgressPerk>() is not { multiplier: var multiplier })
            return (AccountProgressAppliedGood)Grant(new AccountProgressGoodConfig(experience));
        var multiplied = multiplier.ApplyTo(experience);
        var applied = (AccountProgressAppliedGood)Grant(new AccountProgressGoodConfig(multiplied));
        // at the last level less is granted, and the perk adds nothing
        if (applied.experience - applied.oldExperience == multiplied)
            applied.modifiers = [new LeagueAccountProgressModifier { beforeModification = experience, afterModification = multiplied, multiplier = multiplier }];
        return applied;
    }

    /// <summary>Chips in place of what the player can't use. The amounts stand in <see cref="Compensations"/>.</summary>
    public AppliedCompensation Compensate(long chips) => new() { appliedGood = Grant(new SoftCurrencyGoodConfig(chips)) };

    public TPerk? FindPerk<TPerk>() => account.All<IHasPerks>().SelectMany(feature => feature.perks).OfType<TPerk>().FirstOrDefault();

    private long GetLack(SoftCurrencyPriceConfig price) => Math.Max(0, price.amount - Get<Chips>().amount);

    private IGoodConfig Unpack(IReward reward, int? clubIndex) => ClubRewardsHelper.UnpackReward(reward, clubIndex ?? highestClubIndex);

    private IClientGood DescribeKind<TGood>(TGood good, int clubIndex) where TGood : IGoodConfig => Find<IGrants<TGood>>(good).Describe(good, clubIndex);

    private IAppliedGood GrantKind<TGood>(TGood good, int clubIndex) where TGood : IGoodConfig => Find<IGrants<TGood>>(good).Grant(good, clubIndex);

    private T Find<T>(IGoodConfig good) => account.All<T>().SingleOrDefault() ?? throw new InvalidOperationException($"No feature knows {good}");
}

/// <summary>Chips for what the player has already.</summary>
/// <param name="card">For each card beyond what a cue's last level needs.</param>
[ContentFile("Server/Compensations")]
public sealed record Compensations(Dictionary<Common.DataTypes.CueRarity, long> card, long avatar, long reaction);
