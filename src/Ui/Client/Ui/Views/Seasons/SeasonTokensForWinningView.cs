/*
 * Carries a number of tokens for winning and whether it is active.
 */
namespace Client.Ui.Views.Seasons;

public class SeasonTokensForWinningView
{
    public bool isActive;
    public int tokensForWinning;
}
