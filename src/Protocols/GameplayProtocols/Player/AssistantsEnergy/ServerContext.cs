/*
 * Holds recharge prices and the assistants by key; the token price in hard currency is kept
 * separately.
 */
using Common.GameplayProtocols.Player.Prices;

namespace Common.GameplayProtocols.Player.AssistantsEnergy;

public sealed class ServerContext
{
    public int rechargeTokenPrice;
    public required HardCurrencyClientPrice oneEnergyTokenHardCurrencyPrice;
    public required Dictionary<string, AssistantServerContext> assistants;
}
