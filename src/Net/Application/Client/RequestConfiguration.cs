using QuarnMobile.Network.Transport;

namespace QuarnMobile.Network.Application.Client;

/// <param name="connectTimeout">How long to wait for the server to be reached.</param>
/// <param name="executeTimeout">How long to wait for the answer after that.</param>
public sealed record RequestConfiguration(ServerAddress serverAddress, TimeSpan connectTimeout, TimeSpan executeTimeout);
