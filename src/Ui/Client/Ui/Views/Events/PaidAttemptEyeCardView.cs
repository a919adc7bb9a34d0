/*
 * Adds a token amount to the bull's-eye card for paid attempts.
 */
namespace Client.Ui.Views.Events;

public class PaidAttemptEyeCardView : BullsEyeEventCardView
{
    public int tokensAmount;
}
