using System.Diagnostics;
using LocalServer;
using LocalServer.Hosting;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;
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

    private static void InNewFolder(Action<string> trial)
    {
        var folder = Directory.CreateTempSubdirectory("lamplight-");
        trial(folder.FullName);
        folder.Delete(recursive: true);
    }
}
