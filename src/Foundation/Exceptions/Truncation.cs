namespace QuarnMobile.Exceptions;

public static class Truncation
{
    /// <summary>Cuts the text to the length, the marker at its end included.</summary>
    public static string Truncate(string str, int maxLength, string? truncationMarker)
    {
        var markerLength = truncationMarker?.Length ?? 0;
        if (markerLength >= maxLength)
        {
            throw new ArgumentException("String truncation invalid arguments")
            {
                Data = { ["MaxLength"] = maxLength, ["TruncationMarker"] = truncationMarker }
            };
        }
        return str.Length > maxLength ? str[..(maxLength - markerLength)] + truncationMarker : str;
    }
}

public static class TruncationHelpers
{
    public static string TruncateStackStace(string? stackTrace, int maxLength) =>
        stackTrace == null ? "" : Truncation.Truncate(stackTrace, maxLength, "<truncated>");
}
