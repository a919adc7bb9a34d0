/*
 * Signals a deck change, once the new limits are in place.
 */
namespace Common.Core.Components.SelectedCue;

public interface IEvents
{
    event Action? onCurrentCueChanged;
}
