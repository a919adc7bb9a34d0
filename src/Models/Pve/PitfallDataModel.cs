using Client.Player.Pve.Events.PitfallEvent;
using static Common.GameplayProtocols.Player.Pve.Events.PitfallEvent.ServerContext;

namespace Client.DataModels.Pve.Events.Pitfall;

/// <summary>Remembers that a jump or a fall has yet to be shown.</summary>
public sealed class DataModel
{
    public DataModel(IModel model, IEvents events, Player.Timer.IModel timer)
    {
        events.onProgressChanged += _ => hasUnshownAnimation = true;
        // who runs out of time doesn't fall: it would show after the next level, even a won one, or in place of a jump
        events.onStateChanged += () => hasUnshownAnimation = model.state is LastChanceState
            || (model.IsLost() ? model.runningState!.eventEndUtc - timer.utcNow >= TimeSpan.FromSeconds(1) : hasUnshownAnimation);
    }

    public bool hasUnshownAnimation { get; private set; }

    public void ConsumeUnshownAnimation() => hasUnshownAnimation = false;
}

/// <summary>Indexes into the members of the crowd.</summary>
public sealed record MembersSliceData(Range fallingRange, Range jumpingRange);

/// <summary>Picks the few who stand for the crowd, so that those who fall at one stone were among those who jumped before.</summary>
public static class MembersSliceCalculator
{
    public const int MaxStoneIndex = 7;
    public const int FallingCount = 4;
    public const int JumpingCount = 7;

    public static MembersSliceData Slice(int winstreak) => Slice(winstreak, FallingCount + JumpingCount, JumpingCount);

    /// <summary>No more fall than left the crowd, and no more jump than are still in it.</summary>
    public static MembersSliceData Slice(int winstreak, int oldMembersCount, int newMembersCount)
    {
        var isLast = winstreak == MaxStoneIndex;
        var firstFalling = winstreak * FallingCount;
        var firstJumping = isLast ? firstFalling - JumpingCount : firstFalling + FallingCount;
        var falling = isLast ? 0 : Math.Clamp(oldMembersCount - newMembersCount, 0, FallingCount);
        return new(firstFalling..(firstFalling + falling), firstJumping..(firstJumping + Math.Min(newMembersCount, JumpingCount)));
    }
}
