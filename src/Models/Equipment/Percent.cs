using System.Globalization;
using Common.Localization;

namespace Client.ViewModels.Equipment;

public static class Percent
{
    /// <summary>Without the sign, and to one decimal at most: in single precision, 0.3 times 100 isn't 30.</summary>
    public static string Format(float fraction) => Texts.Number((fraction * 100).ToString("0.#", CultureInfo.InvariantCulture));
}
