using Client.Ui.Views.ReactionsCollection;
using Client.Ui.Views.ReactionsDirectSale;

namespace Client.Ui.Views.ReactionsSets;

public class ReactionsSetSlotView<T> where T : ReactionView
{
    public T reactionView;

    /// <summary>Null when the reaction is not on sale.</summary>
    public DirectSaleProductView? directSaleProductView;
}

public class ReactionsSetView
{
    public string reactionsSetKey;

    /// <summary>By the key of the reaction.</summary>
    public Dictionary<string, ReactionsSetSlotView<EmojiView>> emojis;

    /// <summary>By the key of the reaction.</summary>
    public Dictionary<string, ReactionsSetSlotView<PhraseView>> phrases;

    public string name;

    public int GetTotalReactionsAmount() => emojis.Count + phrases.Count;

    public int GetUnlockedReactionsAmount() =>
        emojis.Values.Count(slot => slot.reactionView.isUnlocked) + phrases.Values.Count(slot => slot.reactionView.isUnlocked);
}
