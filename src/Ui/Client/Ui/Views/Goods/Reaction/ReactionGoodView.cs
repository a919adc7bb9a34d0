/*
 * Gives emoji and phrase goods a common key to identify the reaction.
 */
namespace Client.Ui.Views.Goods.Reaction;

public abstract class ReactionGoodView : BaseGoodView
{
    public string reactionKey;
}
