/*
 * Carries the two flags from which the gift menu chooses its message and buttons.
 */
namespace Client.Ui.Views.FirstIapGift;

public class FirstIapGiftView
{
    public bool isReached;
    public bool needBackButton;
}
