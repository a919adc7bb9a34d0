/*
 * Keeps the language field of support requests in step with the game. The constructor sends the
 * current language, and each later change follows through onLanguageSet until Deinitialize.
 */
using Client.Services.Language;

namespace Client.Services.Supportico;

/// <summary>Tells the support desk which language the player reads.</summary>
public sealed class SupporticoLanguageSetter
{
    private readonly Language.Language _language;
    private readonly IController _controller;

    public SupporticoLanguageSetter(Language.Language language, IController controller)
    {
        (_language, _controller) = (language, controller);
        // Sent by hand, since the event would leave the field unset until the next change.
        SetLanguage(language.currentLanguage);
        language.onLanguageSet += SetLanguage;
    }

    public void Deinitialize() => _language.onLanguageSet -= SetLanguage;

    private void SetLanguage(LanguageKey languageKey) => _controller.SetLanguage(languageKey.ToString());
}
