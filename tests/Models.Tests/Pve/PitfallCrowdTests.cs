/*
 * Checks how a crowd of 35 members is cut into those who fall and those who jump on at each stone.
 * The slices are ranges into _members, so one reaching past 35 would throw.
 */
using Client.DataModels.Pve.Events.Pitfall;

namespace Models.Tests.Pve;

public class PitfallCrowdTests
{
    private static readonly int[] _members = [.. Enumerable.Range(0, 35)];

    [Fact]
    public void WhoeverFallsHasJumpedBeforeAndNeverComesBack()
    {
        var (jumped, fallen) = (_members[MembersSliceCalculator.Slice(0).jumpingRange], new HashSet<int>());
        for (var stone = 1; stone < MembersSliceCalculator.MaxStoneIndex; stone++)
        {
            var slice = MembersSliceCalculator.Slice(stone);
            // The fallen of this stone must come from the jumpers of the previous one, so jumped
            // is replaced only after this check.
            Assert.Subset(jumped.ToHashSet(), _members[slice.fallingRange].ToHashSet());
            fallen.UnionWith(_members[slice.fallingRange]);
            jumped = _members[slice.jumpingRange];
            Assert.Empty(jumped.Intersect(fallen));
        }
    }

    /// <summary>
    /// Going from 5 to 3 members, 2 fall and 3 jump; a crowd of 99 is still shown as 4 and 7.
    /// </summary>
    [Theory]
    [InlineData(1, 99, 60, 4, 7)]
    [InlineData(5, 5, 3, 2, 3)]
    [InlineData(6, 3, 3, 0, 3)]
    [InlineData(7, 9, 2, 0, 2)]
    public void ASmallCrowdIsNotShownLargerThanItIs(int stone, int before, int after, int falling, int jumping)
    {
        var slice = MembersSliceCalculator.Slice(stone, before, after);
        Assert.Equal((falling, jumping), (_members[slice.fallingRange].Length, _members[slice.jumpingRange].Length));
    }
}
