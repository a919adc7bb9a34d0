/*
 * Carries the experience to add, not the resulting total.
 */
namespace Client.Ui.Views.Goods;

public class AccountProgressGoodView : BaseGoodView
{
    public long experienceToAdd;
}
