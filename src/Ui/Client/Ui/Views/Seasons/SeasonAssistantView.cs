/*
 * Carries whether there is an assistant, with its icon, time left and match tokens multiplier.
 */
using Orvex;
using QuarnMobile.MathHelpers;

namespace Client.Ui.Views.Seasons;

public class SeasonAssistantView
{
    public bool hasAssistant;
    public IDynamicDataProvider<TimeSpan> timeLeftProvider;
    public Multiplier matchTokensMultiplier;
    public Sprite icon;
}
