/*
 * Queues reactions in order of arrival. Reading and removing are separate steps: check
 * HasReactionsToShow, get the first reaction, then remove it.
 */
using Common.Core.Components.DataTypes;

namespace Common.Core.Components.ReactionToShow;

/// <summary>Either an emoji or a phrase.</summary>
public class ReactionToShowContext
{
    public ReactionsContext.EmojiContext? emojiContext;
    public ReactionsContext.PhraseContext? phraseContext;
}

public interface IModel
{
    bool HasReactionsToShow();
    ReactionToShowContext GetFirstReactionToShow();
}

public interface IController
{
    void AddReactionToShow(ReactionToShowContext context);
    void RemoveFirstReactionToShow();
    void Clear();
}

public sealed class Component : IModel, IController
{
    private readonly Queue<ReactionToShowContext> _reactions = [];

    public bool HasReactionsToShow() => _reactions.Count > 0;

    /// <summary>
    /// Leaves the reaction in the queue, so repeated calls return the same one. Throws on an empty
    /// queue.
    /// </summary>
    public ReactionToShowContext GetFirstReactionToShow() => _reactions.Peek();

    public void AddReactionToShow(ReactionToShowContext context) => _reactions.Enqueue(context);

    /// <summary>
    /// Throws on an empty queue as well.
    /// </summary>
    public void RemoveFirstReactionToShow() => _reactions.Dequeue();

    public void Clear() => _reactions.Clear();
}
