/*
 * Checks the eight-ball rules on described shots, without a table or physics. A Shot says what was
 * touched first and what fell; Judge turns it into a Verdict with the fall, the group won, the
 * turn and the fate of the 8-ball. The cases stand in two tables, for shots that are judged alike
 * everywhere and for 8-balls that cost less on tables for beginners, and small helpers build both
 * shots and verdicts.
 */
using Client.Core.Rules;
using Common.DataTypes;
using static Common.DataTypes.BallType;
using static Common.DataTypes.PlayerBallsTargets;

namespace Rules.Tests.EightBall;

public class RulesTests
{
    /// <summary>
    /// Both static imports have a Ball8, so the bare name would be ambiguous. These constants hide
    /// the imported names, and being constants they can stand in attributes.
    /// </summary>
    private const BallType Ball8 = BallType.Ball8;
    /// <summary>
    /// The target of a player while the groups are not yet shared out.
    /// </summary>
    private const PlayerBallsTargets Open = PlayerBallsTargets.None;
    private const PlayerBallsTargets Ball8Target = PlayerBallsTargets.Ball8;

    /// <summary>
    /// No foul, and the same player goes on; nothing has to be set for that.
    /// </summary>
    private static readonly Verdict _playsOn = new();
    /// <summary>
    /// The turn passes without a foul, so fall stays at its default.
    /// </summary>
    private static readonly Verdict _missed = new() { passesTurn = true };
    /// <summary>
    /// A win doesn't pass the turn.
    /// </summary>
    private static readonly Verdict _won = new() { ball8 = Ball8Outcome.Win, finishReason = MatchFinishReason.Default };

    /// <summary>Whose outcome doesn't depend on what an early 8-ball costs.</summary>
    public static TheoryData<string, Shot, Verdict> shots => new()
    {
        { "the break pots a ball of each group", Break(Ball1, Ball1, Ball9), _playsOn },
        { "the break pots solids only: groups stay open", Break(Ball1, Ball1, Ball2), _playsOn },
        { "the break pots nothing", Break(Ball1), _missed },
        { "the break misses the rack", new Shot { isBreak = true }, Foul(FallReason.BallsDidNotCollide) },
        { "the break pots the cue ball too", Break(Ball1, Ball3, CueBall), Foul(FallReason.CueBallPocketed) },

        { "open table: the first solid decides", Played(Open, Ball2, Ball2), _playsOn with { group = Solids } },
        { "open table: two stripes decide", Played(Open, Ball2, Ball12, Ball9), _playsOn with { group = Stripes } },
        { "open table: two solids, then a stripe, decide nothing", Played(Open, Ball2, Ball2, Ball3, Ball9), _playsOn },
        { "open table: the 8-ball may not be touched first", Played(Open, Ball8, Ball2), Foul(FallReason.WrongBallTypeInFirstCollision) },
        { "open table: a foul decides nothing", Played(Open, Ball2, Ball2, CueBall), Foul(FallReason.CueBallPocketed) },
        { "open table: nothing falls", Played(Open, Ball2), _missed },

        { "own ball potted", Played(Solids, Ball2, Ball5), _playsOn },
        { "own ball and one of the other's potted", Played(Solids, Ball2, Ball9, Ball5), _playsOn },
        { "only the other's ball potted", Played(Solids, Ball2, Ball9), _missed },
        { "the other's ball touched first", Played(Stripes, Ball2, Ball9), Foul(FallReason.WrongBallTypeInFirstCollision) },
        { "the 8-ball touched first too early", Played(Stripes, Ball8, Ball9), Foul(FallReason.WrongBallTypeInFirstCollision) },
        { "nothing touched", new Shot { target = Stripes }, Foul(FallReason.BallsDidNotCollide) },
        { "the cue ball alone potted", Played(Stripes, Ball9, CueBall), Foul(FallReason.CueBallPocketed) },

        { "called pocket: the ball falls into it", Called(Solids, [Ball3], Ball3), _playsOn },
        { "called pocket: the ball falls into another", Called(Solids, [], Ball3), Foul(FallReason.WrongPocket) },
        { "called pocket: one ball falls into it, one into another", Called(Solids, [Ball3], Ball4, Ball3), _playsOn },
        { "called pocket: only the other's ball falls into it", Called(Solids, [Ball9], Ball9), _missed },

        { "the last 8-ball potted", Played(Ball8Target, Ball8, Ball8), _won },
        { "the last 8-ball potted in the called pocket", Called(Ball8Target, [Ball8], Ball8), _won },
        { "the last 8-ball potted together with the other's ball", Played(Ball8Target, Ball8, Ball9, Ball8), _won },
        { "the last 8-ball missed", Played(Ball8Target, Ball8), _missed },
        { "going for the 8-ball, another touched first", Played(Ball8Target, Ball9), Foul(FallReason.WrongBallTypeInFirstCollision) },

        { "the time ran out", new Shot { target = Solids, isTimedOut = true }, Foul(FallReason.TimeOut) },
    };

