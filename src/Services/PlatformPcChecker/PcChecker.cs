/*
 * Asks the platform for one named feature through the function it is given, and takes the answer
 * as whether this is a computer. Callers go through the driver interface.
 */
namespace QuarnMobile.PlatformPcChecker;

public interface IDriver
{
    /// <exception cref="IsPcPlatformException" />
    bool IsPcPlatform();

    public sealed class IsPcPlatformException(Exception innerException) : Exception("AndroidPcChecker: Failed to check pc platform.", innerException);
}

/// <summary>Tells a computer from a phone.</summary>
/// <param name="hasSystemFeature">Asks the platform.</param>
public sealed class PcChecker(Func<string, bool> hasSystemFeature)
{
    public const string PcFeature = "com.google.android.play.feature.HPE_EXPERIENCE";

    public IDriver driver { get; } = new AndroidDriver(hasSystemFeature);

    private sealed class AndroidDriver(Func<string, bool> hasSystemFeature) : IDriver
    {
        public bool IsPcPlatform()
        {
            try
            {
                return hasSystemFeature(PcFeature);
            }
            catch (Exception exception)
            {
                // A failed question must not pass for the answer "no", so whatever was thrown goes
                // on as the inner exception of one known type.
                throw new IDriver.IsPcPlatformException(exception);
            }
        }
    }
}
