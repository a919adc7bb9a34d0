using System.Net.Sockets;
using LiteNetLib;
using QuarnMobile.Events;
using QuarnMobile.Network.Monitoring;
using QuarnMobile.Network.Transport;
using QuarnMobile.Network.Utilities;
using QuarnMobile.Serialization.Gzip;

namespace QuarnMobile.Network.DgramixAdapter;

using DisconnectReason = Transport.DisconnectReason;

/// <summary>
/// A connection over one peer of the library. It puts a type byte before each message, packs long ones, and notices a
/// silent line: the side that did not open the connection pings, and both sides give up after too long a silence.
/// </summary>
public sealed class Client : IClient
{
    private const int MaxLengthBeforeLogin = 16 << 10;

    /// <summary>
    /// How long a packet waits to be confirmed before it goes out again. The library would reckon that from its pings, and
    /// takes a lost one for an answer that came only with the next: then each lost packet waits for seconds.
    /// </summary>
    private const int ResendMilliseconds = 150;

    private readonly LiteNetPeer _peer;
    private readonly Context _context;
    private readonly Settings _settings;
    private readonly Version _version;
    private readonly bool _connectionInitiator;
    private readonly StateMachine<ClientState> _stateMachine;
    private readonly EventWithException<Action<Exception>> _onUnhandledException;
    private readonly Queue<ArraySegment<byte>> _receivedMessages = new();

    private int _receivedLength;
    private TimeSpan _lastReliableReceive;
    private TimeSpan _lastReliableSend;
    private DisconnectRequest? _disconnectRequest;
    private DisconnectData? _end;
    private DisconnectData? _disconnectData;
    private bool _pingInProgress;

    internal Client(LiteNetPeer peer, Context context, Settings settings, Version version, bool connectionInitiator)
    {
        _peer = peer;
        _context = context;
        _settings = settings;
        _version = version;
        _connectionInitiator = connectionInitiator;
        _stateMachine = new StateMachine<ClientState>(
            peer.ConnectionState switch
            {
                ConnectionState.Outgoing => ClientState.Connecting,
                ConnectionState.Connected or ConnectionState.EndPointChange => ClientState.Connected,
                var state => throw new WrongUnderlyingClientStateException(state)
            },
            Transitions.Forward<ClientState>());
        _onUnhandledException = new EventWithException<Action<Exception>>(context.exceptionLogger.Log);
        start = _lastReliableReceive = _lastReliableSend = context.timer.timestamp;
        context.monitor?.Add(GetConnectionCounter(), 1);
        context.clock.onTick.Subscribe(OnTick, OnProcessException);
        (peer.ResendFixedDelay, peer.ResendRttMultiplier) = (ResendMilliseconds, 0);
        peer.Tag = this;
    }

    public IVersion version => _version;
    public bool hasReceivedMessages => _receivedMessages.Count > 0;
    public IStateMachine<ClientState> stateMachine => _stateMachine;
    public TimeSpan timeSinceLastActivity => _context.timer.timestamp - _lastReliableReceive;
    public IDisconnectData? disconnectData => _disconnectData;
    public IEventWithException<Action<Exception>> onUnhandledException => _onUnhandledException;
    public Func<bool> isPeerLetIn { get; set; } = () => true;

    internal TimeSpan start { get; }
    internal bool isWaiting => _stateMachine.state == ClientState.Connected && !isPeerLetIn();

    public void Disconnect(byte[]? data)
    {
        if (_stateMachine.state < ClientState.Disconnecting)
            DisconnectInternal(DisconnectRequest.NewDisconnectCalled(data));
    }

    public void Send(byte[] message)
    {
        if (message.Length > _peer.Mtu)
            Send(MessageType.ReliableCompressed, _context.compressor.Compress(message, ICompressor.Level.Optimal));
        else
            Send(MessageType.ReliableUncompressed, message);
    }

    public void SendUnreliably(byte[] message) => Send(MessageType.Unreliable, message);

    public ArraySegment<byte> PeekMessage() => hasReceivedMessages ? _receivedMessages.Peek() : throw new Exception("No messages");

