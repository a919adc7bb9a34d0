/*
 * Checks that the parallax follows the gravity of a simulated device, and that the sensor is on
 * only while the gyroscope is in use. The gyroscope runs as a process, so each driver update is
 * one reading.
 */
using System.Numerics;
using Orvex;
using QuarnMobile.Processes;

namespace Ui.Tests.Gyroscope;

using Gyroscope = QuarnMobile.Gyroscope.Gyroscope;

public class GyroscopeTests
{
    private readonly ProcessorDriver _driver = new();

    [Theory]
    [InlineData(.3f, -.5f, .3f, 0)]
    [InlineData(0, -1.2f, 0, -1)]
    [InlineData(0, .4f, 0, 1)]
    public void FollowsTheTiltUntilItIsSwitchedOff(float x, float y, float expectedX, float expectedY)
    {
        var device = new Device { hasGyroscope = true, gravity = new Vector3(x, y, 0) };
        new Engine().device = device;
        var gyroscope = new Gyroscope(new ParallelProcessor(_driver, null));
        var updates = 0;
        gyroscope.onGyroUpdate += () => updates++;
        _driver.Update();
        Assert.Equal((1, true), (updates, device.isGyroscopeOn));
        Assert.Equal(new Vector2(expectedX, expectedY), gyroscope.parallax);
        // After this a further update must tell nothing, and the sensor must be switched off
        // again.
        gyroscope.Deinitialize();
        _driver.Update();
        Assert.Equal((1, false), (updates, device.isGyroscopeOn));
    }

    [Fact]
    public void WithoutASensorNothingMoves()
    {
        var engine = new Engine();
        var gyroscope = new Gyroscope(new ParallelProcessor(_driver, null));
        gyroscope.onGyroUpdate += () => Assert.Fail("There is nothing to tell");
        _driver.Update();
        Assert.Equal((Vector2.Zero, false), (gyroscope.parallax, engine.device.isGyroscopeOn));
    }
}
