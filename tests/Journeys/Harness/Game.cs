using System.Collections;
using System.Diagnostics.CodeAnalysis;
using System.Threading;
using System.Threading.Tasks;
using Client;
using Client.LocalAccount;
using Client.Player;
using Client.PlatformOrvex;
using Client.Scenarios;
using Client.Ui.LoadingMenu;
using Common;
using Common.DataTypes;
using Orvex;
using QuarnMobile.Localization;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Transport;
using QuarnMobile.Network.Utilities;
using QuarnMobile.PlatformOrvex;
using QuarnMobile.Storage;
using Config = Client.PlatformOrvex.Config;

namespace Journeys;

/// <summary>The game on one device: its folder lasts, its process can end and begin again.</summary>
public sealed partial class Game : IDisposable
{
    private const int KeptLogLines = 25;

    /// <summary>They end a run without being a fault of the game.</summary>
    private static readonly Type[] _connectionEnds =
    [
        typeof(Common.Players.IConnection.DisconnectCodes.BaseDisconnectException), typeof(Common.Matches.IConnection.DisconnectCodes.BaseDisconnectException),
        typeof(ConnectionLostException), typeof(RpcInterruptedException), typeof(ServerUnreachableException), typeof(RequestTimeOutException),
        typeof(InternetCheckFailedException), typeof(Client.Misc.InitializationTimeoutException), typeof(Common.Players.SessionTokenNotFoundException)
    ];

    private readonly Queue<string> _log = new();
    private readonly List<string> _faults = [];
    private readonly int _seed;
    private GameThread? _thread;
    private RootScenarioRunner? _run;
    private RootScenarioRunner? _failedRun;

    internal Game(Journey journey, string dataFolder, int seed)
    {
        (this.journey, this.dataFolder, _seed) = (journey, dataFolder, seed);
        line = new Line(journey);
    }

    public Journey journey { get; }
    public string dataFolder { get; }
    public Engine engine { get; private set; } = null!;
    public bool isRunning { get; private set; }

    /// <summary>For the next start, such as <see cref="Device.Ios"/>.</summary>
    public string platformName { get; set; } = "Linux";

    /// <summary>For the next start.</summary>
    public string? firstScene { get; set; }

    /// <summary>Changes the configuration at every start and restart.</summary>
    public Action<Config>? configure { get; set; }

    /// <summary>Takes a layer of the platform away, or puts another in, for the next start.</summary>
    public Func<PlatformLayers, PlatformLayers> changeLayers { get; set; } = layers => layers;

    /// <summary>The next crash is meant.</summary>
    public bool expectsCrash { get; set; }

    /// <summary>The kind of exception that ended a run last.</summary>
    public Type? lastFailure { get; private set; }

    /// <summary>What would have opened in a browser.</summary>
    public List<string> openedAddresses { get; } = [];

    public bool isLoggedIn => isRunning && _run is { scenariosContext: not null } && _run != _failedRun;
    public bool isConnected => isLoggedIn && player.connection is { disconnectData: null, timeSinceLastActivity.TotalSeconds: < 2 };
    public GlobalContext globalContext => _run?.globalContext ?? throw new InvalidOperationException("The game is still loading");
    public ScenariosContext context => _run?.scenariosContext ?? throw new InvalidOperationException("Nobody is logged in");
    public LobbyMainFlowScenariosContext lobby => _run?.lobby ?? throw new InvalidOperationException("The lobby has not begun");
    public IPlayer player => context.player;

    /// <summary>The one that the device has stored.</summary>
    public Account account => journey.server.accounts.Find(OpenStoredAccount().publicPlayerId!) ?? throw new InvalidOperationException("The device has no account");

    internal Line line { get; }

    public Game Start()
    {
        Assert.False(isRunning, "The game runs already");
        _thread?.Dispose();
        _thread = new GameThread();
        Do(() =>
        {
            engine = new Engine(journey.clock, _seed) { device = new TestDevice(this) { platform = platformName } };
            engine.SetScreenSize(journey.screenSize);
            engine.log.onLine += Note;
            MissingTexts.onMissing += NoteMissingText;
            Lifecycle.Launch(engine, new Platform(dataFolder)
            {
                findServer = () => Task.FromResult<LocalServerAddress?>(new(journey.server.host, "http://127.0.0.1:80")),
                configure = config => configure?.Invoke(config),
                changeLayers = changeLayers,
                web = line,
                packetLayer = line
            }, firstScene);
        });
        (isRunning, _run) = (true, null);
        return this;
    }

    /// <summary>Until the loading screen has gone.</summary>
    public Game AwaitLogin()
    {
        Until(() => isLoggedIn && Find<LoadingMenu>() == null, what: "the login");
        return this;
    }

    /// <summary>Presses the window's close button, which may lead to a question first.</summary>
    public void Close()
    {
        Do(engine.Close);
        journey.Step();
    }

    public Game Quit()
    {
        engine.Quit();
        journey.Step();
        return this;
    }

