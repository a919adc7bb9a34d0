/*
 * Checks the tables from config to play. The shipped table must hash the same as the one built
 * from the asset, a raw table must come out numbered by position, and each pocket must find its
 * two walls. A last test fixes which edges of a polygon count as inside.
 */
using Common.Core.Configuration;
using Common.Core.Configuration.Assets;
using Common.Core.Configuration.Table;
using Common.Matchmaking.Configs.Tables;
using Common.Matchmaking.Helpers;
using QuarnMobile.FileSystemDriver.OrvexResources;
using Quelnum;

namespace Common.Matchmaking.Configs;

public class TablesTests
{
    private readonly Core.Configuration.Table.TableConfig _table = TableAsset.Create("ClubTable");

    [Fact]
    public void ShippedTableIsTheOneThatIsPlayedOn()
    {
        var shipped = new ConfigsLoader(new FileSystemDriver()).Load()["ClubTable"];
        var played = ConfigPhysicsHelpers.GetTableConfig(_table);
        Assert.Equal(played.GetHash(), shipped.billiardTableConfig.GetHash());
        Assert.Equal((QVector2)_table.dragAreaKitchenPolygon.refPoint, shipped.dragAreaKitchenPolygon!.refPoint);
    }

    [Fact]
    public void PocketsAndWallsAreNumberedByTheirPlace()
    {
        var raw = TableConfigTestData.CreateRaw();
        var table = Converter.Convert(raw);
        Assert.Equal([0, 1], table.pockets.Select(pocket => pocket.id));
        // the first wall's second end lies half-way between the pockets: it belongs to the first
        Assert.Equal([0, 1], table.pockets[0].entryWallSegments[0]);
        // Only segments marked as pocket walls are listed: segment 0 of this wall has no mark,
        // segment 1 has.
        Assert.Equal([1], table.pockets[1].entryWallSegments[1]);
        Assert.Equal([1], table.walls[1].segmentsForAiBallReflections);
        // The start point and the ends of two segments make three points.
        Assert.Equal(3, table.walls[0].points.Length);
        // These are the bits of -0f, the x of the start point.
        Assert.Equal(0x80000000, table.walls[0].points[0].x.rawValue);
    }

    [Fact]
    public void EachPocketLiesBetweenItsTwoWalls()
    {
        var walls = new PocketAdjacentWallsConfigModel(_table).pocketAdjacentWalls;
        // Pocket n lies between walls n - 1 and n, wrapping round: pocket 0 has walls 5 and 0.
        // Sorting both sides leaves the order of the two walls open.
        for (var pocket = 0; pocket < 6; pocket++)
            Assert.Equal(new[] { (pocket + 5) % 6, pocket }.Order(), new[] { walls[pocket].wall1Id, walls[pocket].wall2Id }.Order());

        // One wall can't give a pocket two neighbours, so the first pocket already fails and its
        // index travels in the exception's data.
        var exception = Assert.Throws<Exception>(() => new PocketAdjacentWallsConfigModel(
            new() { walls = _table.walls[..1], pockets = _table.pockets }));
        Assert.Equal(0, exception.Data["PocketIndex"]);
    }

    [Theory]
    [InlineData(0.5f, 0.5f, true)]
    [InlineData(0, 0.5f, true)]
    [InlineData(1, 0.5f, false)]
    [InlineData(1.5f, 0.5f, false)]
    public void PointsOnALeftEdgeAreInside(float x, float y, bool isInside)
    {
        (float x, float y)[] square = [(0, 0), (1, 0), (1, 1), (0, 1)];
        // The left edge at x = 0 is inside and the right edge at x = 1 is outside.
        Assert.Equal(isInside, MathHelper.ContainsPointInPolygon(square, (x, y), point => point.x, point => point.y));
    }
}
