using QuarnMobile.Exceptions;

namespace Client.Services.LocalStorage;

/// <summary>An exception of an outside service, with the build that it happened in.</summary>
public sealed class SdkExceptionStorageContext
{
    public int buildNumber;
    public ExceptionInfo? exceptionInfo;
}
