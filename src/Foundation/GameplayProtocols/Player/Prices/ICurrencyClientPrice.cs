/*
 * Sets prices in hard and soft currency apart from IapClientPrice.
 */
namespace Common.GameplayProtocols.Player.Prices;

public interface ICurrencyClientPrice : IClientPrice;
