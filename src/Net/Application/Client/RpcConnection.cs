using QuarnMobile.Network.Transport;

namespace QuarnMobile.Network.Application.Client;

internal sealed class RpcConnection(IClient client, ConnectionContext context) : BaseRpcConnection(client, context);
