/*
 * The event carries no position, so a listener has to read it separately.
 */
namespace Common.Core.Components.BlastHitToShow;

public interface IEvents
{
    event Action? onNeedToShow;
}