    /// <summary>An 8-ball that falls too early or badly: what it costs as a rule, and on tables for beginners.</summary>
    public static TheoryData<string, Shot, Verdict, Verdict> badEights => new()
    {
        { "on the break", Break(Ball1, Ball8), PutBack(_missed), PutBack(Foul(FallReason.Ball8Pocketed)) },
        {
            "on the break with the cue ball", Break(Ball1, Ball8, CueBall),
            PutBack(Foul(FallReason.CueBallPocketed)), PutBack(Foul(FallReason.Ball8Pocketed))
        },
        {
            "on the open table", Played(Open, Ball1, Ball1, Ball8),
            Lost(_playsOn, MatchFinishReason.EightBallPocketed), PutBack(Foul(FallReason.Ball8Pocketed))
        },
        {
            "before the last stripe", Played(Stripes, Ball9, Ball8),
            Lost(_missed, MatchFinishReason.EightBallPocketed), PutBack(Foul(FallReason.Ball8Pocketed))
        },
        {
            "before the last stripe, with the cue ball", Played(Stripes, Ball9, Ball8, CueBall),
            Lost(Foul(FallReason.CueBallPocketed), MatchFinishReason.EightAndCueBallPocketed), PutBack(Foul(FallReason.Ball8Pocketed))
        },
        {
            "last, with the cue ball", Played(Ball8Target, Ball8, Ball8, CueBall),
            Lost(Foul(FallReason.Ball8AndCueBallPocketed), MatchFinishReason.EightAndCueBallPocketedLastHit),
            PutBack(Foul(FallReason.Ball8AndCueBallPocketed))
        },
        {
            "last, in another pocket than the called one", Called(Ball8Target, [], Ball8),
            Lost(Foul(FallReason.WrongPocket), MatchFinishReason.EightBallPocketedWrongPocketLastHit), PutBack(Foul(FallReason.WrongPocket))
        },
        {
            "last, after another ball was touched first", Played(Ball8Target, Ball9, Ball8),
            Lost(Foul(FallReason.WrongBallTypeInFirstCollision), MatchFinishReason.EightBallPocketedWrongPocketLastHit),
            PutBack(Foul(FallReason.WrongBallTypeInFirstCollision))
        },
    };

    /// <summary>
    /// On the open table the group comes from what fell, not from what was touched first: touching
    /// ball 2 and potting 12 and 9 gives stripes. It takes a shot after the break, without a foul,
    /// whose fallen balls are all of one group; a mixture leaves the table open but keeps the turn.
    /// Once groups are set, one own ball down is enough to play on.
    /// </summary>
    [Theory]
    [MemberData(nameof(shots))]
    public void ShotIsJudged(string situation, Shot shot, Verdict expected)
    {
        // The situation goes into the compared pair so that a failure names the case. Both rule
        // sets must give the same verdict here.
        Assert.Equal((situation, expected), (situation, new EightBallRules(false).Judge(shot)));
        Assert.Equal((situation, expected), (situation, new EightBallRules(true).Judge(shot)));
    }

    /// <summary>
    /// As a rule an 8-ball that falls early or badly loses the match, except on the break, where it
    /// is put back. For beginners it is put back each time and counts as a foul. While their own
    /// balls are left, that foul is Ball8Pocketed even if the cue ball fell too; on the last 8-ball
    /// the more exact reason stays.
    /// </summary>
    [Theory]
    [MemberData(nameof(badEights))]
    public void BadEightIsJudged(string situation, Shot shot, Verdict expected, Verdict expectedForBeginners)
    {
        // A loss keeps what else was judged. On the open table the potted solid still leaves the
        // turn with the player, so that verdict has neither a foul nor a pass, and no group is
        // given.
        Assert.Equal((situation, expected), (situation, new EightBallRules(false).Judge(shot)));
        Assert.Equal((situation, expectedForBeginners), (situation, new EightBallRules(true).Judge(shot)));
    }

