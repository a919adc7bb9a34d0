/*
 * Makes identifiers with the system's generator and checks the form of given ones.
 */
namespace QuarnMobile.Guid;

/// <summary>Random identifiers of 32 lowercase hexadecimal digits.</summary>
public static class Guid
{
    /// <summary>
    /// Guid alone would mean this class, so the system type needs its full name.
    /// </summary>
    public static string Generate() => global::System.Guid.NewGuid().ToString("N");

    /// <summary>
    /// Upper-case digits pass too; null gives false.
    /// </summary>
    public static bool Validate(string? guidStr) => guidStr is { Length: 32 } && guidStr.All(char.IsAsciiHexDigit);
}
