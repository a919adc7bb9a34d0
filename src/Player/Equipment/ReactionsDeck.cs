/*
 * Holds the reactions a player has put in the emoji and phrase slots. Both selecting methods go
 * through Select, which writes the slot in the shared state, reports index and key to the server,
 * and then raises the event. The object that the sender returns is dropped, so handlers run
 * without waiting for an answer.
 */
using Common.GameplayProtocols.Player.ReactionsDeck;

namespace Client.Player.ReactionsDeck;

public interface ISlotData
{
    int index { get; }
    string reactionKey { get; }
}

public sealed record SlotData(int index, string reactionKey) : ISlotData;

public delegate void ReactionSelectedAction(ISlotData slotData, string oldReactionKey);

public interface IModel
{
    IReadOnlyList<string> emojiSlots { get; }
    IReadOnlyList<string> phraseSlots { get; }

    bool IsInDeck(string reactionKey) => emojiSlots.Contains(reactionKey) || phraseSlots.Contains(reactionKey);
}

/// <summary>A slot changes at once; the server only takes note.</summary>
public interface IController
{
    void SelectEmoji(ISlotData slotData);
    void SelectPhrase(ISlotData slotData);
}

public interface IEvents
{
    event ReactionSelectedAction? onEmojiSelected;
    event ReactionSelectedAction? onPhraseSelected;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state) : IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event ReactionSelectedAction? onEmojiSelected;
    public event ReactionSelectedAction? onPhraseSelected;

    public IReadOnlyList<string> emojiSlots => state.emojiSlots;
    public IReadOnlyList<string> phraseSlots => state.phraseSlots;

    public void SelectEmoji(ISlotData slotData) => Select(state.emojiSlots, slotData, _server.SelectEmoji, onEmojiSelected);

    public void SelectPhrase(ISlotData slotData) => Select(state.phraseSlots, slotData, _server.SelectPhrase, onPhraseSelected);

    /// <summary>
    /// The index must lie within the list, since a slot is replaced and none is added; any other
    /// index throws before the server or the handlers hear of it. With slots [a, b] and slot data
    /// (1, c), the list becomes [a, c] and handlers get b as the old key.
    /// </summary>
    private static void Select(List<string> slots, ISlotData slotData, Func<int, string, object> report, ReactionSelectedAction? onSelected)
    {
        (var oldKey, slots[slotData.index]) = (slots[slotData.index], slotData.reactionKey);
        report(slotData.index, slotData.reactionKey);
        onSelected?.Invoke(slotData, oldKey);
    }
}
