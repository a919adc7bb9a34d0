/*
 * Replaces a real transport with queues in memory. Say puts in what the other side is supposed to
 * have sent, the code under test reads it with PeekMessage and PopMessage, and whatever it sends
 * is kept in sent. It starts out connected and needs no network or clock.
 */
using QuarnMobile.Events;
using QuarnMobile.Network.Transport;
using QuarnMobile.Network.Utilities;

namespace Net.Tests;

/// <summary>A connected transport whose other side says what the test wants.</summary>
public sealed class ScriptedClient : IClient, IDisconnectData
{
    private readonly StateMachine<ClientState> _stateMachine = new(ClientState.Connected, Transitions.Forward<ClientState>());
    private readonly Queue<byte[]> _messages = new();

    public List<byte[]> sent { get; } = [];
    public IVersion version => throw new NotSupportedException();
    public bool hasReceivedMessages => _messages.Count > 0;
    public IStateMachine<ClientState> stateMachine => _stateMachine;
    public TimeSpan timeSinceLastActivity => default;
    /// <summary>
    /// The client is its own disconnect data, even while connected, with neither an exception nor
    /// received bytes.
    /// </summary>
    public IDisconnectData? disconnectData => this;
    public Func<bool> isPeerLetIn { get; set; } = () => true;
    public IEventWithException<Action<Exception>> onUnhandledException { get; } = new EventWithException<Action<Exception>>();
    public Exception? exception => null;
    public byte[]? receivedData => null;

    public void Say(byte[] message) => _messages.Enqueue(message);

    public void Disconnect(byte[]? data)
    {
        _stateMachine.SetState(ClientState.Disconnecting);
        // Cleared between the two states, so whoever hears of Disconnected finds no messages left.
        _messages.Clear();
        _stateMachine.SetState(ClientState.Disconnected);
    }

    public void Send(byte[] message) => sent.Add(message);

    /// <summary>
    /// Goes to the same list as reliable messages, so a test sees their common order but not which
    /// way each was sent.
    /// </summary>
    public void SendUnreliably(byte[] message) => sent.Add(message);

    /// <summary>
    /// Throws on an empty queue, so hasReceivedMessages must be asked first.
    /// </summary>
    public ArraySegment<byte> PeekMessage() => _messages.Peek();

    public void PopMessage() => _messages.Dequeue();
}
