using QuarnMobile.Network.Transport;

namespace QuarnMobile.Network.Application.Client;

/// <param name="timeout">How long to wait for the server to be reached.</param>
/// <param name="initialRpcHandlers">Those that must be there before the server's first call.</param>
public sealed record ConnectionConfiguration(ServerAddress serverAddress, TimeSpan timeout, IReadOnlyCollection<IRpcHandler> initialRpcHandlers);
