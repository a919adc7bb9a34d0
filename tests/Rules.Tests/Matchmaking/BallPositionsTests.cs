/*
 * Checks the geometry of the racks and that the shipped rack configs agree with the rack built in
 * code. The first two tests draw a hundred racks each, because the shifts are random; the
 * generator has a fixed seed, so a failure can be repeated. The last test loads the configs and
 * compares them with the unshifted base of the played rack.
 */
using System.Numerics;
using Common.Core.Configuration.Assets;
using Common.Matchmaking.Configs.BallPositions;
using Orvex;
using QuarnMobile.FileSystemDriver.OrvexResources;
using Quelnum;
using ShiftType = Common.Core.Billiard.Config.BallPositions.RandomShiftPositionsConfig.PositionShiftType;

namespace Common.Matchmaking.Configs;

using FixedPositionsConfig = Core.Billiard.Config.BallPositions.FixedPositionsConfig;
using RandomShiftPositionsConfig = Core.Billiard.Config.BallPositions.RandomShiftPositionsConfig;

public class BallPositionsTests
{
    private readonly RandomNumbers _random = new(new Random(1));

    [Fact]
    public void RackedBallsTouchAndHardlyOverlap()
    {
        var rack = TableAsset.CreateRack();
        for (var i = 0; i < 100; i++)
        {
            var positions = rack.GetPositions(_random);
            Assert.Equal(new Vector2(-0.7f, 0), positions[0]);
            foreach (var ball in positions[1..])
            {
                // Touching balls have centres two radii apart, so the difference should be zero
                // give or take the small random shift.
                var nearest = positions.Where(other => other != ball).Min(other => Vector2.Distance(ball, other));
                Assert.InRange(nearest - 2 * rack.GetRadius(), -0.00015f, 0.00015f);
            }
        }
    }

    [Theory]
    [InlineData(ShiftType.Circle)]
    [InlineData(ShiftType.AxisAsymmetry16Pyramid)]
    public void BallsShiftWithinTheLimits(ShiftType type)
    {
        // With all base positions at zero, a returned position is the shift itself and its length
        // can be tested directly. The longest one allowed is 2 along both axes, about 2.828.
        var positions = new Vector2[16];
        var rack = new RandomShiftPositionsConfig(new FixedPositionsConfig(0.03f, positions), type, 1, 2, [0, 5]);
        for (var i = 0; i < 100; i++)
        {
            var shifted = rack.GetPositions(_random);
            Assert.Equal(Vector2.Zero, shifted[0]);
            Assert.Equal(Vector2.Zero, shifted[5]);
            // 2 along each axis or in any direction
            Assert.All(shifted.Where((_, index) => index is not (0 or 5)), shift => Assert.InRange(shift.Length(), 0.999f, 2.83f));
            // A product of zero or less means that these two balls never shift to the same side
            // along X.
            if (type == ShiftType.AxisAsymmetry16Pyramid)
                Assert.True(shifted[11].X * shifted[15].X <= 0);
        }
        Assert.Equal(0.03f, rack.GetRadius());
        // Without a shift the base array itself comes back, not a copy, so a caller must not write
        // to it.
        Assert.Same(positions, new RandomShiftPositionsConfig(rack.basePositionsConfig, ShiftType.None, 1, 2, []).GetPositions(_random));
    }

    [Fact]
    public void ShippedRacksAreRead()
    {
        var racks = new ConfigLoader(new FileSystemDriver()).Load();
        // The qualified name is the loaded config type; the bare names are aliases for the types
        // used in play.
        var rack = Assert.IsType<BallPositions.FixedPositionsConfig>(racks["ClubRack"]);
        var played = ((RandomShiftPositionsConfig)TableAsset.CreateRack()).basePositionsConfig;
        Assert.Equal((16, (quelnum)played.GetRadius()), (rack.ballPositions.Length, rack.ballRadius));
        Assert.All(played.GetPositions(_random).Zip(rack.ballPositions),
            place => Assert.InRange(Vector2.Distance(place.First, (Vector2)place.Second), 0, 1e-6f));
        var shifted = Assert.IsType<BallPositions.RandomShiftPositionsConfig>(racks["ShiftedClubRack"]);
        Assert.Equal(("ClubRack", ShiftType.AxisAsymmetry16Pyramid), (shifted.basePositionsKey, shifted.positionShiftType));
    }
}
