/*
 * Pairs an address text with a port; a default value has a null ip and prints as ":0".
 */
namespace QuarnMobile.Network.Transport;

public readonly struct ServerAddress(string ip, ushort port)
{
    public readonly string ip = ip;
    public readonly ushort port = port;

    public override string ToString() => $"{ip}:{port}";
}