    /// <summary>Nothing more is saved or sent.</summary>
    public Game Kill()
    {
        var files = Directory.GetFiles(dataFolder, "*", SearchOption.AllDirectories).ToDictionary(file => file, File.ReadAllBytes);
        Dispose();
        foreach (var file in Directory.GetFiles(dataFolder, "*", SearchOption.AllDirectories).Except(files.Keys))
            File.Delete(file);
        foreach (var (file, content) in files)
            File.WriteAllBytes(file, content);
        return this;
    }

    /// <summary>Starts a flow over the lobby, for one that no button leads to.</summary>
    public void Run(Func<LobbyMainFlowScenariosContext, IEnumerator> flow) => Do(() => globalContext.parallelProcessor.StartProcess(() => flow(lobby)));

    /// <summary>Throws out of a flow.</summary>
    public void Crash(string message = "The journey crashes the game")
    {
        expectsCrash = true;
        Do(() => globalContext.parallelProcessor.StartProcess(Throw));
        Until(() => !expectsCrash);

        IEnumerator Throw()
        {
            yield return null;
            throw new InvalidOperationException(message);
        }
    }

    public void CutLine() => line.isCut = true;

    /// <summary>Returns when a connection that has lasted is heard again.</summary>
    public void MendLine()
    {
        line.isCut = false;
        // the transport repeats lost datagrams by the real clock, which the journey's mustn't outrun
        while (isLoggedIn && player.connection is { disconnectData: null, timeSinceLastActivity.TotalSeconds: > 1 })
        {
            Thread.Sleep(10);
            journey.Step();
        }
    }

    /// <summary>Works on the account in a transaction, and waits until its pushes have arrived.</summary>
    public T OnServer<T>(Func<Account, T> action)
    {
        var result = journey.server.Transact(() => action(account));
        Wait(.2);
        return result;
    }

    public void OnServer(Action<Account> action) => OnServer(account =>
    {
        action(account);
        return true;
    });

    /// <summary>On the game's thread, where its static containers are.</summary>
    public void Do(Action action) => _thread!.Run(action);

    public T Do<T>(Func<T> read)
    {
        T result = default!;
        Do(() => { result = read(); });
        return result;
    }

    [DoesNotReturn]
    public void Fail(string why)
    {
        using var screen = Do(Paint);
        var picture = Save(screen, $"failure {Path.GetRandomFileName()[..4]}");
        Assert.Fail($"{why}\nOn the screen: {DescribeScreen()}\nPicture: {picture}\nLast in the log:\n{string.Join('\n', _log)}");
    }

    /// <summary>Ends the process without a word to the server.</summary>
    public void Dispose()
    {
        if (isRunning)
        {
            var wasCut = line.isCut;
            line.isCut = true;
            engine.Quit();
            Do(() => engine.Step(Journey.FrameTime));
            (isRunning, line.isCut) = (false, wasCut);
        }
        _thread?.Dispose();
        _thread = null;
        _faults.Clear();
    }

    internal void Remember(string publicId, string loginToken, Age age)
    {
        var stored = OpenStoredAccount();
        stored.ChangeAccount(loginToken, publicId, age);
        stored.SetFirstShowGdprCmpCompleted();
        OpenStorage("desktop.json").Write(new Value<bool?>("adConsent"), false);
    }

    internal void Step()
    {
        if (!isRunning)
            return;
        Do(() => engine.Step(Journey.FrameTime));
        NoteEndOfRun();
        _run = Lifecycle.Find(engine)?.root.scenarioRunner;
        isRunning = !engine.isQuitting;
        if (line.outsideAddress is { } outside)
            _faults.Add($"It turned to {outside}, which is not on this machine");
        if (engine.exitCode != 0)
            _faults.Add($"It quit with code {engine.exitCode}");
        if (_faults.Count > 0)
            Fail($"The game failed: {string.Join('\n', _faults.Distinct())}");
    }

    private LocalAccount OpenStoredAccount() => new(OpenStorage(Platform.PreferencesFile));

    private Storage OpenStorage(string file) => new(new StashkeepStorageDriver(new Preferences(Path.Combine(dataFolder, file)), Assert.Fail));

    private void NoteEndOfRun()
    {
        if (_run == _failedRun || _run?.globalContext.lastExceptionRepository is not { isCurrentSessionException: true, exceptionInfo: var cause })
            return;
        (_failedRun, lastFailure) = (_run, cause.GetExceptionType());
        if (lastFailure is { } type && !type.Name.StartsWith("InternalError") && _connectionEnds.Any(type.IsAssignableTo))
            return;
        if (!expectsCrash)
            _faults.Add($"{lastFailure?.Name}: {cause.message}\n{cause.stackTrace}");
        expectsCrash = false;
    }

    private void Note(LogLine logged)
    {
        _log.Enqueue($"  {logged.kind}: {logged.text}");
        if (_log.Count > KeptLogLines)
            _log.Dequeue();
        if (logged.kind >= LogKind.Exception && !expectsCrash)
            _faults.Add($"{logged.text}\n{logged.stackTrace}");
    }

    private void NoteMissingText(string key)
    {
        if (key.Any(char.IsLetter))
            _faults.Add($"No text for the key \"{key}\"");
    }

    private sealed class TestDevice(Game game) : Device
    {
        protected override bool Open(string address)
        {
            game.line.Note(new Uri(address));
            game.openedAddresses.Add(address);
            return true;
        }
    }
}
