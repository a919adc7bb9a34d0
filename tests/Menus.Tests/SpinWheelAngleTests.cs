/*
 * Simulates the spin wheel with 8 sectors and checks where it rests, how it turns and which calls
 * it refuses. Angles are fractions of a turn, and the fixed random seed makes runs repeatable.
 */
using Client.Ui.Utilities.SpinWheelAngle;

namespace Menus.Tests;

public class SpinWheelAngleTests
{
    private const int Sectors = 8;
    private const float Speed = 1.5f;

    [Theory]
    [InlineData(Speed, 1 / 60f)]
    [InlineData(-Speed, 1 / 60f)]
    [InlineData(Speed, 10)]
    [InlineData(-Speed, 10)]
    public void TheWheelRestsInTheSectorWonEvenWhereThePointerPushesItBack(float speed, float frame)
    {
        var wheel = CreateWheel();
        // Each sector is won 100 times. The starting speed cycles through zero, half and full, and
        // each spin begins where the last one rested.
        for (var spin = 0; spin < 100 * Sectors; spin++)
        {
            wheel.Start(speed * (spin % 3) / 2, speed, 1);
            // 1.3 seconds lead past the one second of acceleration.
            wheel.Tick(1.3f);
            wheel.Stop(spin % Sectors);
            while (wheel.state != State.Idle)
                wheel.Tick(frame);
            Assert.Equal(spin % Sectors, (int)(wheel.normalizedAngle * Sectors));
        }
    }

    [Fact]
    public void ItTurnsEvenlyUntilItIsToldWhereToStop()
    {
        var wheel = CreateWheel();
        wheel.Start(0, Speed, 1);
        wheel.Tick(60.1f);
        Assert.Equal(State.EvenlyRotation, wheel.state);
        // One second of acceleration covers .75 of a turn and 59.1 even seconds cover 88.65,
        // together 89.4, so .4 remains.
        Assert.Equal((Speed / 2 + 59.1f * Speed) % 1, wheel.normalizedAngle, tolerance: 1e-4);

        Assert.Throws<WrongStateException>(() => wheel.AddAngle(.1f));
        Assert.Throws<WrongStateException>(() => wheel.Start(0, Speed, 1));
        Assert.All([-1, Sectors], index => Assert.Throws<InvalidStopParametersException>(() => wheel.Stop(index)));
    }

    private static Utility CreateWheel() => new(Sectors, Speed / 3, 3 / 360f, 2 / 360f, .5f, new Random(1));
}
