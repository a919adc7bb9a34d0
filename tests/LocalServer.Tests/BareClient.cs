/*
 * Stands in for a game client at the far end of a server connection. Requests go out through Ask,
 * which takes a sender from the connection and lets the test server wait for the answer. Pushes
 * come in through IRpcHandler by method hash, are named from pushNames and end in Note. A subclass
 * supplies the connection before the first Ask, and the names, which NamePushes can build from the
 * receiver interfaces.
 */
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Presentation;

namespace LocalServer.Tests;

public sealed record Pushed(string name, object?[] args)
{
    /// <summary>
    /// Gives tests a text to compare, since records holding separate arrays are not equal. Numbers
    /// and strings are printed, null leaves nothing and other objects become "_", as in
    /// "Clubs.AddPoints(0, 5)" or "Clubs.X(_)".
    /// </summary>
    public override string ToString() => $"{name}({string.Join(", ", args.Select(arg => arg is null or ValueType or string ? arg : "_"))})";
}

/// <summary>Takes every push of a server and notes it.</summary>
public abstract class BareClient(TestServer test, Dictionary<uint, string> pushNames) : IRpcHandler
{
    public IRpcConnection connection { get; protected set; } = null!;
    public List<Pushed> pushes { get; } = [];

    protected TestServer test { get; } = test;

    IEnumerable<uint> IEndpoint.methodHashes => pushNames.Keys;

    /// <summary>Sends a request and waits for the answer; throws a refusal.</summary>
    public void Ask<TSender>(Func<TSender, IAsyncOperation> request) where TSender : class => test.Await(request(connection.GetSender<TSender>()));

    public TResult Ask<TSender, TResult>(Func<TSender, IAsyncOperation<TResult>> request) where TSender : class =>
        test.Await(request(connection.GetSender<TSender>()));

    /// <summary>
    /// Waits for the end of the connection, then fails unless it ended with exactly a
    /// DisconnectWithCode.
    /// </summary>
    public byte AwaitDisconnectCode()
    {
        test.WaitUntil(() => connection.disconnectData != null);
        return Assert.IsType<DisconnectWithCode>(connection.disconnectData).code;
    }

    string IEndpoint.GetMethodName(uint hash) => pushNames[hash];

    IAsyncOperation IRpcHandler.ExecuteVoidMethod(uint methodNameHash, object?[] args) => Operations.Of(() => Note(new(pushNames[methodNameHash], args)));

    void IRpcHandler.ExecuteSyncVoidMethod(uint methodNameHash, object?[] args) => Note(new(pushNames[methodNameHash], args));

    /// <summary>
    /// Pushes carry no result, so a call that wants one is refused.
    /// </summary>
    IAsyncOperation<object?> IRpcHandler.ExecuteMethodWithResult(uint methodNameHash, object?[] args) => throw new MethodForbiddenException(methodNameHash);

    /// <param name="name">Is given the protocol and the method.</param>
    protected static Dictionary<uint, string> NamePushes(string protocolsPrefix, Func<Type, string, string> name) => typeof(Snapshot).Assembly.GetTypes()
        .Where(type => type.IsInterface && type.FullName!.StartsWith(protocolsPrefix) && type.Name.EndsWith("Client") && type.GetNestedType("IReceiver") != null)
        .SelectMany(protocol => protocol.GetNestedType("IReceiver")!.GetMethods().Select(method => (protocol, method.Name)))
        .ToDictionary(push => NetworkHelpers.GetMethodHash(push.protocol, push.Name), push => name(push.protocol, push.Name));

    /// <summary>
    /// Both void forms pass through here; an override that skips the base leaves pushes empty.
    /// </summary>
    protected virtual void Note(Pushed push) => pushes.Add(push);
}
