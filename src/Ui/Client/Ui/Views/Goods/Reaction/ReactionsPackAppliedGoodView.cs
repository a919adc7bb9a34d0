/*
 * Groups granted reactions, each keeping its own new flag and compensation.
 */
namespace Client.Ui.Views.Goods.Reaction;

public class ReactionsPackAppliedGoodView : BaseAppliedGoodView
{
    public ReactionAppliedGoodView[] reactionsAppliedGoodViews;
}
