/*
 * Signals a shot twice: when requested, and with its data when applied.
 */
namespace Common.Core.Components.Hit;

public interface IEvents
{
    event Action<HitContext>? onHitApplied;
    event Action? onHitRequested;
}
