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

    public bool isCut { get; set; }

    /// <summary>Where a datagram, a request or a link would have left the machine.</summary>
    public string? outsideAddress { get; private set; }

    public void Note(Uri address)
    {
        if (!address.IsLoopback)
            outsideAddress = address.ToString();
    }

    public override void ProcessInboundPacket(ref IPEndPoint endPoint, ref byte[] data, ref int length)
    {
        if (isCut)
            length = 0;
        else
            _checksum.ProcessInboundPacket(ref endPoint, ref data, ref length);
    }

    public override void ProcessOutBoundPacket(ref IPEndPoint endPoint, ref byte[] data, ref int offset, ref int length)
    {
        if (!IPAddress.IsLoopback(endPoint.Address))
            outsideAddress = endPoint.ToString();
        if (isCut)
            length = 0;
        else
            _checksum.ProcessOutBoundPacket(ref endPoint, ref data, ref offset, ref length);
    }

    public IWebRequest Send(Request request)
    {
        Note(new Uri(request.url));
        if (isCut || !journey.isServerRunning)
            return new Answer(new WebResult(WebResult.Kind.ConnectionError, error: "Nobody answers"));
        var answer = journey.server.web.Serve(new WebRequest(request.method, new Uri(request.url).AbsolutePath, request.body ?? [], IPAddress.Loopback));
        var response = new Response(answer.body, new Dictionary<string, IEnumerable<string>> { ["Content-Type"] = [answer.contentType] }, (int)answer.status);
        return new Answer(new WebResult(answer.status == HttpStatusCode.OK ? WebResult.Kind.Success : WebResult.Kind.ProtocolError, response));
    }

    private sealed record Answer(WebResult? result) : IWebRequest
    {
        public void Dispose()
        {
        }
    }
}
