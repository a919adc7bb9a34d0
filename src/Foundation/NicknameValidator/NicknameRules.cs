namespace Common.NicknameValidator;

/// <summary>Client and server read them from the same file.</summary>
public record NicknameRules(int maxLength, string availableSymbols, string[] forbiddenPatterns)
{
    public const string Path = "Player/Nickname";

    public NicknameValidator.IError? FindError(string nickname) => new NicknameValidator(maxLength, forbiddenPatterns, availableSymbols).TryGetError(nickname);
}
