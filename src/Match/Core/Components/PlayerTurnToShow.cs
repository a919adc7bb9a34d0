/*
 * Queues turn messages first in, first out, true meaning the local player. The constructor adds
 * one, so a new queue already has a message.
 */
namespace Common.Core.Components.PlayerTurnToShow;

public interface IModel
{
    bool hasMessage { get; }
}

public interface IController
{
    void Enqueue(bool isLocalPlayer);

    /// <summary>Whether the oldest message is about the local player's turn.</summary>
    bool Dequeue();

    void Clear();
}

public sealed class Component(bool isLocalPlayer) : IModel, IController
{
    private readonly Queue<bool> _messages = new([isLocalPlayer]);

    public bool hasMessage => _messages.Count > 0;

    public void Enqueue(bool isLocalPlayer) => _messages.Enqueue(isLocalPlayer);

    /// <summary>
    /// Throws InvalidOperationException on an empty queue, so check hasMessage first.
    /// </summary>
    public bool Dequeue() => _messages.Dequeue();

    public void Clear() => _messages.Clear();
}
