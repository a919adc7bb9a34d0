using System.Text.RegularExpressions;

namespace Common.NicknameValidator;

/// <summary>Says why a nickname can't be used; null or no error when it can.</summary>
/// <param name="availableSymbols">Body of a character class that holds every allowed character.</param>
public class NicknameValidator(int maxLength, string[] forbiddenRegexPatterns, string availableSymbols)
{
    public bool Validate(string? nickname, out IError? error) => (error = TryGetError(nickname)) == null;

    public IError? TryGetError(string? nickname)
    {
        if (string.IsNullOrEmpty(nickname))
            return new EmptyNameError();
        if (nickname.Length > maxLength)
            return new TooLongNameError();
        if (nickname != nickname.Trim())
            return new NotTrimmedError();
        if (Regex.IsMatch(nickname, $"[^{availableSymbols}]"))
            return new NotAvailableSymbolsError();
        var lower = nickname.ToLowerInvariant();
        var matched = Array.FindAll(forbiddenRegexPatterns, pattern => Regex.IsMatch(lower, pattern));
        return matched.Length > 0 ? new ForbiddenPatternError(matched) : null;
    }

    public interface IError;

    public sealed record EmptyNameError : IError;

    public sealed record TooLongNameError : IError;

    public sealed record NotTrimmedError : IError;

    public sealed record NotAvailableSymbolsError : IError;

    public sealed record ForbiddenPatternError(string[] patternNames) : IError;
}

/// <summary>Client and server read them from the same file.</summary>
public record NicknameValidationConfig(int maxNameLength, string availableNameSymbols, string[] forbiddenRegexPatterns)
{
    public const string Path = "Player/Nickname";

    public NicknameValidator.IError? FindError(string nickname) =>
        new NicknameValidator(maxNameLength, forbiddenRegexPatterns, availableNameSymbols).TryGetError(nickname);
}
