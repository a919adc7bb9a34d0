/*
 * Holds the paid token amount, zero unless it is set.
 */
namespace Common.GameplayProtocols.Player.BullsEyePaidTokens;

public sealed class ServerContext
{
    public int tokensAmount;
}
