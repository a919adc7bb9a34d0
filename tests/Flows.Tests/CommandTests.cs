/*
 * Checks how a cheat line becomes a command: the factory registered for a CommandType parses the
 * text, and the resulting command exposes its typed values through args. The theories cover lines
 * that parse and lines that must be rejected, and the last test feeds each view's default
 * parameters back through the matching factory.
 */
using Client.Cheats;
using Common.DataTypes;
using static Client.Cheats.CommandType;

namespace Flows.Tests;

public class CommandTests
{
    private readonly CheatsMaps _maps = new(new DateTime(2026, 5, 14));

    /// <summary>
    /// Extra spaces, letter case and surplus text after Logout are tolerated. "-1.12:00:00" means
    /// minus one day and twelve hours, hence -1.5 days.
    /// </summary>
    public static TheoryData<CommandType, string, object[]> lines => new()
    {
        { SetClubPoints, "  5   7 ", [5, 7] },
        { WinPvpMatch, "TRUE Forfeit 3 2", [true, MatchFinishReason.Forfeit, 3, 2] },
        { ShiftServerTime, "-1.12:00:00", [TimeSpan.FromDays(-1.5)] },
        { ShiftServerTimeByDays, "-2", [new Command.Days(TimeSpan.FromHours(-48))] },
        { SetServerTime, "18:30:00 02.01.2027", [new DateTime(2027, 1, 2, 18, 30, 0, DateTimeKind.Utc)] },
        { SetSoftCurrency, "5000000000", [5_000_000_000] },
        { Logout, "left over", [] },
    };

    [Theory]
    [MemberData(nameof(lines), DisableDiscoveryEnumeration = true)]
    public void ALineIsReadAsTheCommandsArguments(CommandType type, string line, object[] args) => Assert.Equal(args, _maps.commandFactories[type](line).args);

    /// <summary>
    /// Assert.Throws matches the exact type, so typeof(Exception) does not accept a subclass.
    /// 5000000000 overflows here, though SetSoftCurrency takes it as a long.
    /// </summary>
    [Theory]
    [InlineData(ForceUnlockClub, "", typeof(Exception))]
    [InlineData(SetServerTime, "18:30:00", typeof(Exception))]
    [InlineData(WinPvpMatch, "true forfeit 3 2", typeof(ArgumentException))]
    [InlineData(AddAccountProgressExperience, "5000000000", typeof(OverflowException))]
    [InlineData(ShiftServerTimeByDays, "2000000000", typeof(ArgumentOutOfRangeException))]
    public void ALineThatDoesNotFitThrows(CommandType type, string line, Type exception) => Assert.Throws(exception, () => _maps.commandFactories[type](line));

    [Fact]
    public void EveryCommandButTheAdTakesItsDefaults()
    {
        Assert.Equal([WatchAd], Enum.GetValues<CommandType>().Except(_maps.commandViews.Keys));
        Assert.All(_maps.commandViews, command => _maps.commandFactories[command.Key](string.Join(' ', command.Value.defaultParameters)));
    }
}
