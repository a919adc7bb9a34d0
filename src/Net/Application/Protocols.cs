namespace QuarnMobile.Network.Application;

/// <summary>
/// A group of remote procedures. A protocol is an interface without members of its own that nests one interface for
/// the calling side and one for the serving side, with the same procedure names:
/// <code>
/// public interface IServer : IRpcProtocol&lt;IServer.ISender, IServer.IReceiver&gt;
/// {
///     interface ISender : IRpcSender
///     {
///         IAsyncOperation&lt;Ticket&gt; Buy(int slotIndex);
///     }
///
///     interface IReceiver : IRpcReceiver
///     {
///         IEnumerator Buy(RpcResult&lt;Ticket&gt; result, int slotIndex);
///     }
/// }
/// </code>
/// The sender returns <c>IAsyncOperation</c> for a call, <c>IAsyncOperation&lt;T&gt;</c> for a call with a value and
/// nothing for a push, whose first parameter is the <see cref="RpcBatch"/>, or for any procedure of an
/// <see cref="UnreliableAttribute">unreliable</see> protocol. The receiver returns nothing or a value at once, or an
/// <c>IEnumerator</c> that is run to its end.
/// </summary>
public interface IRpcProtocol;

public interface IRpcProtocol<TSender, TReceiver> : IRpcProtocol
    where TSender : IRpcSender
    where TReceiver : IRpcReceiver;

public interface IRpcSender;

public interface IRpcReceiver;

/// <summary>The procedure goes out as a call of its own, never inside a batch.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class NoBatchRpcAllowed : Attribute;

/// <summary>The ways to open a connection of one kind. It nests the kind's disconnect codes beside its two sides.</summary>
public interface IRpcConnectionProtocol;

public interface IRpcConnectionProtocol<TInitiator, TAcceptor> : IRpcConnectionProtocol
    where TInitiator : IRpcConnectionInitiator
    where TAcceptor : IRpcConnectionAcceptor;

/// <summary>The client's side of a connection protocol; each procedure returns an <see cref="IConnectOperation"/>.</summary>
public interface IRpcConnectionInitiator;

/// <summary>The server's side of a connection protocol; each procedure takes the new <see cref="IRpcConnection"/> first.</summary>
public interface IRpcConnectionAcceptor;
