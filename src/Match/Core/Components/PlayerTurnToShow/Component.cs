/*
 * Queues turn messages in order, starting with the constructor's; Dequeue throws when hasMessage
 * is false.
 */
namespace Common.Core.Components.PlayerTurnToShow;

public sealed class Component(bool isLocalPlayer) : IModel, IController
{
    private readonly Queue<bool> _messages = new([isLocalPlayer]);

    public bool hasMessage => _messages.Count > 0;

    public void Enqueue(bool isLocalPlayer) => _messages.Enqueue(isLocalPlayer);

    public bool Dequeue() => _messages.Dequeue();
}
