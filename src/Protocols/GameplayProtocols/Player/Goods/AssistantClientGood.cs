/*
 * Offers one assistant by key, with no count beside it.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class AssistantClientGood : IClientGood
{
    public required string assistantKey;
}
