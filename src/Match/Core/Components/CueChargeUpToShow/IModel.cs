/*
 * Tells whether showing is wanted; there is no event, so poll it.
 */
namespace Common.Core.Components.CueChargeUpToShow;

public interface IModel
{
    bool needShow { get; }
}
