/*
 * Gives offered reactions their key, so that subclasses need only tell the kind.
 */
namespace Common.GameplayProtocols.Player.Goods;

public abstract class ReactionClientGood : IClientGood
{
    public required string reactionKey;
}
