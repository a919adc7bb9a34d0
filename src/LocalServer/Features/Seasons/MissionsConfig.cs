/*
 * Holds the settings for missions and the rules that tie kinds, difficulties and tokens together.
 * Targets are keyed by kind, and FindKind turns such a key into the class that MissionDraw
 * creates. Check runs over the loaded content and guards what the drawing and booking code takes
 * for granted.
 */
using Common.DataTypes;
using static Common.GameplayProtocols.Player.Missions.ServerContext;

namespace LocalServer.Features;

/// <param name="week">What each week of a season brings.</param>
/// <param name="movesLimit">Of the wins that count as quick.</param>
/// <param name="targets">By the name of the kind, which is also its type for the client.</param>
[ContentFile("Server/Missions")]
public sealed record MissionsConfig(
    int dailyCount, TimeSpan dailyInterval, int swapsPerDay, MissionsConfig.Grades tokens, MissionsConfig.Slot[] week, int movesLimit,
    Dictionary<string, MissionsConfig.Grades> targets) : IChecked
{
    /// <summary>
    /// "WinMatches" gives the nested class WinMatchesClientMission; an unknown name gives null.
    /// </summary>
    public static Type? FindKind(string type) => typeof(Wire.Missions.ServerContext).GetNestedType($"{type}ClientMission");

    /// <summary>
    /// A mission doesn't store its difficulty, so it is worked out from pool and tokens. With 10
    /// for normal and 20 for hard, a season mission of 20 is hard and one of 10 normal.
    /// </summary>
    public MissionDifficulty GetDifficulty(BaseClientMission mission) =>
        mission.pool == MissionPool.Daily ? MissionDifficulty.Daily : mission.tokens >= tokens.hard ? MissionDifficulty.Hard : MissionDifficulty.Normal;

    /// <summary>
    /// Slots are records and compare by value, so a new one matches those of the week with equal
    /// difficulty and pass flag.
    /// </summary>
    public UnknownMissions DescribeUnknown() => new()
    {
        dailyMissionTokens = tokens.daily,
        normalMissionTokens = tokens.normal,
        hardMissionTokens = tokens.hard,
        normalFreeMissions = week.Count(new Slot(MissionDifficulty.Normal)),
        hardFreeMissions = week.Count(new Slot(MissionDifficulty.Hard)),
        normalPassMissions = week.Count(new Slot(MissionDifficulty.Normal, isPass: true)),
        hardPassMissions = week.Count(new Slot(MissionDifficulty.Hard, isPass: true))
    };

    public void Check(Content content)
    {
        // The interval is a divisor in Missions.AddDaily, and GetDifficulty can only tell hard
        // from normal if hard pays more.
        Content.Require(dailyCount > 0 && dailyInterval > TimeSpan.Zero && tokens.daily > 0 && tokens.normal > 0 && tokens.normal < tokens.hard);
        // It would land in the daily pool and take up room there.
        Content.Require(week.All(slot => slot.difficulty != MissionDifficulty.Daily), "a week brings no daily mission");
        Content.Require(targets.Keys.All(type => FindKind(type) is { IsAbstract: false }), "each kind of mission is known");
        // MissionDraw accepts this kind without conditions, so a draw of any difficulty finds at
        // least one.
        Content.Require(targets.GetValueOrDefault("WinMatches") is { daily: > 0, normal: > 0, hard: > 0 }, "there is a kind that anybody can do");
    }

    /// <summary>A kind is not drawn where its target is 0.</summary>
    public sealed record Grades(int daily, int normal, int hard)
    {
        public int Get(MissionDifficulty difficulty) => difficulty switch { MissionDifficulty.Daily => daily, MissionDifficulty.Normal => normal, _ => hard };
    }

    public sealed record Slot(MissionDifficulty difficulty, bool isPass = false);
}
