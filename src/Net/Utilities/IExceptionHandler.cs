/*
 * Takes exceptions by callback, as NetworkClock does for its tick event.
 */
namespace QuarnMobile.Network.Utilities;

public interface IExceptionHandler
{
    void OnException(Exception exception);
}
