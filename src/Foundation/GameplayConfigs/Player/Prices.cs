namespace Common.GameplayConfigs.Player.Prices;

public interface IPriceConfig;

public interface ICurrencyPriceConfig : IPriceConfig;

public sealed record HardCurrencyPriceConfig(long amount) : ICurrencyPriceConfig;

/// <param name="exchangeForbidden">Else chips that are lacking are bought with gems.</param>
public sealed record SoftCurrencyPriceConfig(long amount, bool exchangeForbidden = false) : ICurrencyPriceConfig;

/// <summary>Paid by watching a rewarded ad.</summary>
public sealed record AdPriceConfig(string placementId) : IPriceConfig;

/// <summary>Paid by a purchase in the store.</summary>
public sealed record IapPriceConfig(string iapKey) : IPriceConfig;
