/*
 * Tells whether the out-of-charge notice is due; poll it, as no event exists.
 */
namespace Common.Core.Components.CueOutOfChargeToShow;

public interface IModel
{
    bool needShow { get; }
}
