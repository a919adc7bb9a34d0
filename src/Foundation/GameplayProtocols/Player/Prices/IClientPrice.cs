/*
 * Lets one field hold any client price; readers must match on the concrete type.
 */
namespace Common.GameplayProtocols.Player.Prices;

public interface IClientPrice;
