using QuarnMobile.Localization;
using TextFormatting;

namespace Common.Localization;

public sealed class TimePostfixes(IModel model) : ITimePostfixes
{
    public string days => model.GetText("DaysPostfix");
    public string hours => model.GetText("HoursPostfix");
    public string minutes => model.GetText("MinutesPostfix");
    public string seconds => model.GetText("SecondsPostfix");
}
