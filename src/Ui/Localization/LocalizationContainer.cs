using QuarnMobile.Localization;
using TextFormatting;

namespace Common.Localization;

/// <summary>The texts for widgets, which nothing is handed to.</summary>
public static class LocalizationContainer
{
    // one game to a thread: tests run several side by side
    [field: ThreadStatic]
    public static IModel? model { get; private set; }

    [field: ThreadStatic]
    public static ITimePostfixes? timePostfixes { get; private set; }

    public static void Put(IModel localization, ITimePostfixes timePostfixes)
    {
        model = localization;
        LocalizationContainer.timePostfixes = timePostfixes;
    }

    public static void Pop() => model = null;
}