    public void PopMessage()
    {
        var message = PeekMessage();
        _receivedLength -= message.Count;
        _context.bytesArrayPool.Return(message.Array!);
        _receivedMessages.Dequeue();
    }

    internal void OnConnected() => Guard(() =>
    {
        _version.remoteVersion = _version.localVersion;
        _lastReliableReceive = _lastReliableSend = _context.timer.timestamp;
        if (_stateMachine.state != ClientState.Connected)
            _stateMachine.SetState(ClientState.Connected);
    });

    internal void OnReceived(NetPacketReader reader, DeliveryMethod deliveryMethod)
    {
        if (_stateMachine.state == ClientState.Disconnected || reader.AvailableBytes == 0)
            return;
        if (deliveryMethod != DeliveryMethod.Unreliable)
            _lastReliableReceive = _context.timer.timestamp;
        try
        {
            Receive((MessageType)reader.GetByte(), reader.GetRemainingBytesSegment());
        }
        catch (Exception exception)
        {
            OnProcessException(exception);
        }
    }

    internal void OnPeerDisconnected(DisconnectInfo info)
    {
        try
        {
            _end = ReadDisconnectData(info);
        }
        catch (Exception exception)
        {
            _end = new DisconnectData { exception = new UnknownDisconnectException() };
            _onUnhandledException.Fire(action => action(exception));
        }
    }

    internal void End() => Guard(() => SetDisconnected(_end!));

    private void Guard(Action action)
    {
        try
        {
            action();
        }
        catch (Exception exception)
        {
            OnProcessException(exception);
        }
    }

