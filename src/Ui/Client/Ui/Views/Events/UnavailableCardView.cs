/*
 * Adds the rating for unlocking to the unavailable bull's-eye card.
 */
namespace Client.Ui.Views.Events;

public class UnavailableCardView : BullsEyeEventCardView
{
    public int unlockRating;
}
