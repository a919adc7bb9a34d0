/*
 * Turns the request to show on or off; the caller clears it.
 */
namespace Common.Core.Components.CueChargeUpToShow;

public interface IController
{
    void Set(bool needShow);
}
