/*
 * Holds the player's number of store purchases, without saying which.
 */
namespace Common.GameplayProtocols.Player.IapPurchasesCounter;

public sealed class ServerContext
{
    public int iapPurchasesCount;
}
