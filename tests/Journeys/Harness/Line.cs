/*
 * Carries a device's traffic to a server in the same process, as a packet layer for datagrams and
 * as a web client whose Send calls the server's web handler directly. While the line is cut or the
 * server is down, datagrams get length zero and requests a connection error. Datagrams also pass a
 * checksum layer and, once MuddleSamples was called, a muddle for each direction.
 */
using System.Net;
using LiteNetLib.Layers;
using QuarnMobile.Http.Client;
using QuarnMobile.Http.Client.OrvexWebRequestHttpClientDriver;
using WebRequest = LocalServer.WebRequest;

namespace Journeys;

/// <summary>A device's way to the server, for datagrams and for the web.</summary>
internal sealed class Line(Journey journey) : PacketLayerBase(_checksum.ExtraPacketSizeForLayer), IWeb
{
    private static readonly Crc32cLayer _checksum = new();

    private SampleMuddle? _inbound;
    private SampleMuddle? _outbound;

    public bool isCut { get; set; }

    private bool isDead => isCut || !journey.isServerRunning;

    /// <summary>How many samples were lost or came late.</summary>
    public int muddledSamples => _inbound?.count + _outbound?.count ?? 0;

    /// <summary>Where a datagram, a request or a link would have left the machine.</summary>
    public string? outsideAddress { get; private set; }

    public void Note(Uri address)
    {
        if (!address.IsLoopback)
            outsideAddress = address.ToString();
    }

    public void MuddleSamples(int port, Random random) => (_inbound, _outbound) = (new(port, random), new(port, random));

    public override void ProcessInboundPacket(ref IPEndPoint endPoint, ref byte[] data, ref int length)
    {
        // The checksum is still on at this point, so a held datagram later comes back together
        // with the one that belongs to it.
        _inbound?.Pass(endPoint, data, 0, ref length);
        if (isDead || length == 0)
            length = 0;
        else
            _checksum.ProcessInboundPacket(ref endPoint, ref data, ref length);
    }

    public override void ProcessOutBoundPacket(ref IPEndPoint endPoint, ref byte[] data, ref int offset, ref int length)
    {
        if (!IPAddress.IsLoopback(endPoint.Address))
            outsideAddress = endPoint.ToString();
        // Runs before the checksum is added, which therefore covers whatever Pass has left in the
        // buffer.
        _outbound?.Pass(endPoint, data, offset, ref length);
        if (isDead || length == 0)
            length = 0;
        else
            _checksum.ProcessOutBoundPacket(ref endPoint, ref data, ref offset, ref length);
    }

    public IWebRequest Send(Request request)
    {
        Note(new Uri(request.url));
        if (isDead)
            return new Answer(new WebResult(WebResult.Kind.ConnectionError, error: "Nobody answers"));
        // Only the path is handed on. The host, port and query of the address play no part, and
        // the server sees a loopback client.
        var answer = journey.server.web.Serve(new WebRequest(request.method, new Uri(request.url).AbsolutePath, request.body ?? [], IPAddress.Loopback));
        var response = new Response(answer.body, new Dictionary<string, IEnumerable<string>> { ["Content-Type"] = [answer.contentType] }, (int)answer.status);
        return new Answer(new WebResult(answer.status == HttpStatusCode.OK ? WebResult.Kind.Success : WebResult.Kind.ProtocolError, response));
    }

    /// <summary>Loses some of the datagrams that are never repeated, and delivers others in place of a later one.</summary>
    private sealed class SampleMuddle(int port, Random random)
    {
        private const int KindBits = 0x1f;
        private const int Unreliable = 0;

        private byte[] _held = [];

        public int count { get; private set; }

        /// <summary>
        /// On average one in three matching datagrams is muddled: it is held, and the one held
        /// before takes its place if that is no longer and a coin toss agrees, else nothing does.
        /// With 40 bytes held and 60 arriving, length becomes 40 or 0; with 80 held it becomes 0,
        /// and those 80 are lost for good.
        /// </summary>
        public void Pass(IPEndPoint endPoint, byte[] data, int offset, ref int length)
        {
            if (endPoint.Port != port || (data[offset] & KindBits) != Unreliable || random.Next(3) > 0)
                return;
            count++;
            var late = _held.Length <= length && random.Next(2) == 0 ? _held : [];
            // A copy, taken before the older datagram overwrites the same bytes.
            _held = data[offset..(offset + length)];
            late.CopyTo(data, offset);
            length = late.Length;
        }
    }

    private sealed record Answer(WebResult? result) : IWebRequest
    {
        public void Dispose()
        {
        }
    }
}
