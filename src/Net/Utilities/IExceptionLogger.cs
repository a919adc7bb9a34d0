namespace QuarnMobile.Network.Utilities;

/// <summary>Gets the exceptions that nobody else handles.</summary>
public interface IExceptionLogger
{
    void Log(Exception exception);
}
