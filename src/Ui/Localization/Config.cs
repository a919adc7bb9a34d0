namespace QuarnMobile.Localization;

/// <summary>Where the texts stand and which languages there are.</summary>
public sealed class Config
{
    public string sourcePath = "";
    public string localizedPath = "";
    public Dictionary<LanguageKey, LanguageDesc> languageDescs = [];

    public enum LanguageKey
    {
        German = 0,
        English = 1,
        Spanish = 2,
        French = 3,
        Italian = 4,
        Japanese = 5,
        Korean = 6,
        Portuguese = 7,
        Russian = 8,
        Chinese = 9
    }

    public sealed class LanguageDesc
    {
        /// <summary>The subfolder of the language's texts, which holds a file for each feature.</summary>
        public string path = "";

        public string name = "";
        public string eulaAgreementUrl = "";
        public string privacyPolicyUrl = "";
    }
}
