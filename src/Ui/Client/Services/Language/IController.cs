namespace Client.Services.Language;

public interface IController
{
    /// <summary>Stores another language and restarts the game with it.</summary>
    void SetLanguage(LanguageKey languageKey);
}
