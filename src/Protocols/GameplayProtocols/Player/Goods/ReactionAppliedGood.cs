/*
 * Gives granted reactions their key and a newness flag, on top of the compensation base.
 */
namespace Common.GameplayProtocols.Player.Goods;

public abstract class ReactionAppliedGood : CompensationableAppliedGood
{
    public required string reactionKey;
    public bool isNew;
}
