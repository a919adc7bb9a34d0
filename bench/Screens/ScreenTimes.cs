/*
 * Measures the real game in a process of its own, on data prepared in a temporary folder. Run
 * first has GrowAccount write an advanced account and the device's login into that folder, then
 * starts the game several times and deletes the folder. Play launches each start with a startup
 * hook that loads this assembly into the game. There StartupHook sets the window size and begins
 * the Walker, which learns its number of rounds from an environment variable.
 */
using System.Diagnostics;
using Client.LocalAccount;
using Client.PlatformOrvex;
using Common.DataTypes;
using LocalServer;
using LocalServer.Features;
using LocalServer.Hosting;
using QuarnMobile.PlatformOrvex;
using QuarnMobile.Storage;

/// <summary>Starts the game as a player does, on a grown account, with a <see cref="Walker"/> inside its process.</summary>
internal static class ScreenTimes
{
    public const string RoundsVariable = "LAMPLIGHT_ROUNDS";

    private const int Starts = 3;

    /// <returns>The game's exit code.</returns>
    public static int Run(string game, int rounds)
    {
        var folder = Directory.CreateTempSubdirectory("lamplight-").FullName;
        GrowAccount(folder);
        // Two starts with no rounds come first; only the third gets the requested number, and its
        // exit code is the one returned.
        for (var start = 1; start < Starts; start++)
            Play(game, folder, rounds: 0);
        var exitCode = Play(game, folder, rounds);
        Directory.Delete(folder, recursive: true);
        return exitCode;
    }

    private static int Play(string game, string folder, int rounds)
    {
        // The hook takes no arguments, so the number of rounds travels in the environment next to
        // the path of the assembly.
        using var process = Process.Start(new ProcessStartInfo("dotnet", [game, "--data", folder])
        {
            Environment = { ["DOTNET_STARTUP_HOOKS"] = typeof(StartupHook).Assembly.Location, [RoundsVariable] = $"{rounds}" },
            RedirectStandardError = true
        })!;
        // the server writes here too, so this ends when both have
        while (process.StandardError.ReadLine() is { } line)
        {
            if (!line.StartsWith("Message"))
                Console.Error.WriteLine(line);
        }
        // Waiting before the stream is drained could hang: the game would block on a full pipe and
        // never exit.
        process.WaitForExit();
        return process.ExitCode;
    }

    private static void GrowAccount(string folder)
    {
        // Disposed at the end of this method, before the game is started on the same folder.
        using var server = new Server(new(folder, TimeProvider.System, new Random(1), new ServerHost(folder, false, false)));
        var account = server.Transact(() =>
        {
            var account = server.accounts.Create($"{1:x32}");
            account.Get<Registration>().state = account.Get<Registration>().state with { age = Age.Adult };
            account.CatchUp();
            account.Get<AccountPresets>().SetGodMod();
            // an offer needs a cue that can use its cards
            account.Get<Cues>().state.owned["VelvetCue"].levelIndex = 0;
            // Rewards already reached are marked as collected, and further down the points last
            // shown are raised to the present total.
            account.Get<ClubMaxProgressRewards>().state.collected.AddRange(account.Get<ClubMaxProgressRewards>().state.reached);
            account.Get<CuesCollectionProgression>().ApplyWatchedProgress(int.MaxValue);
            account.Get<GeneralProgressRewards>().UpdateLastShownPoints(account.Get<Clubs>().totalPoints);
            account.Get<GeneralProgressRewards>().UpdateLastShownMaxProgressPoints(account.Get<Clubs>().totalPoints);
            account.Get<Episodes>().PveSetEpisodesProgress("40");
            account.Get<Episodes>().state.isVisited = true;
            account.Get<SlotLootBoxes>().AddSlotLootBox("bronze", 0);
            return account;
        });
        // The device's side of the same folder: it gets a login token for the account just made,
        // so the game starts with that player.
        var device = new LocalAccount(OpenStorage(Platform.PreferencesFile));
        device.ChangeAccount(server.accounts.IssueLoginToken(account), account.publicId, Age.Adult);
        device.SetFirstShowGdprCmpCompleted();
        OpenStorage("desktop.json").Write(new Value<bool?>("adConsent"), false);

        Storage OpenStorage(string file) => new(new StashkeepStorageDriver(new Preferences(Path.Combine(folder, file)), Console.Error.WriteLine));
    }
}

/// <summary>The runtime calls it in the game's process, before the game's own entry.</summary>
internal static class StartupHook
{
    /// <summary>
    /// The runtime looks for exactly this: a type called StartupHook outside any namespace, with a
    /// static, parameterless Initialize. Renaming or moving either would break the start.
    /// </summary>
    public static void Initialize()
    {
        // or the game's server would inherit it
        Environment.SetEnvironmentVariable("DOTNET_STARTUP_HOOKS", null);
        GameCommand.windowSize = (1280, 720);
        GameCommand.onLaunched += window => Walker.Begin(window, int.Parse(Environment.GetEnvironmentVariable(ScreenTimes.RoundsVariable)!));
    }
}
