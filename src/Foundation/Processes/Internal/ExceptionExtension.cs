using System.Runtime.CompilerServices;

namespace QuarnMobile.Processes.Internal;

public static class ExceptionExtension
{
    /// <summary>Extends the stack-trace text of an exception in a way that survives a rethrow.</summary>
    public static void AppendStackTrace(this Exception target, string stackTrace)
    {
        var text = $"{target.StackTrace}\n{stackTrace}";

        // A throw overwrites the exception's own trace but keeps the remote one in front of it.
        RemoteStackTraceString(target) = text;
        StackTraceString(target) = null;
        StackTrace(target) = null;
    }

    public static string GetMessageOrType(this Exception exception) =>
        string.IsNullOrEmpty(exception.Message) ? exception.GetType().Name : exception.Message;

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "_remoteStackTraceString")]
    private static extern ref string? RemoteStackTraceString(Exception exception);

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "_stackTraceString")]
    private static extern ref string? StackTraceString(Exception exception);

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "_stackTrace")]
    private static extern ref object? StackTrace(Exception exception);
}
