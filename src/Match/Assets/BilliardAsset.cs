/*
 * Assembles the settings of the pool game: physics, racks, bots, ball views, timings and highlight
 * colours. Create takes parts from TableAsset, ClubTablesAsset and BotAsset and has the practice
 * rack built here. The lists by club hold one entry for each club, counted from 0, so a club's
 * number is its index in them.
 */
using System.Numerics;
using Art.Clubs;
using Common.Core.Helpers;
using Common.DataTypes;
using Orvex;

namespace Common.Core.Configuration.Assets;

internal static class BilliardAsset
{
    /// <summary>
    /// Follows the number of club looks, so one more look lengthens each list by club.
    /// ClubTablesAsset and BotAsset then have to answer for the new index too.
    /// </summary>
    public const int ClubsCount = ClubLook.Count;

    public static BilliardConfig Create()
    {
        // Made once and repeated below, so the clubs all start from the same rack.
        var rack = TableAsset.CreateRack();
        return new BilliardConfig
        {
            physicsConfig = TableAsset.CreatePhysics(),
            ballPositionsConfigPractice = CreatePracticeRack(),
            practiceCueBallId = "0",
            practiceOtherBallIds = [.. Enumerable.Range(1, 15).Select(number => $"{number}")],
            clubMatchBallPositionsByClub = [.. Enumerable.Repeat(rack, ClubsCount)],
            ball8FallModeByClub = [.. Enumerable.Range(0, ClubsCount).Select(ClubTablesAsset.IsEasy)],
            autoAimAvailableByClub = [.. Enumerable.Range(0, ClubsCount).Select(ClubTablesAsset.IsEasy)],
            playersAiConfigs = [.. Enumerable.Range(0, ClubsCount).Select(club => BotAsset.Create(useHardHits: !ClubTablesAsset.IsEasy(club)))],
            autoAimAiConfig = BotAsset.Create(),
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

    private static BallPositionsConfig CreatePracticeRack()
    {
        var rack = new BallPositionsConfig
        {
            ballsRadius = BilliardHelpers.BallRadius,
            randomPosition = 0.00005f,
            // so little that every stripe and number is seen
            randomRotation = new Vector3(18, 180, 18),
            balls = [new() { position = new(-0.7f, 0) }],
        };
        // Five rows hold 1 + 2 + 3 + 4 + 5 = 15 balls, as many as the practice ids "1" to "15";
        // the cue ball set above makes 16.
        rack.AddPyramid(5, BilliardHelpers.BallRadius, new Vector2(0.635f, 0), Vector2.UnitX);
        return rack;
    }
}