    private void Receive(MessageType type, ArraySegment<byte> body)
    {
        // all that waits to be served counts, so that nobody can send without end
        var maxLength = (isPeerLetIn() ? BaseCompressor.MaxDecompressedLength : MaxLengthBeforeLogin) - _receivedLength;
        if (body.Count > maxLength)
            throw new InvalidDataException("Message is too long");
        switch (type)
        {
            case MessageType.ReliableUncompressed:
            case MessageType.Unreliable:
                var buffer = _context.bytesArrayPool.Rent(body.Count);
                body.CopyTo(buffer);
                Enqueue(new ArraySegment<byte>(buffer, 0, body.Count));
                break;
            case MessageType.ReliableCompressed:
                using (var stream = new MemoryStream(body.Array!, body.Offset, body.Count, writable: false))
                    Enqueue(_context.compressor.Decompress(stream, _context.bytesArrayPool.Rent, maxLength));
                break;
            case MessageType.Ping:
                Send(MessageType.Pong, []);
                break;
            case MessageType.Pong:
                if (!_pingInProgress)
                    throw new Exception("Unexpected pong");
                _pingInProgress = false;
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(type), type, null);
        }
    }

    private void Enqueue(ArraySegment<byte> message)
    {
        _receivedLength += message.Count;
        _receivedMessages.Enqueue(message);
    }

    private void Send(MessageType type, byte[] body)
    {
        var method = DeliveryMethod.Unreliable;
        if (type != MessageType.Unreliable)
        {
            method = DeliveryMethod.ReliableOrdered;
            _lastReliableSend = _context.timer.timestamp;
        }

        var message = _context.bytesArrayPool.Rent(body.Length + 1);
        message[0] = (byte)type;
        body.CopyTo(message, 1);
        try
        {
            _peer.Send(message, 0, body.Length + 1, method);
        }
        finally
        {
            _context.bytesArrayPool.Return(message);
        }
    }

    private void OnTick()
    {
        if (_stateMachine.state != ClientState.Connected || _peer.ConnectionState == ConnectionState.Disconnected)
            return;
        if (timeSinceLastActivity >= _settings.disconnectTimeout || (isWaiting && _context.timer.timestamp - start >= _settings.admissionTimeout))
            DisconnectInternal(DisconnectRequest.NewTimeout());
        else if (!_connectionInitiator && !_pingInProgress && _context.timer.timestamp - _lastReliableSend >= _settings.pingInterval)
            SendPing();
    }

    private void SendPing()
    {
        _pingInProgress = true;
        _context.monitor?.Add(MonitorValueType.PingMessagesCount, 1);
        Send(MessageType.Ping, []);
    }

    private void OnProcessException(Exception exception)
    {
        if (_stateMachine.state < ClientState.Disconnecting)
            DisconnectInternal(DisconnectRequest.NewInternalError(exception));
        else
            _onUnhandledException.Fire(action => action(exception));
    }

    private void DisconnectInternal(DisconnectRequest request)
    {
        if (_end == null && _peer.ConnectionState != ConnectionState.Disconnected)
        {
            _stateMachine.SetState(ClientState.Disconnecting);
            _disconnectRequest = request;
            // what has been sent leaves before the last word
            _peer.NetManager.ManualUpdate(0);
            _peer.Disconnect(request.dataToSend);
        }
        else if (request.exception != null)
        {
            _onUnhandledException.Fire(action => action(request.exception));
        }
    }

    private void SetDisconnected(DisconnectData data)
    {
        _disconnectData = data;
        _context.clock.onTick.Unsubscribe(OnTick);
        while (hasReceivedMessages)
            PopMessage();
        _context.monitor?.Add(GetConnectionCounter(), -1);
        _stateMachine.SetState(ClientState.Disconnected);
    }

    private DisconnectData ReadDisconnectData(DisconnectInfo info) => info.Reason switch
    {
        LiteNetLib.DisconnectReason.ConnectionFailed or
        LiteNetLib.DisconnectReason.Timeout or
        LiteNetLib.DisconnectReason.Reconnect or
        LiteNetLib.DisconnectReason.PeerNotFound => new() { exception = new ConnectionLostException(info.Reason.ToString()) },
        LiteNetLib.DisconnectReason.RemoteConnectionClose => ReadRemoteRequest(info.AdditionalData.GetRemainingBytesSegment()),
        LiteNetLib.DisconnectReason.DisconnectPeerCalled => new()
        {
            exception = _disconnectRequest!.reason == DisconnectReason.Timeout
                ? new ConnectionLostException(nameof(DisconnectReason.Timeout))
                : _disconnectRequest.exception
        },
        LiteNetLib.DisconnectReason.ConnectionRejected => new() { exception = ReadRejection(info.AdditionalData) },
        _ => throw new DgramixDisconnectException(info.Reason, info.SocketErrorCode)
    };

    private static DisconnectData ReadRemoteRequest(ArraySegment<byte> data)
    {
        var reason = data.Count == 0 ? DisconnectReason.Unknown : (DisconnectReason)data[0];
        return reason switch
        {
            DisconnectReason.Unknown => new() { exception = new UnknownDisconnectException() },
            DisconnectReason.Timeout => new() { exception = new ConnectionLostException(nameof(DisconnectReason.Timeout)) },
            DisconnectReason.InternalError => new() { exception = new RemoteInternalErrorException() },
            DisconnectReason.DisconnectCalled => new() { receivedData = [.. data.Slice(1)] },
            _ => throw new ArgumentOutOfRangeException(nameof(data), reason, null)
        };
    }

    private Exception ReadRejection(NetPacketReader data)
    {
        if (data.AvailableBytes != sizeof(int))
            return new ConnectionLostException(nameof(LiteNetLib.DisconnectReason.ConnectionRejected));
        var remoteVersion = data.GetInt();
        _version.remoteVersion = remoteVersion;
        return remoteVersion.CompareTo(_version.localVersion) switch
        {
            0 => new MaxConnectionsCountReachedException(),
            < 0 => new ClientIsNewerException(),
            > 0 => new ClientIsOlderException()
        };
    }

    private MonitorValueType GetConnectionCounter() => _peer.AddressFamily switch
    {
        AddressFamily.InterNetwork => MonitorValueType.IPv4ConnectionsCount,
        AddressFamily.InterNetworkV6 => MonitorValueType.IPv6ConnectionsCount,
        _ => MonitorValueType.OtherAddressFamilyConnectionsCount
    };

    internal enum MessageType : byte
    {
        ReliableUncompressed,
        ReliableCompressed,
        Unreliable,
        Ping,
        Pong
    }

    private sealed class DisconnectData : IDisconnectData
    {
        public Exception? exception { get; init; }
        public byte[]? receivedData { get; init; }
    }
}