    /// <summary>
    /// The announced reason can differ from the fall itself. When the 8-ball falls too early
    /// together with the cue ball, the verdict's fall is the cue ball's, but players are told of
    /// the 8-ball, which cost them the match. On the last 8-ball the two reasons agree.
    /// </summary>
    [Theory]
    [InlineData(Solids, FallReason.Ball8Pocketed, Ball8, CueBall)]
    [InlineData(Ball8Target, FallReason.Ball8AndCueBallPocketed, Ball8, CueBall)]
    [InlineData(Ball8Target, FallReason.WrongPocket, Ball8)]
    public void PlayersReadWhatLostTheEight(PlayerBallsTargets target, FallReason expected, params BallType[] pocketed) =>
        Assert.Equal(expected, new EightBallRules(false).Judge(Called(target, [], pocketed)).announcedFall);

    /// <summary>
    /// A player moves on to the 8-ball when no ball of their group is left: with 8 and 9 on the
    /// table that holds for solids, with 8 and 7 for stripes. An open table stays open while any
    /// other ball lies there, and only a lone 8-ball ends it.
    /// </summary>
    [Theory]
    [InlineData(Solids, new[] { Ball8, Ball9 }, Ball8Target)]
    [InlineData(Solids, new[] { Ball8, Ball7 }, Solids)]
    [InlineData(Stripes, new[] { Ball8, Ball7 }, Ball8Target)]
    [InlineData(Open, new[] { Ball8, Ball7 }, Open)]
    [InlineData(Open, new[] { Ball8 }, Ball8Target)]
    public void PlayerWithoutBallsGoesForTheEight(PlayerBallsTargets target, BallType[] ballsOnTable, PlayerBallsTargets expected) =>
        Assert.Equal(expected, EightBallRules.GetNextTarget(target, ballsOnTable));

    /// <summary>
    /// With Ball8 a pocket is called only by a player who goes for the 8-ball. With All it is
    /// called once the player has a target, so not on the open table.
    /// </summary>
    [Theory]
    [InlineData(CallingPocketType.None, Ball8Target, false)]
    [InlineData(CallingPocketType.Ball8, Solids, false)]
    [InlineData(CallingPocketType.Ball8, Ball8Target, true)]
    [InlineData(CallingPocketType.All, Open, false)]
    [InlineData(CallingPocketType.All, Solids, true)]
    public void PocketIsCalledWhereTheClubAsksForIt(CallingPocketType type, PlayerBallsTargets target, bool expected) =>
        Assert.Equal(expected, EightBallRules.NeedCallPocket(type, target));

    /// <summary>
    /// Sets no target, as the groups are still open on the break.
    /// </summary>
    private static Shot Break(BallType firstTouched, params BallType[] pocketed) =>
        new() { isBreak = true, firstTouched = firstTouched, pocketed = pocketed };

    /// <summary>
    /// Leaves pocketedAsCalled unset, which means that no pocket was called and any pocket will do.
    /// </summary>
    private static Shot Played(PlayerBallsTargets target, BallType firstTouched, params BallType[] pocketed) =>
        new() { target = target, firstTouched = firstTouched, pocketed = pocketed };

    /// <summary>
    /// Here an empty pocketedAsCalled differs from an unset one: a pocket was called and nothing
    /// fell into it, so potting an own ball elsewhere is a foul. Balls in it must be listed in
    /// pocketed as well.
    /// </summary>
    private static Shot Called(PlayerBallsTargets target, BallType[] pocketedAsCalled, params BallType[] pocketed) => new()
    {
        target = target,
        firstTouched = target == Ball8Target ? Ball8 : Ball1,
        pocketed = pocketed,
        pocketedAsCalled = pocketedAsCalled,
    };

    /// <summary>
    /// Each foul passes the turn, whatever its reason.
    /// </summary>
    private static Verdict Foul(FallReason reason) => new() { fall = reason, passesTurn = true };

    /// <summary>
    /// Changes only the fate of the 8-ball; the foul and the turn stay as given, so a break that
    /// pots the 8-ball can be a plain miss.
    /// </summary>
    private static Verdict PutBack(Verdict verdict) => verdict with { ball8 = Ball8Outcome.PutBack };

    /// <summary>
    /// Keeps the fall and the turn of the given verdict, so a test states both what was wrong with
    /// the shot and how the match ended.
    /// </summary>
    private static Verdict Lost(Verdict verdict, MatchFinishReason reason) =>
        verdict with { ball8 = Ball8Outcome.Loss, finishReason = reason };
}
