using QuarnMobile.Exceptions;

namespace Client.Services.LocalStorage;

/// <summary>The crash that ended a run.</summary>
public sealed class LastExceptionStorageContext
{
    /// <summary>The crash report still has to be shown.</summary>
    public bool needWatch;

    /// <summary>It still has to be sent to the server.</summary>
    public bool needSend;

    public int buildNumber;
    public ExceptionInfo? exceptionInfo;

    /// <summary>Set only in the run that crashed.</summary>
    [NonSerialized]
    public Exception? original;
}
