using System.Numerics;
using System.Runtime.CompilerServices;
using Common.DataTypes;
using Common.GameplayProtocols.Player;
using LocalServer;
using Orvex;
using QuarnMobile.Monitoring.Log;

namespace Journeys;

/// <summary>The base of every journey: a server, any number of games, and their one clock.</summary>
public abstract class Journey : IDisposable, ILogger
{
    internal const float FrameTime = 1 / 30f;

    private static readonly string? _window = Environment.GetEnvironmentVariable("WINDOW");

    private readonly string _folder = Directory.CreateTempSubdirectory("lamplight-").FullName;
    private readonly List<Game> _games = [];
    private readonly List<string> _serverErrors = [];
    private ServerOptions _options;

    /// <param name="extraTypes">Features that only this journey's server has.</param>
    protected Journey(bool allowsCheats = false, Random? random = null, params Type[] extraTypes)
    {
        TraceToLog.Install();
        if (!makesOffers)
            extraTypes = [.. extraTypes, typeof(NoOffers)];
        if (!hasSeasons)
            extraTypes = [.. extraTypes, typeof(NoSeasons)];
        if (!hasEvents)
            extraTypes = [.. extraTypes, typeof(NoEvents)];
        if (!hasOnboarding)
            extraTypes = [.. extraTypes, typeof(NoOnboarding)];
        _options = new ServerOptions(_folder, clock, random ?? new Random(1), this) { allowsCheats = allowsCheats, extraTypes = extraTypes };
        StartServerAtFreePort();
    }

    public TestClock clock { get; } = new();
    public Server server { get; private set; } = null!;
    public bool isServerRunning { get; private set; }

    /// <summary>Offers pop up in the lobby, so the server holds them back unless a journey asks for them.</summary>
    protected virtual bool makesOffers => false;

    /// <summary>Seasons and leagues open screens unasked, so the server holds them back unless a journey asks for them.</summary>
    protected virtual bool hasSeasons => false;

    /// <summary>So do the events.</summary>
    protected virtual bool hasEvents => false;

    /// <summary>New and prepared accounts have finished every tutorial, unless a journey is about them.</summary>
    protected virtual bool hasOnboarding => false;

    internal string picturesFolder =>
        Path.Combine(Path.GetFullPath("../../..", GetSourceFolder()), "artifacts", _window == null ? "journeys" : $"journeys-{_window}", GetType().Name);

    protected internal virtual Vector2 screenSize =>
        _window?.Split('x') is [var width, var height] ? new Vector2(int.Parse(width), int.Parse(height)) : new Vector2(1280, 720);

    /// <summary>A player who has been here before, logged in and past the loading screen.</summary>
    public Game Play(Action<Account>? prepare = null) => Install(CreateAccount(prepare)).Start().AwaitLogin();

    public Account CreateAccount(Action<Account>? prepare = null) => server.Transact(() =>
    {
        var account = server.accounts.Create($"{server.accounts.all.Count() + 1:x32}");
        account.Get<Registration>().state = account.Get<Registration>().state with { age = Age.Adult };
        account.CatchUp();
        if (!makesOffers)
            HaveTheGift(account);
        prepare?.Invoke(account);
        // or it would open by itself in every journey that begins with a second club
        if (account.Get<DailyCheckIn>().isOpen)
            account.Get<DailyCheckIn>().SetWatched();
        return account;
    });

    /// <summary>The game on a further device, not yet started.</summary>
    public Game Install(Account? account = null)
    {
        var game = InstallIn(Directory.CreateDirectory(Path.Combine(_folder, $"device {_games.Count + 1}")).FullName);
        // devices keep their settings apart, but sign in with the server's key
        server.signInTokens.Issue(default, "", "");
        File.Copy(Path.Combine(_folder, "sign-in.key"), Path.Combine(game.dataFolder, "sign-in.key"));
        if (account != null)
            game.Remember(account.publicId, server.accounts.IssueLoginToken(account), server.Transact(() => account.Get<Registration>().state.age));
        return game;
    }

    /// <summary>The game once more on the same device, not yet started.</summary>
    public Game InstallBeside(Game game) => InstallIn(game.dataFolder);

    public void Wait(double seconds)
    {
        for (var frames = Math.Ceiling(seconds / FrameTime); frames > 0; frames--)
            Step();
    }

    /// <summary>Moves the date, and waits until server and games have heard of it. Connections don't notice.</summary>
    public void Jump(TimeSpan time)
    {
        clock.Jump(time);
        Wait(1.5);
    }

    public void Command(string line) => Assert.Equal("Done.", server.Get<Commands>().Execute(line));

    /// <param name="request">The end of its name; any request by default.</param>
    public void RefuseNext(string request = "", Exception? refusal = null)
    {
        server.onRequest += Refuse;

        void Refuse(Account account, string name)
        {
            if (!name.EndsWith(request, StringComparison.Ordinal))
                return;
            server.onRequest -= Refuse;
            throw refusal ?? new RequestRefusedException("The journey says so");
        }
    }

    /// <summary>It goes without a word, and stays away.</summary>
    public void KillServer()
    {
        StopServer();
        // nobody hears its last datagrams
        Step();
    }

    /// <summary>At the port that it had, which a waiting game still knows.</summary>
    public void StartServer()
    {
        server = new Server(_options);
        isServerRunning = true;
    }

    public void Dispose()
    {
        _games.ForEach(game => game.Dispose());
        StopServer();
        Directory.Delete(_folder, recursive: true);
        GC.SuppressFinalize(this);
    }

    void ILogger.Log(Severity severity, LogData logData)
    {
        if (severity == Severity.Error)
            _serverErrors.Add(LogFormatter.FormatLogData(logData, needTime: false));
    }

    /// <summary>One frame of each game, then of the server.</summary>
    internal void Step()
    {
        clock.Advance(TimeSpan.FromSeconds(FrameTime));
        foreach (var game in _games)
            game.Step();
        if (!isServerRunning)
            return;
        server.Update();
        if (_serverErrors.Count > 0)
            Assert.Fail($"The server failed: {string.Join("\n\n", _serverErrors)}");
        if (!server.Get<Operator>().hasStopped)
            return;
        // as a waiting game would see to
        StopServer();
        StartServer();
    }

    /// <summary>The first purchase brings it, and it pops up in the lobby like an offer.</summary>
    protected static void HaveTheGift(Account account) => account.Get<FirstIapGift>().state = new() { isReached = true, isCollected = true };

    private static string GetSourceFolder([CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;

    /// <summary>Below those that a system gives out, or another process could be given it while the server is away.</summary>
    private void StartServerAtFreePort()
    {
        while (!isServerRunning)
        {
            _options = _options with { port = (ushort)Random.Shared.Next(10_000, 32_000) };
            try
            {
                StartServer();
            }
            catch (Exception exception) when (exception.Data.Contains("Port"))
            {
                // somebody has chosen the same
            }
        }
    }

    private Game InstallIn(string dataFolder)
    {
        var game = new Game(this, dataFolder, seed: _games.Count + 1);
        _games.Add(game);
        return game;
    }

    private void StopServer()
    {
        server.Dispose();
        isServerRunning = false;
    }
}
