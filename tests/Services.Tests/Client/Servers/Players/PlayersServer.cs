using System.Runtime.CompilerServices;
using Common.GameplayProtocols.Player.ClientInitializer;
using Common.Players;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Application.Server;
using QuarnMobile.Processes;

namespace Services.Tests.Client.Servers.Players;

public sealed class PlayersServer(IProcessor processor) : BaseConnectionHandler<IConnection>(processor), IConnection.IAcceptor
{
    private readonly IProcessor _processor = processor;

    public bool sendsState { get; set; } = true;
    public IRpcConnection connection { get; private set; } = null!;
    public NewPlayerInfo? newPlayerInfo { get; private set; }

    public void Connect(IRpcConnection connection, string sessionToken, ClientInfo clientInfo)
    {
        if (sessionToken != "token")
            throw new SessionTokenNotFoundException();
        this.connection = connection;
        connection.handlers.Add(new Shop(_processor), forbidden: false);
        if (sendsState)
            connection.GetSender<IClient.ISender>().Initialize((ServerContext)RuntimeHelpers.GetUninitializedObject(typeof(ServerContext)));
    }

    public void ConnectNewPlayer(IRpcConnection connection, string sessionToken, ClientInfo clientInfo, NewPlayerInfo newPlayerInfo)
    {
        this.newPlayerInfo = newPlayerInfo;
        Connect(connection, sessionToken, clientInfo);
    }

    private sealed class Shop(IProcessor processor) : BaseRpcHandler<IShop>(processor), IShop.IReceiver
    {
        public void Buy(bool breaksRules) => throw (breaksRules ? new CheatedException() : new SoldOutException());
    }
}
