/*
 * Gives the search for an opponent its timing: a random length drawn between two configured
 * bounds, and the configured delay after it.
 */
using Client.ViewConfigs;
using QuarnMobile.MathHelpers;

namespace Client.ViewModels.SearchOpponent;

public sealed class ViewModel(SearchOpponentViewConfig config, Random random)
{
    public double delayAfterSearch => config.delayAfterSearch;

    /// <summary>Drawn anew each time.</summary>
    public double GetSearchSeconds() => RandomHelper.RandomRange(config.searchOpponentSecondsRange.min, config.searchOpponentSecondsRange.max, random);
}
