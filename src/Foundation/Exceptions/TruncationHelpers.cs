namespace QuarnMobile.Exceptions;

public static class TruncationHelpers
{
    public static string TruncateStackStace(string? stackTrace, int maxLength) =>
        stackTrace == null ? "" : Truncation.Truncate(stackTrace, maxLength, "<truncated>");
}
