/*
 * Declares the cheats and ties each command type to its button and its action. The constructor
 * registers them one by one through Add, which fills two dictionaries with the same keys: one with
 * the texts for the button, one with a factory that turns typed text into a Command. A Command is
 * later run against a CheatsExecutor, so the actions here do nothing while the table is being
 * built. The order of the calls is the order of the buttons.
 */
using System.Globalization;
using Common.DataTypes;
using static Client.Cheats.CommandType;

namespace Client.Cheats;

/// <summary>All cheats in the order of their buttons: title, button text, default arguments, and what each does.</summary>
public sealed class CheatsMaps
{
    /// <summary>
    /// Keeps the order of insertion, which the button order rests on; the factories are looked up
    /// by key and need no order.
    /// </summary>
    private readonly OrderedDictionary<CommandType, CommandView> _commandViews = [];
    private readonly Dictionary<CommandType, Func<string, Command>> _commandFactories = [];

    /// <summary>
    /// Each action takes the executor first and the typed arguments after it. The parameter types
    /// are written out because Add accepts a plain Delegate, and C# can't infer a lambda's type
    /// from that. To add a cheat, add a CommandType value and one call here.
    /// </summary>
    public CheatsMaps(DateTime today)
    {
        // Goes through the executor rather than the server, since it clears the local account and
        // then asks for a restart.
        Add(Logout, "Logout", "Logout", [], (CheatsExecutor cheats) => cheats.Logout());
        Add(FinishIntroTutorial, "Finish intro tutorial", "Finish intro tutorial", [], (CheatsExecutor cheats) => cheats.FinishIntroTutorial());
        // Restarts on success, as do the intro tutorial, the average player and the login by
        // nickname; on failure the game goes on as it was.
        Add(SetGodMode, "Set God Mode", "Set God Mode", [], (CheatsExecutor cheats) => cheats.SetGoodMode());
        Add(CreateAveragePlayer, "Set Average Player", "Set Average Player", [], (CheatsExecutor cheats) => cheats.SetAveragePlayer());
        // Takes the executor's method, which holds back what the lobby would show; the next cheat
        // calls the server directly and has no such wrapper.
        Add(ForceUnlockClub, "Force unlock Club", "Force unlock club [clubIndex]", ["0"],
            (CheatsExecutor cheats, int clubIndex) => cheats.ForceUnlockClub(clubIndex));
        Add(UnlockNextClub, "Unlock next club", "Unlock next club", [], (CheatsExecutor cheats) => cheats.server.UnlockNextClub());
        // The arguments follow the order of the lambda's parameters: "2 500" stands for club 2 and
        // 500 points.
        Add(SetClubPoints, "Set club points", "Set club [clubIndex] points [points]", ["0", "0"],
            (CheatsExecutor cheats, int clubIndex, int points) => cheats.server.SetClubPoints(clubIndex, points));
        Add(SetCoreParametersBoosterCount, "Set core parameters booster count", "Set core params booster count [boosterKey] [count]", ["boosterKey", "10"],
            (CheatsExecutor cheats, string boosterKey, int count) => cheats.server.SetCoreParametersBoosterCount(boosterKey, count));
        Add(SelectCoreParametersBooster, "Select core parameters booster", "Select core params booster [boosterKey]", ["boosterKey"],
            (CheatsExecutor cheats, string boosterKey) => cheats.server.SelectCoreParametersBooster(boosterKey));
        Add(LoginByNickname, "LoginByNickname", "LoginByNickname [nickname]", ["Guest12345"],
            (CheatsExecutor cheats, string nickname) => cheats.LoginByNickname(nickname));
        // The amounts of both currencies are long, unlike the int counts elsewhere, so values
        // beyond about 2.1 billion fit.
        Add(SetSoftCurrency, "Set soft", "Set soft [amount]", ["1000"], (CheatsExecutor cheats, long amount) => cheats.server.SetSoftCurrencyAmount(amount));
        Add(SetHardCurrency, "Set hard", "Set hard [amount]", ["1000"], (CheatsExecutor cheats, long amount) => cheats.server.SetHardCurrencyAmount(amount));
        Add(UnlockAllCues, "Unlock All Cues", "Unlock All Cues", [], (CheatsExecutor cheats) => cheats.server.UnlockAllCues());
        Add(UnlockCue, "Unlock Cue", "Unlock Cue [cue key]", ["cueKey"], (CheatsExecutor cheats, string cueKey) => cheats.server.UnlockCue(cueKey));
        Add(SetCueProgress, "Set Cue Progress", "Set Cue Progress [cue key] [level index]", ["cueKey", "1"],
            (CheatsExecutor cheats, string cueKey, int levelIndex) => cheats.server.SetCueProgress(cueKey, levelIndex));
        Add(AddCuePoints, "Add Cue Points", "Add Cue Points [cue key] [count]", ["cueKey", "1"],
            (CheatsExecutor cheats, string cueKey, int pointsCount) => cheats.server.AddCuePoints(cueKey, pointsCount));
        Add(AddSlotLootBox, "Add Slot LootBox", "Add Slot LootBox [lootbox key] [club index]", ["SlotBronze", "0"],
            (CheatsExecutor cheats, string rewardPresetKey, int clubIndex) => cheats.server.AddSlotLootBox(rewardPresetKey, clubIndex));
        // Reveal waits for the opening and then queues the good it returned, so that the lobby
        // shows the contents. A direct call to the server would leave the result unused here.
        Add(OpenLootBox, "Open LootBox At Current Club", "Open LootBox [lootbox key]", ["LootBoxBronze"],
            (CheatsExecutor cheats, string lootBoxKey) => cheats.Reveal(cheats.server.OpenLootBox(lootBoxKey)));
        // Differs from the one above by the club index, which is passed on instead of being left
        // to the server.
        Add(OpenLootBoxAt, "Open LootBox At", "Open LootBox At [lootbox key] [club index]", ["LootBoxBronze", "0"],
            (CheatsExecutor cheats, string lootBoxKey, int clubIndex) => cheats.Reveal(cheats.server.OpenLootBoxAt(lootBoxKey, clubIndex)));
        Add(UnlockAssistant, "Unlock Assistant", "Unlock Assistant [assistant key]", ["assistantKey"],
            (CheatsExecutor cheats, string assistantKey) => cheats.server.UnlockAssistant(assistantKey));
        Add(AddAssistantPoints, "Add Assistant Points", "Add Assistant Points [assistant key] [count]", ["assistantKey", "100"],
            (CheatsExecutor cheats, string assistantKey, int pointsCount) => cheats.server.AddAssistantPoints(assistantKey, pointsCount));
        Add(ConsumeAssistantEnergy, "Consume Assistant Energy", "Consume Assistant Energy [assistant key]", ["assistantKey"],
            (CheatsExecutor cheats, string assistantKey) => cheats.server.ConsumeAssistantEnergy(assistantKey));
        Add(UnlockReaction, "Unlock Reaction", "Unlock Reaction [reaction key]", ["reactionKey"],
            (CheatsExecutor cheats, string reactionKey) => cheats.server.UnlockReaction(reactionKey));
        // The executor is ignored because WinMatch is static and acts on the running
        // Billiard8Pool, not on the match held by the lobby.
        Add(WinMatch, "Win Legacy match", "Win Legacy match [true/false]", ["true"], (CheatsExecutor _, bool winMatch) => CheatsExecutor.WinMatch(winMatch));
        // Acts on the connected match that the lobby holds. With the default 0 attempts no history
        // is sent, so to send pocketed balls the attempts must be other than 0.
        Add(WinPvpMatch, "Win pvp match", "Win pvp match [true/false] [MatchFinishReason] [attempts] [pocketedBalls]", ["true", "Default", "0", "0"],
            (CheatsExecutor cheats, bool winMatch, MatchFinishReason reason, int attempts, int pocketedBalls) =>
                cheats.ForcedFinishMatch(winMatch, reason, attempts, pocketedBalls));
        // One of the two actions here that return no operation, the other being the FPS display;
        // this one throws as soon as it runs.
        Add(Crash, "Crash", "Crash [message]", ["Test_crash"], (CheatsExecutor _, string message) => CheatsExecutor.Crash(message));
        // Needs no arguments and no server: it queues a set of sample goods for the lobby to show.
        Add(ApplyGoods, "ApplyGoods", "ApplyGoods", [], (CheatsExecutor cheats) => cheats.ApplyGoods());
        // The default is the given day in the pattern that Command defines. The invariant culture
        // keeps the separators the same on devices with other regional settings, where a colon
        // might be written as another sign.
        Add(SetServerTime, "Set server time", "Set server time [HH:mm:ss dd.MM.yyyy]", [today.ToString(Command.TimePattern, CultureInfo.InvariantCulture)],
            (CheatsExecutor cheats, DateTime dateTime) => cheats.server.SetServerTime(dateTime));
        // Days come before the dot: "0.01:00:00" is one hour forward, and "-0.01:00:00" one hour
        // back.
        Add(ShiftServerTime, "Shift server by time", "Shift server by time [(-)d.HH:mm:ss]", ["0.01:00:00"],
            (CheatsExecutor cheats, TimeSpan timeOffset) => cheats.server.ShiftServerTime(timeOffset));
        // Ends in the same request as the cheat above. The Days type lets a bare number stand for
        // days, so "1" needs no full time span.
        Add(ShiftServerTimeByDays, "Shift server time by days", "Shift server time on days [(-)daysCount]", ["1"],
            (CheatsExecutor cheats, Command.Days days) => cheats.server.ShiftServerTime(days.timeOffset));
        // Sets the offset to zero outright, where the two cheats above shift the time by an
        // amount.
        Add(ResetServerTime, "Reset server time", "Reset server time", [], (CheatsExecutor cheats) => cheats.server.SetServerTimeOffset(TimeSpan.Zero));
        Add(AddSeasonTokens, "Add season tokens", "Add season tokens [count]", ["10"],
            (CheatsExecutor cheats, int count) => cheats.server.AddSeasonTokens(count));
        Add(AddAccountProgressExperience, "Account Progress > Add Experience", "Account Progress > Add Experience [experienceToAdd]", ["100"],
            (CheatsExecutor cheats, int experienceToAdd) => cheats.server.AddAccountProgressExperience(experienceToAdd));
        Add(ResetAccountProgress, "Account Progress > Reset", "Account Progress > Reset", [],
            (CheatsExecutor cheats) => cheats.server.ResetAccountProgress());
        // The level stays a string and goes to the server as typed; nothing is parsed into a
        // number here.
        Add(PveSetEpisodesProgress, "PVE Set Episodes Progress", "PVE Set Episodes Progress [rawTotalLevel]", ["rawTotalLevel"],
            (CheatsExecutor cheats, string rawTotalLevel) => cheats.server.PveSetEpisodesProgress(rawTotalLevel));
        // The range of 0 to 3 is told by the button text; the number itself is passed on as typed.
        Add(PveSetWinStreakBonus, "PVE Set Assistant Gift", "PVE Set Assistant Gift [streak 0-3]", ["0"],
            (CheatsExecutor cheats, int streak) => cheats.server.PveSetWinStreakBonus(streak));
        // The default "0.00:30:00" is half an hour. The three boosters and the energy below use
        // the same form, and differ in the server method that they call.
        Add(PveExtraHitsFreePeriodBoosterAddDuration, "PVE Extra Hits Booster - Free Period - Add Duration",
            "PVE Extra Hits Booster - Free Period - Add Duration [duration]", ["0.00:30:00"],
            (CheatsExecutor cheats, TimeSpan duration) => cheats.server.PveExtraHitsFreePeriodBoosterAddDuration(duration));
        Add(PveBallRemovalFreePeriodBoosterAddDuration, "PVE Ball Removal Booster - Free Period - Add Duration",
            "PVE Ball Removal Booster - Free Period - Add Duration [duration]", ["0.00:30:00"],
            (CheatsExecutor cheats, TimeSpan duration) => cheats.server.PveBallRemovalFreePeriodBoosterAddDuration(duration));
        Add(PveExtraAccuracyFreePeriodBoosterAddDuration, "PVE Extra Accuracy Booster - Free Period - Add Duration",
            "PVE Extra Accuracy Booster - Free Period - Add Duration [duration]", ["0.00:30:00"],
            (CheatsExecutor cheats, TimeSpan duration) => cheats.server.PveExtraAccuracyFreePeriodBoosterAddDuration(duration));
        Add(PveEnergyFreePeriodAddDuration, "PVE Energy - Free Period - Add Duration", "PVE Energy - Free Period - Add Duration [duration]", ["0.00:30:00"],
            (CheatsExecutor cheats, TimeSpan duration) => cheats.server.PveEnergyFreePeriodAddDuration(duration));
        Add(PveEpisodeBallsCollectionsUnlockBall, "PVE Episode Balls Collections - Unlock Ball",
            "PVE Episode Balls Collections - Unlock Ball [ballKey]", ["ballKey"],
            (CheatsExecutor cheats, string ballKey) => cheats.server.PveEpisodeBallsCollectionsUnlockBall(ballKey));
        // The time span is the delay handed to the server, thirty seconds by default.
        Add(TestRpc, "Execute RPC", "Execute RPC in [(-)d.HH:mm:ss]", ["0.00:00:30"],
            (CheatsExecutor cheats, TimeSpan executionTime) => cheats.server.ExecuteTestRpc(executionTime));
        // Handled by the overlay on the device, with no request and no outcome to report.
        Add(ShowFPS, "Show FPS", "Show FPS", [], (CheatsExecutor cheats) => cheats.ShowFPS());
        Add(AdMerraDebugger, "AdMerra Debugger", "AdMerra Debugger", [], (CheatsExecutor cheats) => cheats.ShowAdMerraDebugger());
        // The event key comes first in this and the next two cheats; the second argument is a
        // number of points, a count or a crown's key.
        Add(AddVipBrawlProgress, "Add VipBrawl Progress", "Add VipBrawl Progress [EventKey] [Points]", ["Event01", "1"],
            (CheatsExecutor cheats, string eventKey, int points) => cheats.server.AddVipBrawlProgress(eventKey, points));
        Add(RefreshVipBrawlStats, "Request VipBrawl Stats", "Request VipBrawl Stats [EventKey] [Count]", ["Event01", "1"],
            (CheatsExecutor cheats, string eventKey, int count) => cheats.server.RequestVipBrawlStats(eventKey, count));
        Add(AddVipBrawlCrown, "Add VipBrawl Crown", "Add VipBrawl Crown [EventKey] [CrownKey]", ["Event01", "Crown_Diamond"],
            (CheatsExecutor cheats, string eventKey, string crownKey) => cheats.server.AddVipBrawlCrown(eventKey, crownKey));
        // The key is a string, so the "0" is a name to look up and not a number.
        Add(LeaguePlayerRegister, "Leagues Player register", "Leagues Player register", ["0"],
            (CheatsExecutor cheats, string scheduleKey) => cheats.server.LeaguesRegisterPlayer(scheduleKey));
        Add(LeaguePlayerAddProgress, "Leagues Player add progress", "Add league progress", ["0 100"],
            (CheatsExecutor cheats, string scheduleKey, long pointsDelta) => cheats.server.LeaguesAddPlayerProgress(scheduleKey, pointsDelta));
    }

    /// <summary>
    /// Enumerating it gives the views in the order of the calls in the constructor.
    /// </summary>
    public IReadOnlyDictionary<CommandType, CommandView> commandViews => _commandViews;

    /// <summary>Each throws if the text doesn't fit its command.</summary>
    public IReadOnlyDictionary<CommandType, Func<string, Command>> commandFactories => _commandFactories;

    /// <summary>
    /// Registers one cheat in both dictionaries, which keeps their keys equal: whoever finds a view
    /// also finds a factory.
    /// </summary>
    private void Add(CommandType type, string title, string buttonText, string[] defaultParameters, Delegate run)
    {
        // Adding a type twice throws here, so a duplicate shows up as soon as the table is built.
        _commandViews.Add(type, new(title, buttonText, defaultParameters));
        // The delegate is stored as it is, and each text makes a new Command. The text is checked
        // then, not here, so a default that doesn't fit its action isn't noticed during
        // construction.
        _commandFactories.Add(type, text => new Command(run, text));
    }
}
