/*
 * Drives one player's connection to a match host in tests. The constructor connects with a token
 * and keeps stepping the shared test server until a first push arrives, whose first argument
 * becomes the context. From then on the state is read from the list of received pushes, and its id
 * goes into the cue calls. Those calls draw their indexes from one running counter, so the order
 * in which a test makes them matters.
 */
using Common.DataTypes.CommandInputIndex;
using Common.Matches;
using Common.Matchmaking.Helpers;
using Common.Matchmaking.Protocols.CommandsStream;
using Common.Matchmaking.Protocols.CoreInput;
using Common.Matchmaking.Protocols.GameState;
using QuarnMobile.Network.Application;
using Quelnum;
using Context = Common.Matchmaking.Protocols.ClientInitializer.ServerContext;
using Vector2 = Common.Matchmaking.Protocols.Math.Vector2;

namespace LocalServer.Tests.Matches;

/// <summary>A player's client of the match server.</summary>
public sealed class TestSeat : BareClient
{
    private static readonly Dictionary<uint, string> _names = NamePushes("Common.Matchmaking.Protocols.", (_, method) => method);

    /// <summary>
    /// The last index handed out. Both methods that advance it also store it, so numbering carries
    /// on from Aim to Hit and from shot to shot.
    /// </summary>
    private InputIndex _index;

    public TestSeat(TestServer test, TestPlayer player, Host host, string token) : base(test, _names)
    {
        (this.player, this.token) = (player, token);
        var connecting = test.network.CreateConnector<IConnection.IInitiator>(new(host.name, host.port), [this]).Connect(token);
        test.Await(connecting);
        connection = connecting.connection;
        // A finished connection does not yet mean that a push is there, and the next line reads
        // the first one.
        test.WaitUntil(() => pushes.Count > 0);
        context = (Context)pushes[0].args[0]!;
    }

    public TestPlayer player { get; }
    public string token { get; }
    public Context context { get; }

    public IEnumerable<BaseCommand> commands => All<BaseCommand>();
    public IEnumerable<MatchStateResult> results => All<MatchStateResult>();
    /// <summary>
    /// The latest state received counts. Until one has been pushed by itself, the one inside the
    /// context stands in.
    /// </summary>
    public NewMatchState state => All<NewMatchState>().LastOrDefault() ?? context.gameState.newMatchState;
    public bool isShooter => state.controllingParticipantIndex == context.inMatchIndex;
    public IReliableServer.ISender inputs => connection.GetSender<IReliableServer.ISender>();
    public IUnreliableServer.ISender samples => connection.GetSender<IUnreliableServer.ISender>();

    public static uint Bits(float value) => ((quelnum)value).rawValue;

    public static Vector2 Point(float x, float y) => new QVector2((quelnum)x, (quelnum)y).ToVector2();

    public IEnumerable<T> All<T>() => pushes.SelectMany(push => push.args).OfType<T>();

    public InputIndex NextInitial() => _index = _index.NextInitialIndex();

    public InputIndex Next() => _index = _index.NextIndex();

    public void Aim(float angle)
    {
        // Starts from the angle the state already has, then turns to the new one with the next
        // index.
        inputs.StartRotateCue(state.id, state.cueAngleDegrees, NextInitial());
        inputs.RotateCue(state.id, Bits(angle), TimeSpan.Zero, NextInitial());
    }

    public void Hit(float force = 1)
    {
        inputs.StartCuePull(state.id, 0, 0, NextInitial());
        inputs.SetCuePullValue(state.id, Bits(force), Bits(force), TimeSpan.Zero, NextInitial());
        test.Await(inputs.Hit(state.id));
    }

    /// <summary>Waits for the next state too.</summary>
    public void Shoot(float force = 1)
    {
        // Kept before the hit, because state moves on as soon as the next one arrives and the wait
        // below needs the old id to compare with.
        var id = state.id;
        Hit(force);
        Ask<Common.Matchmaking.Protocols.AttemptEnding.IServer.ISender>(server => server.SetAttemptWatched(id));
        test.WaitUntil(() => state.id > id);
    }

    public void TimeOut() => Ask<Common.Matchmaking.Protocols.AttemptEnding.IServer.ISender>(server => server.SetTimeoutReached(state.id));

    public void Forfeit() => Assert.True(test.Await(connection.GetSender<Common.Matchmaking.Protocols.Forfeit.IReliableServer.ISender>().Forfeit()));

    public void Leave()
    {
        connection.Disconnect(IConnection.DisconnectCodes.NoError);
        // Six frames of 50 ms, in which the server can take note of the disconnect.
        test.Wait(0.3);
    }

    public void AwaitClose() => Assert.Equal(IConnection.DisconnectCodes.SuccessMatchFinish.value, AwaitDisconnectCode());
}
