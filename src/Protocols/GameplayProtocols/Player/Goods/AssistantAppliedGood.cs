/*
 * Reports a granted assistant, identified only by its key.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class AssistantAppliedGood : IAppliedGood
{
    public required string assistantKey;
}
