/*
 * Lets readers see the current language without a way to change it.
 */
namespace Client.Services.Language;

public interface IModel
{
    LanguageKey currentLanguage { get; }
}
