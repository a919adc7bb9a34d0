/*
 * Tells that a turn was set; the details are read from the model.
 */
namespace Common.Core.Components.ControllingParticipant;

public interface IEvents
{
    event Action? onChanged;
}
