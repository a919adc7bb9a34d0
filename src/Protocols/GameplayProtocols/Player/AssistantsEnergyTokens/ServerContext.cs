/*
 * Holds the player's energy token total, zero unless set.
 */
namespace Common.GameplayProtocols.Player.AssistantsEnergyTokens;

public sealed class ServerContext
{
    public int tokensAmount;
}
