/*
 * Holds the free token amount, zero unless it is set.
 */
namespace Common.GameplayProtocols.Player.BullsEyeFreeTokens;

public sealed class ServerContext
{
    public int tokensAmount;
}
