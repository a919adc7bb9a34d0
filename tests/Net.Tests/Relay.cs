/*
 * Stands between a client and a server as a faulty UDP line. The client talks to the front socket
 * and the server to the back one; Update drains both, and Hold decides whether a datagram is
 * dropped and when each copy leaves. Nothing moves unless Update is called regularly, and delays
 * run in real time.
 */
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;

namespace Net.Tests;

/// <summary>A bad line between one client and a server. It loses, repeats and holds up datagrams, so later ones overtake them.</summary>
public sealed class Relay(ushort serverPort, int seed) : IDisposable
{
    private readonly UdpClient _front = new(new IPEndPoint(IPAddress.Loopback, 0));
    private readonly UdpClient _back = new(new IPEndPoint(IPAddress.Loopback, 0));
    private readonly IPEndPoint _server = new(IPAddress.Loopback, serverPort);
    private readonly PriorityQueue<(UdpClient socket, byte[] data, IPEndPoint target), TimeSpan> _held = new();
    private readonly Stopwatch _time = Stopwatch.StartNew();
    private readonly Random _random = new(seed);
    private IPEndPoint? _client;

    public double loss { get; init; }
    /// <summary>
    /// The chance of each further copy, so .5 gives 2 copies on average. It must stay below 1, or
    /// the loop in Hold doesn't end.
    /// </summary>
    public double repetition { get; init; }
    public TimeSpan longestDelay { get; init; }

    /// <summary>Nothing passes while it is.</summary>
    public bool isCut { get; set; }

    public ushort port => (ushort)((IPEndPoint)_front.Client.LocalEndPoint!).Port;

    public void Update()
    {
        // Receive notes the sender in _client, which is where the answers go.
        while (_front.Available > 0)
            Hold(_back, _front.Receive(ref _client), _server);
        IPEndPoint? sender = null;
        // The server knows the back socket only from datagrams passed on for the client, so
        // _client is set before an answer comes.
        while (_back.Available > 0)
            Hold(_front, _back.Receive(ref sender), _client!);
        // The queue is ordered by due time and not by arrival, which is how later datagrams
        // overtake.
        while (_held.TryPeek(out var datagram, out var due) && due <= _time.Elapsed)
        {
            _held.Dequeue();
            datagram.socket.Send(datagram.data, datagram.target);
        }
    }

    public void Dispose()
    {
        _front.Dispose();
        _back.Dispose();
    }

    private void Hold(UdpClient socket, byte[] data, IPEndPoint target)
    {
        // The cut works on arrival; datagrams already held still leave when due.
        if (isCut || _random.NextDouble() < loss)
            return;
        // The first copy is certain, and each copy draws a delay of its own.
        do
            _held.Enqueue((socket, data, target), _time.Elapsed + _random.NextDouble() * longestDelay);
        while (_random.NextDouble() < repetition);
    }
}
