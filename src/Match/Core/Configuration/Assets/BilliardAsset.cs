/*
 * Builds the settings of a match in code, from physics and racks to the distances for taps. Create
 * makes one club rack and one bot and repeats them for the clubs, while the per-club switches are
 * computed from the club's index. CreateRack and CreatePracticeRack place the balls at the same
 * points, but through different config types.
 */
using System.Numerics;
using Common.Core.Billiard.Config.BallPositions;
using Common.Core.Helpers;
using Common.DataTypes;
using Orvex;

namespace Common.Core.Configuration.Assets;

internal static class BilliardAsset
{
    /// <summary>
    /// Length of each per-club array in Create, so club indexes run from 0 to 11.
    /// </summary>
    public const int ClubsCount = 12;

    // clubs for beginners: help with aiming, and no match lost by an early 8-ball
    private const int EasyClubsCount = 2;

    public static BilliardConfig Create()
    {
        // Enumerable.Repeat hands out this one instance, so a change to it would reach all clubs.
        // The bot is shared likewise, and serves the automatic aim as well.
        var rack = CreateRack();
        var bot = BotAsset.Create();
        return new BilliardConfig
        {
            physicsConfig = new PhysicsConfig
            {
                linearDamping = 1.96f,
                angularDamping = 0.0039f,
                angularDampingSpin = 0.012f,
                ballBallRecoveryFactor = 0.97f,
                ballFrozenBallRecoveryFactor = 0.9f,
                ballWallRecoveryFactor = 0.8f,
                sleepVelocityTreshold = 0.012f,
                wallFriction = 0.16f,
                timeStep = 1f / 256,
                maxSubSteps = 64,
                maxSpeed = 14,
                maxBallRadius = BilliardHelpers.BallRadius,
            },
            ballPositionsConfigPractice = CreatePracticeRack(),
            practiceCueBallId = "0",
            practiceOtherBallIds = [.. Enumerable.Range(1, 15).Select(number => $"{number}")],
            clubMatchBallPositionsByClub = [.. Enumerable.Repeat(rack, ClubsCount)],
            ball8FallModeByClub = [.. Enumerable.Range(0, ClubsCount).Select(club => club < EasyClubsCount)],
            autoAimAvailableByClub = [.. Enumerable.Range(0, ClubsCount).Select(club => club < EasyClubsCount)],
            playersAiConfigs = [.. Enumerable.Repeat(bot, ClubsCount)],
            autoAimAiConfig = bot,
            ballConfigs =
            [
                .. Enum.GetValues<BallType>().Select(type => new Pool8BallConfig { type = type, viewId = $"{(int)type}" }),
            ],
            controlMaxTimeSeconds = 30,
            pausedGameSimulationTimeSeconds = 5,
            maxDistanceToBallForAimByClick = 0.06f,
            maxDistanceToPocketForCallByClick = 0.15f,
            hitAnimationTimings = new() { predictAfterHitDelay = 0.3f, cueHitDelay = 0.15f },
            ballDragConfig = new() { dragControlRadius = 0.085f },
            pocketsHighlight = new() { localPlayerColor = Color.Hex(0x5FE0B0), opponentColor = Color.Hex(0xFF5B52) },
            rackBrokenCheck = new() { breakRackHitTargetBallsCount = 5, breakRackHitMoveMagnitudeThreshold = 0.0285f },
        };
    }

    /// <summary>The cue ball, then the pyramid from its apex, with a hair between the balls.</summary>
    private static BasePositionsConfig CreateRack()
    {
        // The cue ball stays first and the apex second, since positions are matched to balls by
        // their order.
        var positions = new List<Vector2> { new(-0.7f, 0) };
        // Row r holds r + 1 balls, so five rows give 15, and 16 with the cue ball.
        for (var row = 0; row < 5; row++)
        {
            // Steps of two keep each row centred on the long axis: row 2 gives -2, 0 and 2, so y
            // is -0.05871, 0 and 0.05871. The row distance of 0.050844 is 0.029355 times the root
            // of 3, which puts neighbours in adjacent rows 0.05871 apart as well.
            for (var column = -row; column <= row; column += 2)
                positions.Add(new Vector2(0.635f + 0.050844f * row, 0.029355f * column));
        }
        var fixedRack = new FixedPositionsConfig(BilliardHelpers.BallRadius, [.. positions]) { name = "ClubRack" };
        return new RandomShiftPositionsConfig(fixedRack, RandomShiftPositionsConfig.PositionShiftType.AxisAsymmetry16Pyramid,
            0.0001f, 0.0004f, [0]) { name = "ShiftedClubRack" };
    }

    private static BallPositionsConfig CreatePracticeRack()
    {
        var rack = new BallPositionsConfig
        {
            ballsRadius = BilliardHelpers.BallRadius,
            randomPosition = 0.0003f,
            randomRotation = new Vector3(180),
            balls = [new() { position = new(-0.7f, 0) }],
        };
        // Has to follow the initializer, because it appends to balls: the cue ball keeps index 0
        // and the pyramid takes 1 to 15. The direction along x makes the rows recede from the cue
        // ball.
        rack.AddPyramid(5, 0.029355f, new Vector2(0.635f, 0), Vector2.UnitX);
        return rack;
    }
}
