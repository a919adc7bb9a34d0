namespace Common.NicknameValidator;

/// <summary>Client and server read them from the same file.</summary>
public record NicknameValidationConfig(int maxNameLength, string availableNameSymbols, string[] forbiddenRegexPatterns)
{
    public const string Path = "Player/Nickname";

    public NicknameValidator.IError? FindError(string nickname) =>
        new NicknameValidator(maxNameLength, forbiddenRegexPatterns, availableNameSymbols).TryGetError(nickname);
}
