/*
 * Pairs the client's connect calls with the handlers that accept them; the acceptor's versions put
 * the connection first and return nothing.
 */
using QuarnMobile.Network.Application;

namespace Common.Players;

public partial interface IConnection : IRpcConnectionProtocol<IConnection.IInitiator, IConnection.IAcceptor>
{
    public interface IInitiator : IRpcConnectionInitiator
    {
        IConnectOperation Connect(string sessionToken, ClientInfo clientInfo);
        /// <summary>
        /// Sends NewPlayerInfo on top of what Connect sends, so keep the shared parameters alike.
        /// </summary>
        IConnectOperation ConnectNewPlayer(string sessionToken, ClientInfo clientInfo, NewPlayerInfo newPlayerInfo);
    }

    public interface IAcceptor : IRpcConnectionAcceptor
    {
        void Connect(IRpcConnection connection, string sessionToken, ClientInfo clientInfo);
        void ConnectNewPlayer(IRpcConnection connection, string sessionToken, ClientInfo clientInfo, NewPlayerInfo newPlayerInfo);
    }
}
