using System.Globalization;

namespace QuarnMobile.Localization;

public interface IController
{
    /// <summary>Texts that go before all others, by the device's language.</summary>
    void SetOverrides(IReadOnlyDictionary<CultureInfo, IReadOnlyDictionary<string, string>> overrides, CultureInfo language);
}
