using QuarnMobile.Localization;
using TextFormatting;

namespace Common.Localization;

/// <summary>The texts for widgets, which nothing is handed to.</summary>
public static class LocalizationContainer
{
    public static IModel? model { get; private set; }
    public static ITimePostfixes? timePostfixes { get; private set; }

    public static void Put(IModel localization, ITimePostfixes timePostfixes)
    {
        model = localization;
        LocalizationContainer.timePostfixes = timePostfixes;
    }

    public static void Pop() => model = null;
}
