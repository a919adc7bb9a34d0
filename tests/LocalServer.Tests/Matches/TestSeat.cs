using Common.DataTypes.CommandInputIndex;
using Common.Matches;
using Common.Matchmaking.Helpers;
using Common.Matchmaking.Protocols.CommandsStream;
using Common.Matchmaking.Protocols.CoreInput;
using Common.Matchmaking.Protocols.GameState;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Presentation;
using Quelnum;
using Context = Common.Matchmaking.Protocols.ClientInitializer.ServerContext;
using Vector2 = Common.Matchmaking.Protocols.Math.Vector2;

namespace LocalServer.Tests.Matches;

/// <summary>A bare client of the match server: it takes every push and notes it.</summary>
public sealed class TestSeat : IRpcHandler
{
    private static readonly Dictionary<uint, string> _names = typeof(Context).Assembly.GetTypes()
        .Where(type => type.IsInterface && type.FullName!.StartsWith("Common.Matchmaking.Protocols.") && type.Name.EndsWith("Client"))
        .SelectMany(protocol => protocol.GetNestedType("IReceiver")!.GetMethods().Select(method => (protocol, method.Name)))
        .ToDictionary(push => NetworkHelpers.GetMethodHash(push.protocol, push.Name), push => push.Name);

    private readonly TestServer _test;
    private InputIndex _index;

    public TestSeat(TestServer test, TestPlayer player, Host host, string token)
    {
        (_test, this.player, this.token) = (test, player, token);
        var connecting = test.network.CreateConnector<IConnection.IInitiator>(new(host.name, host.port), [this]).Connect(token);
        test.Await(connecting);
        connection = connecting.connection;
        test.WaitUntil(() => pushes.Count > 0);
        context = (Context)pushes[0].args[0]!;
    }

    public TestPlayer player { get; }
    public string token { get; }
    public IRpcConnection connection { get; }
    public Context context { get; }
    public List<Pushed> pushes { get; } = [];

    public IEnumerable<BaseCommand> commands => All<BaseCommand>();
    public IEnumerable<MatchStateResult> results => All<MatchStateResult>();
    public NewMatchState state => All<NewMatchState>().LastOrDefault() ?? context.gameState.newMatchState;
    public bool isShooter => state.controllingParticipantIndex == context.inMatchIndex;
    public IReliableServer.ISender inputs => connection.GetSender<IReliableServer.ISender>();
    public IUnreliableServer.ISender samples => connection.GetSender<IUnreliableServer.ISender>();

    IEnumerable<uint> IEndpoint.methodHashes => _names.Keys;

    public static uint Bits(float value) => ((quelnum)value).rawValue;

    public static Vector2 Point(float x, float y) => new QVector2((quelnum)x, (quelnum)y).ToVector2();

    public IEnumerable<T> All<T>() => pushes.SelectMany(push => push.args).OfType<T>();

    public InputIndex NextInitial() => _index = _index.NextInitialIndex();

    public InputIndex Next() => _index = _index.NextIndex();

    public void Ask<TSender>(Func<TSender, IAsyncOperation> request) where TSender : class => _test.Await(request(connection.GetSender<TSender>()));

    public void Aim(float angle)
    {
        inputs.StartRotateCue(state.id, state.cueAngleDegrees, NextInitial());
        inputs.RotateCue(state.id, Bits(angle), TimeSpan.Zero, NextInitial());
    }

    public void Hit(float force = 1)
    {
        inputs.StartCuePull(state.id, 0, 0, NextInitial());
        inputs.SetCuePullValue(state.id, Bits(force), Bits(force), TimeSpan.Zero, NextInitial());
        _test.Await(inputs.Hit(state.id));
    }

    /// <summary>Waits for the next state too.</summary>
    public void Shoot(float force = 1)
    {
        var id = state.id;
        Hit(force);
        Ask<Common.Matchmaking.Protocols.AttemptEnding.IServer.ISender>(server => server.SetAttemptWatched(id));
        _test.WaitUntil(() => state.id > id);
    }

    public void TimeOut() => Ask<Common.Matchmaking.Protocols.AttemptEnding.IServer.ISender>(server => server.SetTimeoutReached(state.id));

    public void Forfeit() => Assert.True(_test.Await(connection.GetSender<Common.Matchmaking.Protocols.Forfeit.IReliableServer.ISender>().Forfeit()));

    public void Leave()
    {
        connection.Disconnect(IConnection.DisconnectCodes.NoError);
        _test.Wait(0.3);
    }

    public void AwaitClose()
    {
        _test.WaitUntil(() => connection.disconnectData != null);
        Assert.Equal(IConnection.DisconnectCodes.SuccessMatchFinish.value, Assert.IsType<DisconnectWithCode>(connection.disconnectData).code);
    }

    string IEndpoint.GetMethodName(uint hash) => _names[hash];

    IAsyncOperation IRpcHandler.ExecuteVoidMethod(uint methodNameHash, object?[] args)
    {
        pushes.Add(new Pushed(_names[methodNameHash], args));
        var done = new AsyncOperation();
        done.SetFinished();
        return done;
    }

    IAsyncOperation<object?> IRpcHandler.ExecuteMethodWithResult(uint methodNameHash, object?[] args) => throw new MethodForbiddenException(methodNameHash);

    void IRpcHandler.ExecuteSyncVoidMethod(uint methodNameHash, object?[] args) => pushes.Add(new Pushed(_names[methodNameHash], args));
}
