/*
 * Pairs the local protocol version, fixed at construction, with a remote one that can stay null
 * and be filled in later.
 */
using QuarnMobile.Network.Transport;

namespace QuarnMobile.Network.DgramixAdapter;

public sealed class Version(int localVersion, int? remoteVersion = null) : IVersion
{
    public int localVersion { get; } = localVersion;
    public int? remoteVersion { get; set; } = remoteVersion;
}
