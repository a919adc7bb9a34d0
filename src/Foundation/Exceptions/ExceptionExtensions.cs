using System.Diagnostics.CodeAnalysis;
using System.Runtime.ExceptionServices;

namespace QuarnMobile.Exceptions;

public static class ExceptionExtensions
{
    /// <summary>Throws the exception again, keeping the stack trace it was first thrown with.</summary>
    [DoesNotReturn]
    public static void Rethrow(this Exception exception) => ExceptionDispatchInfo.Throw(exception);
}
