/*
 * Queues reactions first in, first out. Getting the first one leaves it in place, and both getting
 * and removing throw when the queue is empty.
 */
namespace Common.Core.Components.ReactionToShow;

public sealed class Component : IModel, IController
{
    private readonly Queue<ReactionToShowContext> _reactions = [];

    public bool HasReactionsToShow() => _reactions.Count > 0;

    public ReactionToShowContext GetFirstReactionToShow() => _reactions.Peek();

    public void AddReactionToShow(ReactionToShowContext context) => _reactions.Enqueue(context);

    public void RemoveFirstReactionToShow() => _reactions.Dequeue();

    public void Clear() => _reactions.Clear();
}
