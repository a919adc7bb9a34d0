namespace QuarnMobile.Network.Transport;

/// <summary>The protocol versions of both sides; only equal ones connect.</summary>
public interface IVersion
{
    int localVersion { get; }
    int? remoteVersion { get; }
}
