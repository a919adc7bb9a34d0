using Client.Ui.Views.ReactionsCollection;
using Client.Ui.Views.ReactionsDirectSale;

namespace Client.Ui.Views.ReactionsSets;

public class ReactionsSetSlotView<T> where T : ReactionView
{
    public T reactionView;

    /// <summary>Null when the reaction is not on sale.</summary>
    public DirectSaleProductView? directSaleProductView;
}
