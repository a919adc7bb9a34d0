using System.Diagnostics;
using System.Threading;
using LocalServer;
using LocalServer.Hosting;
using Net.Tests;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;
using Preferences = Common.GameplayProtocols.Player.ClientPrefs.IServer.ISender;
using ChipSeller = Common.GameplayProtocols.Player.SoftCurrencyBuyer.HardSlots.IServer.ISender;
using Cheats = Common.GameplayProtocols.Player.Cheats.IServer.ISender;

/// <summary>Both buy chips for gems, a request that takes, grants, commits and pushes.</summary>
internal static class ServerTrials
{
    private const long Gems = 100_000_000;

    public static void TimeRequests(int accounts) => InNewFolder(folder =>
    {
        using var server = new Server(new(folder, TimeProvider.System, new Random(1), new ServerHost(folder, true, false)) { allowsCheats = true });
        List<double> times = [];
        var isServing = false;
        server.onRequest += (_, _) => isServing = true;
        using var clients = new BareClients(server.host)
        {
            onStep = () =>
            {
                var start = Stopwatch.GetTimestamp();
                server.Update();
                if (isServing)
                    times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
                isServing = false;
            }
        };
        var players = Enumerable.Range(0, accounts).Select(_ => LogInRich(clients, clients.Register())).ToList();

        for (var request = 0; request < 3000; request++)
            clients.Await(players[request % accounts].GetSender<ChipSeller>().Buy(0));

        var warm = times.TakeLast(2000).Order().ToList();
        Console.WriteLine($"{accounts} connected: median {warm[1000]:F2} ms, 95 % {warm[1900]:F2} ms");
    });

    /// <summary>Players in the lobby ask for something now and then, each over a line that loses a fifth of all packets each way.</summary>
    public static void TimeBadLine(int players) => InNewFolder(folder =>
    {
        var (duration, random, relays, times) = (TimeSpan.FromMinutes(1), new Random(1), new List<Relay>(), new List<double>());
        using var server = new Server(new(folder, TimeProvider.System, random, new ServerHost(folder, false, false)));
        using var clients = new BareClients(server.host)
        {
            onStep = () =>
            {
                server.Update();
                relays.ForEach(relay => relay.Update());
                Thread.Sleep(1);
            }
        };
        var connections = Enumerable.Range(0, players).Select(seed =>
        {
            relays.Add(new Relay(server.host.port, seed) { loss = 0.2, longestDelay = TimeSpan.FromMilliseconds(150) });
            return clients.LogIn(clients.Register(), new("127.0.0.1", relays[^1].port));
        }).ToList();

        var waiting = new List<(IAsyncOperation call, TimeSpan start)>();
        for (var time = Stopwatch.StartNew(); time.Elapsed < duration || waiting.Count > 0; clients.Step())
        {
            if (time.Elapsed < duration && random.NextDouble() < players * 0.001)
                waiting.Add((connections[random.Next(players)].GetSender<Preferences>().SetLeftHanded(true), time.Elapsed));
            times.AddRange(waiting.Where(asked => asked.call.isFinished).Select(asked => (time.Elapsed - asked.start).TotalSeconds));
            waiting.RemoveAll(asked => asked.call.isFinished);
        }
        relays.ForEach(relay => relay.Dispose());
        times.Sort();
        Console.WriteLine($"{times.Count} calls: median {times[times.Count / 2]:F2} s, 95 % {times[times.Count * 95 / 100]:F2} s, slowest {times[^1]:F2} s");
    });

    /// <summary>Kills the server's process while it has requests to serve, and counts after each new start.</summary>
    public static void Kill(int times) => InNewFolder(folder =>
    {
        var (token, chips, gems, answered, sent, unanswered) = (default(string), 0L, Gems, 0, 0, 0L);
        for (var kill = 0; kill <= times; kill++)
        {
            using var server = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "lamplight.dll"), "server", "--cheats", "--data", folder])
            {
                RedirectStandardInput = true,
                RedirectStandardOutput = true
            })!;
            server.StandardOutput.ReadLine();
            using var clients = new BareClients(ServerPlace.Read(folder)!.host);
            var connection = token == null ? LogInRich(clients, token = clients.Register()) : clients.LogIn(token);

            var (pack, found) = (clients.snapshot.softCurrencyBuyerHardSlots.slots[0], clients.snapshot);
            if (kill > 0)
            {
                var bought = (gems - found.hardCurrency.amount) / pack.price;
                if (bought < answered || bought > sent || found.softCurrency.amount != chips + bought * pack.softAmount)
                    throw new InvalidOperationException($"Kill {kill}: {sent} sent, {answered} answered, {bought} paid, {found.softCurrency.amount - chips} chips granted");
                (gems, unanswered) = (found.hardCurrency.amount, unanswered + bought - answered);
            }
            chips = found.softCurrency.amount;

            var calls = Buy(clients, connection, TimeSpan.FromMilliseconds(Random.Shared.Next(100, 400)));
            server.Kill();
            server.WaitForExit();
            clients.Step();
            (sent, answered) = (calls.Count, calls.Count(call => call.isFinished && !call.isFailed));
        }
        Console.WriteLine($"{times} kills: {(Gems - gems):N0} gems spent, nothing lost or doubled; {unanswered} purchases were stored but never answered");
    });

    private static List<IAsyncOperation> Buy(BareClients clients, IRpcConnection connection, TimeSpan duration)
    {
        List<IAsyncOperation> calls = [];
        for (var time = Stopwatch.StartNew(); time.Elapsed < duration; clients.Step())
        {
            if (calls.Count(call => !call.isFinished) < 8)
                calls.Add(connection.GetSender<ChipSeller>().Buy(0));
        }
        return calls;
    }

    private static IRpcConnection LogInRich(BareClients clients, string token)
    {
        var connection = clients.LogIn(token);
        clients.Await(connection.GetSender<Cheats>().SetHardCurrencyAmount(Gems));
        return connection;
    }

    internal static void InNewFolder(Action<string> trial)
    {
        var folder = Directory.CreateTempSubdirectory("lamplight-");
        trial(folder.FullName);
        folder.Delete(recursive: true);
    }
}
