/*
 * Checks `RoadScale` in both directions.
 */
using Client.Ui.Roads;

namespace Menus.Tests;

public class RoadScaleTests
{
    /// <summary>
    /// 5 points lie halfway from 40 to 100, at 70. 99 points stop at the last place, 300, which
    /// reads back as 30.
    /// </summary>
    [Theory]
    [InlineData(0, 40, 0)]
    [InlineData(5, 70, 5)]
    [InlineData(10, 100, 10)]
    [InlineData(15, 150, 15)]
    [InlineData(30, 300, 30)]
    [InlineData(99, 300, 30)]
    public void PointsLieEvenlyBetweenTheMiddlesOfStops(int points, float place, float pointsThere)
    {
        var scale = new RoadScale([(10, 100), (30, 300)], start: 40);
        Assert.Equal((place, pointsThere), (scale.PlaceOf(points), scale.PointsAt(place)));
    }
}
